using SkiaSharp;

namespace Engine;

/// <summary>Knows whether anything to be seen has changed, so that a screen at rest is not drawn again.</summary>
public static class Display
{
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
    } = 60;

    /// <summary>Share of the window's own resolution in which it is drawn.</summary>
    public static float RenderScale
    {
        get;
        set => Set(ref field, Math.Clamp(value, 0.25f, 1));
    } = 1;

    /// <summary>In pixels. Without a window, it is as large as the playfield.</summary>
    public static Vector2 WindowSize { get; set => Set(ref field, value); } = Screen.Size;

    /// <summary>Nothing is missing in what is drawn. A window would rather go on: an <see cref="Image.ComesLater"/> may follow.</summary>
    public static bool IsComplete { get; set; } = true;

    public static void Invalidate() => Changed = true;

    /// <summary>Sets the field behind a visible property; true when that changed it.</summary>
    public static bool Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        field = value;
        Changed = true;
        return true;
    }

    /// <summary>Draws what is to be seen now into a window, or a picture in memory, of that size in pixels.</summary>
    public static void Draw(SKCanvas canvas, Vector2 windowSize)
    {
        // Pictures that were taken of the surface before must not change with it.
        canvas.Discard();
        using var pixels = canvas.Surface?.PeekPixels();
        if (pixels is null) SceneRenderer.Draw(canvas, windowSize);
        else BandPainter.Draw(pixels, windowSize);
        ImageMemory.EndFrame();
        Changed = false;
    }

    /// <summary>The playfield's point under a pixel of a window, which counts from its upper left corner.</summary>
    public static Vector2 ToPlayfield(Vector2 windowPixel, Vector2 windowSize) => new WindowFit(windowSize).ToPlayfield(windowPixel);
}
