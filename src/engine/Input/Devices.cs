namespace Engine;

/// <summary>Turns what the devices posted since the last frame into this frame's input.</summary>
public static class Devices
{
    private static float usedAt;

    /// <summary>For so many seconds all keys and buttons have been up, and no finger has touched the screen.</summary>
    public static float RestedFor => Clock.RealNow - usedAt;

    internal static void BeginFrame()
    {
        Keyboard.BeginFrame();
        Hands.BeginFrame();
        Fingers.BeginFrame();
        if (Keyboard.IsInUse || Fingers.Touches.Count > 0) usedAt = Clock.RealNow;
    }

    internal static void Reset()
    {
        usedAt = 0;
        Keyboard.Reset();
        Hands.Reset();
        Fingers.Reset();
    }
}
