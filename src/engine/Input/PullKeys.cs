namespace Engine;

/// <summary>
/// A glove for slings, bows and cues: it hops to what is to be shot, pulls it back with the direction keys, and lets go with
/// the action key. Among several things, that one has to be held first.
/// </summary>
public sealed class PullKeys : ChoosingKeys
{
    /// <summary>The speed at first: so slow that a short press corrects the aim by a hair.</summary>
    private const float SlowestSpeed = 60;
    private const float TopSpeed = 700;
    private const float Acceleration = 1100;

    private Vector2 pull;
    private float speed;

    public PullKeys() => DirectionsTake = true;

    /// <summary>The longest pull, in the playfield's pixels. Beyond it the finger goes round in a circle.</summary>
    public float Reach { get; set; } = 220;

    public override HandGesture Gesture { get; set; } = HandGesture.Drag;

    internal override Vector2? Held => PlaceOf(Choice);

    protected internal override void MoveFinger()
    {
        if (!IsTouching) pull = Vector2.Zero;
        base.MoveFinger();
    }

    protected override Vector2 Hold(Vector2 finger, Vector2 direction)
    {
        speed = direction == Vector2.Zero ? SlowestSpeed : MathF.Min(speed + Acceleration * Clock.FrameLength, TopSpeed);
        pull += direction * speed * Clock.FrameLength;
        if (pull.Length() > Reach) pull *= Reach / pull.Length();
        return PlaceOf(Choice) + pull ?? finger;
    }
}
