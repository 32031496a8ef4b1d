/// <summary>Edges for computer players who look ahead.</summary>
public static class Fences
{
    /// <summary>Nobody who is kept inside touches it.</summary>
    private const float Gap = 0.1f;

    /// <summary>They turn aside from it as from all else that stands on that layer.</summary>
    /// <param name="area">Where somebody's middle may be.</param>
    /// <param name="radius">Theirs.</param>
    public static void AddFence(this SceneObject root, Rect area, float radius, int layer)
    {
        var fence = new SceneObject("Fence", root) { Layer = layer };
        var edge = area.Grown(radius + Gap);
        var corner = new Vector2(edge.X, edge.Y);
        fence.Add<EdgeCollider2D>(line => line.Points = [corner, new(edge.Right, edge.Y), new(edge.Right, edge.Top), new(edge.X, edge.Top), corner]);
    }
}
