using Corvane.NPlayers.Backgammon;

public sealed class LineupTests
{
    private const int Matches = 1000;
    private const int Campers = 15;

    /// <summary>Own campers and rivals as "place:count"; each play as the places where it lands, with its dice.</summary>
    [Theory]
    [InlineData("a lone rival is thrown out on the way", "13:1", "12:1 9:2 5:1", "4 1", "12(1) 8(14)")]
    [InlineData("whoever sits on the camel comes first, and may go on", "25:2 6:2", "22:2", "3 1", "24(1) 21(13)")]
    [InlineData("nobody comes in", "25:1 6:2", "22:2 24:2", "3 1", "")]
    [InlineData("nobody has to use the larger die, or both", "20:1", "9:2", "6 5", "14(6) 15(5)")]
    [InlineData("not home before everybody is near", "7:1 3:1", "", "3 3", "4(3) 1(33)")]
    [InlineData("a die that is too large takes anybody home, the smaller of two first", "4:2 2:1", "", "6 5", "0(5) 0(5)")]
    [InlineData("others may lie farther back", "5:1 2:1", "", "4 4", "0(4) 1(4)")]
    [InlineData("whoever could go home may also stay", "3:1", "", "6 1", "0(6) 2(1)")]
    [InlineData("four times the same", "24:1", "4:2", "5 5 5 5", "19(5) 14(55) 9(555)")]
    public void APlayFollowsTheRules(string rule, string own, string rivals, string dice, string expected)
    {
        var plays = new Lineup(Parse(own), Parse(rivals)).GetPlays(Array.ConvertAll(dice.Split(' '), int.Parse));
        Assert.True(
            expected == string.Join(' ', plays.Select(play => $"{play.Destiny}({string.Concat(play.Dice)})")),
            $"{rule}: {string.Join(' ', plays.Select(play => $"{play.Origin}-{play.Destiny}({string.Concat(play.Dice)})"))}");
    }

    [Fact]
    public void APlainSearchFindsTheSamePlaysInAThousandMatches() => Parallel.For(0, Matches, match =>
    {
        var random = new Random(match);
        var lineup = new Lineup();
        for (var direction = 1; lineup.Rivals[Lineup.Camel] < Campers; direction = -direction)
        {
            var (die1, die2) = (random.Next(1, 7), random.Next(1, 7));
            var ends = new Dictionary<UInt128, Lineup>();
            FindEnds(lineup, die1 == die2 ? [die1, die1, die1, die1] : [die1, die2], direction, ends, []);
            var board = GetBoard(lineup, direction);
            var onCamel = lineup.Own[Lineup.Camel];

            // With two on the camel the first may go on before the second, which the plain search doesn't know.
            var expected = PlainSearch.GetEnds(board, onCamel, direction, die1, die2);
            Assert.True(onCamel > 1 || expected.SetEquals(ends.Keys), $"{string.Join(' ', board)}, {onCamel}, {direction}: {die1} {die2}");
            var end = ends.Values.ElementAt(random.Next(ends.Count));
            lineup = new Lineup([.. end.Rivals.Reverse()], [.. end.Own.Reverse()]);
        }
    });

    /// <summary>Plays on until nothing more can be played.</summary>
    private static void FindEnds(
        Lineup lineup, int[] dice, int direction, Dictionary<UInt128, Lineup> ends, HashSet<(UInt128 Position, int Left, int Die)> tried)
    {
        var position = PlainSearch.Describe(GetBoard(lineup, direction), lineup.Own[Lineup.Camel]);
        if (!tried.Add((position, dice.Length, dice.FirstOrDefault()))) return;
        var plays = dice.Length == 0 ? [] : lineup.GetPlays(dice).ToList();
        if (plays.Count == 0) ends[position] = lineup;
        foreach (var play in plays)
        {
            var left = dice.ToList();
            foreach (var die in play.Dice) left.Remove(die);
            FindEnds(lineup.After(play), [.. left], direction, ends, tried);
        }
    }

    /// <summary>Red's steps from home are counted down on that board, blue's up.</summary>
    private static int[] GetBoard(Lineup lineup, int direction)
    {
        var board = new int[24];
        for (var point = 0; point < board.Length; point++)
        {
            var place = direction > 0 ? 24 - point : point + 1;
            board[point] = direction * (lineup.Own[place] - lineup.Rivals[place]);
        }

        return board;
    }

    private static int[] Parse(string campers)
    {
        var places = new int[Lineup.Camel + 1];
        foreach (var entry in campers.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (place, count) = (entry.Split(':')[0], entry.Split(':')[1]);
            places[int.Parse(place)] = int.Parse(count);
        }

        return places;
    }
}
