using Corvane.NPlayers.Darts;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class DartsTests
{
    private ControllerDarts game = null!;

    [Theory]
    [InlineData(0, 0, 50)]
    [InlineData(0.15f, 0, 25)]
    [InlineData(0, 0.4f, 12)]
    [InlineData(0, 0.6f, 36)]
    [InlineData(0, 0.9f, 24)]
    [InlineData(0.6f, 0, 15)]
    [InlineData(-0.2f, 0.4f, 6)]
    [InlineData(0, -0.6f, 27)]
    [InlineData(0.8f, 0.8f, 0)]
    public void EachPlaceHasItsScore(float x, float y, int score) => Assert.Equal(score, DartsTarget.GetScore(new Vector2(x, y)));

    [Fact]
    public void EachWinningFieldIsWorthWhatItIsShownFor()
    {
        foreach (var score in DartsTarget.Scores)
        {
            Assert.NotEmpty(DartsTarget.GetPlaces(score));
            Assert.All(DartsTarget.GetPlaces(score), place => Assert.Equal(score, DartsTarget.GetScore(place)));
        }
    }

    [Fact]
    public void ADartThatIsTooMuchDoesNotCountAndExactlyZeroWins()
    {
        Begin(cpu: false);
        var player = game._currentPlayer;
        LevelController.gameView.UpdateScore(player, 25);
        LevelController.gameView.UpdateScore(PlayerMethods.Invert(player), 25);
        Throw(0, 0);
        Assert.Equal(25, game.GetPlayerScore(player));
        PlayUntil(() => game.canTap);
        Assert.Equal(PlayerMethods.Invert(player), game._currentPlayer);
        Throw(0, 0.9f);
        PlayUntil(() => game.canTap);
        Throw(0, 0.6f);
        PlayUntil(() => game.canTap);
        Throw(0.2f, -0.35f);
        Assert.True(game.gameWon);
        Assert.Equal(player.Side.Other, Controller.Instance.Winner?.Side);
    }

    [Fact]
    public void ACloserLookStopsTheLinesUntilAnyPressEndsIt()
    {
        Begin(cpu: false);
        Tap(Screen.PlaceOf(game._zoomInButton.Owner)!.Value);
        var value = game._horizontalSlider.Value;
        Play(0.5f);
        Assert.Equal(value, game._horizontalSlider.Value);
        Tap(Screen.MiddleOf(Side.Red));
        Play(0.5f);
        Assert.Equal((true, false), (game._horizontalSlider.IsPlaying, game._verticalSlider.IsPlaying));
        Tap(Screen.MiddleOf(Side.Red));
        PlayUntil(() => game._verticalSlider.IsPlaying, 1);
    }

    [Fact]
    public void TheKiwiThatWaitsIsSeenInEveryWindow()
    {
        Begin(cpu: false);
        var kiwi = Scenes.FindAll<Dart>().Single().Figure;
        foreach (var window in new[] { new Vector2(1920, 1080), new Vector2(1280, 1024), new Vector2(1000), new Vector2(800, 1200) })
        {
            Display.WindowSize = window;
            Play(0.1f);
            var place = kiwi.Body.Bounds;
            foreach (var aside in new[] { -0.4f, 0.4f })
            {
                var edge = Camera.Main!.WorldToScreen(new Vector3(place.Center.X + aside * place.Width, place.Center.Y, 0));
                Assert.True(Screen.Window.Contains(edge), $"It is outside a window of {window}.");
            }
        }
    }

    [Fact]
    public void TheComputerCountsDownToZeroByItself()
    {
        Begin(cpu: true);
        while (!game.gameWon)
        {
            PlayUntil(() => game.canTap || game.gameWon);
            if (!game.gameWon) Throw(0.99f, 0.99f);
        }

        Assert.Equal((0, Giocatore.BLU), (game.GetPlayerScore(Player.BLUE), Controller.Instance.Winner));

        // The further it leads, the worse it aims.
        Assert.Equal(game.difficultyInvervalMedium.Y, game.difficultyCalculated, 0.001f);
    }

    private void Begin(bool cpu)
    {
        game = Open<ControllerDarts>("46_DARTS", cpu);
        PlayUntil(() => game.canTap);
    }

    private void Throw(float x, float y)
    {
        game._horizontalSlider.Value = x;
        game.OnInputDirection(game._currentPlayer);
        PlayUntil(() => game._verticalSlider.IsPlaying);
        game._verticalSlider.Value = y;
        game.OnInputDirection(game._currentPlayer);
        Play(1.5f);
    }
}
