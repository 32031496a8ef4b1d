/// <summary>Who plays whom, in one line of the table.</summary>
/// <param name="Against">The computer's strength; none when another person of that kind plays blue, or nobody does.</param>
internal sealed record Cell(Kind Kind, StageMode Mode, StageDifficulty? Against)
{
    public static IEnumerable<Cell> Of(StageGame game, JudgeOptions options) =>
        from kind in options.Kinds
        from cell in CellsOf(kind, game, options.Difficulties)
        select cell;

    private static IEnumerable<Cell> CellsOf(Kind kind, StageGame game, IReadOnlyList<StageDifficulty> difficulties)
    {
        if (game.Modes.Contains(StageMode.Cpu))
        {
            foreach (var difficulty in difficulties) yield return new Cell(kind, StageMode.Cpu, difficulty);
        }

        if (game.Modes.Contains(StageMode.Two)) yield return new Cell(kind, StageMode.Two, null);
        else yield return new Cell(kind, StageMode.Solo, null);
    }
}
