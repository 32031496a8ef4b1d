using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Turns the system's events of mouse, touch screen and keyboard into the engine's input.</summary>
/// <param name="toPlayfield">From shares of the window, y down, to the playfield's pixels.</param>
public sealed class DeviceEvents(Func<Vector2, Vector2> toPlayfield)
{
    private const float PixelsPerNotch = 120;

    /// <summary>From here on, keys mean no letter.</summary>
    private const SDL_Keycode NamedKeys = (SDL_Keycode)SDL3.SDLK_SCANCODE_MASK;

    private static readonly Dictionary<SDL_Scancode, Key> Keys = new()
    {
        [SDL_Scancode.SDL_SCANCODE_W] = Key.W,
        [SDL_Scancode.SDL_SCANCODE_A] = Key.A,
        [SDL_Scancode.SDL_SCANCODE_S] = Key.S,
        [SDL_Scancode.SDL_SCANCODE_D] = Key.D,
        [SDL_Scancode.SDL_SCANCODE_Q] = Key.Q,
        [SDL_Scancode.SDL_SCANCODE_E] = Key.E,
        [SDL_Scancode.SDL_SCANCODE_SPACE] = Key.Space,
        [SDL_Scancode.SDL_SCANCODE_T] = Key.T,
        [SDL_Scancode.SDL_SCANCODE_F] = Key.F,
        [SDL_Scancode.SDL_SCANCODE_G] = Key.G,
        [SDL_Scancode.SDL_SCANCODE_H] = Key.H,
        [SDL_Scancode.SDL_SCANCODE_UP] = Key.Up,
        [SDL_Scancode.SDL_SCANCODE_LEFT] = Key.Left,
        [SDL_Scancode.SDL_SCANCODE_DOWN] = Key.Down,
        [SDL_Scancode.SDL_SCANCODE_RIGHT] = Key.Right,
        [SDL_Scancode.SDL_SCANCODE_RETURN] = Key.Enter,
        [SDL_Scancode.SDL_SCANCODE_KP_ENTER] = Key.Enter,
        [SDL_Scancode.SDL_SCANCODE_RSHIFT] = Key.RightShift,
        [SDL_Scancode.SDL_SCANCODE_SLASH] = Key.Slash,
        [SDL_Scancode.SDL_SCANCODE_I] = Key.I,
        [SDL_Scancode.SDL_SCANCODE_J] = Key.J,
        [SDL_Scancode.SDL_SCANCODE_K] = Key.K,
        [SDL_Scancode.SDL_SCANCODE_L] = Key.L,
        [SDL_Scancode.SDL_SCANCODE_0] = Key.Digit0,
        [SDL_Scancode.SDL_SCANCODE_KP_0] = Key.Digit0,
        [SDL_Scancode.SDL_SCANCODE_1] = Key.Digit1,
        [SDL_Scancode.SDL_SCANCODE_KP_1] = Key.Digit1,
        [SDL_Scancode.SDL_SCANCODE_2] = Key.Digit2,
        [SDL_Scancode.SDL_SCANCODE_KP_2] = Key.Digit2,
        [SDL_Scancode.SDL_SCANCODE_3] = Key.Digit3,
        [SDL_Scancode.SDL_SCANCODE_KP_3] = Key.Digit3,
        [SDL_Scancode.SDL_SCANCODE_4] = Key.Digit4,
        [SDL_Scancode.SDL_SCANCODE_KP_4] = Key.Digit4,
        [SDL_Scancode.SDL_SCANCODE_5] = Key.Digit5,
        [SDL_Scancode.SDL_SCANCODE_KP_5] = Key.Digit5,
        [SDL_Scancode.SDL_SCANCODE_6] = Key.Digit6,
        [SDL_Scancode.SDL_SCANCODE_KP_6] = Key.Digit6,
        [SDL_Scancode.SDL_SCANCODE_7] = Key.Digit7,
        [SDL_Scancode.SDL_SCANCODE_KP_7] = Key.Digit7,
        [SDL_Scancode.SDL_SCANCODE_8] = Key.Digit8,
        [SDL_Scancode.SDL_SCANCODE_KP_8] = Key.Digit8,
        [SDL_Scancode.SDL_SCANCODE_9] = Key.Digit9,
        [SDL_Scancode.SDL_SCANCODE_KP_9] = Key.Digit9,
        [SDL_Scancode.SDL_SCANCODE_BACKSPACE] = Key.Backspace,
    };

    private static readonly Dictionary<SDL_Scancode, MenuKey> MenuKeys = new()
    {
        [SDL_Scancode.SDL_SCANCODE_UP] = MenuKey.Up,
        [SDL_Scancode.SDL_SCANCODE_LEFT] = MenuKey.Left,
        [SDL_Scancode.SDL_SCANCODE_DOWN] = MenuKey.Down,
        [SDL_Scancode.SDL_SCANCODE_RIGHT] = MenuKey.Right,
        [SDL_Scancode.SDL_SCANCODE_W] = MenuKey.Up,
        [SDL_Scancode.SDL_SCANCODE_A] = MenuKey.Left,
        [SDL_Scancode.SDL_SCANCODE_S] = MenuKey.Down,
        [SDL_Scancode.SDL_SCANCODE_D] = MenuKey.Right,
        [SDL_Scancode.SDL_SCANCODE_PAGEUP] = MenuKey.PageUp,
        [SDL_Scancode.SDL_SCANCODE_PAGEDOWN] = MenuKey.PageDown,
        [SDL_Scancode.SDL_SCANCODE_HOME] = MenuKey.Home,
        [SDL_Scancode.SDL_SCANCODE_END] = MenuKey.End,
        [SDL_Scancode.SDL_SCANCODE_TAB] = MenuKey.Next,
        [SDL_Scancode.SDL_SCANCODE_RETURN] = MenuKey.Confirm,
        [SDL_Scancode.SDL_SCANCODE_KP_ENTER] = MenuKey.Confirm,
        [SDL_Scancode.SDL_SCANCODE_SPACE] = MenuKey.Confirm,
    };

    private static readonly Dictionary<SDLButton, int> OtherButtons = new()
    {
        [SDLButton.SDL_BUTTON_RIGHT] = Fingers.RightButton,
        [SDLButton.SDL_BUTTON_MIDDLE] = Fingers.MiddleButton,
    };

    /// <summary>The touch screen's fingers, each in the place that gives it its number.</summary>
    private readonly List<SDL_FingerID?> fingers = [];

    private bool mouseIsDown;

    /// <summary>
    /// The key that repeats went down in a menu. Held until a match is there, it's down in that; one that is held since a match
    /// leads nowhere.
    /// </summary>
    private bool repeatsInMenu;

    /// <summary>When a key last went to a match, or was hit on after it.</summary>
    private float playedAt = float.NegativeInfinity;

    public void Handle(in SDL_Event e, Vector2 windowSize)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
                HandleKeyDown(e.key);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP:
                if (Keys.TryGetValue(e.key.scancode, out var released)) Keyboard.Release(released);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                TextInput.Type(e.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEYMAP_CHANGED:
                ReadLabels();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                var mouse = toPlayfield(new Vector2(e.motion.x, e.motion.y) / windowSize);
                Fingers.Move(Fingers.Mouse, mouse);
                Fingers.Move(Fingers.RightButton, mouse);
                Fingers.Move(Fingers.MiddleButton, mouse);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                PressMouse(e.button, windowSize);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT:
                if (!mouseIsDown) PressMouse(e.button, windowSize);
                mouseIsDown = false;
                Fingers.Release(Fingers.Mouse);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when OtherButtons.TryGetValue(e.button.Button, out var finger):
                Fingers.Press(finger, toPlayfield(new Vector2(e.button.x, e.button.y) / windowSize));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when OtherButtons.TryGetValue(e.button.Button, out var finger):
                Fingers.Release(finger);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                var under = toPlayfield(new Vector2(e.wheel.mouse_x, e.wheel.mouse_y) / windowSize);
                UserInterface.TurnWheel(under, new Vector2(-e.wheel.x, -e.wheel.y) * PixelsPerNotch);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Devices.AreAttended = true;
                Fingers.Press(NumberOf(e.tfinger.fingerID), toPlayfield(new Vector2(e.tfinger.x, e.tfinger.y)));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Fingers.Move(NumberOf(e.tfinger.fingerID), toPlayfield(new Vector2(e.tfinger.x, e.tfinger.y)));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                var number = NumberOf(e.tfinger.fingerID);
                Fingers.Release(number, canceled: e.Type == SDL_EventType.SDL_EVENT_FINGER_CANCELED);
                fingers[number - 1] = null;
                break;
        }
    }

    /// <summary>
    /// The window is back. If the mouse was let go while it was away, nobody said so, and of the next click only the
    /// release will come.
    /// </summary>
    public void Return() => mouseIsDown = false;

    /// <summary>Learns what other keyboards print on the letter keys.</summary>
    public static void ReadLabels()
    {
        foreach (var (scancode, key) in Keys)
        {
            if (key >= Key.Digit0) continue;
            var label = SDL_GetKeyName(SDL_GetKeyFromScancode(scancode, SDL_Keymod.SDL_KMOD_NONE, false));
            if (label is { Length: 1 }) Keyboard.SetLabel(key, label);
        }
    }

    private void PressMouse(in SDL_MouseButtonEvent button, Vector2 windowSize)
    {
        mouseIsDown = Devices.AreAttended = true;
        Fingers.Press(Fingers.Mouse, toPlayfield(new Vector2(button.x, button.y) / windowSize));
    }

    private void HandleKeyDown(in SDL_KeyboardEvent key)
    {
        var isMenuKey = MenuKeys.TryGetValue(key.scancode, out var menuKey);
        if (!key.repeat)
        {
            repeatsInMenu = !Hands.Playing && isMenuKey && menuKey != MenuKey.Confirm;
            if (Hands.Playing) playedAt = Clock.RealNow;
        }

        if (key.scancode == SDL_Scancode.SDL_SCANCODE_ESCAPE && !key.repeat)
        {
            if (Hands.Playing || HaveRested()) Fingers.PressBack();
        }
        else if (TextInput.Wanted && TryEdit(key)) return;
        else if (!Hands.Playing && isMenuKey)
        {
            if (key.repeat ? repeatsInMenu : HaveRested()) UserInterface.Press(WithShift(menuKey, key.mod));
        }
        else if ((!key.repeat || repeatsInMenu) && Keys.TryGetValue(key.scancode, out var pressed))
        {
            repeatsInMenu = false;
            Keyboard.Press(pressed);
        }
    }

    /// <summary>Whoever hits on after a match does nothing in a menu until their hands have rested.</summary>
    private bool HaveRested()
    {
        if (Clock.RealNow - playedAt > Hands.RestTime) return true;
        playedAt = Clock.RealNow;
        return false;
    }

    /// <summary>False for keys that mean no letter.</summary>
    private static bool TryEdit(in SDL_KeyboardEvent key)
    {
        if (key.scancode == SDL_Scancode.SDL_SCANCODE_BACKSPACE) TextInput.Erase();
        else if (key.key == SDL_Keycode.SDLK_V && (key.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0)
        {
            TextInput.Type(SDL_GetClipboardText() ?? "");
        }

        return key.key is >= SDL_Keycode.SDLK_SPACE and < NamedKeys || !MenuKeys.ContainsKey(key.scancode);
    }

    private static MenuKey WithShift(MenuKey key, SDL_Keymod modifiers) =>
        key == MenuKey.Next && (modifiers & SDL_Keymod.SDL_KMOD_SHIFT) != 0 ? MenuKey.Previous : key;

    private int NumberOf(SDL_FingerID finger)
    {
        var place = fingers.IndexOf(finger);
        if (place >= 0) return place + 1;
        place = fingers.IndexOf(null);
        if (place < 0)
        {
            place = fingers.Count;
            fingers.Add(null);
        }

        fingers[place] = finger;
        return place + 1;
    }
}
