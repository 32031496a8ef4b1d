namespace Corvane.Lumira.Stercorari;

/// <summary>The ball. The farther it rolls, the larger and heavier it gets.</summary>
public sealed class PallinaLetame : Component
{
    private const float LandingScale = 1.2f;
    private const float PlopSize = 1.2f;
    private const float PlopHeight = 0.7f;

    private static readonly StringaTradotta Plop = new("PLOP!");

    private float distanzaPercorsa;
    private Vector2 posizioneOld;

    /// <summary>At first and fully grown.</summary>
    public Vector2 intervalloCollider { get; set; }

    public Vector2 intervalloMassa { get; set; }

    /// <summary>Units that it rolls until it is fully grown.</summary>
    public float distanzaMassimaIngrandimento { get; set; } = 10;

    public CircleCollider2D colliderCerchio { get; set; } = null!;

    public Body2D myRigidbody { get; set; } = null!;

    public ControllerStercorari controller { get; set; } = null!;

    /// <summary>All that is seen of it, one unit wide.</summary>
    public SceneObject inner { get; set; } = null!;

    public Rolling Rolling { get; set; } = null!;

    public Particles Crash { get; set; } = null!;

    public AudioClip LandingSound { get; set; } = null!;

    public float percentualeIngrandimento => Math.Clamp(distanzaPercorsa / distanzaMassimaIngrandimento, 0, 1);

    public void Blocca()
    {
        myRigidbody.Velocity = Vector2.Zero;
        myRigidbody.AngularVelocity = 0;
    }

    public void Resetta()
    {
        Blocca();
        myRigidbody.Position = posizioneOld = Vector2.Zero;
        Transform.LocalScale = Vector3.One;
        distanzaPercorsa = 0;
        Aggiorna();
        TarselTween.Punch(Owner, LandingScale);
        LandingSound.Play();
        Crash.Play();
        Effects.FloatingText((PlopHeight * Screen.Up).ToVector3(), Plop, Palette.Tangerine with { Base = Color.White }, PlopSize);
    }

    public void Aggiorna()
    {
        myRigidbody.Mass = TarselFramework.Lerpa(intervalloMassa, percentualeIngrandimento);
        var radius = TarselFramework.Lerpa(intervalloCollider, percentualeIngrandimento);
        colliderCerchio.Radius = Rolling.Radius = radius;
        inner.Transform.LocalScale = new Vector3(2 * radius);
    }

    protected override void OnCreated() => Aggiorna();

    protected override void OnFrame()
    {
        if (!controller.canTap) return;
        var place = myRigidbody.Position;
        if (place.Y >= controller.lineaTraguardoBlu.Position.Y) controller.Punto(Giocatore.BLU);
        else if (place.Y <= controller.lineaTraguardoRossa.Position.Y) controller.Punto(Giocatore.ROSSO);
        if (!controller.canTap) return;
        distanzaPercorsa += Vector2.Distance(place, posizioneOld);
        posizioneOld = place;
        Aggiorna();
    }
}
