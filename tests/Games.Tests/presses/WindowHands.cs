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

    private readonly DeviceEvents devices = new(point => Display.ToPlayfield(point * Display.WindowSize, Display.WindowSize));

    public void Press(Key key) => Send(SDL_EventType.SDL_EVENT_KEY_DOWN, Scancodes[key]);

    public void Release(Key key) => Send(SDL_EventType.SDL_EVENT_KEY_UP, Scancodes[key]);

    /// <summary>Asks to leave, as Escape does.</summary>
    public void GoBack() => Send(SDL_EventType.SDL_EVENT_KEY_DOWN, SDL_Scancode.SDL_SCANCODE_ESCAPE);

    /// <param name="place">In the playfield's pixels.</param>
    public void Touch(SDL_EventType type, Vector2 place)
    {
        var point = ToWindow(place);
        SDL_Event e = default;
        e.tfinger = new SDL_TouchFingerEvent { type = type, x = point.X, y = point.Y };
        devices.Handle(e, Display.WindowSize);
    }

    /// <summary>In shares of the window.</summary>
    private static Vector2 ToWindow(Vector2 place)
    {
        var corner = Display.ToPlayfield(Vector2.Zero, Display.WindowSize);
        var (right, down) = (Display.ToPlayfield(Display.WindowSize with { Y = 0 }, Display.WindowSize) - corner, Display.ToPlayfield(Display.WindowSize with { X = 0 }, Display.WindowSize) - corner);
        return new Vector2(Vector2.Dot(place - corner, right) / right.LengthSquared(), Vector2.Dot(place - corner, down) / down.LengthSquared());
    }

    private void Send(SDL_EventType type, SDL_Scancode scancode)
    {
        SDL_Event e = default;
        e.key = new SDL_KeyboardEvent { type = type, scancode = scancode };
        devices.Handle(e, Display.WindowSize);
    }
}
