/// <summary>What somebody does with one key for a whole match.</summary>
/// <param name="Length">Seconds for which it is down each time.</param>
/// <param name="Every">Seconds from one time to the next.</param>
internal sealed record Press(string Name, HandKey Key, float Length, float Every)
{
    private const float HitLength = 0.07f;

    /// <summary>Longer than anybody plays.</summary>
    private const float Ages = 10_000;

    public static Press Hold(HandKey key) => new($"hold {NameOf(key)}", key, Ages, Ages);

    public static Press Hammer(HandKey key) => new($"hammer {NameOf(key)}", key, HitLength, 2 * HitLength);

    public static Press Tap(HandKey key, float every) => new($"tap {NameOf(key)} every {every} s", key, HitLength, every);

    public static Press TapOnce(HandKey key) => new($"tap {NameOf(key)} once", key, HitLength, Ages);

    private static string NameOf(HandKey key) => $"{Hands.KeyOf(Side.Red, key)}";
}
