namespace Corvane.NPlayers.SlingPuck;

/// <summary>
/// The action key takes the clock at the glove, which is the nearest one, and draws it back into the middle of the sling.
/// The direction keys shift it sideways instead; let go, it flies.
/// </summary>
public sealed class SlingKeys : ChoosingKeys
{
    /// <summary>In the playfield's pixels a second.</summary>
    private const float DrawSpeed = 680;
    private const float SlowestShift = 150;
    private const float FastestShift = 700;
    private const float Acceleration = 1800;

    private float speed;
    private bool isShifted;

    public override HandGesture Gesture { get; set; } = HandGesture.Drag;

    /// <summary>Height to which it draws the clocks, in the playfield's pixels.</summary>
    public float Back { get; set; }

    public override IEnumerable<HandMove> MovesIn(FieldView view) =>
        [new(HandGesture.Drag, view.WayHome(Side), HandKey.Action), new(HandGesture.Release, view.WayHome(Side))];

    protected override void MoveFinger()
    {
        if (!IsTouching) isShifted = false;
        base.MoveFinger();
    }

    protected override Vector2 Hold(Vector2 finger, Vector2 direction)
    {
        speed = direction.X == 0 ? SlowestShift : MathF.Min(speed + Acceleration * Clock.FrameLength, FastestShift);
        finger.X = Math.Clamp(finger.X + direction.X * speed * Clock.FrameLength, 0, Screen.Width);
        isShifted |= direction.X != 0;
        return Approach(finger, new Vector2(isShifted ? finger.X : Screen.Width / 2, Back), DrawSpeed * Clock.FrameLength);
    }
}
