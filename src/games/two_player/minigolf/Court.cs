namespace Corvane.Lumira.Minigolf;

/// <summary>The lawn's measures, around its middle.</summary>
internal static class Court
{
    public const float HalfWidth = 5.4f;
    public const float HalfLength = 11.4f;

    public const float BallRadius = 0.95f;

    /// <summary>Where the ball of each side starts, and where the burrow is when the other one putts. The way leads aslant.</summary>
    public static readonly Vector2 BlueEnd = new(1, 8.8f);
    public static readonly Vector2 RedEnd = -BlueEnd;
}
