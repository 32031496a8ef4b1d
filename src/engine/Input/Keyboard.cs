namespace Engine;

/// <summary>
/// Which keys are down in this frame. What a hand does between two frames comes in its order: a key that goes down and up is down
/// for one frame, and whatever follows waits for the next.
/// </summary>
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

    private static readonly Queue<(Key Key, bool IsDown)> Changes = [];
    private static ulong down;

    public static bool IsDown(Key key) => (down & Bit(key)) != 0;

    public static void Press(Key key) => Changes.Enqueue((key, true));

    public static void Release(Key key) => Changes.Enqueue((key, false));

    /// <summary>What is printed on the key.</summary>
    public static string LabelOf(Key key) =>
        Labels.GetValueOrDefault(key) ?? (key is >= Key.Digit0 and <= Key.Digit9 ? $"{key - Key.Digit0}" : key.ToString());

    /// <summary>For keyboards that have other letters in this place.</summary>
    public static void SetLabel(Key key, string label) => Labels[key] = label;

    internal static void BeginFrame()
    {
        var changed = 0ul;
        while (Changes.TryPeek(out var next))
        {
            var bit = Bit(next.Key);
            if (IsDown(next.Key) != next.IsDown)
            {
                if ((changed & bit) != 0) return;
                changed |= bit;
                down ^= bit;
            }

            Changes.Dequeue();
        }
    }

    internal static void Reset()
    {
        Changes.Clear();
        down = 0;
    }

    private static ulong Bit(Key key) => 1ul << (int)key;
}
