namespace Engine;

/// <summary>Knows whether anything to be seen has changed, so that a screen at rest is not drawn again.</summary>
public static class Display
{
    public static bool Changed { get; private set; } = true;

    public static void Invalidate() => Changed = true;

    internal static void MarkDrawn() => Changed = false;
}
