namespace Corvane.NPlayers.PingPong;

/// <summary>The table as it is drawn. Its top is at height 0, and red plays at its lower end.</summary>
internal static class Table
{
    public const float HalfWidth = 9.5f;
    public const float HalfLength = 17;

    /// <summary>Height of the floor.</summary>
    public const float Floor = -5;

    /// <summary>Height at which the bats are held.</summary>
    public const float BatHeight = 1.5f;

    /// <summary>
    /// How far up the screen something of that height is seen. What is as high as the bats is seen where it is, so that a hit
    /// looks like one.
    /// </summary>
    public static float RiseOf(float height) => 0.5f * (height - BatHeight);

    /// <summary>How much larger something of that height is seen, as it is nearer to the eye.</summary>
    public static float GrowthOf(float height) => 1 + 0.1f * height;

    public static bool IsUnder(Vector3 ball) => MathF.Abs(ball.X) <= HalfWidth && MathF.Abs(ball.Y) <= HalfLength;
}
