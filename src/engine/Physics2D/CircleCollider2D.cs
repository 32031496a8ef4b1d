namespace Engine;

public sealed class CircleCollider2D : Collider2D
{
    public float Radius
    {
        get;
        set => SetShape(ref field, value);
    }
    = 0.5f;

    private protected override void Build(in FixtureBuilder builder) => builder.Circle(Offset, Radius);
}
