public sealed class OtherGamesTests
{
    private const string Games = "Night Chess=https://chess.test/?from=wide; Word Tower=https://tower.test/";

    [Theory]
    [InlineData(Games, 4, "")]
    [InlineData(Games, 5, "https://tower.test/")]
    [InlineData(Games, 10, "https://chess.test/?from=wide")]
    [InlineData("", 5, "")]
    public void EveryFifthStartTellsOfAnotherGame(string games, int start, string address)
    {
        ServiceAddresses.OtherGames = games;
        var shell = new StartedShell();
        StartedShell.Controller.crossPromotion!.MostraAppCrossPromotion(start);
        shell.Play(0.5f);
        var popup = StartedShell.Menus.menuAperto;
        Assert.Equal(address.Length > 0, popup is MenuOtherGame);
        if (popup is null) return;

        Press(shell, "See it");
        Assert.Equal([address], shell.Desktop.Opened);
        shell.GoBack();
        Assert.False(popup.Owner.Active);
    }

    [Fact]
    public void TheListOfOtherGamesOpensTheirPages()
    {
        ServiceAddresses.OtherGames = Games;
        var shell = new StartedShell();
        StartedShell.Controller.MostraMoreGames();
        shell.Play(0.5f);
        Press(shell, "Night Chess");
        Press(shell, "Close");
        Assert.Equal(["https://chess.test/?from=wide"], shell.Desktop.Opened);
        Assert.False(MoreGames.IsAttivo());
    }

    private static void Press(StartedShell shell, string text) =>
        shell.Tap(Scenes.FindAll<Button>().Last(button => button.GetInChildren<Label>()?.Text == text).Owner);
}
