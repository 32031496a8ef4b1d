namespace Engine;

/// <summary>Which keys are down in this frame. A key that goes down and up between two frames does so in the next ones, one after the other.</summary>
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

    /// <summary>What the devices posted, in its order.</summary>
    private static readonly List<(Key Key, bool IsDown)> Changes = [];
    private static ulong down;

    /// <summary>The keys that went down or up in this frame.</summary>
    private static ulong changed;

    public static bool IsDown(Key key) => (down & Bit(key)) != 0;

    public static void Press(Key key) => Changes.Add((key, true));

    public static void Release(Key key) => Changes.Add((key, false));

    /// <summary>What is printed on the key.</summary>
    public static string LabelOf(Key key) =>
        Labels.GetValueOrDefault(key) ?? (key is >= Key.Digit0 and <= Key.Digit9 ? $"{key - Key.Digit0}" : key.ToString());

    /// <summary>For keyboards that have other letters in this place.</summary>
    public static void SetLabel(Key key, string label) => Labels[key] = label;

    internal static void BeginFrame()
    {
        changed = 0;
        Changes.RemoveAll(static change => TryApply(change.Key, change.IsDown));
    }

    internal static void Reset()
    {
        Changes.Clear();
        down = changed = 0;
    }

    /// <summary>False when the key has gone down or up in this frame: nothing else may hide that.</summary>
    private static bool TryApply(Key key, bool isDown)
    {
        if ((changed & Bit(key)) != 0) return false;
        if (IsDown(key) == isDown) return true;
        changed |= Bit(key);
        down ^= Bit(key);
        return true;
    }

    private static ulong Bit(Key key) => 1ul << (int)key;
}
