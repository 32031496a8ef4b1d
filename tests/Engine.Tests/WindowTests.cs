using SDL;
using static SDL.SDL3;

public sealed class WindowTests : IDisposable
{
    private static readonly List<string> Notices = [];

    private readonly TestWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void MinimisingPausesAndClosingSavesFirst()
    {
        Notices.Clear();
        Preferences.DeleteAll();
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        new SceneObject("game").Add<Game>();
        using (var window = new GameWindow("Test", Color.White)) window.Run();
        Assert.Equal(["paused in frame 3", "back in frame 3", "paused in frame 10"], Notices);

        UserData.Folder = UserData.Folder;
        Assert.Equal(10, Preferences.GetInt("frame"));
    }

    private sealed class Game : Component
    {
        protected override void OnFrame()
        {
            if (Clock.Frame == 3) Push(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED);
            if (Clock.Frame == 10) Push(SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED);
        }

        protected override void OnAppPaused(bool paused)
        {
            Notices.Add($"{(paused ? "paused" : "back")} in frame {Clock.Frame}");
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
