/// <summary>Who plays whom, in one line of the table.</summary>
/// <param name="Difficulty">The computer's strength, or a puzzle's; none when another person of that kind plays blue.</param>
internal sealed record Cell(Kind Kind, StageMode Mode, StageDifficulty? Difficulty)
{
    public static IEnumerable<Cell> Of(StageGame game, JudgeOptions options) =>
        from kind in options.Kinds
        from cell in CellsOf(kind, game, options.Difficulties)
        select cell;

    private static IEnumerable<Cell> CellsOf(Kind kind, StageGame game, IReadOnlyList<StageDifficulty> difficulties)
    {
        if (!game.Modes.Contains(StageMode.Two)) return difficulties.Select(difficulty => new Cell(kind, StageMode.Solo, difficulty));
        var pair = new Cell(kind, StageMode.Two, null);
        return game.Modes.Contains(StageMode.Cpu)
            ? [.. difficulties.Select(difficulty => new Cell(kind, StageMode.Cpu, difficulty)), pair]
            : [pair];
    }
}
