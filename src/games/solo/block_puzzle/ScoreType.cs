namespace Corvane.Lumira.BlockPuzzle;

/// <summary>What a record is the best of.</summary>
public enum ScoreType
{
    DAILY = 0,
    WEEKLY = 1,
    MONTHLY = 2,
    ALLTIME = 3,

    /// <summary>The match has beaten them all.</summary>
    NEWRECORD = 4,
}
