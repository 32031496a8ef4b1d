using System.Collections;

namespace Corvane.Lumira.PopIt;

/// <summary>
/// Rows of bubbles on an air bed. Whoever is to move pops neighbours of a single row, and passes. The side that pops the
/// last bubble loses.
/// </summary>
public sealed class PopItGameController : ControllerLivello
{
    private static readonly Vector3 BelowCat = new(0, -1.75f, 0);
    private static readonly StringaTradotta TheLast = new("The last\none!");

    private Sequence? fading;

    public static PopItGameController Instance { get; private set; } = null!;

    public List<PopItLine> lines { get; private set; } = [];

    /// <summary>Bubbles not popped in finished turns.</summary>
    public int remainingButtons { get; set; }

    /// <summary>1 for the first.</summary>
    public ushort currentTurn { get; private set; }

    public CurrentPlayer currentPlayer => (CurrentPlayer)Turn;

    public SceneObject redPlayerPassButton { get; set; } = null!;

    public SceneObject bluePlayerPassButton { get; set; } = null!;

    /// <summary>The button that passes for the side to move; none when the last bubble is popped.</summary>
    public SceneObject? CurrentPassButton { get; private set; }

    /// <summary>Holds the rows.</summary>
    public SceneObject PopItGameParent { get; set; } = null!;

    public AirBed airBed { get; set; } = null!;

    public AudioSource audioSource { get; private set; } = null!;

    public AudioClip buttonPop { get; set; } = null!;

    public AudioClip buttonUndo { get; set; } = null!;

    public AudioClip DennyPress { get; set; } = null!;

    public AudioClip passTurnSFX { get; set; } = null!;

    /// <summary>Seconds in which a pass button comes or goes.</summary>
    public float FadeValue { get; set; } = 0.2f;

    /// <summary>People may press bubbles.</summary>
    public bool canStartPopping { get; private set; }

    /// <summary>Seconds at the beginning of a turn in which presses are ignored.</summary>
    public float TimeToStartPopping { get; set; } = 1;

    public float VittoriaAnimationDelay { get; set; } = 0.3f;

    public PopitGameAI popitGameAI { get; set; } = null!;

    public bool IsComputerTurn => Turn.IsComputer;

    public IEnumerable<PopItButton> BubblesUp => lines.SelectMany(line => line.buttons).Where(button => button.toggle.IsOn);

    /// <summary>What a person can press now.</summary>
    public IEnumerable<SceneObject> Choices => !canStartPopping || IsComputerTurn ? [] : lines
        .SelectMany(line => line.buttons)
        .Where(button => button.IsOpen)
        .Select(button => button.Owner)
        .Concat(CurrentPassButton is { Active: true } pass ? [pass] : []);

    /// <summary>Ends the turn and begins the other side's.</summary>
    public void NewTurn() => NewTurn(Turn.Other);

    private void NewTurn(Side side)
    {
        if (vinto) return;
        canStartPopping = false;
        TarselTween.DelayedCall(Owner, () => canStartPopping = !vinto, TimeToStartPopping);
        ShowPassButton(false);
        if (currentTurn > 1) Play(passTurnSFX);
        currentTurn++;
        foreach (var line in lines)
        {
            line.OnChangeTurn();
            line.EnableLine();
        }

        if (remainingButtons == 0)
        {
            EndGame();
            return;
        }

        CurrentPassButton = side == Side.Red ? redPlayerPassButton : bluePlayerPassButton;
        BeginTurn(side);
        if (IsComputerTurn) popitGameAI.RunAI();
    }

    /// <summary>The side to move loses, and the last bubble with it.</summary>
    public void EndGame()
    {
        CurrentPassButton = null;
        canStartPopping = false;
        foreach (var button in BubblesUp) button.toggle.IsOn = false;
        airBed.Sink();
        Effects.Announce(BelowCat, TheLast, Turn.Colors);
        EndMatch(Turn.Other, VittoriaAnimationDelay);
    }

    /// <summary>Lets the pass button of the side to move come or go.</summary>
    public void ShowPassButton(bool show)
    {
        fading?.Stop();
        fading = Run(show ? FadeInButton(CurrentPassButton) : FadeOutButton(CurrentPassButton));
    }

    public IEnumerator FadeInButton(SceneObject? button)
    {
        if (button is null) yield break;
        button.Active = true;
        button.Get<Bottone>()!.Attiva();
        var group = button.Get<CanvasGroup>()!;
        yield return Progress.Over(FadeValue, share => group.Alpha = share);
    }

    public IEnumerator FadeOutButton(SceneObject? button)
    {
        if (button is null) yield break;
        button.Get<Bottone>()!.Disattiva();
        var group = button.Get<CanvasGroup>()!;
        yield return Progress.Over(FadeValue, share => group.Alpha = 1 - share);
        button.Active = false;
    }

    public void Play(AudioClip sound, float pitch = 1)
    {
        audioSource.Pitch = pitch;
        audioSource.PlayOnce(sound);
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        audioSource = Get<AudioSource>()!;
        redPlayerPassButton.Active = bluePlayerPassButton.Active = false;
        CurrentPassButton = redPlayerPassButton;
        lines = PopItGameParent.GetAllInChildren<PopItLine>();
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        NewTurn(ChooseWhoBegins());
    }

    protected override void OnDestroyed() => Instance = null!;
}
