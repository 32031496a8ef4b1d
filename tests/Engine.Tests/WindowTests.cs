/*
 * Runs windows on SDL's offscreen driver and checks what the game and the stored preferences are
 * left with. The driver hint is set before a window is made; Run then plays frames until Close is
 * called or a close request arrives. The components act at chosen values of Clock.Frame, where
 * they push SDL events or change the screen, and the tests read the outcome from Preferences,
 * Notices or properties after Run.
 */
using SDL;
using static SDL.SDL3;

public sealed class WindowTests
{
    private const int Minimised = 3;
    private const int Closed = 10;

    private static readonly string[] PlaceKeys = ["window.x", "window.y", "window.width", "window.height"];

    /// <summary>
    /// Game writes here and the test reads after Run. Being static, the list outlives a test and
    /// has to be cleared first.
    /// </summary>
    private static readonly List<(bool Paused, long Frame)> Notices = [];

    [Fact]
    public void MinimisingPausesAndClosingSavesFirst()
    {
        Notices.Clear();
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        new SceneObject("game").Add<Game>();
        using (var window = new GameWindow("Test", Color.White)) window.Run();
        Assert.Equal([true, false, true], Notices.Select(notice => notice.Paused));

        // A busy machine plays up to six frames before it looks at its window again, but none while that is minimised.
        var (minimised, back, closed) = (Notices[0].Frame, Notices[1].Frame, Notices[2].Frame);
        Assert.InRange(minimised, Minimised, Minimised + 5);
        Assert.Equal(minimised, back);
        Assert.InRange(closed, Closed, Closed + 5);

        UserData.Reload();
        // Reading after Reload shows that the value set during the closing notice reached the
        // store.
        Assert.Equal(closed, Preferences.GetInt("frame"));
    }

    /// <summary>
    /// The offscreen desktop is 1024 by 768. A window 300 high remembered at y 9000 goes to 768 -
    /// 300 = 468, x -9000 goes to 0, and a size of 9000 by 9000 is cut to the whole desktop.
    /// </summary>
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
        // The remembered 300 by 700 differs from the 320 by 520 set in MakeUpright, so the
        // assertion can tell the two upright sizes apart.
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
        // No key-up is pushed, so the touch still holds after Run. Full screen stays off although
        // Alt was down with Enter.
        Assert.Equal((true, false), (hand.IsTouching, window.IsFullScreen));
    }

    [Fact]
    public void OnASlowMachineAShortPressLastsAsLongAsItTakes()
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        var slow = new SceneObject("game").Add<SlowGame>();
        slow.Owner.Add<TapKey>();
        using (var window = new GameWindow("Test", Color.White)) window.Run();
        // Down and up are pushed together before a 100 ms sleep, yet the key must be seen down for
        // 2 or 3 frames in a row.
        Assert.InRange(slow.LongestPress, 2, 3);
    }

    private static unsafe void PressKey(SDL_EventType type, SDL_Scancode scancode, SDL_Keymod modifiers = default)
    {
        SDL_Event press = default;
        // SDL_Event is a union whose members begin with the type, so writing key also sets the
        // event's type.
        press.key = new SDL_KeyboardEvent { type = type, scancode = scancode, mod = modifiers };
        // SDL copies the event into its queue, so the pointer to this local need not outlive the
        // call.
        SDL_PushEvent(&press);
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
            // No frame is played while the window is minimised, so OnFrame could not bring it
            // back. The restoring event has to be queued here, or the closing frame would not
            // come.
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
            if (Clock.Frame == 3) PressKey(SDL_EventType.SDL_EVENT_KEY_DOWN, SDL_Scancode.SDL_SCANCODE_RETURN, SDL_Keymod.SDL_KMOD_LALT);
            if (Clock.Frame == 10) GameWindow.Current!.Close();
        }
    }

    /// <summary>A key is hit while it takes as long as a slow picture. Now and then a busy machine takes far longer yet.</summary>
    private sealed class SlowGame : Component
    {
        private int press;

        public int LongestPress { get; private set; }

        protected override void OnFrame()
        {
            press = Keyboard.IsDown(Key.Space) ? press + 1 : 0;
            LongestPress = Math.Max(LongestPress, press);
            if (Clock.Frame == 200) GameWindow.Current!.Close();
            if (Clock.Frame % 10 != 0) return;
            PressKey(SDL_EventType.SDL_EVENT_KEY_DOWN, SDL_Scancode.SDL_SCANCODE_SPACE);
            PressKey(SDL_EventType.SDL_EVENT_KEY_UP, SDL_Scancode.SDL_SCANCODE_SPACE);
            Thread.Sleep(100);
        }
    }

    /// <summary>Somebody makes its window upright. Up to six frames are played before the window is looked at again.</summary>
    private sealed class WideGame : Component
    {
        protected override void OnFrame()
        {
            // The steps lie seven frames apart, one more than the six that may pass unseen, so the
            // window meets each state before the next one replaces it.
            if (Clock.Frame == 5) Screen.IsLandscape = true;
            if (Clock.Frame == 12) MakeUpright();
            if (Clock.Frame == 19) Screen.IsLandscape = false;
            if (Clock.Frame == 26) GameWindow.Current!.Close();
        }

        private static unsafe void MakeUpright()
        {
            using var windows = SDL_GetWindows()!;
            SDL_SetWindowSize(windows[0], 320, 520);
        }
    }
}
