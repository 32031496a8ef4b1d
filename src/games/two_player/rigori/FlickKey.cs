namespace Corvane.Lumira.Rigori;

/// <summary>A key that flicks a finger over its side's half.</summary>
public sealed class FlickKey : HandBinding
{
    private const float ShortFlick = 0.05f;

    /// <summary>Lets a mouse be a match for the keys.</summary>
    private const float FlickOfTwo = 0.16f;

    /// <summary>In the playfield's pixels.</summary>
    private const float FlickLength = 140;

    private bool wasDown;
    private float? flick;

    public HandKey Key { get; set; }

    /// <summary>Degrees to the right of straight up.</summary>
    public float Angle { get; set; }

    public override IEnumerable<HandKey> Keys => [Key];

    public override Vector2 Tip => Place + Way;

    private static float FlickTime => Hands.OnePlayer ? ShortFlick : FlickOfTwo;

    private Vector2 Way => FlickLength * Rotations.Direction(90 - Angle);

    protected override void MoveFinger()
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

    protected override void Rest()
    {
        base.Rest();
        flick = null;
        wasDown = false;
    }
}
