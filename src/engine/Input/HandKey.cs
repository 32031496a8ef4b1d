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

    /// <summary>The digits, in a row or on their pad, serve both hands.</summary>
    Digit0,
    Digit1,
    Digit2,
    Digit3,
    Digit4,
    Digit5,
    Digit6,
    Digit7,
    Digit8,
    Digit9,
    Erase,
}
