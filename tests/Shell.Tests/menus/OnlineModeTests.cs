public sealed class OnlineModeTests
{
    private readonly StartedShell shell = new();

    private static MenuOffline Offline => StartedShell.Controller.menuOffline;

    [Fact]
    public void WithoutANetworkThePersonIsToldAndCanTryAgain()
    {
        OpenPlayModes();
        StartedShell.Menus.menuGiocoSelezionato.PremiPulsanteVSOnline();
        shell.Play(1);
        Assert.Same(Offline, StartedShell.Menus.menuAperto);
        Assert.True(Offline._connectButton.Active);

        Services.Web = new TestWeb(200);
        Offline._connectButton.Get<Bottone>()!.Click();
        shell.EnterMatch();
        Assert.True(StartedShell.Controller.playingOnlineMode);
    }

    [Fact]
    public void ACancelledSearchStartsNothing()
    {
        Services.Web = new TestWeb(200);
        OpenPlayModes();
        StartedShell.Menus.menuGiocoSelezionato.PremiPulsanteVSOnline();
        shell.Play(0.5f);
        shell.GoBack();
        Assert.Same(StartedShell.Menus.menuGiocoSelezionato, StartedShell.Menus.menuAperto);
        shell.Play(10);
        Assert.False(StartedShell.Menus.isInGioco);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ALostConnectionFreezesTheMatchUntilItIsClosed(bool lostOnTheWay)
    {
        FindRival();
        if (!lostOnTheWay) shell.EnterMatch();
        Services.Web = new NoWeb();
        shell.EnterMatch();
        shell.Play(3);
        Assert.Same(Offline, StartedShell.Menus.menuAperto);
        Assert.Equal(0, Clock.TimeScale);

        shell.GoBack();
        shell.LeaveMatch();
        Assert.Equal(1, Clock.TimeScale);
        Assert.Null(StartedShell.Menus.menuAperto);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void NobodyWatchesTheConnectionAfterTheMatch(bool finished)
    {
        FindRival();
        shell.EnterMatch();
        if (finished)
        {
            shell.EndMatch(Giocatore.BLU);
        }
        else
        {
            StartedShell.Controller.ChiudiScena();
            shell.LeaveMatch();
        }

        Services.Web = new NoWeb();
        var open = StartedShell.Menus.menuAperto;
        for (var i = 0; i < 50; i++)
        {
            shell.Play(0.1f);
            Assert.Same(open, StartedShell.Menus.menuAperto);
        }
    }

    /// <summary>Some games go on for a moment to show how it was decided.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void ADecidedMatchNeedsNoConnection(bool isLostBefore, bool goesOn)
    {
        FindRival();
        shell.EnterMatch();
        if (isLostBefore) LoseConnection();
        if (goesOn) StartedShell.Controller.Decide(Giocatore.ROSSO);
        else StartedShell.Controller.Vittoria(Giocatore.ROSSO);
        if (!isLostBefore) Services.Web = new NoWeb();
        shell.Play(2.5f);
        Assert.False(Offline.Owner.Active);
        if (goesOn) shell.EndMatch(Giocatore.ROSSO);
        else shell.LeaveMatch();
        Assert.False(Offline.Owner.Active);
        Assert.Equal(1, StartedShell.Controller.redWinsCount);

        void LoseConnection()
        {
            Services.Web = new NoWeb();
            shell.PlayUntil(() => Offline.Owner.Active);
            shell.Play(0.2f);
        }
    }

    [Fact]
    public void TheAnswerToACancelledSearchStaysOutOfOtherMatches()
    {
        OpenPlayModes();
        StartedShell.Controller.GiocoPlayerVSPlayer();
        shell.EnterMatch();
        Offline.ConnectionStatusBeforeGame(connected: false);
        Assert.False(Offline.Owner.Active);
    }

    [Fact]
    public void ATapInTheRivalsTurnIsMetByItsSignAndTheExitStaysInReach()
    {
        FindRival();
        shell.EnterMatch();
        StartedShell.Controller.Turno(Giocatore.BLU);
        shell.Play(0.5f);
        var notice = StartedShell.Controller.hud.Globe;
        Fingers.Press(Fingers.Mouse, Screen.Size / 2);
        shell.Play(0.05f);
        Assert.True(notice.Transform.LocalScale.X > 1);
        shell.Play(0.5f);
        Assert.Equal(1, notice.Transform.LocalScale.X, 3);

        var exit = StartedShell.Controller.UI_gruppoUscita;
        Assert.Same(exit, UserInterface.ObjectsAt(exit.Transform.Position2D)[0]);
    }

    [Fact]
    public void TheHandFeelsATapOnTheComputerThatThinks()
    {
        OpenPlayModes();
        StartedShell.Controller.GiocoPlayerVSCPU(Difficolta.Easy);
        shell.EnterMatch();
        StartedShell.Controller.Turno(Giocatore.BLU);
        shell.Play(0.5f);
        shell.Tap(StartedShell.Controller.turnAnimations._turnBlueBotMode);
        Assert.Single(shell.Desktop.Pulses);
    }

    private void OpenPlayModes()
    {
        StartedShell.Controller.SelezionaScena(StartedShell.Controller.gameButtonsContainer.games[0]);
        shell.Play(0.5f);
    }

    private void FindRival()
    {
        Services.Web = new TestWeb(200);
        OpenPlayModes();
        StartedShell.Menus.menuGiocoSelezionato.PremiPulsanteVSOnline();
        shell.PlayUntil(() => StartedShell.Menus.menuGiocoSelezionato.menuMatchmaking._player2Flag.Active);
    }
}
