namespace Engine;

/// <summary>Direction keys whose finger stays ahead of something that slides across the playfield, and so drags it.</summary>
public sealed class DragKeys : HandBinding
{
    /// <summary>Seconds from <see cref="FirstReach"/> to <see cref="Reach"/>.</summary>
    private const float GrowthTime = 0.15f;

    private float restedUntil;

    public DragKeys() => Line = Vector2.UnitX;

    /// <summary>How far ahead, in the playfield's pixels.</summary>
    public float Reach { get; set; }

    /// <summary>How far ahead when a key goes down, if a tap should move the thing less.</summary>
    public float? FirstReach { get; set; }

    public override HandGesture Gesture { get; set; } = HandGesture.Steer;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    protected internal override void MoveFinger()
    {
        var way = MathF.Sign(Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right).X);
        if (way == 0)
        {
            restedUntil = Clock.Now;
            Lift();
            return;
        }

        var share = MathF.Min(1, (Clock.Now - restedUntil) / GrowthTime);
        Touch(Place + new Vector2(way * float.Lerp(FirstReach ?? Reach, Reach, share), 0));
    }
}
