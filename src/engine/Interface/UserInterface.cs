using SkiaSharp;

namespace Engine;

/// <summary>Questions to the user interface as a whole, and what the window tells it.</summary>
public static class UserInterface
{
    /// <summary>The objects whose graphics lie under a screen point, topmost first.</summary>
    public static List<SceneObject> ObjectsAt(Vector2 screenPoint)
    {
        var found = new List<SceneObject>();
        HitTest.Find(screenPoint, found);
        return found;
    }

    /// <summary>A finger there meets a graphic.</summary>
    public static bool IsOver(Vector2 screenPoint) => HitTest.Find(screenPoint) is not null;

    /// <summary>The wheel turned over a screen point: the scroll view there moves its content by this distance.</summary>
    public static void TurnWheel(Vector2 screenPoint, Vector2 distance)
    {
        // Beside the playfield, the wheel moves what is in its middle.
        if (screenPoint.X < 0 || screenPoint.X > Screen.Width) screenPoint.X = Screen.Width / 2;
        ViewAt(screenPoint, distance)?.Glide(distance);
    }

    /// <summary>A key that governs menus went down, or repeats.</summary>
    public static void Press(MenuKey key) => Focus.Press(key);

    /// <summary>The element that somebody has chosen by the keys; none once the screen was touched.</summary>
    public static Selectable? ChosenByKeys => Focus.Ringed;

    /// <summary>Lets the keys go on from that element, which shows it.</summary>
    public static void MoveFocus(Selectable element) => Focus.Set(element, keys: true);

    /// <summary>The innermost list there that can move so.</summary>
    internal static ScrollView? ViewAt(Vector2 screenPoint, Vector2 way)
    {
        for (var at = HitTest.Find(screenPoint)?.Transform; at is not null; at = at.Parent)
        {
            if (at.Owner.Get<ScrollView>() is { Running: true } view && view.CanMove(way)) return view;
        }

        return null;
    }

    /// <summary>Tells the elements what the fingers and keys did since the last frame.</summary>
    internal static void TakeInput()
    {
        Pointers.Follow(Fingers.Touches);
        Focus.TakeKeys();
    }

    /// <summary>Brings everything in its place before it is drawn.</summary>
    internal static void LayOut()
    {
        if (!Display.Changed) return;
        foreach (var canvas in Canvas.All) canvas.Place();
        StaysUpright.TurnElements();
        LayoutGroup.ArrangeAll();
        ScrollView.SettleAll();
    }

    /// <summary>Draws the screen canvases of the playfield or of the window, in the playfield's pixels with y up.</summary>
    internal static void Draw(SKCanvas canvas, bool ofWindow)
    {
        foreach (var root in Canvas.All)
        {
            if (root.Space == CanvasSpace.Screen && root.BelongsToWindow == ofWindow) Painter.Draw(canvas, root.Transform);
        }
    }

    internal static void Reset()
    {
        Pointers.Reset();
        Focus.Clear();
    }
}
