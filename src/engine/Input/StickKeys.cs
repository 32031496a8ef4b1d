namespace Engine;

/// <summary>Direction keys that hold an on-screen stick: a finger goes down beside its middle, so that it steers at once, and drags it.</summary>
public sealed class StickKeys : HandBinding
{
    private Vector2 middle;
    private Vector2 pull;

    /// <summary>Seconds until the stick is fully out, so that a short press steers a little.</summary>
    public float Onset { get; set; } = 0.08f;

    /// <summary>How far the finger drags, in the playfield's pixels.</summary>
    public float Reach { get; set; } = 100;

    /// <summary>
    /// Uses the hand's second set of directions. The action key holds the stick without pushing it anywhere. That is enough to
    /// play, so people are shown no other key.
    /// </summary>
    public bool Aims { get; set; }

    /// <summary>The target is no stick but something that is dragged along: the finger stays ahead of it.</summary>
    public bool Drags { get; set; }

    /// <summary>Turns a way that the keys show to what is meant, where eight directions are too few.</summary>
    public Func<Vector2, Vector2>? Bend { get; set; }

    public override HandGesture Gesture { get; set; } = HandGesture.Steer;

    public override IEnumerable<HandKey> Keys => Aims
        ? [HandKey.AimUp, HandKey.AimLeft, HandKey.AimDown, HandKey.AimRight, HandKey.Action]
        : [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    public override IEnumerable<HandKey> KeysIn(FieldView view) => Aims ? [HandKey.Action] : base.KeysIn(view);

    /// <summary>Keys know eight directions. One that nearly leads to something means it.</summary>
    /// <param name="way">To what can be meant now; none while nothing can.</param>
    /// <param name="within">Degrees between that way and the direction, at most.</param>
    public void AimAt(Func<Vector2?> way, float within) => Bend = direction =>
        way() is { } goal && MathF.Abs(Rotations.Difference(Rotations.Of(direction), Rotations.Of(goal))) < within ? Vector2.Normalize(goal) : direction;

    protected internal override void MoveFinger()
    {
        var direction = Aims
            ? Direction(HandKey.AimUp, HandKey.AimLeft, HandKey.AimDown, HandKey.AimRight)
            : Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right);
        if (direction == Vector2.Zero && !(Aims && IsDown(HandKey.Action)))
        {
            Lift();
            return;
        }

        if (Bend is not null && direction != Vector2.Zero) direction = Bend(direction);
        if (!IsTouching || Drags) middle = Place;
        pull = Approach(IsTouching ? pull : Vector2.Zero, direction, Clock.FrameLength / Onset);
        Touch(middle + pull * Reach);
    }
}
