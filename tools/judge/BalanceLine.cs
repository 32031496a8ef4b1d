/// <summary>What its matches say about a duel, in one line.</summary>
internal static class BalanceLine
{
    /// <summary>So many of 24 matches should average people win against Medium.</summary>
    private const int FewestWins = 7;
    private const int MostWins = 17;

    public static string Of(StageGame game, IEnumerable<MatchResult> results)
    {
        var matches = results.ToLookup(match => (match.Cell.Kind, match.Cell.Difficulty));
        var line = $"{game.Id,-24} {game.Name,-20}";
        foreach (var kind in new[] { Kind.Average, Kind.Good, Kind.Tricks })
        {
            foreach (var difficulty in Enum.GetValues<StageDifficulty>())
            {
                // The best one, of tricks.
                var wins = matches[(kind, difficulty)].GroupBy(match => match.Cell.Trick?.Name).Max(same => Count(same, Side.Red));
                var isFair = (kind, difficulty) != (Kind.Average, StageDifficulty.Medium) || wins is >= FewestWins and <= MostWins;
                line += $"{wins,6}{(isFair ? ' ' : '*')}";
            }
        }

        foreach (var kind in new[] { Kind.Average, Kind.Good })
        {
            var equals = matches[(kind, null)];
            line += $"{Count(equals, Side.Red),6}-{Count(equals, Side.Blue),-2}";
        }

        var seconds = matches[(Kind.Average, null)].Select(match => match.Seconds).Order().ToList();
        return $"{line}{seconds[seconds.Count / 2],8:0}{Table.Troubles([.. results.Where(match => match.Cell.Trick is null)])}";
    }

    private static int Count(IEnumerable<MatchResult> matches, Side winner) => matches.Count(match => match.Winner == winner);
}
