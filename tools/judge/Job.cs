/// <summary>Matches that a worker plays one after the other, each with the next seed.</summary>
internal sealed record Job(string Game, Cell Cell, int FirstSeed, int Matches)
{
    /// <summary>Few enough that nobody waits long for the last one.</summary>
    private const int Most = 8;

    public static IEnumerable<Job> Of(StageGame game, JudgeOptions options) =>
        from cell in Cell.Of(game, options)
        from seeds in Enumerable.Range(0, options.Matches).Chunk(cell.Trick is null ? Most : options.Matches)
        select new Job(game.Id, cell, seeds[0], seeds.Length);
}
