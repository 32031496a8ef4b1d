namespace Engine;

/// <summary>One or more closed outlines of any form, with holes where one lies inside another.</summary>
public sealed class PolygonCollider2D : Collider2D
{
    public IReadOnlyList<Vector2[]> Outlines
    {
        get;
        set => SetShape(ref field, value);
    }
    = [];

    /// <summary>Takes the outlines of what is solid in a raster of pixels, (0, 0) the lower left, whose middle lies on the object.</summary>
    public void Trace(int width, int height, Func<int, int, bool> isSolid, float pixelsPerUnit = 100)
    {
        var middle = new Vector2(width, height) / 2;
        var outlines = new OutlineTracer(width, height, isSolid).Trace();
        Outlines = outlines.ConvertAll(outline => Array.ConvertAll(outline, point => (point - middle) / pixelsPerUnit));
    }

    private protected override void Build(in FixtureBuilder builder) =>
        builder.Polygon(Outlines.Select(outline => Array.ConvertAll(outline, point => point + Offset)));
}
