using Corvane.Shared.NPlayers;

/// <summary>The whole road from the catalogue through a match and back, on which nothing may get lost.</summary>
public sealed class RoadTests
{
    private readonly StartedShell shell = new();

    private static Controller Controller => StartedShell.Controller;

    [Fact]
    public void EveryModeAndEveryEndLeadsBackToTheCatalogue()
    {
        Action[] modes =
        [
            Controller.GiocoPlayerVSPlayer,
            () => Controller.GiocoPlayerVSCPU(Difficolta.Hard),
            () => Controller.GiocoSoloMode(Difficolta.Easy),
            Controller.GiocoPlayerVSOnline,
        ];
        foreach (var startMatch in modes)
        {
            foreach (var winner in new Giocatore?[] { Giocatore.ROSSO, Giocatore.BLU, null })
            {
                Enter(startMatch);
                shell.EndMatch(winner);
                AssertTheCatalogueAnswers();
            }
        }

        Assert.Equal((4, 4), (Controller.redWinsCount, Controller.blueWinsCount));
    }

    [Fact]
    public void TheWinsBandCountsPeopleNotTheComputer()
    {
        foreach (var winner in new[] { Giocatore.BLU, Giocatore.ROSSO })
        {
            Enter(() => Controller.GiocoPlayerVSCPU(Difficolta.Easy));
            shell.EndMatch(winner);
        }

        var band = Controller.fasciaPunteggi;
        foreach (var (wins, blueLeads) in new[] { ("1", false), ("2", true) })
        {
            Enter(Controller.GiocoPlayerVSPlayer);
            shell.EndMatch(Giocatore.BLU);
            Assert.Equal(("1", wins), (band.scrittaPuntiRosso.Text, band.scrittaPuntiBlu.Text));
            Assert.Equal((false, blueLeads), (band.RedCrown.Active, band.BlueCrown.Active));
        }
    }

    [Theory]
    [InlineData(GameFinishedState.SINGLE_WIN)]
    [InlineData(GameFinishedState.SINGLE_LOSE)]
    public void AGamePlayedAloneEndsEitherWay(GameFinishedState state)
    {
        Choose(Catalogue.All.First(gioco => gioco.id == TestGames.Alone));
        Controller.GiocoPlayerVSCPU(Difficolta.Easy);
        shell.EnterMatch();
        Assert.Equal((true, false), (Controller.UI_gruppoPunteggioSingle.Active, Controller.UI_gruppoPunteggioTwo.Active));
        Controller.GameFinishedSingle(state);
        shell.LeaveMatch();
        AssertTheCatalogueAnswers();
    }

    [Fact]
    public void AWonLevelOffersTheNextOne()
    {
        Choose(Catalogue.All.First(gioco => gioco.id == TestGames.Alone) with { showMenuNextLevel = true });
        Controller.GiocoPlayerVSCPU(Difficolta.Hard);
        shell.EnterMatch();
        Controller.GameFinishedSingle(GameFinishedState.SINGLE_WIN);
        shell.LeaveMatch();
        Assert.Same(StartedShell.Menus.menuSingleGameNextLevel, StartedShell.Menus.menuAperto);

        StartedShell.Menus.menuSingleGameNextLevel.PlayPressed();
        shell.EnterMatch();
        Assert.Equal(Difficolta.Hard, Controller.impostazioneDifficolta);
        Controller.GameFinishedSingle(GameFinishedState.SINGLE_LOSE);
        shell.LeaveMatch();
        AssertTheCatalogueAnswers();
    }

    [Fact]
    public void AMatchMayBeLeftInTheMiddleAndOnlyOnce()
    {
        Enter(Controller.GiocoPlayerVSPlayer);
        Controller.ChiudiScena();
        Controller.ChiudiScena();
        Controller.Vittoria(Giocatore.ROSSO);
        shell.LeaveMatch();
        Assert.Equal(0, Controller.redWinsCount);
        AssertTheCatalogueAnswers();
    }

    [Fact]
    public void ADecidedMatchClosesByItselfHoweverOftenSomebodyWantsToLeave()
    {
        Enter(Controller.GiocoPlayerVSPlayer);
        var errors = new List<string>();
        void Note(string message, string stackTrace, LogKind kind)
        {
            if (kind is LogKind.Error or LogKind.Exception) errors.Add(message);
        }

        EngineLog.Written += Note;
        Controller.Vittoria(Giocatore.ROSSO);
        shell.PlayUntil(() =>
        {
            Controller.ChiudiScena();
            return !StartedShell.Menus.isInGioco;
        });
        EngineLog.Written -= Note;
        Assert.Empty(errors);
        Assert.Equal(1, Controller.redWinsCount);
        shell.Play(1);
        AssertTheCatalogueAnswers();
    }

    [Fact]
    public void NothingCutsTheOpeningOfAMatchShort()
    {
        Choose(Catalogue.All[0]);
        Controller.GiocoPlayerVSPlayer();
        Controller.GiocoPlayerVSCPU(Difficolta.Easy);
        shell.Play(0.1f);
        Controller.ChiudiScena();
        shell.PlayUntil(() => Controller.gameScene is not null);
        Controller.ChiudiScena();
        Assert.False(Controller.closingGameScene);
        shell.EnterMatch();
        Assert.False(Controller.CPU);
        Controller.ChiudiScena();
        shell.LeaveMatch();
        AssertTheCatalogueAnswers();
    }

    [Theory]
    [InlineData("NoSuchTemplate")]
    [InlineData(ThrowingGame.Name)]
    public void ABrokenGameLeavesTheProgramWhole(string template)
    {
        Choose(Catalogue.All[0] with { prefabName = template });
        Controller.GiocoPlayerVSPlayer();
        shell.Play(4);
        Controller.ChiudiScena();
        shell.LeaveMatch();
        AssertTheCatalogueAnswers();
    }

    [Fact]
    public void WhatAGameChangedIsRestored()
    {
        const int firstFree = Layers.IgnoreRaycast + 1;
        Enter(Controller.GiocoPlayerVSPlayer);
        (Clock.TimeScale, Clock.PhysicsStep, Physics2D.Gravity) = (0.5f, 0.01f, Vector2.UnitX);
        for (var i = firstFree; i < Layers.Count; i++) Layers.Get($"layer {i}");
        Physics2D.StepsByItself = false;
        SlowMotion.Start(0.5f);
        shell.EndMatch(null);
        Assert.Equal((1f, Clock.DefaultPhysicsStep, Physics2D.DefaultGravity), (Clock.TimeScale, Clock.PhysicsStep, Physics2D.Gravity));
        Assert.Equal(firstFree, Layers.Get("first of the next match"));
        Assert.True(Physics2D.StepsByItself);

        // The next match has finer steps, and nothing to do with the moment in which this one ended.
        Clock.PhysicsStep = 0.005f;
        SlowMotion.End();
        Assert.Equal(0.005f, Clock.PhysicsStep);
    }

    [Fact]
    public void TheMatchGoesOnInAPictureWhileItsVictoryIsCelebrated()
    {
        Enter(Controller.GiocoPlayerVSPlayer);
        Controller.Vittoria(Giocatore.ROSSO);
        shell.Play(1);
        Assert.InRange(Clock.TimeScale, 0.1f, 0.9f);
        Assert.InRange(Screen.Frame!.Value.Height, 0.5f * Screen.Height, 0.8f * Screen.Height);
        Assert.False(Controller.UI_gruppoUscita.Active);
        shell.LeaveMatch();
        Assert.Null(Screen.Frame);
        Assert.Equal(Vector3.One, Controller.UI.Transform.LocalScale);
    }

    private void Enter(Action startMatch)
    {
        Choose(Catalogue.All[0]);
        startMatch();
        shell.EnterMatch();
    }

    private void Choose(Gioco gioco)
    {
        Controller.SelezionaScena(gioco);
        shell.Play(0.6f);
    }

    private void AssertTheCatalogueAnswers()
    {
        Assert.Null(Controller.gameScene);
        Assert.Equal(1, Clock.TimeScale);
        shell.PlayUntil(() => StartedShell.Menus.interazioneAttiva);
        Assert.Null(StartedShell.Menus.menuAperto);
        Choose(Catalogue.All[1]);
        Assert.NotNull(StartedShell.Menus.menuAperto);
        shell.GoBack();
        Assert.Null(StartedShell.Menus.menuAperto);
    }
}
