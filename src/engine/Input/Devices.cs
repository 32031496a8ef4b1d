namespace Engine;

/// <summary>Turns what the devices posted since the last frame into this frame's input.</summary>
public static class Devices
{
    /// <summary>What stays down longer is not held by somebody: something lies on it.</summary>
    private const float LongestHold = 5;

    private static (ulong Keys, int Fingers) inUse;
    private static float changedAt;
    private static float usedAt;

    /// <summary>
    /// Somebody may be there to play: the window didn't lose the keys or, without them, is touched. One that never had them
    /// can't lose them.
    /// </summary>
    public static bool AreAttended { get; set; } = true;

    /// <summary>For so many seconds nobody has pressed a key or a button, or touched the screen.</summary>
    public static float RestedFor => Clock.RealNow - usedAt;

    internal static void BeginFrame()
    {
        Keyboard.BeginFrame();
        Hands.BeginFrame();
        Fingers.BeginFrame();
        var now = (Keyboard.InUse, Fingers.Touches.Count);
        if (now != inUse) (inUse, changedAt) = (now, Clock.RealNow);
        if (inUse != default && Clock.RealNow - changedAt < LongestHold) usedAt = Clock.RealNow;
    }

    internal static void Reset()
    {
        inUse = default;
        changedAt = usedAt = 0;
        AreAttended = true;
        Keyboard.Reset();
        Hands.Reset();
        Fingers.Reset();
    }
}
