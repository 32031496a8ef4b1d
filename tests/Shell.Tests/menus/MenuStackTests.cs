using Corvane.FerrowShared;

public sealed class MenuStackTests
{
    private readonly StartedShell shell = new();

    private static ControllerMenu Menus => StartedShell.Menus;

    private static Gioco Game => Catalogue.All[0];

    [Fact]
    public void TheBackKeyGoesBackScreenByScreen()
    {
        StartedShell.Controller.SelezionaScena(Game);
        shell.Play(0.5f);
        Assert.False(Menus.canvasScrollView.Enabled);
        shell.Tap(Menus.menuGiocoSelezionato.playVsBotButton!);
        Assert.Equal(Menus.menuSelettoreDifficolta, Menus.menuAperto);
        Assert.False(Menus.menuGiocoSelezionato.Owner.Active);

        shell.GoBack();
        Assert.Equal(Menus.menuGiocoSelezionato, Menus.menuAperto);
        Assert.True(Menus.menuGiocoSelezionato.Owner.Active);

        shell.Tap(Menus.menuGiocoSelezionato.pulsanteTutorial);
        Assert.NotNull(PopupManager.instance!.topmostPopupView);
        shell.GoBack();
        Assert.Null(PopupManager.instance.topmostPopupView);
        Assert.Equal(Menus.menuGiocoSelezionato, Menus.menuAperto);

        shell.GoBack();
        Assert.Null(Menus.menuAperto);
        Assert.True(Menus.canvasScrollView.Enabled);
        Assert.False(Menus.IsToastUscitaAttivo());
    }

    [Fact]
    public void ASecondClickOnGotItPressesNothingBeneath()
    {
        StartedShell.Controller.SelezionaScena(Game);
        shell.Play(0.5f);
        shell.Tap(Menus.menuGiocoSelezionato.pulsanteTutorial);
        var place = ((TutorialPopupView)PopupManager.instance!.topmostPopupView!).okButton.Transform.Position2D;
        for (var click = 0; click < 2; click++)
        {
            Fingers.Press(Fingers.Mouse, place);
            shell.Play(0.05f);
            Fingers.Release(Fingers.Mouse);
            shell.Play(0.05f);
        }

        shell.Play(2);
        Assert.Equal((Menus.menuGiocoSelezionato, false), (Menus.menuAperto, Menus.isInGioco));
    }

    [Fact]
    public void TheBackKeyIsIgnoredWhileAScreenMoves()
    {
        Menus.ApriMenuOpzioni();
        Fingers.PressBack();
        shell.Play(0.05f);
        Assert.Equal(Menus.menuOpzioni, Menus.menuAperto);
    }

    [Fact]
    public void TheBackKeyLeavesWhatLiesUnderAPopup()
    {
        Menus.ApriMenuOpzioni();
        shell.Play(0.5f);
        Menus.menuLastShownAds.Open();
        shell.GoBack();
        Assert.Equal(Menus.menuOpzioni, Menus.menuAperto);
        Menus.menuLastShownAds.OkPressed();
        shell.GoBack();
        Assert.Null(Menus.menuAperto);
    }

    [Fact]
    public void ASecondPressInTheCatalogueEndsTheProgram()
    {
        shell.GoBack();
        Assert.False(shell.Desktop.HasQuit);
        shell.GoBack();
        Assert.True(shell.Desktop.HasQuit);
    }

    [Fact]
    public void AfterAMatchKeysGoOnInTheCatalogueWhereItsGameStands()
    {
        var game = Catalogue.All[3];
        StartedShell.Controller.SelezionaScena(game);
        StartedShell.Controller.GiocoPlayerVSPlayer();
        shell.EnterMatch();
        shell.EndMatch(Giocatore.BLU);
        Assert.Null(Menus.menuAperto);
        Confirm();
        Assert.Equal((Menus.menuGiocoSelezionato, game), (Menus.menuAperto, StartedShell.Controller.giocoSelezionato));
    }

    [Fact]
    public void TheCatalogueWaitsForHandsThatStillHammerButNotForLong()
    {
        StartedShell.Controller.SelezionaScena(Game);
        StartedShell.Controller.GiocoPlayerVSPlayer();
        shell.EnterMatch();
        StartedShell.Controller.Vittoria(Giocatore.ROSSO);
        shell.PlayUntil(() =>
        {
            Confirm();
            return !Menus.isInGioco;
        });
        for (var press = 0; press < 5; press++) Confirm();
        Assert.Null(Menus.menuAperto);
        for (var press = 0; press < 4; press++) Confirm();
        Assert.Equal(Menus.menuGiocoSelezionato, Menus.menuAperto);
    }

    [Fact]
    public void OnlyASecondPressLeavesTheMatch()
    {
        StartedShell.Controller.SelezionaScena(Game);
        StartedShell.Controller.GiocoPlayerVSPlayer();
        shell.EnterMatch();

        shell.GoBack();
        Assert.True(Menus.IsToastUscitaAttivo());
        shell.Play(3);
        Assert.False(Menus.IsToastUscitaAttivo());
        shell.GoBack();
        Assert.True(Menus.isInGioco);
        shell.GoBack();
        shell.LeaveMatch();
        Assert.Null(Menus.menuAperto);
    }

    [Fact]
    public void AWarningInAMatchDoesNotReachTheCatalogue()
    {
        StartedShell.Controller.SelezionaScena(Game);
        StartedShell.Controller.GiocoPlayerVSPlayer();
        shell.EnterMatch();
        shell.GoBack();
        StartedShell.Controller.ChiudiScena();
        shell.PlayUntil(() => !Menus.isInGioco);
        Assert.False(Menus.IsToastUscitaAttivo());
    }

    [Fact]
    public void ADiskThatTakesNothingIsTold()
    {
        // A file can't hold another.
        _ = UserData.Write("file", []);
        _ = UserData.Write("file/another", []);
        UserData.FinishWriting();
        shell.PlayUntil(() => Menus.menuToast.Owner.ActiveInHierarchy);
        Assert.StartsWith("Nothing can be saved", Menus.menuToast.toastText.Text);
        _ = UserData.Write("file", []);
    }

    [Fact]
    public void MessagesWaitForEachOther()
    {
        var toast = Menus.menuToast;
        toast.Open("first", 1);
        toast.Open("second", 1);
        shell.Play(1);
        Assert.Equal("first", toast.toastText.Text);
        shell.Play(1);
        Assert.Equal(("second", true), (toast.toastText.Text, toast.Owner.Active));
        shell.Play(1.5f);
        Assert.False(toast.Owner.Active);
    }

    [Fact]
    public void AnAdThatFailsAfterItsPopupLeftBlocksNothing()
    {
        var popup = Menus.menuPremiumGame;
        popup.SetButtonActions(() => { });
        StartedShell.Controller.SelezionaScena(Game with { isPremium = true });
        shell.Play(0.5f);
        popup.WatchPressed();
        shell.Play(0.5f);
        popup.TriggerFailedOperation();
        shell.Play(0.5f);
        Assert.True(Menus.interazioneAttiva);
        Assert.Null(Menus.menuAperto);

        shell.GoBack();
        Assert.True(Menus.IsToastUscitaAttivo());
    }

    [Fact]
    public void AWatchedAdOpensThePremiumGame()
    {
        StartedShell.Controller.SelezionaScena(Game with { isPremium = true });
        shell.Play(0.5f);
        Menus.menuPremiumGame.WatchPressed();
        shell.Play(0.5f);
        Assert.Equal(Menus.menuHouseAd, Menus.menuAperto);
        shell.Play(10);
        shell.Tap(Menus.menuHouseAd.closeButton);
        Assert.Equal(Menus.menuGiocoSelezionato, Menus.menuAperto);
    }

    [Fact]
    public void InstructionsNameTheKeysOfTheGame()
    {
        var page = GameHelp.PageOf(Game);
        Assert.Equal([HandKey.Action], page.red.Keys);
        Assert.Equal([HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right], page.blue.Keys);
        Assert.Equal("A game.", page.text);
    }

    private void Confirm()
    {
        UserInterface.Press(MenuKey.Confirm);
        shell.Play(0.1f);
    }
}
