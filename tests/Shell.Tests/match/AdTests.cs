/// <summary>What comes between a match and the catalogue. The game stands still then.</summary>
public sealed class AdTests : IDisposable
{
    private readonly StartedShell shell = new();

    private static Controller Controller => StartedShell.Controller;

    private static ControllerMenu Menus => StartedShell.Menus;

    public void Dispose() => shell.Dispose();

    [Fact]
    public void TheHouseAdComesOnceThePlayerWasAskedForARatingAndLeavesNothingBehind()
    {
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
        shell.PlayUntil(() => Menus.menuHouseAd.closeButton.ActiveInHierarchy);
        Assert.True(Menus.isInGioco);
        shell.Tap(Menus.menuHouseAd.closeButton);
        shell.LeaveMatch();
        Assert.False(Menus.menuHouseAd.Owner.Active);
        Assert.Null(Menus.menuAperto);
        Assert.True(Menus.interazioneAttiva);

        WinAMatch();
        shell.LeaveMatch();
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
