namespace Corvane.Lumira.BlockPuzzle;

/// <summary>How the score panel shows a record.</summary>
public sealed record ScoreSettings(ScoreType scoreType, ColorRamp backgroundColor, AudioClip enterStateAudio)
{
    public required StringaTradotta title { get; init; }

    /// <summary>What the end says when the record was beaten.</summary>
    public required StringaTradotta highscoreBeatenText { get; init; }

    public long highscore { get; set; }
}
