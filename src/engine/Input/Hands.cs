namespace Engine;

/// <summary>The two hands on the keyboard: red's around W A S D and Space, blue's around the arrows and Enter.</summary>
public static class Hands
{
    /// <summary>Hands that still play must not choose anything in a menu by accident: so long they have to rest first.</summary>
    internal const float RestTime = 0.5f;

    private const int FirstFingerId = 100;

    private static readonly Key[] Digits =
    [
        Key.Digit0, Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5, Key.Digit6, Key.Digit7, Key.Digit8, Key.Digit9, Key.Backspace,
    ];

    /// <summary>A key for each <see cref="HandKey"/>, in their order.</summary>
    private static readonly PerSide<Key[]> Keys = new(
        red: [Key.Space, Key.Q, Key.E, Key.W, Key.A, Key.S, Key.D, Key.T, Key.F, Key.G, Key.H, .. Digits],
        blue: [Key.Enter, Key.RightShift, Key.Slash, Key.Up, Key.Left, Key.Down, Key.Right, Key.I, Key.J, Key.K, Key.L, .. Digits]);

    private static readonly List<HandBinding> Running = [];
    private static readonly PerSide<bool> WithoutKeys = new(false, false);

    /// <summary>Sides whose owner hit a key after they last put a finger down.</summary>
    private static readonly PerSide<bool> PrefersKeys = new(false, false);

    /// <summary>Whose the mouse was when it was last pressed.</summary>
    private static Side? mouseUser;

    /// <summary>Sides whose owner hit a key after that.</summary>
    private static readonly PerSide<bool> KeysSinceMouse = new(false, false);

    /// <summary>One person plays, as red, with either hand.</summary>
    public static bool OnePlayer { get; set; }

    /// <summary>
    /// The side whose turn it is: the other one's keys rest meanwhile. None when both play at once; a game in which the
    /// other side defends itself sets it back to none after each change of turns.
    /// </summary>
    public static Side? InTurn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;

            // What is still held from waiting would act at once.
            if (value is not { } side) return;
            ForgetHeldKeys(side);

            // Whoever prefers the keys sees at once where their glove is.
            WithoutKeys[side] = false;
        }
    }

    /// <summary>The keys belong to a game, not to the menus: also while none of them does anything for a moment.</summary>
    public static bool Playing => (Running.Count > 0 || Screen.HasInterface) && !Question.TakesKeys;

    public static Key KeyOf(Side side, HandKey key) => Keys[side][(int)key];

    public static bool IsDown(Side side, HandKey key)
    {
        if (!OnePlayer) return Keyboard.IsDown(KeyOf(side, key));
        return side == Side.Red && (Keyboard.IsDown(KeyOf(Side.Red, key)) || Keyboard.IsDown(KeyOf(Side.Blue, key)));
    }

    /// <summary>The keys that do something for a side now, to be shown before a match.</summary>
    public static IReadOnlyList<HandKey> KeysInUse(Side side) => LessonFor(side).Keys;

    /// <summary>What a side's hand does now.</summary>
    public static HandLesson LessonFor(Side side) => HandLesson.Of(Running.Where(binding => binding.Side == side), FieldView.Now);

    /// <summary>The finger is moved by one of them.</summary>
    public static bool Own(int fingerId) => Running.Exists(binding => binding.FingerId == fingerId);

    /// <summary>The side's owner holds a key that does something, or has a finger on the screen.</summary>
    /// <param name="choosingCounts">Leading a glove among things that wait to be dragged is enough.</param>
    public static bool IsActing(Side side, bool choosingCounts = true) => IsAnyInUse(side, choosingCounts) || HasFinger(side);

    /// <summary>Everybody's hands are free, as nobody's turn has begun.</summary>
    public static void BeginMatch(bool onePlayer)
    {
        OnePlayer = onePlayer;
        InTurn = mouseUser = null;
        WithoutKeys[Side.Red] = WithoutKeys[Side.Blue] = PrefersKeys[Side.Red] = PrefersKeys[Side.Blue] = false;
    }

    /// <summary>The side's owner has the mouse in hand, or took over what keys held, and needs no glove until a key of the side's goes down.</summary>
    internal static bool PlaysWithoutKeys(Side side) => WithoutKeys[side];

    /// <summary>
    /// Somebody moves the mouse there, or puts a finger down. Only that one takes over from whoever plays with the keys: the mouse
    /// may be in the other one's hand, or have been pushed by accident.
    /// </summary>
    internal static void NoticeFinger(int fingerId, Vector2 place, bool presses)
    {
        if (fingerId >= FirstFingerId) return;
        var owner = OwnerOf(fingerId, place);
        if (presses && fingerId == Fingers.Mouse) (mouseUser, KeysSinceMouse[Side.Red], KeysSinceMouse[Side.Blue]) = (owner, false, false);
        var side = UserOf(owner);

        // Whoever waits for their turn may click about.
        if (Running.Exists(hand => hand.Side == side && hand.IsBeside(place))) return;
        PrefersKeys[side] &= !presses;
        WithoutKeys[side] |= !PrefersKeys[side] && Running.Exists(hand => hand.Side == side && (fingerId == Fingers.Mouse || hand.IsTouching));
    }

    internal static void BeginFrame()
    {
        if (Running.Count == 0) return;
        for (var side = Side.Red; side <= Side.Blue; side++)
        {
            if (IsAnyDown(side)) (WithoutKeys[side], PrefersKeys[side], KeysSinceMouse[side]) = (false, true, true);
        }

        for (var i = 0; i < Running.Count; i++)
        {
            // Where both touch the same area in one frame, each is first every other time.
            var binding = Running[Clock.Frame % 2 == 0 ? i : Running.Count - 1 - i];
            if (!binding.FirstFrameDone) continue;
            var acts = Devices.AreAttended && !Clock.IsToStop && (InTurn ?? binding.Side) == binding.Side && !(OnePlayer && binding.Side == Side.Blue);
            if (acts) Hooks.Call(binding, static hand => ((HandBinding)hand).MoveFinger());
            else Hooks.Call(binding, static hand => ((HandBinding)hand).Rest());
        }
    }

    internal static void Reset() => BeginMatch(onePlayer: false);

    /// <summary>Gives the binding a finger of its own.</summary>
    internal static int Add(HandBinding binding)
    {
        var fingerId = FirstFingerId;
        while (Running.Exists(other => other.FingerId == fingerId)) fingerId++;
        Running.Add(binding);
        return fingerId;
    }

    internal static void Remove(HandBinding binding) => Running.Remove(binding);

    /// <summary>Whose finger it is that goes down there.</summary>
    internal static Side OwnerOf(int fingerId, Vector2 place)
    {
        if (Running.Find(binding => binding.FingerId == fingerId) is { } hand) return hand.Side;
        if (OnePlayer) return Side.Red;

        // Whoever has the mouse may press it anywhere without getting into the way of somebody who plays with keys meanwhile.
        var side = Screen.SideAt(place);
        return fingerId == Fingers.Mouse && mouseUser is { } user && KeysSinceMouse[side] && !KeysSinceMouse[user] ? user : side;
    }

    /// <summary>In a game of turns, both use all of the screen.</summary>
    private static Side UserOf(Side half) => OnePlayer ? half : InTurn ?? half;

    private static bool IsAnyDown(Side side)
    {
        for (var key = HandKey.Action; key <= HandKey.Erase; key++)
        {
            if (IsDown(side, key)) return true;
        }

        return false;
    }

    private static bool IsAnyInUse(Side side, bool choosingCounts) => IsAnyDown(side) && Running.Exists(binding =>
        binding.Side == side && (choosingCounts || !binding.OnlyChooses) && binding.Keys.Any(key => IsDown(side, key)));

    private static bool HasFinger(Side side)
    {
        foreach (var touch in Fingers.Touches)
        {
            if (touch.FingerId < FirstFingerId && UserOf(touch.Side) == side) return true;
        }

        return false;
    }

    private static void ForgetHeldKeys(Side side)
    {
        foreach (var key in Keys[side]) Keyboard.Release(key);
        if (!OnePlayer) return;
        foreach (var key in Keys[Side.Blue]) Keyboard.Release(key);
    }
}
