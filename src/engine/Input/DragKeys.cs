namespace Engine;

/// <summary>Two keys for something that slides along the playfield's lower edge: a finger stays ahead of it, and so drags it at once.</summary>
public sealed class DragKeys : HandBinding
{
    /// <summary>How far ahead the finger is, in the playfield's pixels.</summary>
    public float Reach { get; set; }

    public override HandGesture Gesture { get; set; } = HandGesture.Steer;

    public override IEnumerable<HandKey> Keys => Screen.IsLying ? [HandKey.Up, HandKey.Down] : [HandKey.Left, HandKey.Right];

    protected internal override void MoveFinger()
    {
        var way = Direction(HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right).X;
        if (way == 0) Lift();
        else Touch(Place + new Vector2(MathF.Sign(way) * Reach, 0));
    }
}
