namespace Corvane.Lumira.Memory;

/// <summary>How a trunk bends that reaches to the right; to the left it is mirrored.</summary>
/// <param name="Rest">Where the tip is while it has nothing to do.</param>
/// <param name="Leaving">How far it leaves the face before it turns.</param>
/// <param name="Arriving">The way on which it comes to what it touches.</param>
public sealed record TrunkBend(Vector2 Rest, Vector2 Leaving, Vector2 Arriving);
