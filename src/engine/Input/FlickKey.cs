namespace Engine;

/// <summary>A key that flicks a finger over its side's half.</summary>
public sealed class FlickKey : HandBinding
{
    /// <summary>In the playfield's pixels a second.</summary>
    private const float Speed = 2800;

    /// <summary>The same when two play: slower, so that a mouse is a match for the keys.</summary>
    private const float SpeedOfTwo = 875;

    private bool wasDown;
    private float? flick;

    public HandKey Key { get; set; }

    /// <summary>Degrees to the right of straight up.</summary>
    public float Angle { get; set; }

    /// <summary>In the playfield's pixels.</summary>
    public float Length { get; set; } = 140;

    public override HandGesture Gesture { get; set; } = HandGesture.Swipe;

    public override IEnumerable<HandKey> Keys => [Key];

    public override Vector2 Tip => Place + Way;

    private float FlickTime => Length / (Hands.OnePlayer ? Speed : SpeedOfTwo);

    private Vector2 Way => Length * Rotations.Direction((Screen.IsLying ? 180 : 90) - Angle);

    public override IEnumerable<HandMove> MovesIn(FieldView view) => [new(Gesture, Rotations.Direction(90 - Angle), Key)];

    protected internal override void MoveFinger()
    {
        var isDown = IsDown(Key);
        if (isDown && !wasDown) flick ??= 0;
        wasDown = isDown;
        if (flick is not { } time) return;
        Touch(Place + Way * MathF.Min(1, time / FlickTime));
        flick = time + Clock.FrameLength;
        if (time < FlickTime) return;
        Lift();
        flick = null;
    }

    protected internal override void Rest()
    {
        base.Rest();
        flick = null;
        wasDown = false;
    }
}
