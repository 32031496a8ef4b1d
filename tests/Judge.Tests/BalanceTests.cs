/*
 * Checks the table of how duels turn out: that a job repeats its results, how wins become a line,
 * and how a new line enters the table. Play makes up 24 results for each cell without playing,
 * with a chosen number of wins for red, so the expected figures can be counted by hand.
 */
using System.Reflection;

/// <summary>The table that says what a change of the code does to all duels.</summary>
public sealed class BalanceTests
{
    private static readonly StageGame Game = new("11_TEST", "Test", [PlayMode.Cpu, PlayMode.Two], Header: "", Card: "");

    static BalanceTests()
    {
        // A static constructor runs before the first test, so both assemblies are loaded when the
        // catalogue is asked for its games.
        Assembly.Load("Shell");
        Assembly.Load("Games");
    }

    /// <summary>Both take the next carpet or track in every match.</summary>
    [Theory]
    [InlineData("59_SNAKELADDERS")]
    [InlineData("68_SLOTCARS")]
    public void AJobBringsTheSameWhateverWasPlayedBefore(string game)
    {
        var player = new JobPlayer(new ShellCatalogue().Games, JudgeOptions.Parse([game]));
        var job = new Job(game, new Cell(Kind.Average, PlayMode.Two, Difficulty: null), FirstSeed: 0, Matches: 2);
        // ToList ends the first run before the same player starts the second.
        var results = player.Play(job).ToList();
        Assert.All(results, result => Assert.True(result.Ended));
        Assert.Equal(results, player.Play(job));
    }

    /// <summary>
    /// Of 24 matches, 6 wins and 18 get a star, a quarter and three quarters, while 7 and 17 don't.
    /// The trick's 2 wins are marked beside an average of 1, not beside 6.
    /// </summary>
    [Theory]
    [InlineData(1, "1*", "2*")]
    [InlineData(6, "6*", "2")]
    [InlineData(7, "7", "2")]
    [InlineData(17, "17", "2")]
    [InlineData(18, "18*", "2")]
    public void ALineHasAllWinsAndMarksWhatIsUnfair(int winsAgainstMedium, string average, string trick)
    {
        string[] expected = [Game.Id, Game.Name, "12*", "12", average, "12", "12", "12", "12", "2", trick, "2", "12-12", "12-12", "40"];
        Assert.Equal(expected, BalanceLine.Of(Game, Play(winsAgainstMedium)).Split(' ', StringSplitOptions.RemoveEmptyEntries));
    }

    [Fact]
    public void AGameThatIsPlayedAgainChangesOnlyItsLine()
    {
        StageGame[] games = [Game, Game with { Id = "10_A" }, Game with { Id = "12_B" }];
        // The old lines are out of order and 10_GONE is not among the games. The result is sorted
        // by id, with no 10_GONE after 10_A.
        var table = new BalanceTable(["A word before", "12_B  as before", "10_A  as before", "10_GONE  as before", "11_TEST  as before"], games);
        var line = table.Renew(Game, Play(winsAgainstMedium: 12));
        Assert.EndsWith($"\n10_A  as before\n{line}\n12_B  as before\n", table.ToString());
    }

    /// <summary>The more keys a trick needs, the more often it wins.</summary>
    private static List<MatchResult> Play(int winsAgainstMedium) =>
    [
        .. from cell in Cell.Of(Game, JudgeOptions.Parse(["--all"]))
        let isAverage = cell is { Kind: Kind.Average, Difficulty: StageDifficulty.Medium }
        let wins = isAverage ? winsAgainstMedium : cell.Trick?.Presses.Count ?? 12
        from match in Enumerable.Range(0, 24)
        let winner = match < wins ? Side.Red : Side.Blue
        select new MatchResult(cell, Beginner: Side.Red, winner, Ended: true, Seconds: 40, CouldAct: 1, Points: 0, Errors: 0),
    ];
}
