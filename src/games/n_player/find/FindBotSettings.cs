namespace Corvane.NPlayers.Find;

/// <summary>How the computer plays at a difficulty. Where there are two values, the first one is for no lead and the second for the largest.</summary>
public sealed record FindBotSettings
{
    /// <summary>Seconds that it thinks while scores are level: the fewest and the most.</summary>
    public required Vector2 ChoosingInterval { get; init; }

    /// <summary>The chance that it errs while scores are level.</summary>
    public required float StartMissingChance { get; init; }

    /// <summary>How much less it errs after each error in a row.</summary>
    public float MissingChanceDecreasePerPlay { get; init; }

    /// <summary>How much longer it thinks at least while it leads, and how much shorter at most while it trails.</summary>
    public Vector2 IntervalAdditionWinning { get; init; }

    public Vector2 IntervalSubtractionLosing { get; init; }

    /// <summary>How much more it errs with each choice while it leads, and how much less while it trails.</summary>
    public Vector2 MissingChanceAdditionWinning { get; init; }

    public Vector2 MissingChanceSubtractionLosing { get; init; }
}
