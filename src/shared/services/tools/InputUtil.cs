namespace Corvane.Shared;

public static class InputUtil
{
    /// <summary>The fingers of this frame.</summary>
    public static IReadOnlyList<Touch> touches => Fingers.Touches;
}
