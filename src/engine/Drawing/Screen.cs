namespace Engine;

/// <summary>
/// The playfield, not the window, which is <see cref="Display"/>. It counts in its own pixels: always 720 × 1280, whatever the
/// window measures and however the playfield lies in it. The origin is the lower left corner. The game's background fills what
/// the window has beside it.
/// <para>
/// In the window it stands upright, or it <see cref="IsLying"/> on its side, its lower end to the left. A game that
/// <see cref="IsLandscape"/> always lies, as its pictures are drawn for that. One whose <see cref="Camera.LiesDown"/> does so in a
/// wide window only, and what <see cref="StaysUpright"/> is turned back there. Rules never depend on it.
/// </para>
/// </summary>
public static class Screen
{
    public const float Width = 720;
    public const float Height = 1280;

    public static Vector2 Size => new(Width, Height);

    /// <summary>All that the window shows, beside the playfield, too.</summary>
    public static Rect Window => Fit.Window;

    /// <summary>What of it a match's interface leaves free.</summary>
    public static Rect Room => Fit.Room;

    /// <summary>The game's pictures lie the other way in the playfield, so that they read upright where it lies on its side.</summary>
    public static bool IsLandscape { get; set => Display.Set(ref field, value); }

    /// <summary>A match is on, and its interface needs room beside the playfield.</summary>
    public static bool HasInterface { get; set => Display.Set(ref field, value); }

    /// <summary>The game is for one person, whose score needs no more than the room at the left.</summary>
    public static bool IsForOne { get; set => Display.Set(ref field, value); }

    /// <summary>Where the window has room for a match's interface.</summary>
    public static InterfacePlace InterfacePlace => Fit.Interface;

    /// <summary>
    /// The part of the playfield that has to be seen, as it lies on canvases that <see cref="Canvas.BelongsToWindow"/>,
    /// from their middle.
    /// </summary>
    public static Rect FieldInWindow
    {
        get
        {
            var (seen, unit) = (Fit.Field, WindowUnit);
            var center = (seen.Center - Display.WindowSize / 2) / unit;
            return Rect.Around(new Vector2(center.X, -center.Y), seen.Size / unit);
        }
    }

    /// <summary>
    /// Where the playfield and all around it is shown instead of in the whole window, as a smaller picture of its shape. It
    /// lies as <see cref="FieldInWindow"/> does. Canvases that <see cref="Canvas.BelongsToWindow"/> stay as they are.
    /// </summary>
    public static Rect? Frame { get; set => Display.Set(ref field, value); }

    /// <summary>The playfield's top points to the right.</summary>
    public static bool IsLying => IsLandscape || UprightAngle != 0;

    /// <summary>The way in the playfield that whoever looks at the window sees as up.</summary>
    public static Vector2 Up => IsLying ? -Vector2.UnitX : Vector2.UnitY;

    /// <summary>A way in the playfield as whoever looks at the window sees it, and as views that are upright show it.</summary>
    public static Vector2 Upright(Vector2 way) => FieldView.Now.Upright(way);

    /// <summary>How far what <see cref="StaysUpright"/> is turned back now, in degrees.</summary>
    internal static float UprightAngle => UprightAngleFor(Camera.Main);

    internal static Rect Needed
    {
        get
        {
            if (Camera.Main is not { Needed: { } needed }) return new Rect(0, 0, Width, Height);
            return Display.IsWideForGames ? needed : needed with { X = 0, Width = Width };
        }
    }

    /// <summary>Window pixels in a unit of a canvas that belongs to the window: a menu of the playfield's size fits in.</summary>
    internal static float WindowUnit => MathF.Min(Display.WindowSize.X / Width, Display.WindowSize.Y / Height);

    internal static WindowFit Fit => new(Display.WindowSize);

    /// <summary>From where the playfield's points lie to where they are shown.</summary>
    internal static Matrix3x2 ToFrame
    {
        get
        {
            if (Frame is not { } frame) return Matrix3x2.Identity;
            var (unit, middle) = (WindowUnit, Display.WindowSize / 2);
            var (usual, shown) = (Fit.ToPlayfield(middle), Fit.ToPlayfield(middle + new Vector2(frame.Center.X, -frame.Center.Y) * unit));
            return Matrix3x2.CreateScale(frame.Width * unit / Display.WindowSize.X, usual) * Matrix3x2.CreateTranslation(shown - usual);
        }
    }

    /// <summary>The playfield's left half is red's, not the lower one.</summary>
    private static bool IsSplitLengthwise => Camera.Main is { SplitsLengthwise: true } || (Display.IsWideForGames && !IsLying);

    /// <summary>
    /// The side whose half of the window a point lies in: red's is the left one, in an upright window the lower one, unless the
    /// camera <see cref="Camera.SplitsLengthwise"/>.
    /// </summary>
    public static Side SideAt(Vector2 point) => (IsSplitLengthwise ? point.X < Width / 2 : point.Y < Height / 2) ? Side.Red : Side.Blue;

    /// <summary>The middle of a side's half.</summary>
    public static Vector2 MiddleOf(Side side)
    {
        var share = side == Side.Red ? 0.25f : 0.75f;
        return IsSplitLengthwise ? new Vector2(Width * share, Height / 2) : new Vector2(Width / 2, Height * share);
    }

    /// <summary>Where the middle of an object is seen, by the camera that shows it unless another is named; none without a camera.</summary>
    /// <param name="aside">How far from the middle of an interface's element, in shares of its size.</param>
    public static Vector2? PlaceOf(SceneObject item, Camera? camera = null, Vector2 aside = default)
    {
        var place = item.Transform is RectTransform element
            ? element.ToWorld(new Vector3(element.Rect.Center + aside * element.Rect.Size, 0))
            : item.Transform.Position;
        if (Canvas.Of(item.Transform) is { Space: CanvasSpace.Screen }) return place.AsVector2();
        return (camera.OrNone() ?? Camera.Showing(place, item.Layer))?.WorldToScreen(place);
    }

    /// <summary>The <see cref="UprightAngle"/> with that main camera, which needn't run yet.</summary>
    internal static float UprightAngleFor(Camera? main) => !IsLandscape && Display.IsWideForGames && main is { LiesDown: true } ? 90 : 0;
}
