using Corvane.NPlayers.Backgammon;

public sealed class BackgammonCPUTests
{
    /// <summary>Campers alone at 20, two at 13, three at 8 and a few near home; a rival alone at 10 and two others at 7.</summary>
    private static readonly Lineup Camp = new(Places((20, 1), (13, 2), (8, 3), (5, 2), (3, 7)), Places((10, 1), (7, 2)));

    /// <summary>The first figure is for a quick look, the other for a careful one.</summary>
    [Theory]
    [InlineData("to an empty tent", 8, 6, 1, 2, 2, 2, 2, 2)]
    [InlineData("one stays behind alone", 13, 11, 1, 1, 1, 1, 1, 1)]
    [InlineData("to friends", 8, 5, 1, 2, 2, 4, 2, 4)]
    [InlineData("throws somebody out, and leaves one alone", 13, 10, 0, 0, 0, 1, 0, 2)]
    [InlineData("throws somebody out, and leaves nobody alone", 20, 10, 0, 1, 1, 2, 1, 6)]
    public void APlayIsWorthMoreTheBetterTheComputerLooks(
        string play, int from, int to, int easy, int easyCareful, int medium, int mediumCareful, int hard, int hardCareful)
    {
        var data = new BackgammonPlayData([from, to], [from - to]);
        var scores = from difficulty in new[] { Difficulty.Easy, Difficulty.Medium, Difficulty.Hard }
            from isCareful in new[] { false, true }
            select BackgammonCPU.GetPlayScore(Camp, data, difficulty, isCareful);
        Assert.True(new[] { easy, easyCareful, medium, mediumCareful, hard, hardCareful }.SequenceEqual(scores), $"{play}: {string.Join(' ', scores)}");
    }

    [Fact]
    public void WhoFitsTheDieGoesHomeFirst()
    {
        var lineup = new Lineup(Places((5, 2), (3, 3), (1, 2)), Places());
        var play = BackgammonCPU.SelectPlay(lineup, [3], Difficulty.Easy, strength: 0)!;
        Assert.Equal([3, Lineup.Home], play.Steps);
    }

    private static int[] Places(params (int Place, int Count)[] campers)
    {
        var places = new int[Lineup.Camel + 1];
        foreach (var (place, count) in campers) places[place] = count;
        return places;
    }
}
