namespace Engine;

/// <summary>
/// Stands in the playfield instead of lying on it: where the playfield lies on its side, the object and all below it are
/// drawn upright around its own place. Its pose in the world never changes, so that every window plays the same match.
/// </summary>
public sealed class StaysUpright : Component
{
    private static readonly List<StaysUpright> Elements = [];

    private float angle;

    /// <summary>How far what is seen of the object is turned against its pose, in degrees.</summary>
    public static float AngleOf(Transform item) => TurnedRootOf(item) is null ? 0 : Screen.UprightAngle;

    /// <summary>Where in the world the object is seen.</summary>
    public static Vector2 PlaceOf(Transform item)
    {
        if (TurnedRootOf(item) is not { } root) return item.Position2D;
        return root.Position2D + Rotations.Turn(item.Position2D - root.Position2D, Screen.UprightAngle);
    }

    /// <summary>Where in the world something that belongs to the object has to be, to be seen at that place.</summary>
    public static Vector2 PlaceSeenAt(Transform item, Vector2 place)
    {
        if (TurnedRootOf(item) is not { } root) return place;
        return root.Position2D + Rotations.Turn(place - root.Position2D, -Screen.UprightAngle);
    }

    /// <summary>The outermost object of the world above that stays upright, or itself.</summary>
    internal static Transform? RootOf(Transform item)
    {
        Transform? root = null;
        for (var at = item; at is not null; at = at.Parent)
        {
            if (at is not RectTransform && at.Owner.Get<StaysUpright>() is { Running: true }) root = at;
        }

        return root;
    }

    /// <summary>Turns the elements of user interfaces, which are touched where they are seen.</summary>
    internal static void TurnElements()
    {
        var upright = Screen.UprightAngle;
        foreach (var element in Elements) element.Transform.LocalAngle = element.angle + upright;
    }

    protected internal override void OnCreated() => angle = Transform.LocalAngle;

    internal override void OnRunningChanged()
    {
        DrawOrder.GroupsChanged();
        if (Transform is not RectTransform) return;
        if (Running) Elements.Add(this);
        else Elements.Remove(this);
    }

    /// <summary>None while nothing is turned.</summary>
    private static Transform? TurnedRootOf(Transform item) => Screen.UprightAngle == 0 ? null : RootOf(item);
}
