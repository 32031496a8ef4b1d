namespace Engine;

/// <summary>A box with round ends on its longer side.</summary>
public sealed class CapsuleCollider2D : Collider2D
{
    public Vector2 Size
    {
        get;
        set => SetShape(ref field, value);
    }
    = new(0.5f, 1);

    private protected override void Build(in FixtureBuilder builder)
    {
        var radius = MathF.Min(Size.X, Size.Y) / 2;
        var end = Size / 2 - new Vector2(radius);
        builder.Circle(Offset + end, radius);
        if (end == Vector2.Zero) return;
        builder.Circle(Offset - end, radius);
        builder.Box(Offset, end.X > 0 ? Size with { X = end.X * 2 } : Size with { Y = end.Y * 2 });
    }
}
