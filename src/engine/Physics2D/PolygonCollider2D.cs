namespace Engine;

/// <summary>One or more closed outlines of any form, with holes where one lies inside another.</summary>
public sealed class PolygonCollider2D : Collider2D
{
    private OutlineTracer? tracer;
    private Vector2 middle;
    private float scale;

    public IReadOnlyList<Vector2[]> Outlines
    {
        get;
        set => SetShape(ref field, value);
    }
    = [];

    /// <summary>
    /// Only the outlines are solid, not what lies between them. That takes far less time to change: for ground that is
    /// shot to pieces, and that nothing gets into.
    /// </summary>
    public bool IsHollow
    {
        get;
        set => SetShape(ref field, value);
    }

    /// <summary>Takes the outlines of what is solid in a raster of pixels, (0, 0) the lower left, whose middle lies on the object.</summary>
    public void Trace(int width, int height, Func<int, int, bool> isSolid, float pixelsPerUnit = 100)
    {
        tracer = new OutlineTracer(width, height, isSolid);
        middle = new Vector2(width, height) / 2;
        scale = 1 / pixelsPerUnit;
        TakeTraced();
    }

    /// <summary>After some of the raster's pixels have changed, from one to another: looks only at those.</summary>
    public void Retrace(Vector2Int from, Vector2Int to)
    {
        if (tracer is null) throw new InvalidOperationException("There is nothing to trace anew before something was traced.");
        tracer.Look(from.X, from.Y, to.X, to.Y);
        TakeTraced();
    }

    private protected override void Build(in FixtureBuilder builder)
    {
        var placed = Outlines.Select(outline => Array.ConvertAll(outline, point => point + Offset));
        if (!IsHollow)
        {
            builder.Polygon(placed);
            return;
        }

        foreach (var outline in placed) builder.Loop(outline);
    }

    private void TakeTraced() =>
        Outlines = tracer!.Trace().ConvertAll(outline => Array.ConvertAll(outline, point => (point - middle) * scale));
}
