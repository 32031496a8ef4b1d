namespace Engine;

/// <summary>An open line that cannot be crossed.</summary>
public sealed class EdgeCollider2D : Collider2D
{
    public IReadOnlyList<Vector2> Points
    {
        get;
        set => SetShape(ref field, value);
    }
    = [];

    private protected override void Build(in FixtureBuilder builder) => builder.Chain(Points.Select(point => point + Offset));
}
