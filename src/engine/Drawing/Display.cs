using SkiaSharp;

namespace Engine;

/// <summary>
/// The window: its size, how finely and how often it is drawn, and whether anything in it has changed, so that one at rest is
/// not drawn again. The playfield in it is <see cref="Screen"/>.
/// </summary>
public static class Display
{
    private static bool hasChangedAll;

    static Display()
    {
        // Without it, Skia leaves the processor's wide instructions unused and takes twice as long for every picture.
        SKGraphics.Init();
        NativeHeap.ReturnLargeBlocks();
    }

    public static bool Changed { get; private set; } = true;

    /// <summary>The window is drawn no more often than that, to spare a weak machine.</summary>
    public static int MaxFrameRate
    {
        get;
        set => field = Math.Max(10, value);
    } = Clock.FramesPerSecond;

    /// <summary>Share of the window's own resolution in which it is drawn.</summary>
    public static float RenderScale
    {
        get;
        set => Set(ref field, Math.Clamp(value, 0.25f, 1));
    } = 1;

    /// <summary>In pixels. Without a window, it is as large as the playfield.</summary>
    public static Vector2 WindowSize { get; set => Set(ref field, value); } = Screen.Size;

    /// <summary>Games use the window's width from 1 : 1 on.</summary>
    public static bool IsWideForGames => WindowSize.X >= WindowSize.Y;

    /// <summary>Menus use it from 5 : 4 on. There, 800 units of theirs lie on either side of the window's middle.</summary>
    public static bool IsWideForMenus => WindowSize.X >= 1.25f * WindowSize.Y;

    /// <summary>Drawing waits for each image. Off, as in a window: an <see cref="Image.ComesLater"/> or a sharper one follows.</summary>
    public static bool WaitsForImages { get; set; } = true;

    /// <summary>Where the last picture differs from the one before, at least, if it was painted by the processor.</summary>
    internal static ReadOnlySpan<SKRectI> Repainted => BandPainter.Repainted;

    /// <summary>Has everything drawn again. A <see cref="Visible"/> tells its own changes.</summary>
    public static void Invalidate() => Changed = hasChangedAll = true;

    /// <summary>Sets the field behind a visible property; true when that changed it.</summary>
    public static bool Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        field = value;
        Invalidate();
        return true;
    }

    /// <summary>Draws what is to be seen now into a window, or a picture in memory, of that size in pixels.</summary>
    /// <param name="holdsLast">The canvas still shows the last picture, so that only what changed has to be painted.</param>
    public static void Draw(SKCanvas canvas, Vector2 windowSize, bool holdsLast = false)
    {
        // Pictures that were taken of the surface before must not change with it.
        if (!holdsLast) canvas.Discard();
        using var pixels = canvas.Surface?.PeekPixels();
        if (pixels is null) SceneRenderer.Draw(canvas, windowSize);
        else BandPainter.Draw(pixels, windowSize, holdsLast, hasChangedAll);
        ImageMemory.EndFrame();
        Changed = hasChangedAll = false;
    }

    /// <summary>Something looks different that tells where: a <see cref="Visible"/>, or its pose.</summary>
    internal static void Refresh() => Changed = true;

    /// <summary>The playfield's point under a pixel of a window, which counts from its upper left corner.</summary>
    public static Vector2 ToPlayfield(Vector2 windowPixel, Vector2 windowSize) => new WindowFit(windowSize).ToPlayfield(windowPixel);
}
