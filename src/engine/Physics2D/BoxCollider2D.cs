namespace Engine;

public sealed class BoxCollider2D : Collider2D
{
    public Vector2 Size
    {
        get;
        set => SetShape(ref field, value);
    }
    = Vector2.One;

    /// <summary>Rounds the box by growing it this far on every side.</summary>
    public float EdgeRadius
    {
        get;
        set => SetShape(ref field, value);
    }

    private protected override void Build(in FixtureBuilder builder) => builder.Box(Offset, Size, EdgeRadius);
}
