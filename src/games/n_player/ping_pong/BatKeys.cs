namespace Corvane.NPlayers.PingPong;

/// <summary>
/// Direction keys whose finger stays ahead of a bat and so drags it. No key is as exact as a finger: on its way to a ball that
/// is still far away, the bat stops where the ball will pass, and it never goes so far back that the ball sinks before it.
/// </summary>
public sealed class BatKeys : HandBinding
{
    /// <summary>In the playfield's pixels, for each frame.</summary>
    private const float TopSpeed = 52;

    /// <summary>The speed of a bat that goes only forwards or back, and still gets in the ball's way.</summary>
    private const float GlideSpeed = 18;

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

        var step = direction * TopSpeed;
        var room = Bat.RoomBehind * Bat.Owner.PixelsPerUnit();
        step.Y = Side.Forward * MathF.Max(Side.Forward * step.Y, -room);
        if (Bat.WayToBall * Bat.Owner.PixelsPerUnit() is { } way)
        {
            var speed = direction.X == 0 ? GlideSpeed : MathF.Abs(step.X);
            if (direction.X == 0 || way * step.X > 0 || MathF.Abs(way) < TopSpeed) step.X = Math.Clamp(way, -speed, speed);
        }

        Touch(Place + step);
    }
}
