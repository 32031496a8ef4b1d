namespace Engine;

/// <summary>
/// Cuts outlines of any form into few convex pieces. Outlines inside others are holes. It comes to an end whatever
/// it is given; the pieces of an outline that crosses itself are only roughly right.
/// </summary>
internal static class ConvexCutter
{
    public static List<List<Vector2>> Cut(List<List<Vector2>> outlines) =>
        [.. Triangulate(outlines).SelectMany(triangles => Join(triangles.FindAll(triangle => Side(triangle[0], triangle[1], triangle[2]) > 0)))];

    /// <summary>
    /// Triangles between the points of each outline and its holes, counter-clockwise. Where an outline crosses itself, some
    /// run the other way round.
    /// </summary>
    private static IEnumerable<List<List<Vector2>>> Triangulate(List<List<Vector2>> outlines)
    {
        foreach (var outline in outlines)
        {
            var depth = DepthOf(outline, outlines);
            if (depth % 2 == 1 || outline.Count < 3) continue;
            var whole = Turn(outline, 1);
            var holes = outlines.FindAll(hole => Contains(outline, hole) && DepthOf(hole, outlines) == depth + 1);
            foreach (var hole in holes.OrderByDescending(hole => hole.Max(point => point.X))) LinkHole(whole, Turn(hole, -1));
            yield return Clip(whole);
        }
    }

    private static int DepthOf(List<Vector2> outline, List<List<Vector2>> all) => all.Count(other => Contains(other, outline));

    /// <summary>A copy that runs counter-clockwise (1) or clockwise (-1).</summary>
    private static List<Vector2> Turn(List<Vector2> outline, int direction)
    {
        var area = 0f;
        for (var i = 0; i < outline.Count; i++) area += Vector2.Cross(outline[i], outline[(i + 1) % outline.Count]);
        var turned = new List<Vector2>(outline);
        if (area * direction < 0) turned.Reverse();
        return turned;
    }

    /// <summary>Where two outlines touch, either answer may come for a point, so the most of them count.</summary>
    private static bool Contains(List<Vector2> outer, List<Vector2> inner) =>
        outer != inner && 2 * inner.Count(point => Contains(outer, point)) > inner.Count;

    private static bool Contains(List<Vector2> outer, Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < outer.Count; i++)
        {
            var (a, b) = (outer[i], outer[(i + 1) % outer.Count]);
            if (a.Y > point.Y != b.Y > point.Y && point.X < a.X + (point.Y - a.Y) / (b.Y - a.Y) * (b.X - a.X)) isInside = !isInside;
        }

        return isInside;
    }

    /// <summary>Makes a hole part of the outline around it, by a cut from its rightmost point that is walked there and back.</summary>
    private static void LinkHole(List<Vector2> whole, List<Vector2> hole)
    {
        hole = StartingAt(hole, hole.MaxBy(point => point.X));
        var start = hole[0];
        var target = Enumerable.Range(0, whole.Count)
            .Where(i => whole[i].X >= start.X && OpensTowards(whole, i, start) && !IsHidden(whole[i], start, whole))
            .DefaultIfEmpty(0).MinBy(i => Vector2.DistanceSquared(whole[i], start));
        whole.InsertRange(target + 1, [.. hole, start, whole[target]]);
    }

    /// <summary>Whether a point lies in the angle that the outline leaves open at a corner.</summary>
    private static bool OpensTowards(List<Vector2> whole, int i, Vector2 point)
    {
        var (before, corner, after) = CornerAt(whole, i);
        var (first, second) = (Side(before, corner, point) > 0, Side(corner, after, point) > 0);
        return Side(before, corner, after) >= 0 ? first && second : first || second;
    }

    private static bool IsHidden(Vector2 point, Vector2 from, List<Vector2> whole)
    {
        for (var i = 0; i < whole.Count; i++)
        {
            var (a, b) = (whole[i], whole[(i + 1) % whole.Count]);
            if (Side(from, point, a) * Side(from, point, b) < 0 && Side(a, b, from) * Side(a, b, point) < 0) return true;
        }

        return false;
    }

    /// <summary>Ear clipping: cuts off one free corner after the other.</summary>
    private static List<List<Vector2>> Clip(List<Vector2> whole)
    {
        var triangles = new List<List<Vector2>>();
        while (whole.Count > 2)
        {
            var i = 0;
            while (i < whole.Count && !IsFree(whole, i)) i++;
            if (i == whole.Count) i = 0;
            var (before, corner, after) = CornerAt(whole, i);
            triangles.Add([before, corner, after]);
            whole.RemoveAt(i);
        }

        return triangles;
    }

    /// <summary>Whether a corner can be cut off without cutting through anything else.</summary>
    private static bool IsFree(List<Vector2> whole, int i)
    {
        var (a, b, c) = CornerAt(whole, i);
        var area = Side(a, b, c);
        if (area <= 0) return area == 0;
        foreach (var point in whole)
        {
            if (point == a || point == b || point == c) continue;
            if (Side(a, b, point) >= 0 && Side(b, c, point) >= 0 && Side(c, a, point) >= 0) return false;
        }

        return true;
    }

    /// <summary>Joins neighbours again as long as they stay convex.</summary>
    private static HashSet<List<Vector2>> Join(List<List<Vector2>> pieces)
    {
        var joined = new HashSet<List<Vector2>>(pieces);
        var owners = new Dictionary<(Vector2 Start, Vector2 End), List<Vector2>>();
        foreach (var piece in pieces) Own(piece);
        foreach (var (start, end) in owners.Keys.ToList())
        {
            if (!owners.TryGetValue((end, start), out var other)) continue;
            var piece = owners[(start, end)];
            if (piece == other || !joined.Contains(piece) || !joined.Contains(other)) continue;
            List<Vector2> whole = [.. StartingAt(piece, end), .. StartingAt(other, start)[1..^1]];
            if (whole.Count > Hull2D.MostPoints || !IsConvex(whole)) continue;
            joined.Remove(piece);
            joined.Remove(other);
            joined.Add(whole);
            Own(whole);
        }

        return joined;

        void Own(List<Vector2> piece)
        {
            for (var i = 0; i < piece.Count; i++) owners[(piece[i], piece[(i + 1) % piece.Count])] = piece;
        }
    }

    private static bool IsConvex(List<Vector2> piece)
    {
        for (var i = 0; i < piece.Count; i++)
        {
            var (before, corner, after) = CornerAt(piece, i);
            if (Side(before, corner, after) < 0) return false;
        }

        return true;
    }

    private static List<Vector2> StartingAt(List<Vector2> outline, Vector2 first)
    {
        var start = outline.IndexOf(first);
        return [.. outline[start..], .. outline[..start]];
    }

    private static (Vector2 Before, Vector2 Corner, Vector2 After) CornerAt(List<Vector2> outline, int i) =>
        (outline[(i + outline.Count - 1) % outline.Count], outline[i], outline[(i + 1) % outline.Count]);

    /// <summary>Above 0 when a point lies to the left of the line from one to another.</summary>
    private static float Side(Vector2 from, Vector2 to, Vector2 point) => Vector2.Cross(to - from, point - from);
}
