/// <summary>What comes between a match and the catalogue. The game stands still then.</summary>
public sealed class AdTests : IDisposable
{
    private readonly StartedShell shell = new();

    private static Controller Controller => StartedShell.Controller;

    private static ControllerMenu Menus => StartedShell.Menus;

    public void Dispose()
    {
        ServiceAddresses.Store = "";
        shell.Dispose();
    }

    [Fact]
    public void TheHouseAdComesOnceThePlayerWasAskedForARatingAndLeavesNothingBehind()
    {
        ServiceAddresses.Store = "https://shop.test/";
        shell.ReturnInSession(2);
        shell.Play(121);
        WinAMatch();
        shell.LeaveMatch();

        WinAMatch();
        shell.PlayUntil(() => Menus.menuRateAppV5.Owner.Active);
        shell.Play(0.5f);
        Menus.menuRateAppV5.ClosePressed();
        shell.LeaveMatch();
        Assert.False(Menus.menuRateAppV5.Owner.Active);

        WinAMatch();
        shell.PlayUntil(() => Menus.menuHouseAd.Owner.Active && Menus.interazioneAttiva);
        Assert.True(Menus.isInGioco);
        shell.Tap(Menus.menuHouseAd.closeButton.Owner);
        shell.LeaveMatch();
        Assert.False(Menus.menuHouseAd.Owner.Active);
        Assert.Equal(Menus.menuGiocoSelezionato, Menus.menuAperto);
        Assert.True(Menus.interazioneAttiva);

        WinAMatch();
        shell.LeaveMatch();
    }

    [Fact]
    public void ATapOnTheHouseAdOpensItsGame()
    {
        ComeToTheAd();
        shell.PlayUntil(() => Menus.menuHouseAd.Owner.Active && Menus.interazioneAttiva);
        var shown = Menus.menuHouseAd.shown;
        shell.Tap(Menus.menuHouseAd.card.Owner);
        shell.LeaveMatch();
        Assert.Equal((Menus.menuGiocoSelezionato.Owner.Active, shown), (true, Controller.giocoSelezionato));
        Assert.False(Menus.menuHouseAd.Owner.Active);
    }

    [Fact]
    public void NoHouseAdInterruptsATournament()
    {
        ComeToTheAd(Tournament.instance.SetPlayerVsPlayer);
        shell.LeaveMatch();
        Assert.Equal(Tournament.instance.interScreen, Menus.menuAperto);
        Assert.False(Menus.menuHouseAd.Owner.Active);
    }

    /// <summary>Without a shop nobody is asked for a rating, but the ad waits for as many matches.</summary>
    private void ComeToTheAd(Action? beforeTheLastMatch = null)
    {
        shell.ReturnInSession(2);
        shell.Play(121);
        for (var match = 0; match < 2; match++)
        {
            WinAMatch();
            shell.LeaveMatch();
        }

        beforeTheLastMatch?.Invoke();
        shell.Play(1);
        WinAMatch();
    }

    private void WinAMatch()
    {
        Controller.SelezionaScena(Catalogue.All[0]);
        shell.Play(0.6f);
        Controller.GiocoPlayerVSPlayer();
        shell.EnterMatch();
        Controller.Vittoria(Giocatore.ROSSO);
    }
}
