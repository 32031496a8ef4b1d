/// <summary>Says which dull things win.</summary>
internal static class TrickTable
{
    /// <summary>How often each of them wins.</summary>
    public static void Print(StageGame game, IReadOnlyList<MatchResult> results)
    {
        var difficulties = results.Select(result => result.Cell.Difficulty!.Value).Distinct().Order().ToList();
        Console.WriteLine($"{game.Name,-30} {string.Join(' ', difficulties.Select(difficulty => $"{Name(difficulty),8}"))} {"longest",8}");
        foreach (var matches in results.GroupBy(result => result.Cell.Trick!.Name).OrderByDescending(CountWins).ThenBy(matches => matches.Key))
        {
            var wins = difficulties.Select(difficulty => $"{Wins(matches.Where(match => match.Cell.Difficulty == difficulty)),8}");
            var line = $"{matches.Key,-30} {string.Join(' ', wins)} {matches.Max(match => match.Seconds),6:0} s";
            if (matches.Count(match => !match.Ended) is > 0 and var cutOff) line += $"   {cutOff} without an end";
            Console.WriteLine(line);
        }
    }

    /// <summary>The one that wins most against each strength of the computer.</summary>
    public static void PrintBest(IEnumerable<MatchResult> results)
    {
        var best =
            from result in results
            where result.Cell.Trick is not null
            group result by result.Cell.Difficulty into matches
            orderby matches.Key
            let trick = matches.GroupBy(match => match.Cell.Trick!.Name).MaxBy(some => (float)CountWins(some) / some.Count())!
            select $"{Name(matches.Key!.Value)} {(CountWins(trick) == 0 ? "none" : $"{Wins(trick)} {trick.Key}")}";
        if (string.Join(" - ", best) is not "" and var line) Console.WriteLine($"{"best trick",-20} {line}");
    }

    private static string Name(StageDifficulty difficulty) => difficulty.ToString().ToLowerInvariant();

    private static string Wins(IEnumerable<MatchResult> matches) => $"{CountWins(matches)}/{matches.Count()}";

    private static int CountWins(IEnumerable<MatchResult> matches) => matches.Count(match => match.Winner == Side.Red);
}
