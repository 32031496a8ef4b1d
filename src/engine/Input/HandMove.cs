namespace Engine;

/// <summary>One move of a hand, as people are shown it.</summary>
/// <param name="Way">Where the finger goes, as the player sees it, from where it rests. Length 1 at most.</param>
/// <param name="Keys">They are down meanwhile.</param>
public readonly record struct HandMove(HandGesture Gesture, Vector2 Way, params HandKey[] Keys)
{
    /// <summary>A direction key leads the finger its way.</summary>
    public HandMove(HandGesture gesture, HandKey key) : this(gesture, key.Way, key)
    {
    }

    /// <summary>A direction draws something that way, and the action key lets go of it.</summary>
    public static HandMove[] Pull(Vector2 way) =>
        [new(HandGesture.Drag, way, HandKeys.Towards(way)), new(HandGesture.Release, way, HandKey.Action)];

    /// <summary>The action key holds something while a direction takes it that way.</summary>
    public static HandMove[] Carry(Vector2 way) =>
    [
        new(HandGesture.Hold, Vector2.Zero, HandKey.Action),
        new(HandGesture.Drag, way, HandKey.Action, HandKeys.Towards(way)),
        new(HandGesture.Release, way),
    ];
}
