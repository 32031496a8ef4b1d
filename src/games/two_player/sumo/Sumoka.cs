using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Sumo;

/// <summary>
/// A wrestler, who pushes with each tap. It draws a breath between two pushes, and only a full one has its whole weight.
/// </summary>
public sealed class Sumoka : Component
{
    private const float FullBelly = 0.72f;
    private const float EmptyBelly = 0.55f;

    /// <summary>How much higher it hums with its back to the rope.</summary>
    private const float StrainedPitch = 0.5f;
    private const float MuchRoom = 1.5f;
    private const float HumVolume = 0.6f;

    /// <summary>A push with less breath only tickles.</summary>
    private const float ShortBreath = 0.6f;
    private const float AdviceSize = 0.6f;

    /// <summary>From its middle to beyond the ring around it.</summary>
    private const float AdviceHeight = 1.75f;

    /// <summary>The same downwards, where the rival is above it. The word rises from there.</summary>
    private const float AdviceDepth = 2.5f;

    private const float AdvicePause = 1;

    private static readonly StringaTradotta Breathe = new("Breathe!");

    /// <summary>How often it is still told what the ring around it means.</summary>
    private int advice = 3;

    private float advisedAt = float.NegativeInfinity;

    private Vector2 posizionIniziale;

    public Giocatore giocatore { get; set; }

    public ControllerSumo controllerLivello { get; set; } = null!;

    public Body2D myRigidbody { get; set; } = null!;

    /// <summary>Impulse of a push with a full breath.</summary>
    public float potenzaSpinta { get; set; }

    /// <summary>Seconds to a full one.</summary>
    public float BreathTime { get; set; }

    /// <summary>With which it goes to meet the other one's nose when a bout begins.</summary>
    public float GreetingSpeed { get; set; }

    /// <summary>It hums as it pushes.</summary>
    public AudioSource suonoSpinta { get; set; } = null!;

    public Transform braccioSX { get; set; } = null!;

    public Transform braccioDX { get; set; } = null!;

    public Transform posizioneBraccioSX_SU { get; set; } = null!;

    public Transform posizioneBraccioSX_GIU { get; set; } = null!;

    public Transform posizioneBraccioDX_SU { get; set; } = null!;

    public Transform posizioneBraccioDX_GIU { get; set; } = null!;

    /// <summary>Seconds for which an arm swings.</summary>
    public float velocitaAnimazione { get; set; }

    public Curve curvaAnimazione { get; set; } = CurvaAnimazione.Smooth();

    public Transform pancia { get; set; } = null!;

    /// <summary>The point that must stay within the rope.</summary>
    public Transform pivot { get; set; } = null!;

    public Punch pulsantePunch { get; set; } = null!;

    public Gauge BreathGauge { get; set; } = null!;

    public SumokaLook Look { get; set; } = null!;

    public Posizione posizione { get; private set; }

    /// <summary>From 0, just after a push, to 1.</summary>
    public float Breath { get; private set; } = 1;

    /// <summary>1 for red, who pushes upwards; -1 for blue.</summary>
    public int Up => giocatore.Side.Forward;

    /// <summary>How far it is from the rope behind it; below 0 it has lost.</summary>
    public float RoomBehind =>
        Up * (pivot.Position.Y - (giocatore.IsRosso() ? controllerLivello.limiteSud : controllerLivello.limiteNord).Position.Y);

    /// <summary>0 with much room behind it, 1 at the rope.</summary>
    private float Strain => Math.Clamp(1 - RoomBehind / MuchRoom, 0, 1);

    public void Greet() => myRigidbody.Velocity = new Vector2(0, Up * GreetingSpeed);

    /// <summary>One push.</summary>
    public void Avanza()
    {
        if (!controllerLivello.canTap) return;
        pulsantePunch.Play();
        Anima(posizione == Posizione.DestroAvanti ? Posizione.SinistroAvanti : Posizione.DestroAvanti);
        myRigidbody.AddForce(new Vector2(0, Up * potenzaSpinta * Breath * Breath), ForceKind.Impulse);
        if (!controllerLivello.SomebodyHums) Hum();
        if (Breath < ShortBreath && !giocatore.Side.IsComputer) Advise();
        Breath = 0;
    }

    /// <summary>Swings the arms into a stance; the neutral one changes nothing.</summary>
    public void Anima(Posizione stance)
    {
        if (stance == Posizione.Neutro) return;
        posizione = stance;
        var rightIsUp = stance == Posizione.DestroAvanti;
        Swing(braccioDX, rightIsUp ? posizioneBraccioDX_SU : posizioneBraccioDX_GIU);
        Swing(braccioSX, rightIsUp ? posizioneBraccioSX_GIU : posizioneBraccioSX_SU);
    }

    /// <summary>Back to its place, at rest and with a full breath.</summary>
    public void Resetta()
    {
        myRigidbody.Simulated = true;
        myRigidbody.Position = posizionIniziale;
        myRigidbody.Velocity = Vector2.Zero;
        Breath = 1;
        Look.ClimbOut();
    }

    protected override void OnCreated() => posizionIniziale = Transform.Position2D;

    protected override void OnFrame()
    {
        if (Breath < 1 && Breath + Clock.Delta / BreathTime >= 1) Look.snort.Play();
        Breath = Math.Min(Breath + Clock.Delta / BreathTime, 1);
        BreathGauge.Value = Breath;
        pancia.LocalScale = new Vector3(float.Lerp(EmptyBelly, FullBelly, Breath));
    }

    private void Hum()
    {
        suonoSpinta.Pitch = 1 + StrainedPitch * Strain + Randomness.Range(-0.08f, 0.08f);
        suonoSpinta.Volume = HumVolume * Breath;
        suonoSpinta.Play();
    }

    private void Advise()
    {
        if (advice == 0 || Clock.Now < advisedAt + AdvicePause) return;
        advice--;
        advisedAt = Clock.Now;
        var up = Rotations.Direction(StaysUpright.AngleOf(BreathGauge.Transform) + 90);
        var height = Vector2.Dot(up, new Vector2(0, Up)) > 0.5f ? -AdviceDepth : AdviceHeight;
        Effects.FloatingText(Transform.Position + height * up.ToVector3(), Breathe, giocatore.Side.Colors, AdviceSize);
    }

    private void Swing(Transform arm, Transform place) =>
        TarselTween.Muovi(arm.Owner, place.LocalPosition, velocitaAnimazione).SetLocalCoordinate().SetCancellaTweenSimili()
            .SetCurvaAnimazione(curvaAnimazione);
}
