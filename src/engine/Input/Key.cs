namespace Engine;

/// <summary>A key by its place on the keyboard, named as on an English one.</summary>
public enum Key
{
    W, A, S, D, Q, E, Space,
    T, F, G, H,
    Up, Left, Down, Right, Enter, RightShift, Slash,
    I, J, K, L,
    Digit0, Digit1, Digit2, Digit3, Digit4, Digit5, Digit6, Digit7, Digit8, Digit9, Backspace,
}
