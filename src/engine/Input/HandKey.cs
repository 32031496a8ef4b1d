namespace Engine;

/// <summary>The keys of one side's hand, by what they are for.</summary>
public enum HandKey
{
    Action,
    Second,
    Third,
    Up,
    Left,
    Down,
    Right,

    /// <summary>The directions of a second stick.</summary>
    AimUp,
    AimLeft,
    AimDown,
    AimRight,
}
