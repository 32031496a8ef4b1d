using Corvane.Shared.NPlayers;

/// <summary>What every game stands on: the two bases, their scores and the computer's strength.</summary>
public sealed class GameBaseTests : IDisposable
{
    private readonly StartedShell shell = new();

    public void Dispose() => shell.Dispose();

    [Theory]
    [InlineData(0, 0, 0.625f)]
    [InlineData(2, 0, 0.675f)]
    [InlineData(7, 0, 0.75f)]
    [InlineData(1, 6, 0.5f)]
    public void TheComputerGrowsWithRedsLead(int red, int blue, float strength)
    {
        var older = Open<OlderGame>();
        older.AumentaPunteggioGiocatore(Giocatore.ROSSO, red);
        older.AumentaPunteggioGiocatore(Giocatore.BLU, blue);
        Assert.Equal(strength, older.difficoltaCalcolata, 3);

        Leave();
        var newer = Open<NewerGame>();
        newer.UpdatePlayerScore(Player.RED, red);
        newer.UpdatePlayerScore(Player.BLUE, blue);
        Assert.Equal(strength, newer.difficultyCalculated, 3);
    }

    [Fact]
    public void PlayBeginsAfterTheCountdownAndEndsWithTheTarget()
    {
        var game = Open<OlderGame>();
        Assert.False(game.canTap);
        shell.Play(2);
        Assert.True(game.canTap);
        Assert.False(game.AumentaPunteggioGiocatore(Giocatore.BLU, 9));
        Assert.True(game.AumentaPunteggioGiocatore(Giocatore.BLU, tempoAttesaVittoria: 0.5f));
        Assert.False(game.canTap);
        Assert.True(game.AumentaPunteggioGiocatore(Giocatore.ROSSO));
        Assert.Equal(0, game.punteggioRosso);
        shell.LeaveMatch();
        Assert.Equal(1, StartedShell.Controller.blueWinsCount);
    }

    [Fact]
    public void LaterRoundsBeginWithGoAlone()
    {
        var game = Open<OlderGame>();
        shell.PlayUntil(() => game.canTap);
        var begun = false;
        GameView.instance.ShowCountdown(0, () => begun = true);
        shell.Play(0.4f);
        Assert.False(begun);
        shell.Play(0.1f);
        Assert.True(begun);
    }

    [Fact]
    public void AMatchDecidedAtOnceLeavesNothingOfItsCountdown()
    {
        var game = Open<OlderGame>();
        shell.PlayUntil(() => game.canTap);
        shell.EndMatch(Giocatore.ROSSO);
        Assert.Empty(StartedShell.Controller.cooldown.Owner.GetAllInChildren<Graphic>());

        game = Open<OlderGame>();
        shell.Play(1);
        Assert.All(StartedShell.Controller.cooldown.Owner.GetAllInChildren<CountdownNumbers>(), numbers =>
            Assert.Equal(1, numbers.keys.Transform.LocalScale.X, 3));
    }

    [Fact]
    public void WhoeverLosesTheLastLifeLosesTheMatchWhenTheGameSaysSo()
    {
        var game = Open<OlderGame>();
        game.AumentaPunteggioGiocatore(Giocatore.ROSSO, 2);
        Assert.False(game.DiminuisciPunteggioGiocatore(Giocatore.ROSSO));
        Assert.True(game.DiminuisciPunteggioGiocatore(Giocatore.ROSSO, 5, chiamaCallbackVittoriaAutomatica: true, invertiCondizioneVittoria: true));
        Assert.Equal(0, game.punteggioRosso);
        shell.LeaveMatch();
        Assert.Equal(1, StartedShell.Controller.blueWinsCount);
    }

    /// <summary>A second of it at least; a game that takes longer adds nothing to its own time.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1.5f, 1.7f)]
    public void WhatDecidesAMatchIsSeenBeforeTheVictoryScreen(float delayOfTheGame, float seconds)
    {
        var game = Open<NewerGame>();
        shell.Play(2);
        game.UpdatePlayerScore(Player.RED, 10, victoryScreenDelay: delayOfTheGame);
        shell.Play(seconds - 0.1f);
        Assert.False(StartedShell.Controller.victoryScreen._victoryScreenRed.ActiveInHierarchy);
        shell.Play(0.2f);
        Assert.True(StartedShell.Controller.victoryScreen._victoryScreenRed.ActiveInHierarchy);
    }

    [Fact]
    public void AWinnerNamedByTheGameIsTheOneOnTheVictoryScreen()
    {
        var game = Open<NewerGame>();
        shell.Play(2);
        game.UpdatePlayerScore(Player.RED, 3);
        game.GameFinished(Player.BLUE);
        game.GameFinished(Player.RED);
        shell.LeaveMatch();
        Assert.Equal((0, 1), (StartedShell.Controller.redWinsCount, StartedShell.Controller.blueWinsCount));
    }

    [Fact]
    public void EqualScoresShareAPlace()
    {
        var scores = new Scores();
        scores.Set(Player.RED, 4L);
        scores.Set(Player.BLUE, 7L);
        scores.Set(Player.GREEN, 4L);
        scores.Decrease(Player.YELLOW, 2L);
        var places = scores.GetPlayersWithPosition([Player.RED, Player.BLUE, Player.GREEN, Player.YELLOW]);
        Assert.Equal([(Player.BLUE, 1), (Player.RED, 2), (Player.GREEN, 2), (Player.YELLOW, 3)], places.Select(place => (place.Key, place.Value)));
    }

    private T Open<T>() where T : Component
    {
        StartedShell.Controller.SelezionaScena(Catalogue.All[0] with { prefabName = typeof(T).Name });
        shell.Play(0.6f);
        StartedShell.Controller.GiocoPlayerVSCPU(Difficolta.Medium);
        shell.PlayUntil(() => StartedShell.Controller.gameScene is not null);
        shell.Play(0.1f);
        return StartedShell.Controller.gameScene!.Get<T>()!;
    }

    private void Leave()
    {
        shell.Play(1);
        StartedShell.Controller.ChiudiScena();
        shell.LeaveMatch();
        shell.PlayUntil(() => StartedShell.Menus.interazioneAttiva);
    }

    private sealed class OlderGame : ControllerLivello
    {
        [Template(nameof(OlderGame))]
        private static void Build(SceneObject root) => root.Add<OlderGame>(game => game.punteggioPerVincere = 10);
    }

    private sealed class NewerGame : LevelController
    {
        [Template(nameof(NewerGame))]
        private static void Build(SceneObject root) => root.Add<NewerGame>(game => game.scoreToWin = 10);
    }
}
