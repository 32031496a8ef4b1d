namespace Engine;

/// <summary>One or more closed outlines, which may be hollow-shaped.</summary>
public sealed class PolygonCollider2D : Collider2D
{
    public IReadOnlyList<Vector2[]> Outlines { get; set; } = [];
}
