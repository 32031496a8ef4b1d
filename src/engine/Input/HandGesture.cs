namespace Engine;

/// <summary>What a finger does in a game, and the hand on the keyboard with it.</summary>
public enum HandGesture
{
    Tap,
    Hold,
    Drag,
    Steer,
}
