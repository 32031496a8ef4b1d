using Corvane.Lumira.Diamante;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class DiamanteTests
{
    private ControllerDiamante game = null!;

    [Fact]
    public void TheFirstAtTheOpenCaseTakesTheGemAndTheOtherBitesAir()
    {
        Begin(cpu: false);
        PlayUntil(() => game.isTecaAlzata);
        game.manoBlu.Prendi();
        Play(0.05f);
        game.manoRossa.Prendi();
        PlayUntil(() => Red + Blue > 0);
        Assert.Equal((0, 1), (Red, Blue));
        Assert.False(game.manoRossa.IsReady);

        PlayUntil(() => !game.diamantePreso);
        Assert.False(game.isTecaAlzata);
        PlayUntil(() => game.isTecaAlzata);
    }

    [Fact]
    public void WhoeverIsTooEarlyHitsTheGlassAndIsBusy()
    {
        Begin(cpu: false);
        game.manoRossa.Prendi();
        Play(0.5f);
        Assert.False(game.isTecaAlzata);
        Assert.False(game.manoRossa.IsReady);
        PlayUntil(() => game.manoRossa.IsReady, atMost: game.manoRossa.velocitaRitornaPiano);
        Assert.Equal((0, 0), (Red, Blue));
    }

    [Fact]
    public void EitherOfTwoEquallyFastThievesMayGetTheGem()
    {
        Begin(cpu: false);
        game.scoreToWin = int.MaxValue;
        for (var gems = 1; gems <= 24; gems++)
        {
            PlayUntil(() => game.isTecaAlzata && !game.diamantePreso && game.manoRossa.IsReady && game.manoBlu.IsReady);
            game.manoRossa.Prendi();
            game.manoBlu.Prendi();
            PlayUntil(() => Red + Blue == gems);
        }

        Assert.InRange(Red, 1, 23);
    }

    [Fact]
    public void TheComputerGrabsOnlyWhenTheCaseIsOpen()
    {
        Begin(cpu: true);
        PlayUntil(() => game.isTecaAlzata);
        Assert.True(game.manoBlu.IsReady);
        PlayUntil(() => Blue == 1, atMost: 2);
    }

    private static long Red => LevelController.scores.Get(Player.RED);

    private static long Blue => LevelController.scores.Get(Player.BLUE);

    private void Begin(bool cpu)
    {
        game = Open<ControllerDiamante>("29_DIAMANTE", cpu);
        PlayUntil(() => game.canTap);
    }
}
