namespace Engine;

/// <summary>The element that keys go to: the text field being written, or the one that the arrow keys have reached.</summary>
internal static class Focus
{
    private static readonly List<MenuKey> Keys = [];
    private static Selectable? current;
    private static bool byKeys;

    public static Selectable? Current => current is { IsInteractable: true } ? current : null;

    /// <summary>The element that shows its focus: fingers need no sign of it.</summary>
    public static Selectable? Ringed => byKeys ? Current : null;

    public static void Press(MenuKey key) => Keys.Add(key);

    public static void TakeKeys()
    {
        for (var i = 0; i < Keys.Count; i++) Use(Keys[i]);
        Keys.Clear();
    }

    /// <summary>A finger went down there: a text field begins to be written, anything else loses the focus.</summary>
    public static void Take(SceneObject? target) => Set(target?.GetInParents<InputField>(), keys: false);

    public static void Clear()
    {
        Keys.Clear();
        Set(null, keys: false);
    }

    private static void Use(MenuKey key)
    {
        if (key == MenuKey.Confirm) Ringed?.Confirm();
        else if (Ringed?.TakeArrow(key) != true && FindNext(key) is { } next) Set(next, keys: true);
    }

    private static void Set(Selectable? next, bool keys)
    {
        if (current == next && byKeys == keys) return;
        (current, byKeys) = (next, keys);
        Display.Invalidate();
        if (!keys) return;
        for (var at = next?.Transform; at is not null; at = at.Parent) at.Owner.Get<ScrollView>()?.ScrollTo(next!.Rect());
    }

    private static Selectable? FindNext(MenuKey key)
    {
        var reachable = new List<Selectable>();
        foreach (var canvas in Canvas.All) reachable.AddRange(canvas.Owner.GetAllInChildren<Selectable>().Where(IsReachable));
        if (reachable.Count == 0) return null;
        var at = Current is null ? -1 : reachable.IndexOf(Current);
        if (key == MenuKey.Next || at < 0) return reachable[(at + 1) % reachable.Count];
        if (key == MenuKey.Previous) return reachable[(at + reachable.Count - 1) % reachable.Count];

        var from = CenterOf(reachable[at]);
        var way = key switch
        {
            MenuKey.Left => -Vector2.UnitX,
            MenuKey.Right => Vector2.UnitX,
            MenuKey.Up => Vector2.UnitY,
            _ => -Vector2.UnitY,
        };
        return reachable.Where(next => Vector2.Dot(CenterOf(next) - from, way) > 1).MinBy(next => Cost(CenterOf(next) - from, way));
    }

    /// <summary>What lies straight ahead is nearer than what lies aside.</summary>
    private static float Cost(Vector2 distance, Vector2 way)
    {
        var ahead = Vector2.Dot(distance, way);
        return ahead + 3 * (distance - way * ahead).Length();
    }

    /// <summary>Interactable and not covered; what is scrolled out of view counts when its scroll view can be reached.</summary>
    private static bool IsReachable(Selectable element)
    {
        if (!element.IsInteractable || Canvas.Of(element.Transform)?.Space != CanvasSpace.Screen) return false;
        var place = element.Rect();
        var point = CenterOf(element);
        for (var at = element.Transform.Parent; at is not null; at = at.Parent)
        {
            if (at.Owner.Get<ScrollView>() is not { Running: true } view || view.Rect().ContainsScreenPoint(point)) continue;
            place = view.Rect();
            point = CenterOf(view);
        }

        for (var hit = HitTest.Find(point)?.Transform; hit is not null; hit = hit.Parent)
        {
            if (hit == place) return true;
        }

        return false;
    }

    private static Vector2 CenterOf(Component element)
    {
        var center = element.Rect().ToWorld(new Vector3(element.Rect().Rect.Center, 0));
        return new Vector2(center.X, center.Y);
    }
}
