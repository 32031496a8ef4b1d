using System.Diagnostics;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Engine;

/// <summary>
/// The program's window. Plays the frames in step with the screen and draws when something changed.
/// Minimising pauses the game; so does closing, before the end, and then everything is saved.
/// </summary>
public sealed unsafe class GameWindow : IDisposable
{
    private const SDL_WindowFlags Filling = SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MAXIMIZED;

    /// <summary>Seconds until a minimised window looks whether it has to close.</summary>
    private const double LongestSleep = 0.25;

    private readonly SDL_Window* window;
    private readonly WindowSurface surface;
    private readonly DeviceEvents devices;

    /// <summary>What hands did since the last frame.</summary>
    private readonly Queue<SDL_Event> input = [];
    private readonly FramePacer pacer = new();
    private readonly ReducedPicture reduced = new();
    private readonly PictureWatch? pictures = Sources.Folder is { } folder ? new PictureWatch(folder) : null;
    private long drawnPicture;
    private readonly WindowShape shape;
    private volatile bool closing;
    private bool paused;

    /// <param name="floor">Seen until the first picture is ready.</param>
    public GameWindow(string title, Color floor)
    {
        Task.Run(PictureFiles.WarmUp);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
        SDL_SetHint(SDL_HINT_PEN_TOUCH_EVENTS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_VIDEO_MINIMIZE_ON_FOCUS_LOSS, "0");
        SDL_SetAppMetadata(title, AppVersion, "wide-awake");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw Failure("There is no screen to open a window on");

        surface = Open(title, out window);
        shape = new WindowShape(window);
        Begin().Canvas.Clear(floor.ToSkia());
        surface.Show();
        SDL_SetWindowMinimumSize(window, 270, 270);
        devices = new DeviceEvents(point => Display.ToPlayfield(point * PixelSize, PixelSize));
        DeviceEvents.ReadLabels();
        Display.WaitsForImages = false;
        Current = this;
    }

    /// <summary>It was brought to the front, as somebody asked.</summary>
    public event Action? Raised;

    /// <summary>The open window; none when the game runs without one.</summary>
    public static GameWindow? Current { get; private set; }

    /// <summary>Pictures a second that the screen shows; 0 when it doesn't say.</summary>
    public float RefreshRate
    {
        get
        {
            var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(window));
            return mode is null ? 0 : mode->refresh_rate;
        }
    }

    public bool IsFullScreen
    {
        get => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set
        {
            RememberPlace();
            SDL_SetWindowFullscreen(window, value);
        }
    }

    private static string AppVersion => typeof(GameWindow).Assembly.GetName().Version!.ToString(3);

    private static double Now => Stopwatch.GetElapsedTime(0).TotalSeconds;

    private Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSize(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    private Vector2 PixelSize
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(window, &width, &height);
            return new Vector2(width, height);
        }
    }

    /// <summary>Plays until the window is closed.</summary>
    public void Run()
    {
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseOnSignal);
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseOnSignal);
        using var terminalClosed = PosixSignalRegistration.Create(PosixSignal.SIGHUP, CloseOnSignal);
        pacer.Start(Now);
        while (true)
        {
            HandleEvents();
            if (closing) break;
            shape.Follow(Screen.IsLandscape);
            Display.WindowSize = PixelSize;
            PlayFrames(pacer.TakeDue(Now));
            ListenForText();
            if (Display.Changed && IsPictureDue()) Draw();
        }

        Pause(true);
    }

    public void Close() => closing = true;

    /// <summary>Brings the open window, if there is one, to the front. May be called on any thread.</summary>
    public static void Raise()
    {
        var wish = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_USER };
        SDL_PushEvent(&wish);
    }

    /// <summary>Shows a square picture, of plain opacity, in the window's title and the system's list of programs.</summary>
    public void SetIcon(SKBitmap picture)
    {
        var icon = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PIXELFORMAT_RGBA32, picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(window, icon);
        SDL_DestroySurface(icon);
        GC.KeepAlive(picture);
    }

    public void Dispose()
    {
        Current = null;
        pictures?.Dispose();
        reduced.Dispose();
        surface.Dispose();
        SDL_DestroyWindow(window);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private static WindowSurface Open(string title, out SDL_Window* window)
    {
        var place = WindowPlace.Remembered;
        if (GlSurface.IsWorthwhile)
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            window = Create(title, place, SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (window is not null)
            {
                if (GlSurface.TryCreate(window) is { } surface) return surface;
                SDL_DestroyWindow(window);
            }

            EngineLog.Info("Without GL, the processor draws.");
        }

        window = Create(title, place, default);
        if (window is null) throw Failure("The window cannot be opened");
        return new RasterSurface(window);
    }

    private static SDL_Window* Create(string title, WindowPlace place, SDL_WindowFlags flags)
    {
        flags |= place.Filling | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var wishes = SDL_CreateProperties();
        SDL_SetStringProperty(wishes, SDL_PROP_WINDOW_CREATE_TITLE_STRING, title);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_X_NUMBER, place.Own.x);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_Y_NUMBER, place.Own.y);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_WIDTH_NUMBER, place.Own.w);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_HEIGHT_NUMBER, place.Own.h);
        SDL_SetNumberProperty(wishes, SDL_PROP_WINDOW_CREATE_FLAGS_NUMBER, (long)flags);
        var window = SDL_CreateWindowWithProperties(wishes);
        SDL_DestroyProperties(wishes);
        return window;
    }

    private static InvalidOperationException Failure(string what) => new($"{what}: {SDL_GetError()}");

    private void CloseOnSignal(PosixSignalContext signal)
    {
        signal.Cancel = true;
        closing = true;
    }

    /// <summary>
    /// Sleeps until the next frame is due, but hears every event at once. Whoever leaves the window lets go of its keys first:
    /// no frame may come between.
    /// </summary>
    private void HandleEvents()
    {
        while (true)
        {
            SDL_Event e;
            while (SDL_PollEvent(&e)) Handle(e);
            var rest = paused ? LongestSleep : pacer.RestAt(Now);
            if (closing || rest <= 0) return;
            SDL_WaitEventTimeout(null, (int)Math.Ceiling(rest * 1000));
        }
    }

    /// <summary>
    /// Spreads over them what hands did since the last picture, as that took as long: on a slow machine, too, a short press moves
    /// something a little, and a flick is as fast as the hand.
    /// </summary>
    private void PlayFrames(int due)
    {
        var posted = input.Count;
        for (var left = due - 1; left >= 0; left--)
        {
            TakeInput(rest: posted * left / due);
            EngineLoop.PlayFrame();
        }
    }

    private void TakeInput(int rest)
    {
        while (input.Count > rest) devices.Handle(input.Dequeue(), Size);
    }

    private void Handle(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                closing = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
                Pause(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_MAXIMIZED:
                Pause(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                TakeInput(rest: 0);
                Devices.AreAttended = false;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                Devices.AreAttended = true;
                break;
            case SDL_EventType.SDL_EVENT_USER:
                if (Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED)) SDL_RestoreWindow(window);
                SDL_RaiseWindow(window);
                if (!closing) Raised?.Invoke();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Display.Invalidate();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when IsFullScreenKey(e.key):
                IsFullScreen = !IsFullScreen;
                break;
            default:
                // The system forgets a text before the next frame.
                if (TextInput.Wanted) devices.Handle(e, Size);
                else input.Enqueue(e);
                break;
        }
    }

    /// <summary>In a match, Enter is blue's, and Alt may lie under red's thumb.</summary>
    private static bool IsFullScreenKey(in SDL_KeyboardEvent key) => !key.repeat
        && (key.scancode == SDL_Scancode.SDL_SCANCODE_F11
            || (key.scancode == SDL_Scancode.SDL_SCANCODE_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0 && !Hands.Playing));

    private bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(window) & flag) != 0;

    private void Pause(bool pause)
    {
        if (paused == pause) return;
        paused = pause;
        TakeInput(rest: 0);
        if (pause)
        {
            Fingers.CancelAll();
            RememberPlace();
        }
        else
        {
            devices.Return();
        }

        EngineLoop.PauseApp(pause);
        Preferences.Flush();
        pacer.Start(Now);
    }

    private void RememberPlace() => new WindowPlace(shape.Own, SDL_GetWindowFlags(window) & Filling).Remember(shape.IsGiven);

    private void ListenForText()
    {
        if (TextInput.Wanted == SDL_TextInputActive(window)) return;
        if (TextInput.Wanted) SDL_StartTextInput(window);
        else SDL_StopTextInput(window);
    }

    /// <summary>Spreads the pictures evenly over the frames.</summary>
    private bool IsPictureDue()
    {
        var picture = Clock.Frame * Display.MaxFrameRate / Clock.FramesPerSecond;
        var isDue = Display.MaxFrameRate >= Clock.FramesPerSecond || picture != drawnPicture;
        drawnPicture = picture;
        return isDue;
    }

    private SKSurface Begin() => surface.Begin((int)PixelSize.X, (int)PixelSize.Y);

    private void Draw()
    {
        var size = PixelSize;
        var picture = Begin();
        if (Display.RenderScale < 1)
        {
            reduced.Draw(picture, size);
            surface.Show();
        }
        else
        {
            Display.Draw(picture.Canvas, size, surface.HoldsLast);
            surface.Show(Display.Repainted);
        }
    }
}
