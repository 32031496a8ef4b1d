using System.Runtime.InteropServices;

namespace Engine;

/// <summary>All running renderers, kept in the order in which they are drawn. They are sorted only when that changed.</summary>
internal static class DrawOrder
{
    private static readonly List<Renderer> Renderers = [];
    private static readonly Comparison<Renderer> ByPlace = static (a, b) => DrawPlace.Compare(a.Sorting, b.Sorting);
    private static bool groupsChanged;

    public static void Add(Renderer renderer)
    {
        renderer.PlacedVersion = -1;
        Renderers.Add(renderer);
        Display.Refresh();
    }

    public static void Remove(Renderer renderer)
    {
        Renderers.Remove(renderer);
        Display.Refresh();
    }

    public static void GroupsChanged()
    {
        groupsChanged = true;
        Display.Refresh();
    }

    /// <summary>The renderers from the first to be drawn to the last, as seen in a direction.</summary>
    public static ReadOnlySpan<Renderer> SeenAlong(Vector3 forward)
    {
        var renderers = CollectionsMarshal.AsSpan(Renderers);
        foreach (var renderer in renderers)
        {
            var transform = renderer.Transform;
            if (groupsChanged || renderer.PlacedVersion != transform.Version)
            {
                renderer.Sorting.Group = FindGroup(transform);
                renderer.UprightRoot = StaysUpright.RootOf(transform) ?? (renderer is TextRenderer ? transform : null);
                renderer.PlacedVersion = transform.Version;
            }

            renderer.Sorting.Measure(forward);
        }

        groupsChanged = false;
        for (var i = 1; i < renderers.Length; i++)
        {
            if (ByPlace(renderers[i - 1], renderers[i]) < 0) continue;
            renderers.Sort(ByPlace);
            break;
        }

        return renderers;
    }

    private static DrawPlace? FindGroup(Transform? transform)
    {
        for (; transform is not null; transform = transform.Parent)
        {
            if (transform.Owner.Get<SortingGroup>() is not { Running: true } group) continue;
            group.Sorting.Group = FindGroup(transform.Parent);
            return group.Sorting;
        }

        return null;
    }
}
