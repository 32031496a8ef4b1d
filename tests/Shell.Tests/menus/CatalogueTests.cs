public sealed class CatalogueTests
{
    private readonly StartedShell shell = new();

    private static IEnumerable<string> Shown =>
        StartedShell.Controller.gameButtonsContainer.Transform.Children.Select(tile => tile.Owner.Name[^1..]);

    private static GamesListScroll List => Scenes.Find<GamesListScroll>()!;

    private static SceneObject TileInView => StartedShell.Controller.gameButtonsContainer.Transform.Children
        .First(tile => tile.Position2D.Y < 0.75f * Screen.Height).Owner;

    [Fact]
    public void GamesForTwoComeFirstAndThoseInTheListBeforeOthers()
    {
        var ids = Catalogue.All.Select(gioco => gioco.id).ToList();
        Assert.Equal(("101_A", "102_B"), (ids[0], ids[1]));
        Assert.Equal([TestGames.FirstAlone, TestGames.Alone], ids[^2..]);
    }

    [Theory]
    [InlineData("", "ABCDEFG")]
    [InlineData("101_A 102_B 103_C", "CBADEFG")]
    [InlineData("104_D", "DABCEFG")]
    [InlineData("105_E gone 110_Alone", "EABCDFG")]
    public void TheNewestStarStandsOnTop(string starred, string shown)
    {
        StartedShell.Controller.gameButtonsContainer.UpdateFavoriteGames(["107_G", "101_A"]);
        StartedShell.Controller.gameButtonsContainer.UpdateFavoriteGames(starred.Split(' '));
        Assert.Equal(shown, string.Concat(Shown)[..7]);
    }

    [Theory]
    [InlineData(720, 1280, 3)]
    [InlineData(600, 1400, 3)]
    [InlineData(800, 1000, 4)]
    [InlineData(1920, 1080, 9)]
    public void TheWindowIsFullOfGames(int width, int height, int columns)
    {
        Display.WindowSize = new Vector2(width, height);
        shell.Play(0.1f);
        var tiles = StartedShell.Controller.gameButtonsContainer.Transform.Children;
        var firstRow = tiles.TakeWhile(tile => tile.Position2D.Y > tiles[0].Position2D.Y - 1).ToList();
        Assert.Equal(columns, firstRow.Count);

        var (window, list) = (Screen.Window, List.scrollRect.Rect());
        Assert.Equal(window.Y, list.Position2D.Y - list.Size.Y / 2, 0.5f);
        Assert.InRange(window.Right - firstRow[^1].Position2D.X, GameTile.Width / 2, 1.7f * GameTile.Width);
    }

    [Fact]
    public void ACalmTapOpensTheGame()
    {
        shell.Tap(TileInView);
        Assert.Equal(StartedShell.Menus.menuGiocoSelezionato, StartedShell.Menus.menuAperto);
    }

    [Fact]
    public void AFingerThatStopsTheFlungListOpensNothing()
    {
        Fling();
        Assert.True(List.scrollRect.Velocity.Length() > 200);
        shell.Tap(TileInView);
        Assert.Null(StartedShell.Menus.menuAperto);

        shell.Tap(TileInView);
        Assert.NotNull(StartedShell.Menus.menuAperto);
    }

    [Fact]
    public void AFingerThatStopsTheWayToTheGamesForOneOpensNothing()
    {
        List.ScrollToSinglePlayer();
        shell.Play(0.1f);
        var stoppedAt = List.scrollRect.NormalizedPosition.Y;
        shell.Tap(TileInView);
        Assert.Null(StartedShell.Menus.menuAperto);
        Assert.Equal(stoppedAt, List.scrollRect.NormalizedPosition.Y, 0.1f);

        List.ScrollToSinglePlayer();
        shell.Play(1);
        var heading = List.singlePlayerScrollTarget;
        Assert.True(List.scrollRect.Rect().ContainsScreenPoint(heading.Position2D));
    }

    [Fact]
    public void KeysBeginWithTheFirstGameInView()
    {
        Confirm();
        Assert.Equal("101_A", StartedShell.Controller.giocoSelezionato.id);
        shell.Play(1);
        StartedShell.Menus.menuAperto!.Chiudi();
        shell.Play(1);

        Fingers.Press(Fingers.Mouse, Vector2.Zero);
        shell.Play(0.1f);
        Fingers.Release(Fingers.Mouse);
        List.ScrollToSinglePlayer();
        shell.Play(1);
        var firstInView = StartedShell.Controller.gameButtonsContainer.Transform.Children
            .First(tile => List.scrollRect.Rect().ContainsScreenPoint(tile.Position2D + new Vector2(0, GameTile.Height / 2)));
        Confirm();
        Assert.NotEqual("101_A", firstInView.Owner.Name);
        Assert.Equal(firstInView.Owner.Name, StartedShell.Controller.giocoSelezionato.id);
    }

    [Fact]
    public void KeysThatLedToTheGamesForOneGoOnThere()
    {
        UserInterface.MoveFocus(List.Owner.GetAllInChildren<Button>().First(button => button.GetInChildren<Label>()?.Text == "For one"));
        Confirm();
        Confirm();
        Assert.Equal(TestGames.FirstAlone, StartedShell.Controller.giocoSelezionato.id);
    }

    [Fact]
    public void HomeLeadsToAGame()
    {
        Display.WindowSize = new Vector2(1920, 1080);
        shell.Play(0.1f);
        var tiles = StartedShell.Controller.gameButtonsContainer.Transform.Children;
        UserInterface.MoveFocus(tiles[^1].Owner.Get<Button>()!);
        UserInterface.Press(MenuKey.Home);
        shell.Play(1);
        Assert.Equal(tiles[0].Position2D.Y, UserInterface.ChosenByKeys!.Transform.Position2D.Y);
    }

    private void Confirm()
    {
        UserInterface.Press(MenuKey.Confirm);
        shell.Play(0.1f);
    }

    private void Fling()
    {
        var finger = new Vector2(360, 300);
        Fingers.Press(Fingers.Mouse, finger);
        for (var i = 0; i < 6; i++)
        {
            shell.Play(Clock.FrameLength);
            Fingers.Move(Fingers.Mouse, finger += new Vector2(0, 40));
        }

        shell.Play(Clock.FrameLength);
        Fingers.Release(Fingers.Mouse);
        shell.Play(2 * Clock.FrameLength);
    }
}
