namespace Engine;

/// <summary>What a finger does in a game, and the hand on the keyboard with it.</summary>
public enum HandGesture
{
    Tap,
    Hold,

    /// <summary>Again and again: each press counts.</summary>
    Tug,

    /// <summary>It goes there without touching anything.</summary>
    Point,

    /// <summary>It goes there and lies where it is, until it lets go or goes elsewhere.</summary>
    Drag,
    Steer,

    /// <summary>A quick stroke.</summary>
    Swipe,

    /// <summary>It lets go of what it holds.</summary>
    Release,
}
