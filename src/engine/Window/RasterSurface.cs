using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// Draws with the processor, straight into the window's pixels. Where the screen has pixels of another kind, into a
/// picture that is then converted.
/// </summary>
internal sealed unsafe class RasterSurface : WindowSurface
{
    private const SDL_PixelFormat Drawn = SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888;

    private readonly SDL_Window* window;
    private SDL_Surface* converted;
    private SKSurface? surface;

    public RasterSurface(SDL_Window* window)
    {
        this.window = window;

        // Left alone, SDL brings such pixels to the screen through GL. Only X11 can do without.
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public override SKSurface Begin(int width, int height)
    {
        surface?.Dispose();
        var pixels = SDL_GetWindowSurface(window);
        if (pixels is not null && pixels->format != Drawn)
        {
            // SDL takes pixels of 30 bits for those of a brighter kind of screen.
            SDL_SetSurfaceColorspace(pixels, SDL_Colorspace.SDL_COLORSPACE_SRGB);
            pixels = Convertible(pixels->w, pixels->h);
        }

        if (pixels is null) throw new InvalidOperationException($"The window has no surface: {SDL_GetError()}");
        var info = new SKImageInfo(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        surface = SKSurface.Create(info, pixels->pixels, pixels->pitch);
        return surface;
    }

    public override void Show()
    {
        if (converted is not null) SDL_BlitSurface(converted, null, SDL_GetWindowSurface(window), null);
        SDL_UpdateWindowSurface(window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        SDL_DestroySurface(converted);
    }

    private SDL_Surface* Convertible(int width, int height)
    {
        if (converted is not null && converted->w == width && converted->h == height) return converted;
        SDL_DestroySurface(converted);
        return converted = SDL_CreateSurface(width, height, Drawn);
    }
}
