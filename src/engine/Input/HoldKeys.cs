namespace Engine;

/// <summary>
/// A finger that is down for as long as the action key is. The direction keys lean it to a side meanwhile, to steer or
/// turn what it holds.
/// </summary>
public sealed class HoldKeys : HandBinding
{
    /// <summary>Seconds until the finger leans fully.</summary>
    private const float Onset = 0.15f;

    private Vector2 start;
    private Vector2 lean;

    /// <summary>How far it leans, in the playfield's pixels.</summary>
    public float Reach { get; set; } = 100;

    public override HandGesture Gesture { get; set; } = HandGesture.Hold;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right, HandKey.Action];

    public override IEnumerable<HandMove> MovesIn(FieldView view) =>
    [
        new(Gesture, Vector2.Zero, HandKey.Action),
        .. KeysIn(view).Where(static key => key.Way != Vector2.Zero).Select(static key => new HandMove(HandGesture.Steer, key.Way, HandKey.Action, key)),
        new(HandGesture.Release, Vector2.Zero),
    ];

    protected internal override void MoveFinger()
    {
        if (!IsDown(HandKey.Action))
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
            lean = Approach(lean, Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right), Clock.FrameLength / Onset);
        }

        Touch(start + lean * Reach);
    }
}
