using Corvane.NPlayers.Tris;
using static Match;

/// <summary>Matches that are opened at once, without the way through the menus.</summary>
public sealed class OpeningTests
{
    [Fact]
    public void TheSeedDecidesWhoBegins()
    {
        var first = Enumerable.Range(1, 8).Select(FindBeginner).ToList();
        Assert.Equal(2, first.Distinct().Count());
        Assert.Equal(first, Enumerable.Range(1, 8).Select(FindBeginner));
    }

    [Fact]
    public void AMatchLeadsBackToTheMenu()
    {
        using var errors = new LoggedErrors();
        Open(seed: 1);
        Controller.Instance.Vittoria(Giocatore.ROSSO);
        PlayUntil(() => !Controller.Instance.controllerMenu.isInGioco);
        Play(1);
        Assert.Equal((0, true), (errors.Number, Controller.Instance.controllerMenu.interazioneAttiva));
    }

    private static Side FindBeginner(int seed) => Open(seed).turno.Side;

    private static ControllerTris Open(int seed)
    {
        var game = Match.Open<ControllerTris>("1_TRIS", cpu: false, seed);
        PlayUntil(() => game.canTap);
        return game;
    }
}
