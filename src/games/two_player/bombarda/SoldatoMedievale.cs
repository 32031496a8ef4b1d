namespace Corvane.Lumira.Bombarda;

/// <summary>A little knight. It marches to the other castle and hammers at its wall with a wooden spoon.</summary>
public sealed class SoldatoMedievale : Component
{
    private const float BlowTime = 0.8f;

    /// <summary>Until its spoon breaks and it has to go.</summary>
    private const int Blows = 3;

    private const float FlightTime = 0.7f;
    private const float FlightHeight = 2.6f;
    private const float Sway = 8;

    private Tween? walk;
    private float sinceBlow;
    private int blows;
    private bool isFlying;

    public ControllerBombarda controller { get; set; } = null!;

    public Side Side { get; private set; }

    public bool isAttaccando { get; private set; }

    /// <summary>Can be hit.</summary>
    public bool IsOnFoot => !isFlying;

    public Vector2 Velocity { get; private set; }

    public SceneObject Look { get; set; } = null!;

    public SpriteRenderer Body { get; set; } = null!;

    public Sprite[] Bodies { get; set; } = [];

    public Eyes Eyes { get; set; } = null!;

    public SceneObject elmo { get; set; } = null!;

    /// <summary>Each pan has its own tone.</summary>
    public AudioClip PanSound { get; set; } = null!;

    public AudioClip suoniSpada { get; set; } = null!;

    public void Inizializza(Side side, float castle, float seconds)
    {
        Side = side;
        isAttaccando = isFlying = false;
        sinceBlow = blows = 0;
        Body.Sprite = Bodies[side == Side.Red ? 0 : 1];
        Eyes.Mood = Mood.Awake;
        (Look.Transform.LocalPosition, Look.Transform.LocalAngle) = (Vector3.Zero, 0);
        (elmo.Transform.LocalPosition, elmo.Transform.LocalAngle) = (Vector3.Zero, 0);
        Velocity = new Vector2(0, (castle - Transform.Position.Y) / seconds);
        walk = TarselTween.MuoviY(Owner, castle, seconds).SetOnComplete(Arrive);
    }

    /// <summary>Up in the air, and its saucepan higher still.</summary>
    public void Esplodi(int number)
    {
        isFlying = true;
        isAttaccando = false;
        walk?.Cancella();
        Eyes.Mood = Mood.Ouch;
        PanSound.Play(pitch: 1 + 0.2f * number);
        TarselTween.Salta(Look, new Vector3(0, FlightHeight, 0), FlightTime).SetLocalCoordinate();
        TarselTween.RuotaZ(Look, Randomness.Range(-160f, 160f), FlightTime);
        TarselTween.Salta(elmo, new Vector3(0, FlightHeight / 2, 0), FlightTime).SetLocalCoordinate();
        TarselTween.DelayedCall(Owner, Vanish, FlightTime);
    }

    protected override void OnFrame()
    {
        if (isFlying) return;
        Look.Transform.LocalAngle = Sway * MathF.Sin(9 * Clock.Now + Transform.Position.X);
        if (!isAttaccando || !controller.canTap) return;
        sinceBlow += Clock.Delta;
        if (sinceBlow < BlowTime) return;
        sinceBlow = 0;
        suoniSpada.Play(randomPitch: 0.1f, volume: 0.5f);
        TarselTween.Punch(Look, 1.2f, tempo: 0.2f);
        controller.PrendiDanno(Side == Side.Red ? controller.giocatoreBlu : controller.giocatoreRosso);
        if (++blows == Blows) Vanish();
    }

    private void Arrive()
    {
        isAttaccando = true;
        Velocity = Vector2.Zero;
    }

    private void Vanish()
    {
        Effects.Dust(Transform.Position, Palette.Shell.Base);
        Owner.Active = false;
    }
}
