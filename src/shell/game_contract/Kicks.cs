/// <summary>Makes a ball fly off when a runner touches it.</summary>
public sealed class Kicks : Component
{
    /// <summary>Seconds after which somebody who is still at the ball kicks again.</summary>
    private const float Pause = 0.2f;

    /// <summary>Degrees by which a kick goes astray. So the ball slips out between two who push against each other.</summary>
    private const float Slip = 6;

    private readonly Dictionary<Runner, float> lastKicks = [];

    /// <summary>What else happens at a kick: who it was, and how they met.</summary>
    public event Action<Runner, Contact2D>? Kicked;

    /// <summary>The speed that a kick adds.</summary>
    public float Speed { get; set; }

    /// <summary>Where to somebody kicks.</summary>
    public Func<Runner, Vector2> Goal { get; set; } = null!;

    internal Body2D Ball { get; set; } = null!;

    protected override void OnCollisionStarted(Contact2D contact) => Meet(contact);

    protected override void OnCollisionStayed(Contact2D contact) => Meet(contact);

    private void Meet(Contact2D contact)
    {
        if (contact.Object.Get<Runner>() is not { } runner || !GameBase.Current!.canTap) return;
        if (lastKicks.TryGetValue(runner, out var last) && Clock.Now < last + Pause) return;
        lastKicks[runner] = Clock.Now;
        Ball.Velocity += Speed * Rotations.Turn(Way(runner.Body.Position, Goal(runner)), Randomness.Range(-Slip, Slip));
        Kicked?.Invoke(runner, contact);
    }

    /// <summary>Straight to the goal, but past whoever kicks when they stand in the way themselves.</summary>
    private Vector2 Way(Vector2 kicker, Vector2 goal)
    {
        var way = Vector2.Normalize(goal - kicker);
        var touch = Vector2.Normalize(Ball.Position - kicker);
        var away = Vector2.Dot(way, touch);
        if (away >= 0) return way;
        var past = way - away * touch;
        return past.Length() > 0.1f ? Vector2.Normalize(past) : new Vector2(-touch.Y, touch.X);
    }
}
