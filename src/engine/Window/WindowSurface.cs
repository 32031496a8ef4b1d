using SkiaSharp;

namespace Engine;

/// <summary>What a window shows, as a surface to draw on.</summary>
internal abstract class WindowSurface : IDisposable
{
    /// <summary>The surface to draw the next picture on, all of it.</summary>
    public abstract SKSurface Begin(int width, int height);

    /// <summary>What was begun still shows the last picture, so that only what changed has to be drawn.</summary>
    public virtual bool HoldsLast => false;

    /// <summary>Shows the picture; waits for the screen where it can.</summary>
    public abstract void Show();

    /// <summary>Shows a picture that differs from the last one only in these areas.</summary>
    public virtual void Show(ReadOnlySpan<SKRectI> changes) => Show();

    public abstract void Dispose();
}
