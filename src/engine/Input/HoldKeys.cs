namespace Engine;

/// <summary>
/// A finger that the direction keys lean to a side, to steer or turn what it holds. It is down for as long as the action key
/// is, or from the first direction on until that key is let go.
/// </summary>
public sealed class HoldKeys : HandBinding
{
    /// <summary>Seconds until the finger leans fully.</summary>
    private const float Onset = 0.15f;

    private Grasp grasp;
    private Vector2 start;
    private Vector2 lean;

    /// <summary>How far it leans, in the playfield's pixels.</summary>
    public float Reach { get; set; } = 100;

    /// <summary>There is something that a direction can take hold of.</summary>
    public Func<bool> CanTake { get; set; } = static () => true;

    public override HandGesture Gesture { get; set; } = HandGesture.Hold;

    /// <summary>A finger steers it from anywhere.</summary>
    protected override float Grip => float.PositiveInfinity;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right, HandKey.Action];

    public override IEnumerable<HandMove> MovesIn(FieldView view) =>
    [
        new(Gesture, Vector2.Zero, HandKey.Action),
        new(HandGesture.Steer, HandKey.Left.Way, HandKey.Action, HandKey.Left),
        new(HandGesture.Steer, HandKey.Right.Way, HandKey.Action, HandKey.Right),
        new(HandGesture.Release, HandKey.Right.Way),
    ];

    protected internal override void MoveFinger()
    {
        if (PlaysWithoutKeys)
        {
            Rest();
            return;
        }

        var direction = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        grasp.Follow(IsDown(HandKey.Action), direction != Vector2.Zero, CanTake());
        if (!grasp.IsHeld)
        {
            Lift();
            return;
        }

        if (!IsTouching)
        {
            start = Place;
            lean = Vector2.Zero;
        }
        else
        {
            lean = Approach(lean, direction, Clock.FrameLength / Onset);
        }

        Touch(start + lean * Reach);
    }

    protected internal override void Rest()
    {
        base.Rest();
        grasp = default;
    }
}
