namespace Corvane.NPlayers.AnimalTower;

/// <summary>The underside of an animal that is turned in a certain way: a point for each ray of the planner, from left to right.</summary>
public sealed class AnimalTowerShapeDescription
{
    private readonly List<Vector2> points = [];

    /// <summary>From the animal's position.</summary>
    public IReadOnlyList<Vector2> shape => points;

    public int count => points.Count;

    /// <summary>Samples what an outline shows from below after it was turned clockwise.</summary>
    public static AnimalTowerShapeDescription Of(Vector2[] outline, float clockwise, float spacing)
    {
        var turned = Array.ConvertAll(outline, point => Rotations.Turn(point, -clockwise));
        var (left, right) = (turned.Min(point => point.X), turned.Max(point => point.X));
        var steps = (int)((right - left) / spacing);
        var start = (left + right - steps * spacing) / 2;
        var description = new AnimalTowerShapeDescription();
        for (var i = 0; i <= steps; i++)
        {
            var x = start + i * spacing;
            description.Add(new Vector2(x, FindBottom(turned, x)));
        }

        return description;
    }

    public void Add(Vector2 point) => points.Add(point);

    private static float FindBottom(Vector2[] outline, float x)
    {
        var bottom = float.PositiveInfinity;
        for (var i = 0; i < outline.Length; i++)
        {
            var (a, b) = (outline[i], outline[(i + 1) % outline.Length]);
            if (a.X > b.X) (a, b) = (b, a);
            if (x < a.X || x > b.X) continue;
            bottom = MathF.Min(bottom, a.X == b.X ? MathF.Min(a.Y, b.Y) : float.Lerp(a.Y, b.Y, (x - a.X) / (b.X - a.X)));
        }

        return bottom;
    }
}
