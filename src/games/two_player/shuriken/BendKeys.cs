namespace Corvane.Lumira.Shuriken;

/// <summary>Direction keys that pull at the star in flight, as a finger does that moves aside.</summary>
public sealed class BendKeys : HandBinding
{
    /// <summary>-1 to the left of the garden, 1 to its right.</summary>
    public float Way { get; private set; }

    public override HandGesture Gesture { get; set; } = HandGesture.Drag;

    public override IEnumerable<HandKey> Keys => [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    protected override void MoveFinger() => Way = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right).X;

    protected override void Rest()
    {
        base.Rest();
        Way = 0;
    }
}
