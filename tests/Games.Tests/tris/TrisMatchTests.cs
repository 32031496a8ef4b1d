using Corvane.NPlayers.Tris;
using Corvane.Shared.NPlayers;
using static Match;

public class TrisMatchTests
{
    [Fact]
    public void AFullGridIsPlayedAgainAndTheFirstLineWins()
    {
        var game = Start(cpu: false);
        var opener = game.turno;
        foreach (var cell in new[] { 0, 1, 2, 4, 3, 5, 7, 6, 8 }) Tap(game, cell);
        Assert.Equal((PlayerMethods.Invert(opener), false), (game.turno, game.gameWon));

        Tap(game, 0);
        Trigger(game, 0).OnTap();
        Assert.Equal((opener, true), (game.turno, game.canTap));
        foreach (var cell in new[] { 3, 1, 4, 2 }) Tap(game, cell);
        Assert.True(game.gameWon);
        Assert.Equal((0, 1), (game.GetPlayerScore(opener), game.GetPlayerScore(PlayerMethods.Invert(opener))));
    }

    [Fact]
    public void TheFifteenthFullGridIsATie()
    {
        var game = Start(cpu: false);
        for (var grid = 1; grid <= 15; grid++)
        {
            Assert.False(game.gameWon);
            foreach (var cell in new[] { 0, 1, 2, 4, 3, 5, 7, 6, 8 }) Tap(game, cell);
        }

        Assert.True(game.gameWon);
        Assert.Equal(game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE));
    }

    [Fact]
    public void TheComputerTakesItsTurnWhateverThePersonTaps()
    {
        var game = Start(cpu: true);
        var before = Marks(game).Count;
        Trigger(game, 0).OnTap();
        PlayUntil(() =>
        {
            if (!game.canTap) Trigger(game, 8).OnTap();
            return game.canTap;
        });

        Assert.Equal([TipoTris.X, TipoTris.O], Marks(game).Skip(before));
    }

    private static ControllerTris Start(bool cpu)
    {
        var game = Open<ControllerTris>("1_TRIS", cpu, difficulty: Difficolta.Hard);
        PlayUntil(() => game.canTap);
        return game;
    }

    /// <summary>In the order in which they were placed.</summary>
    private static List<TipoTris> Marks(ControllerTris game) =>
        [.. game.containerSegni.Owner.GetAllInChildren<Mark>().Select(mark => mark.Kind)];

    private static TrisTrigger Trigger(ControllerTris game, int cell) =>
        game.Owner.GetAllInChildren<TrisTrigger>().First(trigger => trigger.numeroCella == cell);

    private static void Tap(ControllerTris game, int cell)
    {
        Trigger(game, cell).OnTap();
        PlayUntil(() => game.canTap || game.gameWon);
    }
}
