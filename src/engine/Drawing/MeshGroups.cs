namespace Engine;

/// <summary>
/// Parts meshes that may hide each other, or lie in each other's shadow, from those elsewhere on the screen: a body at rest
/// need not be drawn anew with one that rolls.
/// </summary>
internal sealed class MeshGroups
{
    private readonly List<Rect> extents = [];
    private readonly List<int> groups = [];

    /// <summary>Gives each mesh the number of its group, which is the place of the group's first mesh.</summary>
    /// <param name="margin">What is nearer to each other belongs together, too.</param>
    public IReadOnlyList<int> Find(List<MeshRenderer> meshes, in Projection projection, Vector3 light, float margin)
    {
        extents.Clear();
        groups.Clear();
        for (var i = 0; i < meshes.Count; i++)
        {
            extents.Add(FindExtent(meshes[i], projection, light).Grown(margin));
            groups.Add(i);
            for (var other = 0; other < i; other++)
            {
                if (groups[other] != groups[i] && extents[other].Overlaps(extents[i])) Join(groups[other], groups[i]);
            }
        }

        return groups;
    }

    private void Join(int a, int b)
    {
        var (first, other) = (Math.Min(a, b), Math.Max(a, b));
        for (var i = 0; i < groups.Count; i++)
        {
            if (groups[i] == other) groups[i] = first;
        }
    }

    private static Rect FindExtent(MeshRenderer renderer, in Projection projection, Vector3 light)
    {
        if (renderer.Mesh is not { } mesh) return default;
        var (min, max) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        var toWorld = renderer.Transform.LocalToWorld;
        foreach (var vertex in mesh.Hull)
        {
            var point = Vector3.Transform(vertex, toWorld);
            var place = projection.Project(point).AsVector2();
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
            if (renderer.Ground is not { } ground) continue;
            place = projection.Project(MeshShadow.PlaceOf(point, ground, light)).AsVector2();
            (min, max) = (Vector2.Min(min, place), Vector2.Max(max, place));
        }

        return Rect.Between(min, max);
    }
}
