namespace Corvane.Lumira.Minigolf;

/// <summary>The lawn's measures, around its middle.</summary>
internal static class Court
{
    public const float HalfWidth = 5.4f;
    public const float HalfLength = 11.4f;

    /// <summary>From the middle to where the ball starts, and to the burrow at the other end.</summary>
    public const float End = 8.8f;

    public const float BallRadius = 0.66f;
}
