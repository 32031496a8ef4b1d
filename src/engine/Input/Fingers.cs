namespace Engine;

/// <summary>
/// Every finger on the game: those of a touch screen, the mouse, and the hands on the keyboard. What it
/// gets during a frame stands in <see cref="Touches"/> in the next one.
/// </summary>
public static class Fingers
{
    /// <summary>The mouse's finger. Those of a touch screen and of the keyboard's hands have numbers above it.</summary>
    public const int Mouse = -1;

    /// <summary>The finger of the mouse's right button, which only <see cref="EveryTouch"/> has.</summary>
    public const int RightButton = -2;

    /// <summary>The finger of the mouse's middle button, which only <see cref="EveryTouch"/> has.</summary>
    public const int MiddleButton = -3;

    private static readonly List<Touch> Current = [];
    private static readonly List<Touch> WithoutOtherButtons = [];
    private static readonly List<Event> Events = [];

    /// <summary>What those fingers did that went down during an <see cref="Intermission"/>, and are down yet.</summary>
    private static readonly List<Event> Early = [];

    private static bool backPosted;

    private enum Act
    {
        Press,
        Move,
        Release,
        Cancel,
    }

    /// <summary>The fingers of this frame; each shows Began and its end for exactly one frame.</summary>
    public static IReadOnlyList<Touch> Touches => WithoutOtherButtons;

    /// <summary>The fingers of this frame, and the mouse's other buttons.</summary>
    public static IReadOnlyList<Touch> EveryTouch => Current;

    /// <summary>Grows whenever <see cref="Touches"/> are others, also when a world begins anew.</summary>
    public static long Changes { get; private set; }

    /// <summary>The back key went down in this frame.</summary>
    public static bool BackPressed { get; private set; }

    /// <summary>Puts a finger down, as a device does.</summary>
    public static void Press(int fingerId, Vector2 position) => Press(fingerId, position, Presses.Take(fingerId, position));

    public static void Move(int fingerId, Vector2 position)
    {
        if (fingerId == Mouse) Presses.NoticeMouse();
        Events.Add(new Event(fingerId, Act.Move, position));
    }

    public static void Release(int fingerId, bool canceled = false) =>
        Events.Add(new Event(fingerId, canceled ? Act.Cancel : Act.Release, default));

    /// <summary>Takes every finger away, as when the program is minimised.</summary>
    public static void CancelAll()
    {
        Events.Clear();
        Early.Clear();
        foreach (var touch in Current) Release(touch.FingerId, canceled: true);
    }

    public static void PressBack() => backPosted = true;

    internal static void Press(int fingerId, Vector2 position, Side side) => Events.Add(new Event(fingerId, Act.Press, position, side));

    internal static void BeginFrame()
    {
        Changes++;
        BackPressed = backPosted && !Intermission.IsOn;
        backPosted = false;
        Current.RemoveAll(static touch => touch.Phase is TouchPhase.Ended or TouchPhase.Canceled);
        for (var i = 0; i < Current.Count; i++)
        {
            Current[i] = Current[i] with { Phase = TouchPhase.Stationary, Delta = Vector2.Zero };
        }

        if (!Intermission.IsOn && Early.Count > 0)
        {
            Events.InsertRange(0, Early);
            Early.Clear();
        }

        // What has to wait for the next frame moves up to the front.
        var waiting = 0;
        for (var i = 0; i < Events.Count; i++)
        {
            if (IsAnyWaiting(Events[i].FingerId, waiting) || !TryApply(Events[i])) Events[waiting++] = Events[i];
        }

        Events.RemoveRange(waiting, Events.Count - waiting);
        WithoutOtherButtons.Clear();
        foreach (var touch in Current)
        {
            if (!touch.IsOtherButton) WithoutOtherButtons.Add(touch);
            if (touch.FingerId == Mouse) Presses.NoticeMouse();
        }
    }

    internal static void Reset()
    {
        Changes++;
        Current.Clear();
        WithoutOtherButtons.Clear();
        Events.Clear();
        Early.Clear();
        BackPressed = backPosted = false;
    }

    /// <summary>What a finger does keeps its order.</summary>
    private static bool IsAnyWaiting(int fingerId, int waiting)
    {
        for (var i = 0; i < waiting; i++)
        {
            if (Events[i].FingerId == fingerId) return true;
        }

        return false;
    }

    /// <summary>
    /// False when the finger has begun or ended in this frame, or lets go after it has moved: nothing else may hide that.
    /// </summary>
    private static bool TryApply(Event next)
    {
        var index = IndexOf(next.FingerId);
        if (index < 0)
        {
            if (Intermission.IsOn) Wait(next);
            else if (next.Act == Act.Press) Current.Add(Begin(next));
            return true;
        }

        var touch = Current[index];
        if (touch.Phase is not (TouchPhase.Stationary or TouchPhase.Moved)) return false;
        if (touch.Phase == TouchPhase.Moved && next.Act == Act.Release) return false;
        Current[index] = next.Act switch
        {
            Act.Release => touch with { Phase = TouchPhase.Ended },
            Act.Cancel => touch with { Phase = TouchPhase.Canceled },
            _ when next.Position == touch.Position => touch,
            _ => touch with
            {
                Phase = TouchPhase.Moved,
                Position = next.Position,
                Delta = touch.Delta + next.Position - touch.Position,
            },
        };
        return true;
    }

    private static void Wait(Event next)
    {
        if (next.Act is Act.Release or Act.Cancel) Early.RemoveAll(early => early.FingerId == next.FingerId);
        else if (next.Act == Act.Press || Early.Exists(early => early.FingerId == next.FingerId)) Early.Add(next);
    }

    private static Touch Begin(Event press) => new(press.FingerId, TouchPhase.Began, press.Position, Vector2.Zero) { Side = press.Side };

    private static int IndexOf(int fingerId)
    {
        for (var i = 0; i < Current.Count; i++)
        {
            if (Current[i].FingerId == fingerId) return i;
        }

        return -1;
    }

    /// <param name="Side">Whose finger it is that goes down.</param>
    private readonly record struct Event(int FingerId, Act Act, Vector2 Position, Side Side = default);
}
