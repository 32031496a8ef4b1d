namespace Engine;

/// <summary>A glove that the direction keys move over the playfield. The action key presses, holds and drags with it.</summary>
public sealed class PointerKeys : HandBinding
{
    private const float SlowestSpeed = 120;
    private const float TopSpeed = 1100;
    private const float Acceleration = 2400;

    /// <summary>A glove that runs after its target takes it from so far away, in the playfield's pixels.</summary>
    private const float Near = 90;

    private Vector2? position;
    private float speed;

    /// <summary>No key has been used since the glove came up: it stays with its target.</summary>
    private bool isWaiting = true;
    private Glove? glove;
    private Grasp grasp;

    /// <summary>Where the glove may go, in the playfield's pixels.</summary>
    public Rect Area { get; set; } = new(0, 0, Screen.Width, Screen.Height);

    /// <summary>Without a direction the glove runs after its target, so that only holding and throwing take keys.</summary>
    public bool FollowsTarget { get; set; }

    /// <summary>What it's there for can be taken. Whoever presses sooner takes it then.</summary>
    public Func<bool> CanTake { get; set; } = static () => true;

    /// <summary>A direction presses, too, until the action key is let go.</summary>
    public bool DirectionsTake { get; set; }

    public override HandGesture Gesture { get; set; } = HandGesture.Drag;

    public override Vector2 Tip => position ?? Place;

    /// <summary>Also what they could take.</summary>
    internal override Vector2? Held => base.Held ?? (CanTake() ? PlaceOf(Target) : null);

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right, HandKey.Action];

    /// <summary>It taps somewhere, or throws what it holds at the rival.</summary>
    public override IEnumerable<HandMove> MovesIn(FieldView view)
    {
        var way = ShownWay is null ? -view.WayHome(Side) : ShownWayIn(view);
        return Gesture == HandGesture.Drag
            ? DirectionsTake ? HandMove.Pull(way) : HandMove.Carry(way)
            : [new(HandGesture.Point, HandKeys.Towards(way)), new(Gesture, way, HandKey.Action)];
    }

    protected internal override void MoveFinger()
    {
        if (PlaysWithoutKeys)
        {
            Rest();
            return;
        }

        var direction = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        grasp.Follow(IsDown(HandKey.Action), direction != Vector2.Zero, DirectionsTake);

        // What it held may have left the hand.
        var canTake = CanTake();
        if (!canTake) Lift();
        if (direction == Vector2.Zero) speed = SlowestSpeed;
        else speed = MathF.Min(speed + Acceleration * Clock.FrameLength, TopSpeed);

        if (isWaiting) position = Place;
        isWaiting &= direction == Vector2.Zero && !grasp.IsHeld;
        var follows = FollowsTarget && !IsTouching;
        var next = follows && direction == Vector2.Zero
            ? Approach(Tip, Place, TopSpeed * Clock.FrameLength)
            : Tip + direction * speed * Clock.FrameLength;
        position = next = Vector2.Clamp(next, Area.Min, Area.Max);
        var pressing = grasp.IsHeld && canTake && !(follows && Vector2.Distance(next, Place) > Near);
        (glove ??= new Glove(Owner, Side)).Show(next, pressing);
        if (pressing) Touch(next);
        else Lift();
    }

    protected internal override void Rest()
    {
        base.Rest();
        glove?.Hide();
        grasp = default;
        position = null;
        isWaiting = true;
    }
}
