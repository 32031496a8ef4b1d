namespace Engine;

/// <summary>The two hands on the keyboard: red's around W A S D and Space, blue's around the arrows and Enter.</summary>
public static class Hands
{
    /// <summary>Hands that still play must not choose anything in a menu by accident: so long they have to rest first.</summary>
    internal const float RestTime = 0.5f;

    private const int FirstFingerId = 100;

    /// <summary>The fractions of its multiples are spread evenly, also those of each second or third one.</summary>
    private const double GoldenRatio = 1.618034;

    private static readonly Key[] Digits =
    [
        Key.Digit0, Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5, Key.Digit6, Key.Digit7, Key.Digit8, Key.Digit9, Key.Backspace,
    ];

    /// <summary>A key for each <see cref="HandKey"/>, in their order.</summary>
    private static readonly PerSide<Key[]> Keys = new(
        red: [Key.Space, Key.Q, Key.E, Key.W, Key.A, Key.S, Key.D, Key.T, Key.F, Key.G, Key.H, .. Digits],
        blue: [Key.Enter, Key.RightShift, Key.Slash, Key.Up, Key.Left, Key.Down, Key.Right, Key.I, Key.J, Key.K, Key.L, .. Digits]);

    private static readonly List<HandBinding> Running = [];

    /// <summary>Keys that were down before their side's turn began: they don't count until they are hit anew.</summary>
    private static readonly HashSet<Key> Early = [];

    /// <summary>One person plays, as red, with either hand.</summary>
    public static bool OnePlayer { get; set; }

    /// <summary>The side whose turn it is: every finger is theirs, and the other one's keys rest. None when both play at once.</summary>
    public static Side? InTurn
    {
        get;
        set
        {
            if (field == value) return;
            if (field is { } last) Presses.EndTurn(last);
            field = value;

            // What is still held from waiting would act at once.
            if (value is not null) Early.UnionWith(Enum.GetValues<Key>().Where(Keyboard.IsDown));
        }
    }

    /// <summary>The keys belong to a game, not to the menus: also while none of them does anything for a moment.</summary>
    public static bool Playing => (Running.Count > 0 || Screen.HasInterface) && !Question.TakesKeys;

    public static Key KeyOf(Side side, HandKey key) => Keys[side][(int)key];

    public static bool IsDown(Side side, HandKey key)
    {
        if (!OnePlayer) return Counts(KeyOf(side, key));
        return side == Side.Red && (Counts(KeyOf(Side.Red, key)) || Counts(KeyOf(Side.Blue, key)));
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
        InTurn = null;
        Early.Clear();
        Presses.Reset();
    }

    /// <summary>The side's keys hold something.</summary>
    internal static bool Hold(Side side) => Running.Exists(hand => hand.Side == side && hand.Held is not null);

    /// <summary>A finger that goes down there takes what the side's keys hold.</summary>
    internal static bool HoldAt(Side side, Vector2 place) => Running.Exists(hand => hand.Side == side && hand.HoldsAt(place));

    internal static void BeginFrame()
    {
        Early.RemoveWhere(static key => !Keyboard.IsDown(key));
        if (Running.Count == 0) return;
        for (var side = Side.Red; side <= Side.Blue; side++)
        {
            if (IsAnyInUse(side, choosingCounts: true)) Presses.NoticeKey(side);
        }

        // Where both touch the same area in one frame, each is first half of the time, however many frames a picture lasts.
        var isForward = Clock.Frame * GoldenRatio % 1 < 0.5;
        for (var i = 0; i < Running.Count; i++)
        {
            var binding = Running[isForward ? i : Running.Count - 1 - i];
            if (!binding.FirstFrameDone) continue;
            var acts = Devices.AreAttended && !Clock.IsToStop && (InTurn ?? binding.Side) == binding.Side && !(OnePlayer && binding.Side == Side.Blue);
            if (acts) Hooks.Call(binding, static hand => ((HandBinding)hand).MoveFinger());
            else Hooks.Call(binding, static hand => ((HandBinding)hand).Rest());
        }

        if (Early.Count > 0 && Running.Exists(static hand => hand.IsTouching && hand.Keys.Contains(HandKey.Action))) FreeActionKeys();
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

    /// <summary>A direction has taken hold of something: letting go of the action key lets go of that, however long it has been down.</summary>
    private static void FreeActionKeys()
    {
        for (var side = Side.Red; side <= Side.Blue; side++) Early.Remove(KeyOf(side, HandKey.Action));
    }

    private static bool Counts(Key key) => Keyboard.IsDown(key) && !Early.Contains(key);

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
            if (touch.FingerId < FirstFingerId && touch.Side == side) return true;
        }

        return false;
    }
}
