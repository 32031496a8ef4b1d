namespace Corvane.Lumira.Spade;

/// <summary>A sword: it lies there, is drawn, swung and thrown, and may break.</summary>
public sealed partial class Spada : Component
{
    private const float DrawingTime = 0.15f;

    /// <summary>Units that a finger has to cover in its last tenth of a second to throw.</summary>
    private const float ShortestSwipe = 0.3f;

    private readonly Swipe swipe = new();
    private Tocco? tocco;
    private float oldX;
    private bool canAnimate;

    public Giocatore giocatore { get; set; }

    public ControllerSpade controllerSpade { get; set; } = null!;

    /// <summary>How fast it follows the finger: the share of its way that it would cover in a second.</summary>
    public float velocitaLerpMovimento { get; set; } = 10;

    /// <summary>How fast it leans, told in the same way.</summary>
    public float velocitaLerp { get; set; } = 10;

    /// <summary>How far it leans for each unit that it moves aside in a frame, as a share of the most.</summary>
    public float modificatoreInclinazione { get; set; } = 4;

    /// <summary>Degrees to either side.</summary>
    public float LargestLean { get; set; }

    /// <summary>What turns: all but the face.</summary>
    public SceneObject mesh { get; set; } = null!;

    /// <summary>Where it is taken; there only while it can be.</summary>
    public SceneObject triggerSpada { get; set; } = null!;

    public ColliderMeshSpada lama { get; set; } = null!;

    /// <summary>Held by a finger.</summary>
    public bool presa { get; private set; }

    /// <summary>The angle at which it points to the other side.</summary>
    private float Straight => giocatore.Side.Angle;

    public void Inizializza() => SetInteractable(true);

    public void OnPress(Tocco touch)
    {
        if (!controllerSpade.canTap || presa) return;
        presa = true;
        tocco = touch;
        swipe.Begin(touch.posizioneWorld.ToVector2());
        Sfodera();
    }

    public void OnCancel(Tocco touch) => presa &= touch != tocco;

    public void OnKeep(Tocco touch)
    {
        if (!controllerSpade.canTap || !presa || touch != tocco) return;
        var finger = touch.posizioneWorld.ToVector2();
        swipe.Follow(finger);
        if (finger.Y * giocatore.Side.Forward > 0) finger.Y = 0;
        Transform.Position2D += (finger - Transform.Position2D) * MathF.Min(1, Clock.Delta * velocitaLerpMovimento);
    }

    public void OnRelease(Tocco touch)
    {
        if (touch.wasTakenAway) OnCancel(touch);
        if (!controllerSpade.canTap || !presa || touch != tocco) return;
        presa = canAnimate = false;
        SetInteractable(false);
        TarselTween.Cancella(mesh);
        if (swipe.Way.Length() < ShortestSwipe) Drop();
        else Throw(Vector2.Normalize(swipe.Way));
        controllerSpade.CreaSpada(giocatore);
    }

    protected override void OnFrame()
    {
        var aside = Transform.Position.X - oldX;
        oldX = Transform.Position.X;
        if (!canAnimate) return;
        var lean = Straight + LargestLean * giocatore.Side.Forward * Math.Clamp(modificatoreInclinazione * aside, -1, 1);
        mesh.Transform.LocalAngle += Rotations.Difference(mesh.Transform.LocalAngle, lean) * MathF.Min(1, Clock.Delta * velocitaLerp);
    }

    protected override void OnDestroyed() => controllerSpade.Forget(this);

    private void SetInteractable(bool value) => triggerSpada.Active = value;

    private void Sfodera()
    {
        lama.Enabled = true;
        DrawSound.Play(randomPitch: 0.05f, volume: 0.4f);
        TarselTween.Ruota(mesh, Rotations.AroundZ(Straight), DrawingTime).SetOnComplete(() => canAnimate = true);
    }
}
