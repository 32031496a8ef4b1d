using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Lays a window that stands down while a landscape game is open, so that it isn't a strip in its middle.</summary>
internal sealed unsafe class WindowShape(SDL_Window* window)
{
    private const SDL_WindowFlags Given =
        SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;

    /// <summary>The system's frame around the window makes this much of a difference; nobody has moved it then.</summary>
    private const int Frame = 100;

    private bool isTurned;
    private (SDL_Rect Before, SDL_Rect Now)? turned;

    /// <summary>The system has given it its place; it isn't the person's own.</summary>
    public bool IsGiven => (SDL_GetWindowFlags(window) & Given) != 0;

    /// <summary>Where it stands, or will stand again after the game.</summary>
    public SDL_Rect Own => turned?.Before ?? Place;

    private SDL_Rect Place
    {
        get
        {
            SDL_Rect place;
            SDL_GetWindowPosition(window, &place.x, &place.y);
            SDL_GetWindowSize(window, &place.w, &place.h);
            return place;
        }
    }

    /// <summary>To be called often: a maximised window turns as soon as it is itself again.</summary>
    public void Follow(bool isLandscape)
    {
        if (isLandscape == isTurned || IsGiven) return;
        isTurned = isLandscape;
        var place = Place;
        if (isLandscape)
        {
            if (place.w >= place.h) return;
            var now = Turn(place);
            turned = (place, now);
            MoveTo(now);
        }
        else if (turned is { } there)
        {
            turned = null;

            // Somebody has made it upright again.
            if (place.w < place.h) return;
            var wasMoved = Math.Abs(place.x - there.Now.x) > Frame || Math.Abs(place.y - there.Now.y) > Frame;
            MoveTo(wasMoved ? Turn(place) : there.Before);
        }
    }

    /// <summary>Keeps its middle in place, as far as the desktop has room.</summary>
    private SDL_Rect Turn(SDL_Rect place)
    {
        var desktop = WindowPlace.DesktopOf(SDL_GetDisplayForWindow(window));
        var scale = MathF.Min(1, MathF.Min((float)desktop.w / place.h, (float)desktop.h / place.w));
        var (w, h) = ((int)(place.h * scale), (int)(place.w * scale));
        return WindowPlace.Inside(desktop, new SDL_Rect { x = place.x + (place.w - w) / 2, y = place.y + (place.h - h) / 2, w = w, h = h });
    }

    private void MoveTo(SDL_Rect place)
    {
        SDL_SetWindowSize(window, place.w, place.h);
        SDL_SetWindowPosition(window, place.x, place.y);
    }
}
