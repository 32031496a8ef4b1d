using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>Draws with the processor, straight into the window's pixels.</summary>
internal sealed unsafe class RasterSurface(SDL_Window* window) : WindowSurface
{
    private SKSurface? surface;

    public override SKSurface Begin(int width, int height)
    {
        surface?.Dispose();
        var pixels = SDL_GetWindowSurface(window);
        if (pixels is null) throw new InvalidOperationException($"The window has no surface: {SDL_GetError()}");
        var info = new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        surface = SKSurface.Create(info, pixels->pixels, pixels->pitch);
        return surface;
    }

    public override void Show() => SDL_UpdateWindowSurface(window);

    public override void Dispose() => surface?.Dispose();
}
