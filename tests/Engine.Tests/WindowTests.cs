using SDL;
using static SDL.SDL3;

public sealed class WindowTests
{
    private const int Minimised = 3;
    private const int Closed = 10;

    private static readonly string[] PlaceKeys = ["window.x", "window.y", "window.width", "window.height"];

    private static readonly List<(bool Paused, long Frame)> Notices = [];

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
        RememberPlace(x, y, width, height);
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        using (var window = new GameWindow("Test", Color.White))
        {
            window.Close();
            window.Run();
        }

        Assert.Equal(there, PlaceKeys.Select(key => Preferences.GetInt(key)));
    }

    [Fact]
    public void AWindowThatIsMadeUprightAgainDuringAWideGameStaysSo()
    {
        RememberPlace(60, 40, 300, 700);
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        new SceneObject("game").Add<WideGame>();
        using (var window = new GameWindow("Test", Color.White)) window.Run();
        Assert.Equal((320, 520), (Preferences.GetInt("window.width"), Preferences.GetInt("window.height")));
    }

    /// <summary>Red's thumb may lie on Alt when blue hits Enter.</summary>
    [Fact]
    public void DuringAMatchAltAndEnterAreTheGames()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        var hand = new SceneObject("game").Add<TapKey>(key => key.Side = Side.Blue);
        hand.Owner.Add<AltAndEnter>();
        using var window = new GameWindow("Test", Color.White);
        window.Run();
        Assert.Equal((true, false), (hand.IsTouching, window.IsFullScreen));
    }

    private static void RememberPlace(params int[] place)
    {
        foreach (var (key, value) in PlaceKeys.Zip(place)) Preferences.SetInt(key, value);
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

    private sealed class AltAndEnter : Component
    {
        protected override void OnFrame()
        {
            if (Clock.Frame == 3) Hit();
            if (Clock.Frame == 10) GameWindow.Current!.Close();
        }

        private static unsafe void Hit()
        {
            SDL_Event press = default;
            press.key = new SDL_KeyboardEvent
            {
                type = SDL_EventType.SDL_EVENT_KEY_DOWN,
                scancode = SDL_Scancode.SDL_SCANCODE_RETURN,
                mod = SDL_Keymod.SDL_KMOD_LALT,
            };
            SDL_PushEvent(&press);
        }
    }

    /// <summary>Somebody makes its window upright. Up to four frames are played before the window is looked at again.</summary>
    private sealed class WideGame : Component
    {
        protected override void OnFrame()
        {
            if (Clock.Frame == 5) Screen.IsLandscape = true;
            if (Clock.Frame == 10) MakeUpright();
            if (Clock.Frame == 15) Screen.IsLandscape = false;
            if (Clock.Frame == 20) GameWindow.Current!.Close();
        }

        private static unsafe void MakeUpright()
        {
            using var windows = SDL_GetWindows()!;
            SDL_SetWindowSize(windows[0], 320, 520);
        }
    }
}
