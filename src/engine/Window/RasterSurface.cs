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
    private nint address;
    private bool holdsLast;

    public RasterSurface(SDL_Window* window)
    {
        this.window = window;

        // Left alone, SDL brings such pixels to the screen through GL. Only X11 can do without.
        if (SDL_GetCurrentVideoDriver() == "x11") SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
    }

    public override bool HoldsLast => holdsLast;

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
        holdsLast = address == pixels->pixels;
        address = pixels->pixels;
        surface = SKSurface.Create(info, address, pixels->pitch);
        return surface;
    }

    public override void Show() => Show([surface!.Canvas.DeviceClipBounds]);

    public override void Show(ReadOnlySpan<SKRectI> changes)
    {
        Span<SDL_Rect> areas = stackalloc SDL_Rect[changes.Length];
        for (var i = 0; i < areas.Length; i++)
        {
            areas[i] = new SDL_Rect { x = changes[i].Left, y = changes[i].Top, w = changes[i].Width, h = changes[i].Height };
        }

        fixed (SDL_Rect* first = areas)
        {
            for (var i = 0; converted is not null && i < areas.Length; i++)
            {
                SDL_BlitSurface(converted, first + i, SDL_GetWindowSurface(window), first + i);
            }

            if (areas.Length > 0) SDL_UpdateWindowSurfaceRects(window, first, areas.Length);
        }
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
