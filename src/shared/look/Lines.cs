/// <summary>Ropes, strings and stripes.</summary>
public static class Lines
{
    /// <summary>A line of one width and one colour.</summary>
    /// <param name="points">As the object sees them. Without any, its points are the world's, and set later.</param>
    public static LineRenderer AddLine(this SceneObject item, float width, Color color, int order, params Vector3[] points) =>
        item.Add<LineRenderer>(line =>
        {
            line.StartWidth = line.EndWidth = width;
            line.StartColor = line.EndColor = color;
            line.SortingOrder = order;
            line.UsesWorldSpace = points.Length == 0;
            line.SetPoints(points);
        });
}
