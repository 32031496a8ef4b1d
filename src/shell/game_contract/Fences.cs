/// <summary>Edges for computer players who look ahead.</summary>
public static class Fences
{
    /// <summary>Nobody who is kept inside touches it.</summary>
    private const float Gap = 0.1f;

    /// <summary>Adds an edge from which computer players turn aside as from all else that stands on that layer.</summary>
    /// <param name="area">Where somebody's middle may be.</param>
    /// <param name="radius">Theirs.</param>
    public static void AddFence(this SceneObject root, Rect area, float radius, int layer)
    {
        var fence = new SceneObject("Fence", root) { Layer = layer };
        var edge = area.Grown(radius + Gap);
        fence.Add<EdgeCollider2D>(line => line.Points = [edge.Min, new(edge.Right, edge.Y), edge.Max, new(edge.X, edge.Top), edge.Min]);
    }
}
