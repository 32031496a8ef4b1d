namespace Engine;

/// <summary>
/// Stops play as a whole: time, as <see cref="Clock.StandsStill"/> does, every sound, and what hands do. Whoever holds a key
/// when play goes on, or has put a finger down meanwhile, has it down in the game.
/// </summary>
public static class Intermission
{
    private static bool isSilent;

    public static bool IsOn { get; set; }

    /// <summary>Sounds stop and go on in the same frame as play.</summary>
    internal static void FollowPlay()
    {
        var wasSilent = isSilent;
        isSilent = IsOn && Clock.IsStopped;
        if (isSilent != wasSilent) Sound.Paused = isSilent;
    }
}
