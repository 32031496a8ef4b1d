using SkiaSharp;

namespace Engine;

/// <summary>Draws the window in fewer pixels than it has, and enlarges them.</summary>
internal sealed class ReducedPicture : IDisposable
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private SKSurface? surface;
    private SKImageInfo info;

    public void Draw(SKSurface window, Vector2 windowSize)
    {
        var size = Vector2.Max(Vector2.One, windowSize * Display.RenderScale);
        var wanted = new SKImageInfo((int)size.X, (int)size.Y, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (surface is null || info != wanted)
        {
            surface?.Dispose();
            surface = window.Context is { } graphics ? SKSurface.Create(graphics, budgeted: false, wanted) : SKSurface.Create(wanted);
            info = wanted;
        }

        Display.Draw(surface.Canvas, new Vector2(wanted.Width, wanted.Height));
        using var picture = surface.Snapshot();
        window.Canvas.DrawImage(picture, SKRect.Create(windowSize.X, windowSize.Y), Smooth);
    }

    public void Dispose() => surface?.Dispose();
}
