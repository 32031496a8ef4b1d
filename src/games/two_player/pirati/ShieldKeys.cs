namespace Corvane.Lumira.Pirati;

/// <summary>Direction keys whose finger stays ahead of an umbrella and so drags it along.</summary>
public sealed class ShieldKeys : HandBinding
{
    /// <summary>In the playfield's pixels.</summary>
    private const float Reach = 110;

    public override HandGesture Gesture { get; set; } = HandGesture.Steer;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    protected override void MoveFinger()
    {
        var way = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right).X;
        if (way == 0) Lift();
        else Touch(Place + new Vector2(MathF.Sign(way) * Reach, 0));
    }
}
