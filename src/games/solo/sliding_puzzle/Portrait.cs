namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>
/// A painted sleeper. All of them have their eyes and mouths at the same places, where the waking face is laid over them,
/// and something of its own on every piece, so that no two can be taken for each other.
/// </summary>
/// <param name="Yawn">The open mouth.</param>
public sealed record Portrait(Sprite Picture, Sprite Yawn, StringaTradotta Title);
