using SkiaSharp;

namespace Engine;

/// <summary>What a window shows, as a surface to draw on.</summary>
internal abstract class WindowSurface : IDisposable
{
    /// <summary>The surface to draw the next picture on, all of it.</summary>
    public abstract SKSurface Begin(int width, int height);

    /// <summary>Shows the picture; waits for the screen where it can.</summary>
    public abstract void Show();

    public abstract void Dispose();
}
