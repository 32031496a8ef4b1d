using SDL;

public sealed class FingerTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void WhatAFingerDoesWithinOneFrameIsAllSeen()
    {
        Fingers.Press(3, new Vector2(10, 20));
        Fingers.Move(3, new Vector2(14, 20));
        Fingers.Release(3);
        Fingers.Press(3, new Vector2(50, 50));
        Assert.Empty(Fingers.Touches);

        Assert.Equal([new Touch(3, TouchPhase.Began, new Vector2(10, 20), Vector2.Zero)], NextFrame());
        Assert.Equal([new Touch(3, TouchPhase.Moved, new Vector2(14, 20), new Vector2(4, 0))], NextFrame());
        Assert.Equal([new Touch(3, TouchPhase.Ended, new Vector2(14, 20), Vector2.Zero)], NextFrame());
        Assert.Equal([new Touch(3, TouchPhase.Began, new Vector2(50, 50), Vector2.Zero)], NextFrame());
        Assert.Equal([new Touch(3, TouchPhase.Stationary, new Vector2(50, 50), Vector2.Zero)], NextFrame());
    }

    [Fact]
    public void MovesOfAFrameAddUp()
    {
        Fingers.Press(0, Vector2.Zero);
        world.PlayFrames(1);
        Fingers.Move(0, new Vector2(5, 0));
        Fingers.Move(0, new Vector2(5, 7));
        Assert.Equal([new Touch(0, TouchPhase.Moved, new Vector2(5, 7), new Vector2(5, 7))], NextFrame());

        Fingers.CancelAll();
        Assert.Equal(TouchPhase.Canceled, NextFrame()[0].Phase);
        Assert.Empty(NextFrame());
    }

    [Fact]
    public void WhoeverPullsWhilePlayStandsStillHasPulledWhenItGoesOn()
    {
        Intermission.IsOn = true;
        world.PlayFrames(2);
        Fingers.Press(1, new Vector2(10, 20));
        world.PlayFrames(1);
        Fingers.Move(1, new Vector2(10, 80));
        Fingers.Press(2, Vector2.Zero);
        Fingers.Release(2);
        world.PlayFrames(1);
        Intermission.IsOn = false;
        Assert.Equal([new Touch(1, TouchPhase.Began, new Vector2(10, 20), Vector2.Zero)], NextFrame());
        Assert.Equal([new Touch(1, TouchPhase.Moved, new Vector2(10, 80), new Vector2(0, 60))], NextFrame());
    }

    /// <summary>The mouse was let go where the program could not see it: of the next click, only the release comes.</summary>
    [Fact]
    public void TheClickAfterAnInterruptedOneCounts()
    {
        var devices = new DeviceEvents(point => point);
        var (press, release) = EventsOf("mouse", Vector2.Zero, Vector2.One);
        devices.Handle(press, Vector2.One);
        world.PlayFrames(1);
        Fingers.CancelAll();
        devices.Return();
        devices.Handle(release, Vector2.One);
        Assert.Equal([TouchPhase.Canceled, TouchPhase.Began, TouchPhase.Ended], Enumerable.Range(0, 3).Select(_ => NextFrame().Single().Phase));

        devices.Handle(press, Vector2.One);
        Fingers.CancelAll();
        Assert.Empty(NextFrame());
    }

    public static TheoryData<string> DeviceNames => ["mouse", "touch screen", "keyboard"];

    [Theory]
    [MemberData(nameof(DeviceNames))]
    public void EveryDevicePressesTheSameButton(string device)
    {
        var clicks = 0;
        var canvas = UiObject.Create("Canvas");
        canvas.Add<Canvas>();
        var button = UiObject.Create("Button", canvas);
        button.Rect().AnchoredPosition = new Vector2(0, -320);
        button.Add<Image>();
        button.Add<Button>(b => b.Clicked = () => clicks++);
        canvas.Add<TapKey>(key => key.Target = button);
        world.PlayFrames(1);

        // The window is 1000 × 1280, so the playfield's middle is at 500.
        var devices = new DeviceEvents(point => new Vector2(point.X * 1000 - 140, 1280 - point.Y * 1280));
        var (press, release) = EventsOf(device, new Vector2(500, 960), new Vector2(1000, 1280));
        devices.Handle(press, new Vector2(1000, 1280));
        devices.Handle(release, new Vector2(1000, 1280));
        world.PlayFrames(1);
        Assert.Equal(new Vector2(360, 320), Assert.Single(Fingers.Touches).Position);
        world.PlayFrames(2);
        Assert.Equal(1, clicks);
        Assert.Empty(Fingers.Touches);
    }

    [Fact]
    public void TheOtherMouseButtonsAreFingersOnlyForWhoWantsThem()
    {
        var devices = new DeviceEvents(point => point);
        var (press, release) = EventsOf("mouse", Vector2.One, Vector2.One);
        press.button.button = release.button.button = 3;
        devices.Handle(press, Vector2.One);
        Assert.Empty(NextFrame());
        Assert.Equal(Fingers.RightButton, Assert.Single(Fingers.EveryTouch).FingerId);
        devices.Handle(release, Vector2.One);
        world.PlayFrames(2);
        Assert.Empty(Fingers.EveryTouch);
    }

    [Theory]
    [InlineData(SDL_Scancode.SDL_SCANCODE_7, HandKey.Digit7)]
    [InlineData(SDL_Scancode.SDL_SCANCODE_KP_0, HandKey.Digit0)]
    [InlineData(SDL_Scancode.SDL_SCANCODE_BACKSPACE, HandKey.Erase)]
    public void DigitsReachAGameThatAsksForThem(SDL_Scancode scancode, HandKey key)
    {
        new SceneObject("game").Add<TapKey>(tap => tap.Key = key);
        world.PlayFrames(1);
        SDL_Event press = default;
        press.key = new SDL_KeyboardEvent { type = SDL_EventType.SDL_EVENT_KEY_DOWN, scancode = scancode };
        new DeviceEvents(point => point).Handle(press, Vector2.One);
        Assert.Single(NextFrame());
    }

    private static (SDL_Event Press, SDL_Event Release) EventsOf(string device, Vector2 point, Vector2 window)
    {
        SDL_Event press = default, release = default;
        switch (device)
        {
            case "mouse":
                press.button = new SDL_MouseButtonEvent { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN, button = 1, x = point.X, y = point.Y };
                release.button = press.button with { type = SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP };
                break;
            case "touch screen":
                press.tfinger = new SDL_TouchFingerEvent { type = SDL_EventType.SDL_EVENT_FINGER_DOWN, x = point.X / window.X, y = point.Y / window.Y };
                release.tfinger = press.tfinger with { type = SDL_EventType.SDL_EVENT_FINGER_UP };
                break;
            default:
                press.key = new SDL_KeyboardEvent { type = SDL_EventType.SDL_EVENT_KEY_DOWN, scancode = SDL_Scancode.SDL_SCANCODE_SPACE };
                release.key = press.key with { type = SDL_EventType.SDL_EVENT_KEY_UP };
                break;
        }

        return (press, release);
    }

    private Touch[] NextFrame()
    {
        world.PlayFrames(1);
        return [.. Fingers.Touches];
    }
}
