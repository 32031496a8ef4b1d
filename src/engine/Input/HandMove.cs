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
}
