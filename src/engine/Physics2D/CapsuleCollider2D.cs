namespace Engine;

/// <summary>A box with round ends on its longer side.</summary>
public sealed class CapsuleCollider2D : Collider2D
{
    public Vector2 Size { get; set; } = new(0.5f, 1);
}
