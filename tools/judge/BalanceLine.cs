/// <summary>What its matches say about a duel, in one line.</summary>
internal static class BalanceLine
{
    /// <summary>More than half of 24 matches.</summary>
    private const int FewestWinsOfBeginners = 13;

    /// <summary>So many should average people win against Medium.</summary>
    private const int FewestWins = 7;
    private const int MostWins = 17;

    /// <summary>It says something about such matches.</summary>
    public static bool Counts(Cell cell) =>
        cell.Mode != PlayMode.World && (cell.Kind != Kind.Beginner || cell.Difficulty == StageDifficulty.Easy);

    public static string Of(StageGame game, IReadOnlyList<MatchResult> results)
    {
        var matches = results.ToLookup(match => (match.Cell.Kind, match.Cell.Difficulty));
        var line = $"{game.Id,-24} {game.Name,-20}{Wins(Kind.Beginner, StageDifficulty.Easy)}";
        foreach (var kind in new[] { Kind.Average, Kind.Good, Kind.Tricks })
        {
            foreach (var difficulty in Enum.GetValues<StageDifficulty>()) line += Wins(kind, difficulty);
        }

        foreach (var kind in new[] { Kind.Average, Kind.Good })
        {
            var equals = matches[(kind, null)];
            line += $"{Count(equals, Side.Red),6}-{Count(equals, Side.Blue),-2}";
        }

        var seconds = matches[(Kind.Average, null)].Select(match => match.Seconds).Order().ToList();
        return $"{line}{seconds[seconds.Count / 2],8:0}{Table.Troubles([.. results.Where(match => match.Cell.Trick is null)])}";

        string Wins(Kind kind, StageDifficulty difficulty) => $"{CountWins(kind, difficulty),6}{(IsFair(kind, difficulty) ? ' ' : '*')}";

        // Of tricks, those of the best one.
        int CountWins(Kind kind, StageDifficulty difficulty) =>
            matches[(kind, difficulty)].GroupBy(match => match.Cell.Trick?.Name).Max(same => Count(same, Side.Red));

        bool IsFair(Kind kind, StageDifficulty difficulty) => (kind, difficulty) switch
        {
            (Kind.Beginner, _) => CountWins(kind, difficulty) >= FewestWinsOfBeginners,
            (Kind.Average, StageDifficulty.Medium) => CountWins(kind, difficulty) is >= FewestWins and <= MostWins,
            (Kind.Tricks, _) => CountWins(kind, difficulty) <= CountWins(Kind.Average, difficulty),
            _ => true,
        };
    }

    private static int Count(IEnumerable<MatchResult> matches, Side winner) => matches.Count(match => match.Winner == winner);
}
