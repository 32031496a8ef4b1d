public sealed class TournamentTests
{
    private readonly StartedShell shell = new();

    private static Tournament Tournament => Tournament.instance;

    private static IEnumerable<string> Games => Tournament.chosenGames.Select(game => game.id);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyGamesThatSuitTheTournamentAreDrawn(bool againstComputer)
    {
        var drawn = new HashSet<string>();
        for (var i = 0; i < 40; i++)
        {
            Begin(againstComputer);
            Assert.Equal(Tournament.numberOfGames, Games.Distinct().Count());
            drawn.UnionWith(Games);
        }

        Assert.DoesNotContain(TestGames.NoTournament, drawn);
        Assert.DoesNotContain(TestGames.Alone, drawn);
        Assert.Equal(!againstComputer, drawn.Contains(TestGames.NoComputer));
    }

    [Fact]
    public void ATieIsPlayedAgainAndTheLastWinEndsTheTournament()
    {
        Begin();
        PlayGame(null);
        Assert.Equal("Tie! Once more", Tournament.interScreen.title.Text);
        Giocatore[] winners = [Giocatore.BLU, Giocatore.BLU, Giocatore.ROSSO, Giocatore.ROSSO, Giocatore.BLU, Giocatore.ROSSO];
        foreach (var winner in winners) PlayGame(winner);
        Assert.Equal("Game 7 of 7", Tournament.interScreen.title.Text);
        Assert.Equal(Games.ElementAt(6), Tournament.interScreen.nextGameTitle.Text);

        PlayGame(Giocatore.BLU);
        shell.Play(8);
        Assert.Equal([.. winners, Giocatore.BLU], Tournament.GetRealScore());
        Assert.Equal("Blue wins!", Tournament.resultScreen.title.Text);

        shell.GoBack();
        AssertCatalogueIsBack();
    }

    [Theory]
    [InlineData(Giocatore.ROSSO, false, "Red wins!")]
    [InlineData(Giocatore.BLU, false, "Blue wins!")]
    [InlineData(Giocatore.BLU, true, "The computer wins!")]
    public void WhoeverWonMoreGamesIsCelebrated(Giocatore winner, bool againstComputer, string title)
    {
        Begin(againstComputer);
        for (var game = 1; game <= Tournament.numberOfGames; game++) PlayGame(game % 3 == 0 ? winner.Inverso() : winner);
        shell.Play(8);
        var result = Tournament.resultScreen;
        var (red, blue) = winner.IsRosso() ? (5, 2) : (2, 5);
        Assert.Equal(title, result.title.Text);
        Assert.Equal(($"{red}", $"{blue}"), (result.redScoreText.Text, result.blueScoreText.Text));
        Assert.Equal((red, blue), (CountFull(result.bars.redBars), CountFull(result.bars.blueBars)));
        Assert.Equal((red > blue, blue > red), (IsLarge(result.redWinner), IsLarge(result.blueWinner)));

        static int CountFull(Image[] bars) => bars.Count(bar => bar.FillAmount == 1);
        static bool IsLarge(SceneObject figure) => figure.ActiveInHierarchy && figure.Transform.Scale.X > 1;
    }

    [Theory]
    [InlineData("RRR", false, "")]
    [InlineData("RRRR", false, "Red has already won!")]
    [InlineData("BBBBB", false, "Blue has already won!")]
    [InlineData("BBBB", true, "The computer has already won!")]
    [InlineData("RBRBR", false, "")]
    [InlineData("RBRBRB", false, "This one decides it!")]
    public void TheLobbySaysWhenTheTournamentIsDecided(string winners, bool againstComputer, string news)
    {
        Begin(againstComputer);
        var score = winners.Select(winner => winner == 'R' ? Giocatore.ROSSO : Giocatore.BLU).ToList();
        Tournament.interScreen.UpdateDescription(Tournament.chosenGames, score.Count, score);
        Assert.Equal(news, Tournament.interScreen.news.Text);
    }

    [Fact]
    public void TheComputerPlaysAsStronglyAsChosen()
    {
        Begin(againstComputer: true);
        UserInterface.Press(MenuKey.Right);
        shell.Play(0.1f);
        UserInterface.Press(MenuKey.Confirm);
        shell.Play(0.5f);
        Tournament.PlayNextGame();
        shell.EnterMatch();
        Assert.Equal((true, Difficolta.Hard), (StartedShell.Controller.CPU, StartedShell.Controller.impostazioneDifficolta));
    }

    [Fact]
    public void AfterATieNobodyIsCelebratedAgain()
    {
        Begin();
        PlayGame(Giocatore.ROSSO);
        shell.Play(4);
        var lobby = Tournament.interScreen;
        var shown = Show();
        PlayGame(null);
        for (var moment = 0; moment < 20; moment++)
        {
            Assert.Equal(shown, Show());
            shell.Play(0.1f);
        }

        (Vector3, Vector3, string) Show() => (lobby.redBody.LocalScale, lobby.redCrown.LocalScale, lobby.redScoreText.Text);
    }

    [Fact]
    public void ALateTapSkipsNoStandingAndNoWinner()
    {
        Begin();
        for (var game = 1; game <= Tournament.numberOfGames; game++)
        {
            PlayGame(Giocatore.ROSSO);
            foreach (var key in new[] { MenuKey.Confirm, MenuKey.Left, MenuKey.Confirm }) UserInterface.Press(key);
            shell.Play(0.2f);
            Assert.Equal((false, game), (StartedShell.Menus.isInGioco, Tournament.GetRealScore().Count));
            Assert.Null(TournamentAbort.instance);
        }

        Assert.Same(Tournament.resultScreen, StartedShell.Menus.menuAperto);
        shell.Play(6);
        UserInterface.Press(MenuKey.Confirm);
        shell.Play(1);
        Assert.Same(Tournament.startScreen, StartedShell.Menus.menuAperto);
    }

    [Fact]
    public void WithTooFewGamesEachIsPlayedOnce()
    {
        StartedShell.Controller.gameButtonsContainer.games = [.. StartedShell.Controller.gameButtonsContainer.games.Take(3)];
        Begin();
        Assert.Equal(Games.Take(3).Concat(Games.Take(3)).Append(Games.First()), Games);
        for (var i = 0; i < 3; i++) PlayGame(Giocatore.ROSSO);
        shell.Play(1);
        Assert.Same(Tournament.resultScreen, StartedShell.Menus.menuAperto);
        Assert.Equal(7, Tournament.GetRealScore().Count);
    }

    [Fact]
    public void TheLeaderWearsTheCrownUntilTheOtherCatchesUp()
    {
        Begin();
        var lobby = Tournament.interScreen;
        foreach (var (winner, redCrown, blueCrown) in new[]
        {
            (Giocatore.ROSSO, 1f, 0f), (Giocatore.ROSSO, 1, 0), (Giocatore.BLU, 1, 0), (Giocatore.BLU, 0, 0), (Giocatore.BLU, 0, 1),
        })
        {
            PlayGame(winner);
            // A quick start of the next game must leave the same picture as the whole animation.
            if (winner == Giocatore.BLU) shell.Play(4);
            else lobby.UpdateWithoutAnimating(Tournament.GetRealScore());
            Assert.Equal((redCrown, blueCrown), (lobby.redCrown.LocalScale.X, lobby.blueCrown.LocalScale.X));
        }

        Assert.Equal(("2", "3"), (lobby.redScoreText.Text, lobby.blueScoreText.Text));
        Assert.True(lobby.blueBody.Scale.X > lobby.redBody.Scale.X);
    }

    [Fact]
    public void LeavingAMatchAsksFirst()
    {
        Begin();
        Tournament.PlayNextGame();
        shell.EnterMatch();
        var motor = StartedShell.Controller.gameScene!.Add<AudioSource>(source => (source.Clip, source.Loop) = (Elements.Swish(), true));
        StartedShell.Controller.gameScene!.Add<Motor>();
        SlowMotion.Start(0.3f);
        StartedShell.Controller.ChiudiScena();
        shell.Play(0.5f);
        Assert.False(motor.IsPlaying);
        var askedAt = Clock.Now;
        SlowMotion.End();
        shell.Play(1);
        Assert.Equal(askedAt, Clock.Now);
        shell.GoBack();
        Assert.Null(TournamentAbort.instance);
        Assert.Equal(1, Clock.TimeScale);
        Assert.True(StartedShell.Menus.isInGioco);

        StartedShell.Controller.ChiudiScena();
        shell.Play(0.5f);
        TournamentAbort.instance!.Abort();
        shell.LeaveMatch();
        AssertCatalogueIsBack();
    }

    [Fact]
    public void TheBackKeyGoesBackOneScreen()
    {
        Tournament.EnableStartScreen(true);
        shell.Play(0.5f);
        Tournament.SetPlayerVsCPU();
        shell.Play(0.5f);
        shell.GoBack();
        Assert.Same(Tournament.startScreen, StartedShell.Menus.menuAperto);

        Tournament.SetPlayerVsPlayer();
        shell.Play(0.5f);
        shell.GoBack();
        Assert.Same(Tournament.startScreen, StartedShell.Menus.menuAperto);
        shell.GoBack();
        AssertCatalogueIsBack();
    }

    private void Begin(bool againstComputer = false)
    {
        if (againstComputer) Tournament.SetPlayerVsCPU();
        else Tournament.SetPlayerVsPlayer();
        shell.Play(0.5f);
    }

    private void PlayGame(Giocatore? winner)
    {
        Tournament.PlayNextGame();
        shell.EnterMatch();
        shell.EndMatch(winner);
    }

    /// <summary>And a chosen game opens its own menu again.</summary>
    private void AssertCatalogueIsBack()
    {
        Assert.False(Tournament.isPlayingTournament);
        Assert.Null(StartedShell.Menus.menuAperto);
        Assert.True(StartedShell.Menus.canvasScrollView.Enabled);
        StartedShell.Controller.SelezionaScena(StartedShell.Controller.gameButtonsContainer.games[0]);
        shell.Play(0.5f);
        Assert.Same(StartedShell.Menus.menuGiocoSelezionato, StartedShell.Menus.menuAperto);
    }

    /// <summary>Hums in every frame that is played.</summary>
    private sealed class Motor : Component
    {
        protected override void OnFrame()
        {
            if (Get<AudioSource>() is { IsPlaying: false } motor) motor.Play();
        }
    }
}
