/// <summary>Makes a ball fly at a goal when a runner touches it.</summary>
public sealed class Kicks : Component
{
    /// <summary>Seconds after which somebody who is still at the ball kicks again.</summary>
    private const float Pause = 0.2f;

    /// <summary>Degrees by which a kick goes astray. So the ball slips out between two who push against each other.</summary>
    private const float Slip = 6;

    /// <summary>What the ball gets from somebody who only stands there, as a share of a kick.</summary>
    private const float Nudge = 0.4f;

    private readonly Dictionary<Runner, float> lastKicks = [];

    /// <summary>What else happens at a kick: who it was, and how they met.</summary>
    public event Action<Runner, Contact2D>? Kicked;

    internal Body2D Ball { get; set; } = null!;

    internal float Speed { get; set; }

    internal Func<Runner, Vector2> Goal { get; set; } = null!;

    protected override void OnCollisionStarted(Contact2D contact) => Meet(contact);

    protected override void OnCollisionStayed(Contact2D contact) => Meet(contact);

    private void Meet(Contact2D contact)
    {
        if (!GameBase.Current!.canTap || contact.Object.Get<Runner>() is not { } runner) return;
        if (lastKicks.TryGetValue(runner, out var last) && Clock.Now < last + Pause) return;
        lastKicks[runner] = Clock.Now;
        Kick(runner.Body.Position, Goal(runner), runner.IsRunning ? Speed : Nudge * Speed);
        Kicked?.Invoke(runner, contact);
    }

    private void Kick(Vector2 kicker, Vector2 goal, float speed)
    {
        var forward = Vector2.Normalize(goal - kicker);
        var wayBack = MathF.Min(0, Vector2.Dot(Ball.Velocity, forward));
        Ball.Velocity += speed * Rotations.Turn(Way(kicker, forward), Randomness.Range(-Slip, Slip)) - wayBack * forward;
    }

    /// <summary>Straight to the goal, but past whoever kicks when they stand in the way themselves.</summary>
    private Vector2 Way(Vector2 kicker, Vector2 forward)
    {
        var touch = Vector2.Normalize(Ball.Position - kicker);
        if (Vector2.Dot(touch, forward) >= 0) return forward;
        var past = new Vector2(-touch.Y, touch.X);
        return Vector2.Dot(past, forward) < 0 ? -past : past;
    }
}
