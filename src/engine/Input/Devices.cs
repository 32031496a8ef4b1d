namespace Engine;

/// <summary>Turns what the devices posted since the last frame into this frame's input.</summary>
internal static class Devices
{
    public static void BeginFrame()
    {
        Keyboard.BeginFrame();
        Hands.BeginFrame();
        Fingers.BeginFrame();
    }

    public static void Reset()
    {
        Keyboard.Reset();
        Hands.Reset();
        Fingers.Reset();
    }
}
