namespace Engine;

/// <summary>Which keys are down in this frame. A key that was hit between two frames is down for one.</summary>
public static class Keyboard
{
    private static readonly Dictionary<Key, string> Labels = new()
    {
        [Key.Up] = "↑",
        [Key.Left] = "←",
        [Key.Down] = "↓",
        [Key.Right] = "→",
        [Key.RightShift] = "⇧",
        [Key.Slash] = "/",
        [Key.Backspace] = "⌫",
    };

    private static ulong held;
    private static ulong hit;
    private static ulong down;

    public static bool IsDown(Key key) => (down & Bit(key)) != 0;

    public static void Press(Key key)
    {
        held |= Bit(key);
        hit |= Bit(key);
    }

    public static void Release(Key key) => held &= ~Bit(key);

    /// <summary>What is printed on the key.</summary>
    public static string LabelOf(Key key) =>
        Labels.GetValueOrDefault(key) ?? (key is >= Key.Digit0 and <= Key.Digit9 ? $"{key - Key.Digit0}" : key.ToString());

    /// <summary>For keyboards that have other letters in this place.</summary>
    public static void SetLabel(Key key, string label) => Labels[key] = label;

    internal static void BeginFrame()
    {
        down = held | hit;
        hit = 0;
    }

    internal static void Reset() => held = hit = down = 0;

    private static ulong Bit(Key key) => 1ul << (int)key;
}
