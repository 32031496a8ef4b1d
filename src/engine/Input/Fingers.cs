namespace Engine;

/// <summary>
/// Every finger on the game: those of a touch screen, the mouse, and the hands on the keyboard. What it
/// gets during a frame stands in <see cref="Touches"/> in the next one.
/// </summary>
public static class Fingers
{
    /// <summary>The fingers of this frame; each shows Began and its end for exactly one frame.</summary>
    public static IReadOnlyList<Touch> Touches => throw new NotImplementedException();

    /// <summary>The back key went down in this frame.</summary>
    public static bool BackPressed => throw new NotImplementedException();

    /// <summary>Puts a finger down, as a device does.</summary>
    public static void Press(int fingerId, Vector2 position) => throw new NotImplementedException();

    public static void Move(int fingerId, Vector2 position) => throw new NotImplementedException();

    public static void Release(int fingerId, bool canceled = false) => throw new NotImplementedException();

    public static void PressBack() => throw new NotImplementedException();
}
