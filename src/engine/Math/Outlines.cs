using SkiaSharp;

namespace Engine;

/// <summary>Sets of closed outlines, with holes where one lies inside another.</summary>
public static class Outlines
{
    /// <summary>Takes away what lies inside other outlines, such as a crater.</summary>
    public static IReadOnlyList<Vector2[]> Without(IReadOnlyList<Vector2[]> outlines, params IReadOnlyList<Vector2[]> removed)
    {
        using var whole = ToPath(outlines);
        using var gone = ToPath(removed);
        using var left = whole.Op(gone, SKPathOp.Difference);
        return left is null ? outlines : Read(left);
    }

    /// <summary>What a picture shows, without its soft edge, in world units around the sprite's pivot.</summary>
    public static IReadOnlyList<Vector2[]> Of(Sprite sprite, float pixelsPerUnit = 100)
    {
        var (width, height) = ((int)MathF.Ceiling(sprite.Size.X * pixelsPerUnit), (int)MathF.Ceiling(sprite.Size.Y * pixelsPerUnit));
        var raster = new Texture(width, height);
        raster.Draw(canvas => sprite.Draw(canvas, new Rect(0, 0, width, height), Color.White));
        var origin = sprite.Pivot * sprite.Size;
        var scale = sprite.Size / new Vector2(width, height);
        return new OutlineTracer(width, height, (x, y) => raster[x, y].A > 0.5f).Trace()
            .ConvertAll(outline => Array.ConvertAll(outline, point => point * scale - origin));
    }

    internal static SKPath ToPath(IReadOnlyList<Vector2[]> outlines)
    {
        using var builder = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
        foreach (var outline in outlines) builder.AddPoly(Array.ConvertAll(outline, static point => new SKPoint(point.X, point.Y)), close: true);
        return builder.Detach();
    }

    private static List<Vector2[]> Read(SKPath path)
    {
        var (outlines, outline) = (new List<Vector2[]>(), new List<Vector2>());
        using var parts = path.CreateRawIterator();
        var points = new SKPoint[4];
        for (var verb = parts.Next(points); verb != SKPathVerb.Done; verb = parts.Next(points))
        {
            if (verb == SKPathVerb.Move) outline = [new Vector2(points[0].X, points[0].Y)];
            if (verb == SKPathVerb.Line) outline.Add(new Vector2(points[1].X, points[1].Y));
            if (verb != SKPathVerb.Close) continue;
            if (outline[^1] == outline[0]) outline.RemoveAt(outline.Count - 1);
            if (outline.Count > 2) outlines.Add([.. outline]);
        }

        return outlines;
    }
}
