namespace Corvane.NPlayers.PingPong;

/// <summary>
/// Direction keys whose finger stays ahead of a bat and so drags it. No key is as exact as a finger: on its way to a ball that
/// is still far away, the bat stops where the ball will pass.
/// </summary>
public sealed class BatKeys : HandBinding
{
    /// <summary>In the playfield's pixels, for each frame.</summary>
    private const float TopSpeed = 52;

    /// <summary>The same for a bat that goes only forwards or back, and still gets in the ball's way.</summary>
    private const float GlideSpeed = 18;

    /// <summary>Seconds until it is reached, so that a short press steers a little.</summary>
    private const float Onset = 0.05f;

    private Vector2 pull;

    public Racchetta Bat { get; set; } = null!;

    public override HandGesture Gesture { get; set; } = HandGesture.Steer;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    protected override void MoveFinger()
    {
        var direction = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        if (direction == Vector2.Zero)
        {
            Lift();
            return;
        }

        pull = IsTouching ? Approach(pull, direction, Clock.FrameLength / Onset) : Vector2.Zero;
        var step = pull * TopSpeed;
        if (Bat.WayToBall * Bat.Owner.PixelsPerUnit() is { } way)
        {
            if (direction.X == 0) step.X = Math.Clamp(way, -GlideSpeed, GlideSpeed);
            else if (way * step.X > 0) step.X = Math.Clamp(step.X, -MathF.Abs(way), MathF.Abs(way));
        }

        Touch(Place + step);
    }
}
