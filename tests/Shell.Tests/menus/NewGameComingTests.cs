public sealed class NewGameComingTests
{
    private readonly StartedShell shell;
    private readonly NewGameComing card;

    public NewGameComingTests()
    {
        ServiceAddresses.Downloads = "https://counts.test/";
        shell = new StartedShell();
        card = Scenes.Find<NewGameComing>(includeInactive: true)!;
    }

    [Theory]
    [InlineData("500000", "1000000", true, 0.5f)]
    [InlineData("500000", "0", true, 0.25f)]
    [InlineData("500000", "soon", true, 0.25f)]
    [InlineData("3000000", "1000000", false, 1)]
    public void TheBarShowsHowManyAreMissing(string downloads, string needed, bool showsBar, float share)
    {
        card.ValoreDownloadNecessariScaricato(needed);
        card.CalcolaDownload(downloads);
        Assert.Equal((showsBar, !showsBar), (card.blocco_barraDownload.Active, card.blocco_gameInDevelopment.Active));
        Assert.Equal(share, card.sliderBarraDownload.Value);

        card.CalcolaDownload("no number");
        Assert.Equal(showsBar, card.blocco_barraDownload.Active);
    }
}
