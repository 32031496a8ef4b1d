using Corvane.FerrowShared;
using Corvane.Lumira.Views;
using Corvane.Shared.NPlayers;

/// <summary>A two-player game played alone for points: it ends with the best scores and may go on from there.</summary>
public sealed class SoloTests
{
    private readonly StartedShell shell = new();
    private readonly SoloGame game;

    public SoloTests()
    {
        Controller.SelezionaScena(Catalogue.All[0] with { prefabName = nameof(SoloGame), hasSoloMode = true });
        shell.Play(0.6f);
        Controller.GiocoSoloMode(Difficolta.Hard);
        shell.EnterMatch();
        shell.Play(2);
        game = Controller.gameScene!.Get<SoloGame>()!;
        game.UpdatePlayerScore(Player.RED, 7);
    }

    private static Controller Controller => StartedShell.Controller;

    private static LumiraGameView View => (LumiraGameView)GameView.instance;

    [Fact]
    public void TheBestScoreIsKeptAndTheGameGoesOnInPlace()
    {
        game.GameFinishedSingle(GameFinishedState.SINGLE_GAME_OVER);
        Assert.True(View.gameOverScreen.Owner.Active);
        Assert.Equal("7", View.gameOverScreen.highAllTimeText.Text);

        View.gameOverScreen.OnPlayAgainClick();
        Assert.Equal(1, game.Restarts);
        Assert.True(game.canTap);
        Devices.AreAttended = false;
        shell.Play(0.1f);
        Assert.True(Intermission.IsOn);
        Devices.AreAttended = true;
        shell.Play(2);
        Assert.False(View.gameOverScreen.Owner.Active);

        game.UpdatePlayerScore(Player.RED, 3);
        game.GameFinishedSingle(GameFinishedState.SINGLE_GAME_OVER);
        Assert.Equal(("3", "7"), (View.gameOverScreen.scoreText.Text, View.gameOverScreen.highAllTimeText.Text));
        View.gameOverScreen.OnCloseClick();
        shell.LeaveMatch();
        Assert.Null(Controller.gameScene);
        Assert.False(View.gameOverScreen.Owner.Active);
    }

    [Fact]
    public void ARecordIsKeptAtOnceAndForItsDifficultyAlone()
    {
        View.UpdateScoreSingle(12);
        Assert.Equal("12", Controller.scrittaPuntiSingle.Text);
        Controller.ChiudiScena();
        shell.LeaveMatch();
        Assert.Equal((0, 12), (RecordOn(Difficulty.Medium), RecordOn(Difficulty.Hard)));

        static long RecordOn(Difficulty difficulty) => TemporalHighscores.FindOrInitialize(Catalogue.All[0].id, (int)difficulty).GetAllTime();
    }

    [Fact]
    public void TheBestScoresOfTodayThisWeekAndEverAreShown()
    {
        View.UpdateScoreSingle(30);
        shell.Leave(TimeSpan.FromDays(10));
        View.UpdateScoreSingle(20);
        shell.Leave(TimeSpan.FromDays(2));
        View.UpdateScoreSingle(10);
        game.GameFinishedSingle(GameFinishedState.SINGLE_GAME_OVER);
        var screen = View.gameOverScreen;
        Assert.Equal(("10", "20", "30"), (screen.highTodayText.Text, screen.highThisWeekText.Text, screen.highAllTimeText.Text));
        Assert.Equal((false, false, true), (screen.easy.Active, screen.medium.Active, screen.hard.Active));
    }

    [Fact]
    public void OnlyWhoeverPlaysIsShownTheKeysAgain()
    {
        shell.Play(10);
        var (red, blue) = (Controller.hud.Red.Reminder.Card, Controller.hud.Blue.Reminder.Card);
        Assert.Equal((true, false), (red.ActiveInHierarchy, blue.ActiveInHierarchy));
    }

    [Fact]
    public void AnExtraLifeIsGrantedAfterTheAdAndItsRefusalEndsTheGame()
    {
        var answers = new List<bool>();
        View.ShowGameOverExtraLifePopup(answers.Add);
        View.gameOverExtraLife.OnSaveMeClick();
        shell.PlayUntil(() => StartedShell.Menus.menuHouseAd.closeButton.Active);
        Assert.Empty(answers);
        shell.Tap(StartedShell.Menus.menuHouseAd.closeButton);
        Assert.Equal([true], answers);
        Assert.False(View.gameOverScreen.Owner.Active);

        View.ShowGameOverExtraLifePopup(answers.Add);
        View.gameOverExtraLife.OnHomeClick();
        Assert.Equal([true, false], answers);
        Assert.True(View.gameOverScreen.Owner.Active);
    }

    [Fact]
    public void ALeftMatchAsksNothingMore()
    {
        View.ShowGameOverExtraLifePopup(_ => Assert.Fail("The game is gone."));
        Controller.ChiudiScena();
        game.GameFinishedSingle(GameFinishedState.SINGLE_GAME_OVER);
        View.ShowGameOverExtraLifePopup(_ => Assert.Fail("The game is gone."));
        Assert.False(View.gameOverExtraLife.Owner.Active);
        Assert.False(View.gameOverScreen.Owner.Active);
        shell.LeaveMatch();
    }

    private sealed class SoloGame : LevelController
    {
        public int Restarts { get; private set; }

        public override bool CanRestart() => true;

        protected override void Restart() => Restarts++;

        [Template(nameof(SoloGame))]
        private static void Build(SceneObject root) => root.Add<SoloGame>(game => game.scoreToWin = 100);
    }
}
