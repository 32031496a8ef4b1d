using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Where a window stands on the desktop, and whether it fills it; kept from one start to the next.</summary>
/// <param name="Own">Its place as long as it fills nothing.</param>
/// <param name="Filling">Full screen, maximised, or neither.</param>
internal readonly record struct WindowPlace(SDL_Rect Own, SDL_WindowFlags Filling)
{
    private const string X = "window.x";
    private const string Y = "window.y";
    private const string Width = "window.width";
    private const string Height = "window.height";
    private const string FullScreen = "window.fullScreen";
    private const string Maximised = "window.maximised";

    /// <summary>Shares of the desktop that the first window takes at most.</summary>
    private const float FirstHeight = 0.88f;
    private const float FirstWidth = 0.94f;

    public static WindowPlace Remembered
    {
        get
        {
            var filling = default(SDL_WindowFlags);
            if (Preferences.GetInt(Maximised) != 0) filling |= SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;
            if (Preferences.GetInt(FullScreen) != 0) filling |= SDL_WindowFlags.SDL_WINDOW_FULLSCREEN;
            return new WindowPlace(Preferences.Has(X) ? RememberedPlace() : FirstPlace(DesktopOf(SDL_GetPrimaryDisplay())), filling);
        }
    }

    /// <param name="isGiven">The system gave the window its present place: its own one, remembered before, stays.</param>
    public void Remember(bool isGiven)
    {
        Preferences.SetInt(FullScreen, (Filling & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0 ? 1 : 0);
        Preferences.SetInt(Maximised, (Filling & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0 ? 1 : 0);
        if (isGiven) return;
        Preferences.SetInt(X, Own.x);
        Preferences.SetInt(Y, Own.y);
        Preferences.SetInt(Width, Own.w);
        Preferences.SetInt(Height, Own.h);
    }

    /// <summary>The nearest place inside a desktop, smaller if need be.</summary>
    public static SDL_Rect Inside(SDL_Rect desktop, SDL_Rect place)
    {
        var (width, height) = (Math.Min(place.w, desktop.w), Math.Min(place.h, desktop.h));
        return new SDL_Rect
        {
            x = Math.Clamp(place.x, desktop.x, desktop.x + desktop.w - width),
            y = Math.Clamp(place.y, desktop.y, desktop.y + desktop.h - height),
            w = width,
            h = height,
        };
    }

    public static unsafe SDL_Rect DesktopOf(SDL_DisplayID display)
    {
        SDL_Rect desktop;
        return SDL_GetDisplayUsableBounds(display, &desktop) ? desktop : new SDL_Rect { w = 1280, h = 720 };
    }

    /// <summary>In the middle, as wide as the games are, or upright on an upright screen.</summary>
    private static SDL_Rect FirstPlace(SDL_Rect desktop)
    {
        var shape = desktop.w >= desktop.h ? Screen.Height / Screen.Width : Screen.Width / Screen.Height;
        var height = MathF.Min(desktop.h * FirstHeight, desktop.w * FirstWidth / shape);
        var (w, h) = ((int)(height * shape), (int)height);
        return new SDL_Rect { x = desktop.x + (desktop.w - w) / 2, y = desktop.y + (desktop.h - h) / 2, w = w, h = h };
    }

    /// <summary>The screen on which it was may be gone by now.</summary>
    private static unsafe SDL_Rect RememberedPlace()
    {
        var place = new SDL_Rect
        {
            x = Preferences.GetInt(X),
            y = Preferences.GetInt(Y),
            w = Math.Max(1, Preferences.GetInt(Width, (int)Screen.Height)),
            h = Math.Max(1, Preferences.GetInt(Height, (int)Screen.Width)),
        };
        return Inside(DesktopOf(SDL_GetDisplayForRect(&place)), place);
    }
}
