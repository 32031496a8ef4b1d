namespace Corvane.NPlayers.SlingPuck;

/// <summary>The room's measures, around its middle.</summary>
internal static class Room
{
    public const float HalfWidth = 2.6f;

    /// <summary>From the middle to the beds.</summary>
    public const float HalfLength = 3.7f;

    /// <summary>Where the bands hang.</summary>
    public const float Sling = 2.85f;

    public const float LongestPull = HalfLength - Sling;

    public const float HalfScreen = 0.2f;

    /// <summary>Where the screen's outer posts stand.</summary>
    public const float Post = 2.44f;

    public const float PostRadius = 0.35f;

    public const float ClockRadius = 0.3f;

    public const float HalfGap = 1.25f * ClockRadius;
}
