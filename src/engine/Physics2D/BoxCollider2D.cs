namespace Engine;

public sealed class BoxCollider2D : Collider2D
{
    public Vector2 Size { get; set; } = Vector2.One;

    /// <summary>Rounds the box by growing it this far on every side.</summary>
    public float EdgeRadius { get; set; }
}
