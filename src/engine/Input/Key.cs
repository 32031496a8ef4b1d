namespace Engine;

/// <summary>A key by its place on the keyboard, named as on an English one.</summary>
public enum Key
{
    W, A, S, D, Q, E, Space,
    T, F, G, H,
    Up, Left, Down, Right, Enter, RightShift, Slash,
    I, J, K, L,
}
