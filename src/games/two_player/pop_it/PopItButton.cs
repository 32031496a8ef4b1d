using System.Collections;

namespace Corvane.Lumira.PopIt;

/// <summary>A bubble: up, or popped. What was popped in the current turn can be undone.</summary>
public sealed class PopItButton : Component
{
    private const float ShakeDuration = 0.2f;
    private const float ShakeMagnitude = 6;
    private const float BarrierFade = 0.4f;

    /// <summary>How much paler a socket is once its bubble is popped for good.</summary>
    private const float Paleness = 0.1f;

    /// <summary>Each further bubble of a turn sounds higher, in steps that please the ear.</summary>
    private static readonly float[] Pitches = [1, 1.122f, 1.26f, 1.498f, 1.682f, 2];

    private bool isVeiled;

    public PopItLine parentLine { get; set; } = null!;

    /// <summary>Its place in the row.</summary>
    public int index { get; set; }

    /// <summary>On while the bubble is up.</summary>
    public Toggle toggle { get; set; } = null!;

    /// <summary>0 for a bubble that is up.</summary>
    public ushort poppedTurn { get; private set; }

    /// <summary>Veils the bubble while it can't be popped, and takes the presses while another row is being played.</summary>
    public SceneObject Barrier { get; set; } = null!;

    /// <summary>Marks what was popped in the current turn.</summary>
    public SceneObject FrameSelected { get; set; } = null!;

    public SceneObject ButtonUp { get; set; } = null!;

    public SceneObject ButtonDown { get; set; } = null!;

    public Particles popParticle { get; set; } = null!;

    public Particles undoParticle { get; set; } = null!;

    public bool vibrating { get; private set; }

    /// <summary>Can be popped or undone, as far as its row allows it.</summary>
    public bool IsOpen => !IsClosed && !isVeiled;

    private static PopItGameController Game => PopItGameController.Instance;

    /// <summary>Popped in an earlier turn.</summary>
    private bool IsClosed => poppedTurn != 0 && poppedTurn != Game.currentTurn;

    /// <summary>Pops the bubble or undoes it, if its row allows it. With a single bubble left, any touch ends the match.</summary>
    public void Pop()
    {
        if (Game.remainingButtons == 1) Game.EndGame();
        else if (!IsClosed) Flip();
    }

    /// <summary>Follows the toggle.</summary>
    public void OnClick()
    {
        if (toggle.IsOn) Rise();
        else Burst();
        Game.airBed.Carry(this);
    }

    /// <summary>The turn is over: what is popped stays so.</summary>
    public void Close()
    {
        FrameSelected.Scompari();
        toggle.Interactable = false;
        var picture = toggle.Get<Image>()!;
        var color = picture.Color;
        picture.Color = new Color(color.R + Paleness, color.G + Paleness, color.B + Paleness, color.A);
    }

    /// <param name="takesPresses">Without it, the bubble itself still refuses them.</param>
    public void ShowBarrier(bool show, bool takesPresses = true)
    {
        isVeiled = show;
        TarselTween.Cancella(Barrier);
        Barrier.Get<Image>()!.IsTouchTarget = show && takesPresses;
        if (show) Barrier.Active = true;
        if (Barrier.Active) TarselTween.Alpha(Barrier, show ? 1 : 0, BarrierFade).SetOnComplete(() => Barrier.Active = show);
    }

    public IEnumerator ShakeGameObject(SceneObject item, float duration, float magnitude)
    {
        vibrating = true;
        var rest = item.Transform.LocalPosition;
        for (var time = 0f; time < duration; time += Clock.Delta)
        {
            item.Transform.LocalPosition = rest + magnitude * new Vector3(Randomness.Range(-1f, 1f), Randomness.Range(-1f, 1f), 0);
            yield return null;
        }

        item.Transform.LocalPosition = rest;
        vibrating = false;
    }

    protected override void OnFirstFrame() => Game.remainingButtons++;

    private void Flip()
    {
        if (parentLine.CanFlip(this))
        {
            toggle.IsOn = !toggle.IsOn;
            return;
        }

        Game.Play(Game.DennyPress);
        if (!vibrating) Run(ShakeGameObject(Owner, ShakeDuration, ShakeMagnitude));
    }

    private void Burst()
    {
        var popped = parentLine.poppedButtons;
        Game.Play(Game.buttonPop, Pitches[Math.Min(popped.Count, Pitches.Length - 1)]);
        Play(popParticle);
        Effects.Sparkles(Transform.Position, Color.White, 0.45f);
        FrameSelected.Get<Image>()!.Color = Game.controller.PrendiColoreGiocatore((Giocatore)Game.currentPlayer);
        FrameSelected.Appari();
        ButtonUp.Scompari();
        ButtonDown.Active = true;
        poppedTurn = Game.currentTurn;
        popped.Add(this);
        parentLine.VeilRest();
        if (popped.Count > 1) return;
        foreach (var line in Game.lines.Where(line => line != parentLine)) line.DisableLine();
        Game.ShowPassButton(true);
    }

    private void Rise()
    {
        Game.Play(Game.buttonUndo);
        Play(undoParticle);
        FrameSelected.Scompari();
        ButtonUp.Appari();
        ButtonDown.Active = false;
        poppedTurn = 0;
        parentLine.poppedButtons.Remove(this);
        parentLine.VeilRest();
        if (parentLine.poppedButtons.Count > 0) return;
        foreach (var line in Game.lines) line.EnableLine();
        Game.ShowPassButton(false);
    }

    private void Play(Particles effect)
    {
        effect.Transform.Position = Transform.Position;
        effect.Play();
    }
}
