namespace Corvane.Lumira.Sumo;

/// <summary>A wrestler, who pushes with each tap.</summary>
public sealed class Sumoka : Component
{
    private const float FullBelly = 0.7f;
    private const float EmptyBelly = 0.6f;

    /// <summary>How much higher it hums with its back to the rope.</summary>
    private const float StrainedPitch = 0.5f;
    private const float MuchRoom = 1.5f;

    private Vector2 posizionIniziale;

    public Giocatore giocatore { get; set; }

    public ControllerSumo controllerLivello { get; set; } = null!;

    public Body2D myRigidbody { get; set; } = null!;

    /// <summary>Impulse of a push.</summary>
    public float potenzaSpinta { get; set; }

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

    public SumokaLook Look { get; set; } = null!;

    public Posizione posizione { get; private set; }

    /// <summary>1 for red, who pushes upwards; -1 for blue.</summary>
    public int Up => giocatore.Side.Forward;

    /// <summary>How far it is from the rope behind it; below 0 it has lost.</summary>
    public float RoomBehind =>
        Up * (pivot.Position.Y - (giocatore.IsRosso() ? controllerLivello.limiteSud : controllerLivello.limiteNord).Position.Y);

    /// <summary>0 with much room behind it, 1 at the rope.</summary>
    private float Strain => Math.Clamp(1 - RoomBehind / MuchRoom, 0, 1);

    /// <summary>One push.</summary>
    public void Avanza()
    {
        if (!controllerLivello.canTap) return;
        pulsantePunch.Play();
        Anima(posizione == Posizione.DestroAvanti ? Posizione.SinistroAvanti : Posizione.DestroAvanti);
        myRigidbody.AddForce(new Vector2(0, Up * potenzaSpinta), ForceKind.Impulse);
        if (!controllerLivello.SomebodyHums) Hum();
    }

    /// <summary>Swings the arms into a stance; the neutral one changes nothing.</summary>
    public void Anima(Posizione stance)
    {
        if (stance == Posizione.Neutro) return;
        posizione = stance;
        var rightIsUp = stance == Posizione.DestroAvanti;
        Swing(braccioDX, rightIsUp ? posizioneBraccioDX_SU : posizioneBraccioDX_GIU);
        Swing(braccioSX, rightIsUp ? posizioneBraccioSX_GIU : posizioneBraccioSX_SU);
        TarselTween.Scala(pancia.Owner, EmptyBelly, velocitaAnimazione).SetFrom(FullBelly).SetCancellaTweenSimili().SetCurvaAnimazione(curvaAnimazione);
    }

    /// <summary>Back to its place, at rest.</summary>
    public void Resetta()
    {
        myRigidbody.Simulated = true;
        myRigidbody.Position = posizionIniziale;
        myRigidbody.Velocity = Vector2.Zero;
        Look.ClimbOut();
    }

    protected override void OnCreated()
    {
        posizionIniziale = Transform.Position2D;
        pancia.LocalScale = new Vector3(EmptyBelly);
    }

    private void Hum()
    {
        suonoSpinta.Pitch = 1 + StrainedPitch * Strain + Randomness.Range(-0.08f, 0.08f);
        suonoSpinta.Play();
    }

    private void Swing(Transform arm, Transform place) =>
        TarselTween.Muovi(arm.Owner, place.LocalPosition, velocitaAnimazione).SetLocalCoordinate().SetCancellaTweenSimili()
            .SetCurvaAnimazione(curvaAnimazione);
}
