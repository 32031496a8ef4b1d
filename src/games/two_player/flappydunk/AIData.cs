namespace Corvane.Lumira.FlappyDunk;

/// <summary>How the computer flies on each difficulty.</summary>
public sealed class AIData
{
    /// <summary>Seconds that it rests after a flap, from the shortest to the longest.</summary>
    public Vector2[] DelayBetweenJumps { get; set; } = [new(0.5f, 0.8f), new(0.2f, 0.4f), new(0.1f, 0.2f)];

    /// <summary>How far from its usual height over the next hoop it flaps.</summary>
    public Vector2[] HeightOffset { get; set; } = [new(-0.15f, 0.3f), new(0, 0.2f), new(0.15f, 0.2f)];

    /// <summary>How often it flaps over a hoop, where it should drop.</summary>
    public float[] ChanceToJumpOut { get; set; } = [0.5f, 0.1f, 0];

    /// <summary>How far before and behind a hoop it lets itself drop.</summary>
    public float[] DistanceToStopJumping { get; set; } = [1.5f, 1.5f, 1.5f];
}
