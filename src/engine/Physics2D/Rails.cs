namespace Engine;

/// <summary>The wall around a playing field, upright and centred, with a goal at either end.</summary>
public static class Rails
{
    private const float Thickness = 3;
    private const float RoundPost = 0.12f;
    private const int CornerSteps = 10;

    /// <param name="half">From the field's middle to the wall beside it and to that behind it.</param>
    /// <param name="corner">Radius of the corners.</param>
    /// <param name="halfGoal">Half the width of a goal.</param>
    public static PolygonCollider2D AddRail(this SceneObject item, Vector2 half, float corner, float halfGoal, float goalDepth, Material2D surface)
    {
        // Four parts, each from the middle of a side round the corner into the goal.
        var outside = half + new Vector2(Thickness, Thickness + goalDepth);
        Vector2[] quarter =
        [
            new(outside.X, 0),
            new(half.X, 0),
            .. Enumerable.Range(0, CornerSteps + 1).Select(step => half - new Vector2(corner) + corner * Rotations.Direction(90f * step / CornerSteps)),
            new(halfGoal + RoundPost, half.Y),
            new(halfGoal, half.Y + RoundPost),
            new(halfGoal, half.Y + goalDepth),
            new(0, half.Y + goalDepth),
            new(0, outside.Y),
            outside,
        ];
        Vector2[] mirrors = [new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];
        return item.Add<PolygonCollider2D>(rail =>
        {
            rail.Outlines = [.. mirrors.Select(mirror => Array.ConvertAll(quarter, point => point * mirror))];
            rail.Material = surface;
        });
    }
}
