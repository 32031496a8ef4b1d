/// <summary>Who wins in each duel, one line a game.</summary>
internal sealed class BalanceTable
{
    private const string Head = """
        Wins of 24 matches against each strength of the computer: by beginners on Easy, by average people, by good ones, and by the dull
        trick that wins most. Then red's and blue's wins among equals, and the seconds of a median match between average people. A * marks
        what docs/adding-a-game.md finds unfair. ./judge --all writes this.

                                                  beginners       average people          good people           best trick       among equals
                                                       easy   easy medium   hard   easy medium   hard   easy medium   hard   average     good seconds
        """;

    private readonly SortedDictionary<string, string> lines = new(StringComparer.Ordinal);

    /// <param name="text">What it said before. Lines of other games than these are left out.</param>
    public BalanceTable(IEnumerable<string> text, IEnumerable<StageGame> duels)
    {
        var ids = duels.Select(game => game.Id).ToHashSet();
        foreach (var line in text)
        {
            if (line.Split(' ')[0] is var id && ids.Contains(id)) lines[id] = line;
        }
    }

    public override string ToString() => $"{Head}\n{string.Join('\n', lines.Values)}\n";

    /// <summary>The game's new line.</summary>
    public string Renew(StageGame game, IReadOnlyList<MatchResult> results) => lines[game.Id] = BalanceLine.Of(game, results);
}
