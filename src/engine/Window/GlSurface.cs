using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>Draws with the graphics processor.</summary>
internal sealed unsafe class GlSurface : WindowSurface
{
    private const uint Rgba8 = 0x8058;

    private static readonly string[] GraphicsDevices = ["/dev/dri", "/dev/dxg", "/dev/nvidiactl"];

    private readonly SDL_Window* window;
    private readonly SDL_GLContextState* gl;
    private readonly GRContext context;
    private GRBackendRenderTarget? target;
    private SKSurface? surface;

    private GlSurface(SDL_Window* window, SDL_GLContextState* gl, GRContext context)
    {
        this.window = window;
        this.gl = gl;
        this.context = context;
    }

    /// <summary>
    /// False where no graphics device is to be found: a GL that is computed takes more time and memory than it saves.
    /// </summary>
    public static bool IsWorthwhile =>
        !OperatingSystem.IsLinux()
        || SDL_GetCurrentVideoDriver() == "wayland"
        || GraphicsDevices.Any(Path.Exists);

    /// <summary>None when the system has no GL that can be drawn with.</summary>
    public static GlSurface? TryCreate(SDL_Window* window)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl is null) return null;

        // Asked for names of EGL, the library crashes where the window came by another way.
        using var names = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        if (names is not null && GRContext.CreateGl(names) is { } context)
        {
            SDL_GL_SetSwapInterval(1);
            return new GlSurface(window, gl, context);
        }

        SDL_GL_DestroyContext(gl);
        return null;
    }

    public override SKSurface Begin(int width, int height)
    {
        if (surface is not null && target!.Width == width && target.Height == height) return surface;
        surface?.Dispose();
        target?.Dispose();
        target = new GRBackendRenderTarget(width, height, sampleCount: 0, stencilBits: 8, new GRGlFramebufferInfo(0, Rgba8));
        surface = SKSurface.Create(context, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        return surface;
    }

    public override void Show()
    {
        context.Flush();
        SDL_GL_SwapWindow(window);
    }

    public override void Dispose()
    {
        surface?.Dispose();
        target?.Dispose();
        context.Dispose();
        SDL_GL_DestroyContext(gl);
    }
}
