namespace Engine;

/// <summary>
/// The world of 3D bodies: its settings and questions to it. Which layers ignore each other is set in
/// <see cref="Physics2D"/> for both worlds.
/// </summary>
public static class Physics3D
{
    public static readonly Vector3 DefaultGravity = new(0, -9.81f, 0);

    private static readonly List<Collider3D> Near = [];

    public static Vector3 Gravity { get; set; } = DefaultGravity;

    /// <summary>The nearest hit.</summary>
    public static Hit3D? Raycast(Ray ray, float distance = float.PositiveInfinity, ulong mask = Physics2D.DefaultMask) =>
        RaycastAll(ray, distance, mask) is [var nearest, ..] ? nearest : null;

    /// <summary>The first hit on each collider, nearest first.</summary>
    public static List<Hit3D> RaycastAll(Ray ray, float distance = float.PositiveInfinity, ulong mask = Physics2D.DefaultMask)
    {
        var hits = new List<Hit3D>();
        World3D.ReadScene();
        World3D.FindNear(ray, Near);
        foreach (var collider in Near)
        {
            if (Layers.Contains(mask, collider.Owner.Layer) && collider.Raycast(ray, distance) is { } hit) hits.Add(hit);
        }

        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        return hits;
    }

    public static void RestoreDefaults() => Gravity = DefaultGravity;
}
