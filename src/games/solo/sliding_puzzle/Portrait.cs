namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>
/// Somebody who holds their breath against hiccups. All of them have their eyes and mouths at the same places, where the living
/// face is laid over them, and something of its own on every piece, so that no two can be taken for each other.
/// </summary>
/// <param name="Mouth">Wide open.</param>
public sealed record Portrait(Sprite Picture, Sprite Mouth, StringaTradotta Title);
