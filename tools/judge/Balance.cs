/// <summary>
/// A table of all duels, kept with the code. The same code always gives the same one, so that its changes say what a change of the
/// code did to which game.
/// </summary>
internal static class Balance
{
    /// <summary>Plays the duels among these games, and renews their lines. True when all went well.</summary>
    public static async Task<bool> RenewAsync(IEnumerable<StageGame> games, IEnumerable<StageGame> all, JudgeOptions options)
    {
        var path = Path.Combine(Path.GetDirectoryName(Sources.Folder)!, "docs", "balance.txt");
        var table = new BalanceTable(File.Exists(path) ? File.ReadLines(path) : [], all);
        var duels = games.Where(game => game.Modes.Contains(PlayMode.Cpu)).ToList();
        using var workers = new Workers(Environment.ProcessorCount, arguments: []);
        var (done, errors) = (0, 0);
        await foreach (var played in Task.WhenEach(duels.Select(PlayAsync)))
        {
            var (game, results) = await played;
            Console.WriteLine($"{++done,2}/{duels.Count}  {table.Renew(game, results)}");
            await File.WriteAllTextAsync(path, table.ToString());
            errors += results.Sum(result => result.Errors);
        }

        return errors == 0;

        async Task<(StageGame Game, IReadOnlyList<MatchResult> Results)> PlayAsync(StageGame game) =>
            (game, await workers.PlayAsync(Job.Of(game, options).Where(job => BalanceLine.Counts(job.Cell))));
    }
}
