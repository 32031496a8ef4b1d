/*
 * Works out one signed sideways force in its first frame, then pushes the bodies with it at each
 * physics step, or hands it once to the particles.
 */
namespace Corvane.NPlayers.Wrestle;

/// <summary>Drifts with the round's wind: the bodies below its object, or its particles.</summary>
public sealed class ReceiveWindForce : Component
{
    private List<Body2D> bodies = [];
    private float windForce;

    public bool useRigidbody2D { get; set; }

    public bool useParticleSystem { get; set; }

    public float windMultiplier { get; set; } = 1;

    protected override void OnFirstFrame()
    {
        var manager = WrestleArenaManager.instance;
        // Force 3, direction -1 and multiplier 0.5 give -1.5, a push to the left.
        windForce = manager.windForce * manager.windDirection * windMultiplier;
        // If both flags are set, the bodies win and the particles get no wind.
        if (useRigidbody2D) bodies = Owner.GetAllInChildren<Body2D>();
        else if (useParticleSystem) Get<Particles>()!.Wind = new Vector2(windForce, 0);
    }

    protected override void OnPhysicsStep()
    {
        if (windForce == 0) return;
        foreach (var body in bodies) body.AddForce(new Vector2(windForce, 0));
    }
}
