/// <summary>Who plays whom, in one line of the table.</summary>
/// <param name="Difficulty">The computer's strength, or a puzzle's; none for other opponents.</param>
internal sealed record Cell(Kind Kind, PlayMode Mode, StageDifficulty? Difficulty)
{
    /// <summary>What they do all the time; none for those who try to win.</summary>
    public Trick? Trick { get; init; }

    public static IEnumerable<Cell> Of(StageGame game, JudgeOptions options) =>
        from kind in options.Kinds
        from cell in kind == Kind.Tricks ? TricksOf(game, options.Difficulties) : CellsOf(kind, game, options.Difficulties)
        select cell;

    private static IEnumerable<Cell> TricksOf(StageGame game, IReadOnlyList<StageDifficulty> difficulties) =>
        from difficulty in difficulties
        where game.Modes.Contains(PlayMode.Cpu)
        from trick in Trick.All
        select new Cell(Kind.Tricks, PlayMode.Cpu, difficulty) { Trick = trick };

    /// <summary>A game for two is played alone only by those who practise.</summary>
    private static IEnumerable<Cell> CellsOf(Kind kind, StageGame game, IReadOnlyList<StageDifficulty> difficulties) =>
        from mode in game.Modes
        where mode != PlayMode.Solo || game.Modes is [PlayMode.Solo]
        from difficulty in mode is PlayMode.Cpu or PlayMode.Solo ? difficulties.Select(strength => (StageDifficulty?)strength) : [null]
        select new Cell(kind, mode, difficulty);
}
