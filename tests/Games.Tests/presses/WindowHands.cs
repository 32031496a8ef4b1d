using SDL;

/// <summary>Hands that reach a match only through the window: by what the system reports of a keyboard and a touch screen.</summary>
internal sealed class WindowHands
{
    private static readonly Dictionary<Key, SDL_Scancode> Scancodes = new()
    {
        [Key.W] = SDL_Scancode.SDL_SCANCODE_W,
        [Key.A] = SDL_Scancode.SDL_SCANCODE_A,
        [Key.S] = SDL_Scancode.SDL_SCANCODE_S,
        [Key.D] = SDL_Scancode.SDL_SCANCODE_D,
        [Key.Space] = SDL_Scancode.SDL_SCANCODE_SPACE,
        [Key.Up] = SDL_Scancode.SDL_SCANCODE_UP,
        [Key.Left] = SDL_Scancode.SDL_SCANCODE_LEFT,
        [Key.Down] = SDL_Scancode.SDL_SCANCODE_DOWN,
        [Key.Right] = SDL_Scancode.SDL_SCANCODE_RIGHT,
        [Key.Enter] = SDL_Scancode.SDL_SCANCODE_RETURN,
    };

    private readonly DeviceEvents devices = new(point => ToPlayfield(point.X, point.Y));

    /// <param name="repeats">It is down already, and the system says so again.</param>
    public void Press(Key key, bool repeats = false) => Send(SDL_EventType.SDL_EVENT_KEY_DOWN, Scancodes[key], repeats);

    public void Release(Key key) => Send(SDL_EventType.SDL_EVENT_KEY_UP, Scancodes[key]);

    /// <summary>Asks to leave, as Escape does.</summary>
    public void GoBack() => Send(SDL_EventType.SDL_EVENT_KEY_DOWN, SDL_Scancode.SDL_SCANCODE_ESCAPE);

    /// <summary>A key that no game knows. It reaches a menu whenever the others would.</summary>
    public void PressMenuKey() => Send(SDL_EventType.SDL_EVENT_KEY_DOWN, SDL_Scancode.SDL_SCANCODE_TAB);

    /// <summary>A finger goes down, slides upwards, and leaves. It wants to be told of every frame.</summary>
    /// <param name="place">Where it goes down, in the playfield's pixels.</param>
    public void Slide(Vector2 place, int frame, int length)
    {
        if (frame < 0 || frame > length) return;
        var (corner, right, down) = (ToPlayfield(0, 0), ToPlayfield(1, 0), ToPlayfield(0, 1));
        Matrix3x2.Invert(new Matrix3x2(right.X - corner.X, right.Y - corner.Y, down.X - corner.X, down.Y - corner.Y, corner.X, corner.Y), out var toWindow);
        var point = Vector2.Transform(place + new Vector2(0, 8 * Math.Min(frame, 10)), toWindow);
        SDL_Event e = default;
        e.tfinger = new SDL_TouchFingerEvent
        {
            type = frame == 0 ? SDL_EventType.SDL_EVENT_FINGER_DOWN : frame < length ? SDL_EventType.SDL_EVENT_FINGER_MOTION : SDL_EventType.SDL_EVENT_FINGER_UP,
            x = point.X,
            y = point.Y,
        };
        devices.Handle(e, Display.WindowSize);
    }

    /// <param name="x">The place from the left, in shares of the window, as y is from above.</param>
    private static Vector2 ToPlayfield(float x, float y) => Display.ToPlayfield(new Vector2(x, y) * Display.WindowSize, Display.WindowSize);

    private void Send(SDL_EventType type, SDL_Scancode scancode, bool repeats = false)
    {
        SDL_Event e = default;
        e.key = new SDL_KeyboardEvent { type = type, scancode = scancode, repeat = repeats };
        devices.Handle(e, Display.WindowSize);
    }
}
