using SDL;
using static SDL.SDL3;

public sealed class WindowTests : IDisposable
{
    private const int Minimised = 3;
    private const int Closed = 10;

    private static readonly List<(bool Paused, long Frame)> Notices = [];

    private readonly TestWorld world = new();

    public void Dispose()
    {
        (Display.WindowSize, Display.IsComplete) = (Screen.Size, true);
        world.Dispose();
    }

    [Fact]
    public void MinimisingPausesAndClosingSavesFirst()
    {
        Notices.Clear();
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        new SceneObject("game").Add<Game>();
        using (var window = new GameWindow("Test", Color.White)) window.Run();
        Assert.Equal([true, false, true], Notices.Select(notice => notice.Paused));

        // A busy machine plays up to four frames before it looks at its window again, but none while that is minimised.
        var (minimised, back, closed) = (Notices[0].Frame, Notices[1].Frame, Notices[2].Frame);
        Assert.InRange(minimised, Minimised, Minimised + 3);
        Assert.Equal(minimised, back);
        Assert.InRange(closed, Closed, Closed + 3);

        UserData.Reload();
        Assert.Equal(closed, Preferences.GetInt("frame"));
    }

    [Theory]
    [InlineData(60, 40, 500, 300, 60, 40, 500, 300)]
    [InlineData(-9000, 9000, 500, 300, 0, 468, 500, 300)]
    [InlineData(0, 0, 9000, 9000, 0, 0, 1024, 768)]
    public void AWindowReturnsToItsPlaceIfTheDesktopStillHasIt(int x, int y, int width, int height, params int[] there)
    {
        string[] keys = ["window.x", "window.y", "window.width", "window.height"];
        foreach (var (key, value) in keys.Zip([x, y, width, height])) Preferences.SetInt(key, value);
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        using (var window = new GameWindow("Test", Color.White))
        {
            window.Close();
            window.Run();
        }

        Assert.Equal(there, keys.Select(key => Preferences.GetInt(key)));
    }

    private sealed class Game : Component
    {
        protected override void OnFrame()
        {
            if (Clock.Frame == Minimised) Push(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
            if (Clock.Frame == Closed) Push(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
        }

        protected override void OnAppPaused(bool paused)
        {
            Notices.Add((paused, Clock.Frame));
            Preferences.SetInt("frame", (int)Clock.Frame);
            if (paused) Push(SDL_EventType.SDL_EVENT_WINDOW_RESTORED);
        }

        private static unsafe void Push(SDL_EventType type)
        {
            SDL_Event e = default;
            e.window.type = type;
            SDL_PushEvent(&e);
        }
    }
}
