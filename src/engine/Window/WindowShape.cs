using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Lays a window that stands down while the playfield lies on its side, so that the game isn't a strip in its middle.</summary>
internal sealed unsafe class WindowShape(SDL_Window* window)
{
    private const SDL_WindowFlags Given =
        SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;

    private bool isTurned;

    /// <summary>The system has given it its size; it isn't the person's own.</summary>
    public bool IsGiven => (SDL_GetWindowFlags(window) & Given) != 0;

    /// <summary>The size to which it returns after the game; none while it stands.</summary>
    public Vector2? Upright { get; private set; }

    private Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    /// <summary>To be called often: a maximised window turns as soon as it is itself again.</summary>
    public void Follow(bool turned)
    {
        if (turned == isTurned || IsGiven) return;
        isTurned = turned;
        if (turned)
        {
            var size = Size;
            if (size.X >= size.Y) return;
            Upright = size;
            Resize(new Vector2(size.Y, size.X));
        }
        else if (Upright is { } upright)
        {
            Upright = null;
            Resize(upright);
        }
    }

    /// <summary>Keeps its middle in place, as far as the desktop has room.</summary>
    private void Resize(Vector2 size)
    {
        int x, y;
        SDL_GetWindowPosition(window, &x, &y);
        SDL_Rect desktop;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &desktop)) return;
        var room = new Vector2(desktop.w, desktop.h);
        size *= MathF.Min(1, MathF.Min(room.X / size.X, room.Y / size.Y));
        var corner = new Vector2(x, y) + (Size - size) / 2 - new Vector2(desktop.x, desktop.y);
        corner = Vector2.Clamp(corner, Vector2.Zero, room - size) + new Vector2(desktop.x, desktop.y);
        SDL_SetWindowSize(window, (int)size.X, (int)size.Y);
        SDL_SetWindowPosition(window, (int)corner.X, (int)corner.Y);
    }
}
