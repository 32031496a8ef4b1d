namespace Engine;

/// <summary>Turns what the devices posted since the last frame into this frame's input.</summary>
public static class Devices
{
    /// <summary>
    /// Somebody may be there to play: the window has the keyboard's focus, or was touched since it lost that. One that never
    /// had it can't lose it.
    /// </summary>
    public static bool AreAttended { get; set; } = true;

    internal static void BeginFrame()
    {
        Keyboard.BeginFrame();
        Hands.BeginFrame();
        Fingers.BeginFrame();
    }

    internal static void Reset()
    {
        AreAttended = true;
        Keyboard.Reset();
        Hands.Reset();
        Fingers.Reset();
    }
}
