/// <summary>What comes between a match and the catalogue. The game stands still then.</summary>
public sealed class AdTests
{
    private readonly StartedShell shell = new();

    /// <summary>Two minutes into a session, ads may come.</summary>
    public AdTests()
    {
        shell.ReturnInSession(2);
        shell.Play(121);
    }

    private static Controller Controller => StartedShell.Controller;

    private static ControllerMenu Menus => StartedShell.Menus;

    private static MenuHouseAd HouseAd => Menus.menuHouseAd;

    [Fact]
    public void TheHouseAdComesOnceThePlayerWasAskedForARatingAndLeavesNothingBehind()
    {
        ServiceAddresses.Store = "https://shop.test/";
        WinAMatch();
        shell.LeaveMatch();

        WinAMatch();
        shell.PlayUntil(() => Menus.menuRateAppV5.Owner.Active);
        shell.Play(0.5f);
        Menus.menuRateAppV5.ClosePressed();
        shell.LeaveMatch();
        Assert.False(Menus.menuRateAppV5.Owner.Active);

        WinAMatch();
        CloseTheHouseAd();
        shell.LeaveMatch();
        Assert.False(HouseAd.Owner.Active);
        Assert.Null(Menus.menuAperto);
        Assert.True(Menus.interazioneAttiva);

        WinAMatch();
        shell.LeaveMatch();
    }

    [Fact]
    public void TheHouseAdProposesAnotherGameThanTheOneThatIsPlayed()
    {
        foreach (var due in new[] { HouseAd.promotions[1], HouseAd.promotions[0] })
        {
            Controller.SelezionaScena(Catalogue.All.First(game => game.id == due.bundleId));
            Controller.OpenHouseAd(0, () => { });
            Assert.NotEqual(due.title, HouseAd.gameName.Text);
            shell.Play(1);
            HouseAd.ClosePressed();
            shell.Play(1);
        }
    }

    /// <summary>The next one is due after five minutes, wherever the player spent them.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(4.9, true)]
    public void TimeAwayCountsBetweenTwoAds(double minutesAway, bool comes)
    {
        ServiceAddresses.Store = "https://shop.test/";
        RateApp.instance.Trigger();
        RateApp.instance.Trigger();
        WinAMatch();
        CloseTheHouseAd();
        shell.LeaveMatch();
        shell.Leave(TimeSpan.FromMinutes(minutesAway));
        WinAMatch();
        if (comes) CloseTheHouseAd();
        shell.LeaveMatch();
        Assert.False(HouseAd.Owner.Active);
    }

    [Fact]
    public void WithoutAStoreNobodyIsAskedAndNoAdComes()
    {
        for (var match = 0; match < 4; match++)
        {
            WinAMatch();
            shell.LeaveMatch();
        }

        Assert.Equal(0, RateApp.instance.askedCount);
    }

    [Fact]
    public void TheHouseAdComesInATournamentToo()
    {
        ServiceAddresses.Store = "https://shop.test/";
        RateApp.instance.Trigger();
        RateApp.instance.Trigger();
        Tournament.instance.SetPlayerVsPlayer();
        shell.Play(1);
        WinAMatch();
        CloseTheHouseAd();
        shell.LeaveMatch();
        Assert.Equal(Tournament.instance.interScreen, Menus.menuAperto);
    }

    [Theory]
    [InlineData(false, "101")]
    [InlineData(true, "201")]
    public void ThePromotedGamesTakeTurns(bool withThird, string order)
    {
        if (withThird)
        {
            new OutsideServices { Cloud = new TestCloud(new() { ["crossPromoStillmark"] = "true" }) }.Connect();
            RemoteConfigModel.instance.Initialize();
        }

        HouseAd.promotions = [.. "012".Select(number => new GiocoMoreGames($"{number}", "", "", ""))];
        var shown = "";
        for (var i = 0; i < order.Length; i++)
        {
            HouseAd.Open(0, () => { });
            shown += HouseAd.gameName.Text;
            HouseAd.ClosePressed();
            shell.Play(0.5f);
        }

        Assert.Equal(order, shown);
    }

    /// <summary>A finger does it, and only after a while; the back key never does.</summary>
    private void CloseTheHouseAd()
    {
        shell.PlayUntil(() => HouseAd.Owner.Active);
        shell.Play(4);
        Assert.False(HouseAd.closeButton.Active);
        shell.Play(1);
        shell.GoBack();
        Assert.True(HouseAd.Owner.Active);
        shell.Tap(HouseAd.closeButton);
    }

    private void WinAMatch()
    {
        shell.OpenMatch();
        Controller.Vittoria(Giocatore.ROSSO);
    }
}
