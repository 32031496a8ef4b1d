using Corvane.Shared.NPlayers;

/// <summary>What every game stands on: the two bases, their scores and the computer's strength.</summary>
public sealed class GameBaseTests
{
    private readonly StartedShell shell = new();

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
        shell.Play(1);
        Assert.Empty(StartedShell.Controller.cooldown.Owner.GetAllInChildren<Graphic>());
        Assert.False(game.AumentaPunteggioGiocatore(Giocatore.BLU, 9));
        Assert.True(game.AumentaPunteggioGiocatore(Giocatore.BLU, tempoAttesaVittoria: 0.5f));
        Assert.False(game.canTap);
        Assert.True(game.AumentaPunteggioGiocatore(Giocatore.ROSSO));
        Assert.Equal(0, game.punteggioRosso);
        shell.LeaveMatch();
        Assert.Equal(1, StartedShell.Controller.blueWinsCount);
    }

    [Fact]
    public void LaterRoundsAreCountedDownLikeTheFirst()
    {
        var game = Open<OlderGame>();
        shell.PlayUntil(() => game.canTap);
        game.NextRound();
        shell.Play(1.7f);
        Assert.False(game.canTap);
        shell.Play(0.2f);
        Assert.True(game.canTap);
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

    [Theory]
    [InlineData(0, 0.2f)]
    [InlineData(1.5f, 1.7f)]
    public void TheVictoryScreenComesRightAfterTheTimeThatTheGameTakes(float delayOfTheGame, float seconds)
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
        var screen = StartedShell.Controller.victoryScreen;
        shell.PlayUntil(() => screen._victoryScreenBlue.ActiveInHierarchy);
        Assert.False(screen._victoryScreenRed.ActiveInHierarchy);
        shell.LeaveMatch();
        Assert.Equal((0, 1), (StartedShell.Controller.redWinsCount, StartedShell.Controller.blueWinsCount));
    }

    [Fact]
    public void TheScoresSayWhoHasWonWhereTheGameOnlySaysThatItIsOver()
    {
        var game = Open<NewerGame>();
        shell.Play(2);
        game.UpdatePlayerScore(Player.BLUE, 3);
        game.gameWon = true;
        GameView.instance.ShowVictoryScreen();
        shell.PlayUntil(() => StartedShell.Controller.victoryScreen._victoryScreenBlue.ActiveInHierarchy);
    }

    /// <summary>Nobody could leave it.</summary>
    [Fact]
    public void ADecidedMatchClosesWhateverFailsInIt()
    {
        var game = Open<FailingGame>();
        shell.Play(2);
        game.EndMatch(Side.Red);
        shell.LeaveMatch();
        Assert.Equal(1, StartedShell.Controller.redWinsCount);
    }

    public static TheoryData<Type> Bases => [typeof(OlderGame), typeof(NewerGame)];

    [Theory]
    [MemberData(nameof(Bases))]
    public void OnlyAPersonWhoseTurnItIsMayActAndNobodyBetweenRounds(Type type)
    {
        var game = Open(type, cpu: false);
        Assert.Equal((false, false), WhoCanAct());
        shell.PlayUntil(() => game.canTap);
        Assert.Equal((true, true), WhoCanAct());
        game.BeginTurn(Side.Blue);
        Assert.Equal((false, true), WhoCanAct());

        game.NextRound();
        Assert.Equal((false, false), WhoCanAct());
        shell.PlayUntil(() => game.canTap);
        game.EndMatch();
        Assert.Equal((false, false), WhoCanAct());

        shell.LeaveMatch();
        game = Open(type, cpu: true);
        shell.PlayUntil(() => game.canTap);
        Assert.Equal((true, false), WhoCanAct());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheTimeIsUpOnceUnlessLevelScoresPlayOn(bool levelScoresPlayOn)
    {
        var game = Open<NewerGame>();
        shell.PlayUntil(() => game.canTap);
        var ends = 0;
        game.StartClock(12, () => ends++, levelScoresPlayOn);
        shell.Play(11.9f);
        Assert.Equal(0, ends);
        shell.Play(0.2f);
        Assert.Equal(levelScoresPlayOn ? 0 : 1, ends);
        game.AddPoints(Side.Red);
        shell.Play(1);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void WhoeverHoldsAButtonTooEarlyHasToPressItAnew()
    {
        var game = Open<NewerGame>();
        game.Owner.AddCamera(Palette.Floors.Mint);
        var heard = new List<string>();
        game.Owner.AddSingleButton(Side.Red, _ => heard.Add("down"), _ => heard.Add("up"));
        HoldUntil(() => game.canTap);
        Assert.Empty(heard);
        HoldUntil(() => heard.Count > 0);
        Assert.Equal(["down", "up"], heard);

        void HoldUntil(Func<bool> condition)
        {
            Fingers.Press(1, Screen.MiddleOf(Side.Red));
            shell.PlayUntil(condition);
            Fingers.Release(1);
            shell.Play(0.1f);
        }
    }

    [Fact]
    public void TheWinnersFiguresRejoiceAndTheOthersGrieve()
    {
        var game = Open<NewerGame>();
        Figure[] figures =
        [
            game.Owner.AddItem(0, 0).AddLeader(Side.Red, 0),
            game.Owner.AddItem(0, 0).AddLeader(Side.Blue, 0),
            game.Owner.AddItem(0, 0).AddFigure("people/dot", 0),
        ];
        game.Celebrate(Side.Blue);
        Assert.Equal([Mood.Ouch, Mood.Hooray, Mood.Awake], figures.Select(figure => figure.Eyes.Mood));
    }

    [Fact]
    public void AGloveShowsAMoveWhileItCanBeMadeAndUntilItWas()
    {
        var game = Open<NewerGame>();
        var isMade = false;
        var hint = game.Owner.AddGloveHint(Side.Red, game.Owner.AddPoint(0, 0), game.Owner.AddPoint(0, 4), until: () => isMade);
        var glove = hint.Get<SpriteRenderer>()!;
        shell.Play(0.5f);
        Assert.Equal(0, glove.Color.A);
        shell.PlayUntil(() => hint.Transform.Position.Y > 2);
        Assert.True(game.canTap && glove.Color.A > 0.5f);
        isMade = true;
        shell.Play(0.1f);
        Assert.True(hint.Destroyed);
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

    private static (bool Red, bool Blue) WhoCanAct() => (Side.Red.CanAct, Side.Blue.CanAct);

    private T Open<T>() where T : GameBase => (T)Open(typeof(T), cpu: true);

    private GameBase Open(Type type, bool cpu)
    {
        shell.PlayUntil(() => StartedShell.Menus.interazioneAttiva);
        StartedShell.Controller.SelezionaScena(Catalogue.All[0] with { prefabName = type.Name });
        shell.Play(0.6f);
        if (cpu) StartedShell.Controller.GiocoPlayerVSCPU(Difficolta.Medium);
        else StartedShell.Controller.GiocoPlayerVSPlayer();
        shell.PlayUntil(() => StartedShell.Controller.gameScene is not null);
        shell.Play(0.1f);
        return StartedShell.Controller.gameScene!.Get<GameBase>()!;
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

    private sealed class FailingGame : LevelController
    {
        protected override void OnMatchEnded(Side? winner) => throw new InvalidOperationException();

        [Template(nameof(FailingGame))]
        private static void Build(SceneObject root) => root.Add<FailingGame>();
    }
}
