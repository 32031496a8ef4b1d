namespace Engine;

/// <summary>The element that keys go to: the text field being written, or the one that the arrow keys have reached.</summary>
internal static class Focus
{
    private const int LongestTrail = 8;

    /// <summary>What was last seen on a page is still there on the next.</summary>
    private const float PageShare = 0.8f;

    /// <summary>Longer than any list.</summary>
    private const float Farthest = 1e5f;

    private static readonly List<MenuKey> Keys = [];

    /// <summary>What had the focus, the newest last: when a screen closes, it returns to where it was before.</summary>
    private static readonly List<Selectable> Trail = [];
    private static bool byKeys;

    public static Selectable? Current => Trail.FindLast(static element => element.IsInteractable);

    /// <summary>The element that shows its focus: fingers need no sign of it.</summary>
    public static Selectable? Ringed { get; private set; }

    public static void Press(MenuKey key) => Keys.Add(key);

    public static void TakeKeys()
    {
        for (var i = 0; i < Keys.Count; i++)
        {
            try
            {
                Use(Keys[i]);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception);
            }
        }

        Keys.Clear();
        ShowRing();
    }

    /// <summary>A finger went down there: a text field begins to be written, anything else loses the focus.</summary>
    public static void Take(SceneObject? target)
    {
        Trail.Clear();
        Set(target?.GetInParents<InputField>(), keys: false);
    }

    public static void Clear()
    {
        Keys.Clear();
        Take(null);
    }

    public static void Set(Selectable? next, bool keys)
    {
        byKeys = keys;
        if (next is not null)
        {
            Trail.Remove(next);
            Trail.Add(next);
            if (Trail.Count > LongestTrail) Trail.RemoveAt(0);
        }

        ShowRing();
        if (!keys) return;
        for (var at = next?.Transform; at is not null; at = at.Parent) at.Owner.Get<ScrollView>()?.ScrollTo(next!.Rect());
    }

    private static void ShowRing()
    {
        var ringed = byKeys ? Current : null;
        if (ringed == Ringed) return;
        Ringed = ringed;
        Display.Invalidate();
    }

    private static void Use(MenuKey key)
    {
        var reachable = FindReachable();
        var mains = reachable.FindAll(static element => element.IsMain && IsInView(element));
        var (at, main) = (reachable.IndexOf(Current!), mains.FirstOrDefault());
        var ringed = byKeys && at >= 0 ? reachable[at] : null;
        var seen = ringed is null ? null : FindSeenInsteadOf(ringed, reachable);
        if (key is >= MenuKey.PageUp and <= MenuKey.End)
        {
            TurnPage(key, seen ?? ringed ?? main, reachable);
        }
        else if (seen is not null)
        {
            Set(seen, keys: true);
        }
        else if (key == MenuKey.Confirm)
        {
            // It ends no text that is being written.
            if (at < 0) main?.Confirm();
            else ringed?.Confirm();
        }
        else if (at < 0 && main is not null)
        {
            // One alone stands out as if it had the focus: the key leads on from there.
            var stays = main.TakeArrow(key) || mains.Count > 1;
            Set(stays ? main : FindNext(reachable, reachable.IndexOf(main), key) ?? main, keys: true);
        }
        else if (ringed?.TakeArrow(key) != true && FindNext(reachable, at, key) is { } next)
        {
            Set(next, keys: true);
        }
    }

    /// <summary>The nearest one in the same list that is seen, when the wheel has turned the element out of view. None otherwise.</summary>
    private static Selectable? FindSeenInsteadOf(Selectable element, List<Selectable> reachable)
    {
        if (element.Owner.GetInParents<ScrollView>() is not { } view || IsSeen(element)) return null;
        return reachable.Where(IsSeen).MinBy(next => Vector2.Distance(CenterOf(next), CenterOf(element)));

        bool IsSeen(Selectable next) => next.Owner.GetInParents<ScrollView>() == view
            && (view.Seeks(next.Rect()) || view.Rect().ContainsScreenPoint(SettledCenterOf(next)));
    }

    /// <summary>The focus goes along, if it is in the list.</summary>
    private static void TurnPage(MenuKey key, Selectable? from, List<Selectable> reachable)
    {
        var way = key is MenuKey.PageDown or MenuKey.End ? -Vector2.UnitY : Vector2.UnitY;
        var own = from?.Owner.GetInParents<ScrollView>();
        if ((own ?? UserInterface.ViewAt(Screen.Size / 2, way)) is not { } view) return;
        way *= key is MenuKey.Home or MenuKey.End ? Farthest : view.Rect().Size.Y * PageShare;
        if (own is null)
        {
            view.Glide(-way);
            return;
        }

        var goal = CenterOf(from!) + way;

        // From what the list is there for, it leads to its like, not to a button above.
        var listed = reachable.Where(next => next.Owner.GetInParents<ScrollView>() == own && (next.IsMain || !from!.IsMain));
        Set(listed.MinBy(next => Vector2.Distance(CenterOf(next), goal)), keys: true);
    }

    private static List<Selectable> FindReachable()
    {
        var reachable = new List<Selectable>();
        foreach (var canvas in Canvas.All) reachable.AddRange(canvas.Owner.GetAllInChildren<Selectable>().Where(IsReachable));
        return reachable;
    }

    private static Selectable? FindNext(List<Selectable> reachable, int at, MenuKey key)
    {
        if (reachable.Count == 0) return null;
        if (at < 0) return reachable.Find(static element => !element.LeadsBack) ?? reachable[0];
        if (key == MenuKey.Next) return reachable[(at + 1) % reachable.Count];
        if (key == MenuKey.Previous) return reachable[(at + reachable.Count - 1) % reachable.Count];

        var from = SettledCenterOf(reachable[at]);
        var way = key switch
        {
            MenuKey.Left => -Vector2.UnitX,
            MenuKey.Right => Vector2.UnitX,
            MenuKey.Up => Vector2.UnitY,
            _ => -Vector2.UnitY,
        };
        return reachable.Where(next => DistanceTo(next) < float.PositiveInfinity).MinBy(DistanceTo);

        // As it is seen in the window, in which the playfield may lie on its side.
        float DistanceTo(Selectable next) => HopDistance.InMenu(Screen.Upright(SettledCenterOf(next) - from), way);
    }

    /// <summary>Interactable and not covered; what is scrolled out of view counts when its scroll view can be reached.</summary>
    private static bool IsReachable(Selectable element)
    {
        if (element.IsHidden || !element.IsInteractable || Canvas.Of(element.Transform)?.Space != CanvasSpace.Screen) return false;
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

    /// <summary>No list has scrolled its upper edge away.</summary>
    private static bool IsInView(Selectable element)
    {
        var area = element.Rect().Rect;
        var edge = PlaceOf(element, new Vector2(area.Center.X, area.Top));
        for (var at = element.Transform.Parent; at is not null; at = at.Parent)
        {
            if (at.Owner.Get<ScrollView>() is { Running: true } view && !view.Rect().ContainsScreenPoint(edge)) return false;
        }

        return true;
    }

    /// <summary>Where it will be once its list has come to rest.</summary>
    private static Vector2 SettledCenterOf(Component element) =>
        CenterOf(element) + (element.Owner.GetInParents<ScrollView>()?.LeftToGlide ?? Vector2.Zero);

    private static Vector2 CenterOf(Component element) => PlaceOf(element, element.Rect().Rect.Center);

    private static Vector2 PlaceOf(Component element, Vector2 point) => element.Rect().ToWorld(new Vector3(point, 0)).AsVector2();
}
