namespace Engine;

/// <summary>A shape that touches others. Without a body above it, it stands still, or goes where scripts put it.</summary>
public abstract class Collider2D : Component
{
    public bool IsTrigger { get; set; }

    public Material2D? Material { get; set; }

    /// <summary>Centre of the shape, from the object's.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>The body that carries it, if any.</summary>
    public Body2D? Body { get; internal set; }

    public Rect Bounds => throw new NotImplementedException();

    public bool Contains(Vector2 worldPoint) => throw new NotImplementedException();

    public Vector2 ClosestPoint(Vector2 worldPoint) => throw new NotImplementedException();
}
