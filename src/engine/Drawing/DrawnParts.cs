using SkiaSharp;

namespace Engine;

/// <summary>
/// Finds the picture's dirty rectangles: each part of it is recorded when it changed, and only then. What looks different
/// from the picture before is marked as stale.
/// </summary>
internal static class DrawnParts
{
    /// <summary>Frames after which an unchanged part is recorded anew, as images that nobody asks for are forgotten.</summary>
    private const int LongestStay = ImageMemory.ShortestStay - 10;

    /// <summary>In pixels. Nobody sees less.</summary>
    private const float LeastMove = 0.1f;

    private static readonly Dictionary<(object Owner, int Pass), Part> Known = [];
    private static readonly List<(object, int)> Gone = [];
    private static readonly SKPictureRecorder Recorder = new();
    private static SKCanvas? sheet;
    private static StaleCells stale = null!;
    private static bool isAllNew;
    private static SKRect whole;
    private static Part? open;
    private static SKCanvas? ownCanvas;
    private static bool isOpenChanged;
    private static int pass;
    private static int passes;
    private static int lastPasses;
    private static int order;
    private static int lastOrder;

    /// <summary>A hash of whatever changes the look of all parts to come, such as an opacity that they share.</summary>
    public static int Surroundings { get; set; }

    /// <summary>From now on, parts are drawn on that canvas.</summary>
    /// <param name="stale">Takes up where the picture changes.</param>
    /// <param name="anew">Any part may look different now.</param>
    public static void Begin(SKCanvas canvas, SKRect size, StaleCells stale, bool anew)
    {
        (sheet, whole, DrawnParts.stale, isAllNew) = (canvas, size, stale, anew);
        pass = passes = order = lastOrder = 0;
    }

    /// <summary>Begins a view of its own, in which the same things are other parts.</summary>
    /// <param name="look">Differs whenever the view itself does.</param>
    public static void BeginPass(SKCanvas canvas, int look)
    {
        if (canvas != sheet) return;
        pass++;
        Surroundings = look;
        passes = HashCode.Combine(passes, look);
    }

    /// <summary>The canvas to draw a part on, until <see cref="Leave"/>; none if it is the same as before.</summary>
    /// <param name="look">A hash of how it looks, apart from its place on the canvas; none when nobody knows.</param>
    public static SKCanvas? Enter(SKCanvas canvas, object owner, int? look)
    {
        if (canvas != sheet) return canvas;
        var toWindow = canvas.TotalMatrix;
        var wanted = HashCode.Combine(look, Surroundings);
        if (Known.TryGetValue((owner, pass), out var part))
        {
            // The order has changed: it now covers parts that covered it before.
            if (part.Order < lastOrder) stale.Add(part.Area);
            else lastOrder = part.Order;
        }
        else
        {
            Known.Add((owner, pass), part = new Part());
        }

        part.Order = ++order;
        part.LastDrawn = ImageMemory.Frame;
        isOpenChanged = isAllNew || look is null || part.Look != wanted || part.Picture is null || HasMoved(part, toWindow);
        if (!isOpenChanged && ImageMemory.Frame - part.Noted < LongestStay)
        {
            Show(part);
            return null;
        }

        part.Look = wanted;
        if (isOpenChanged) part.ToWindow = toWindow;
        open = part;
        ownCanvas = Recorder.BeginRecording(whole, useRTree: true);
        ownCanvas.SetMatrix(toWindow);
        return ownCanvas;
    }

    /// <summary>A part is drawn on that canvas, for the processor to paint.</summary>
    public static bool IsPart(SKCanvas canvas) => canvas == ownCanvas;

    public static void Leave(SKCanvas canvas)
    {
        if (canvas != ownCanvas || open is not { } part) return;
        (open, ownCanvas) = (null, null);
        if (isOpenChanged) stale.Add(part.Area);
        part.Picture?.Dispose();
        part.Picture = Recorder.EndRecording();
        part.Noted = ImageMemory.Frame;
        part.Area = SKRectI.Intersect(SKRectI.Ceiling(part.Picture.CullRect, outwards: true), sheet!.DeviceClipBounds);
        if (isOpenChanged) stale.Add(part.Area);
        Show(part);
    }

    /// <summary>Forgets the parts that were not drawn again.</summary>
    public static void End()
    {
        foreach (var (owner, part) in Known)
        {
            if (part.LastDrawn == ImageMemory.Frame) continue;
            stale.Add(part.Area);
            part.Picture?.Dispose();
            Gone.Add(owner);
        }

        foreach (var owner in Gone) Known.Remove(owner);
        Gone.Clear();
        if (passes != lastPasses) stale.AddAll();
        lastPasses = passes;
        sheet = null;
    }

    /// <summary>Any point of the part may have moved so far that it is seen.</summary>
    private static bool HasMoved(Part part, SKMatrix toWindow)
    {
        if (part.ToWindow == toWindow) return false;
        if (!part.ToWindow.TryInvert(out var back)) return true;
        SKRect before = part.Area;
        var after = toWindow.PreConcat(back);
        return !(IsNear(before.Left, before.Top) && IsNear(before.Right, before.Top) && IsNear(before.Left, before.Bottom) && IsNear(before.Right, before.Bottom));

        bool IsNear(float x, float y)
        {
            var way = after.MapPoint(x, y) - new SKPoint(x, y);
            return way.LengthSquared < LeastMove * LeastMove;
        }
    }

    private static void Show(Part part)
    {
        if (part.Area.IsEmpty) return;
        sheet!.Save();
        sheet.ResetMatrix();
        sheet.DrawPicture(part.Picture);
        sheet.Restore();
    }

    private sealed class Part
    {
        /// <summary>In the window's pixels.</summary>
        public SKPicture? Picture { get; set; }

        public SKRectI Area { get; set; }

        public SKMatrix ToWindow { get; set; }

        public int Look { get; set; }

        /// <summary>When it was noted down, and when it was last seen.</summary>
        public int Noted { get; set; }

        public int LastDrawn { get; set; }

        /// <summary>How many parts were drawn before it.</summary>
        public int Order { get; set; }
    }
}
