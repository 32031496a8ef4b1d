using Corvane.Lumira.TapMatch;

/// <summary>Whole levels, played by a finger.</summary>
public sealed class TapMatchTests
{
    private const int Strangers = 2;

    private static LevelView View => LevelView.instance;

    private static Level Board => View.level!;

    private static string Score => Controller.Instance.scrittaPuntiSingle.Text;

    [Fact]
    public void TheFirstThreeAreTakenOneByOneAndLeaveTogether()
    {
        Open(levelNumber: 1);
        var count = Board.allTiles.Count;
        Assert.Equal(3, View.whitelistedTiles!.Count);
        foreach (var tile in View.whitelistedTiles)
        {
            Assert.Equal($"{count}", Score);
            Tap(tile);
        }

        Match.PlayUntil(() => Score == $"{count - 3}");
        Assert.Equal((count - 3, true), (Board.allTiles.Count, Board.stack.notYetUsed));
    }

    [Fact]
    public void WhoeverHasOnlyAMouseCanLeaveTheFirstLesson()
    {
        Open(levelNumber: 1);
        Assert.True(TutorialsView.instance!.IsPointing);
        Assert.True(Controller.Instance.UI_gruppoUscita.Active);
    }

    [Fact]
    public void ATileIsTakenWhereTheFingerLiftsFromIt()
    {
        Open(levelNumber: 3);
        var free = Board.accessibleTiles[0];
        var place = PlaceOf(free);
        Fingers.Press(1, place);
        Match.Play(0.1f);
        Fingers.Move(1, new Vector2(5, 5));
        Match.Play(0.1f);
        Fingers.Release(1);
        Match.Play(0.5f);
        Assert.Contains(free, Board.allTiles);

        Match.Tap(place);
        Assert.DoesNotContain(free, Board.allTiles);
    }

    [Fact]
    public void WhoeverClicksTwiceTakesOneTile()
    {
        Open(levelNumber: 30);
        var upper = Board.accessibleTiles.First(tile => tile.GetTilesBelow().Exists(below => below.x == tile.x && below.y == tile.y));
        var place = PlaceOf(upper);
        var count = Board.allTiles.Count;
        Match.Tap(place);
        Match.Tap(place);
        Assert.Equal(count - 1, Board.allTiles.Count);
        Match.Play(0.3f);
        Match.Tap(place);
        Assert.Equal(count - 2, Board.allTiles.Count);
    }

    [Fact]
    public void TheLastTilesStayWhereTheyAreWhenTheWindowChanges()
    {
        Open(levelNumber: 30);
        var window = Display.WindowSize;
        var size = View.Transform.LocalScale;
        foreach (var tile in Board.allTiles.Skip(2).ToList()) LevelStackController.instance!.PerformStacked(tile, triggeredByPower: true, duration: 0);
        Display.WindowSize = new Vector2(1920, 1080);
        Match.Play(0.1f);
        Display.WindowSize = window;
        Match.Play(0.1f);
        Assert.Equal(size, View.Transform.LocalScale);
    }

    [Fact]
    public void TwoFingersOnAPresentedPowerUseItOnce()
    {
        Open(levelNumber: 12);
        Tap(Board.accessibleTiles[0]);
        Match.PlayUntil(() => TutorialsView.instance!.IsPointing);
        Match.Play(1);
        var power = PowerView.FindByShortType("reshuffle");
        var place = Screen.PlaceOf(power.button.Owner)!.Value;
        foreach (var finger in new[] { 1, 2 }) Fingers.Press(finger, place);
        Match.Play(0.05f);
        foreach (var finger in new[] { 1, 2 }) Fingers.Release(finger);
        Match.Play(3);
        Assert.Equal(1, power.power.usedCount);
    }

    [Fact]
    public void WhoeverClicksAHelperTwiceUsesItOnceAndBeginsNoBreak()
    {
        Open(levelNumber: 30);
        var helper = PowerView.FindByShortType("complete");
        Assert.Equal(1, helper.power.amount);
        var place = Screen.PlaceOf(helper.button.Owner)!.Value;
        Match.Tap(place);
        Match.Tap(place);
        Match.Play(3);
        Assert.Equal((0, false), (helper.power.amount, Controller.Instance.controllerMenu.menuHouseAd.Owner.Active));
    }

    [Fact]
    public void ATileOfWhichNothingIsSeenIsNotDrawnUntilItIsFree()
    {
        Open(levelNumber: 30);
        Match.Play(2.5f);
        var hidden = Board.allTiles.First(tile => tile.isFullyCovered);
        var picture = View.FindTileView(hidden)!.Owner;
        Assert.False(picture.Active);

        foreach (var tile in Board.allTiles.Where(tile => tile.layer!.index > hidden.layer!.index)) tile.removed = true;
        Board.Validate();
        Match.Play(0.1f);
        Assert.True(picture.Active);
    }

    [Fact]
    public void AFingerMayMissATileALittle()
    {
        Open(levelNumber: 3);
        var handler = new GameLevelTouchHandler(View);
        var leftmost = Board.accessibleTiles.MinBy(tile => tile.x)!;
        Assert.Same(leftmost, handler.FindClosestAccessibleTile(leftmost.x - 0.25f, leftmost.y + 1));
        Assert.Null(handler.FindClosestAccessibleTile(leftmost.x - 0.6f, leftmost.y + 1));
    }

    [Fact]
    public void SevenStrangersEndTheLevelUntilThreeBecomeAlike()
    {
        Open(levelNumber: 3);
        Lose();
        Assert.Equal(Level.FinishReason.StackIsFull, Board.finishReason);

        TapMatchController.instance!.Continue();
        Match.PlayUntil(() => !Board.finished && !View.inputBlocked);
        Match.Play(2);
        Assert.Equal((LevelStack.SIZE + 1 - 3, 1, false), (Board.stack.entries.Count, Board.continuedCount, Board.finished));
    }

    [Fact]
    public void NobodyAnswersWhoStillTapsInALostLevel()
    {
        var question = LoseUntilAsked();
        foreach (var answer in question.GetAllInChildren<Button>(includeInactive: true)) Match.Tap(Screen.PlaceOf(answer.Owner)!.Value);
        Match.Play(0.5f);
        Assert.Equal((true, false), (question.Active, Controller.Instance.controllerMenu.menuHouseAd.Owner.Active));
    }

    [Fact]
    public void KeysCanLeaveALostLevelEvenTheFirst()
    {
        var question = LoseUntilAsked();
        Assert.True(TapMatchUser.instance.hasEverLost);
        Match.Play(1.5f);
        Assert.True(Hands.Playing, "Menus would get the keys, and know no buttons in the world.");
        foreach (var key in new[] { Key.S, Key.S, Key.Space })
        {
            Keyboard.Press(key);
            Match.Play(0.1f);
            Keyboard.Release(key);
            Match.Play(0.1f);
        }

        Match.PlayUntil(() => !question.Active);
        Assert.True(Board.finished);
    }

    [Fact]
    public void TheTutorialOfALostLevelPlaysItOnForNothing()
    {
        Open(levelNumber: 3);
        Lose();
        TapMatchController.instance!.gameOver.Close();
        var tutorial = TutorialsView.instance!.Owner.GetInChildren<FirstTimeLoseTutorialView>(includeInactive: true)!;
        TutorialsView.instance.RequestActivation(tutorial);
        Match.Play(1);
        tutorial.ContinuePressed();
        Match.PlayUntil(() => !Board.finished);
        Assert.Equal(1, Board.continuedCount);
    }

    [Fact]
    public void AClearedLevelIsFollowedByTheNext()
    {
        Open(levelNumber: 3);
        foreach (var triple in Board.allTiles.GroupBy(tile => tile.iconNumber).SelectMany(alike => alike.Chunk(3)).ToList()) Stack(triple);
        Match.Play(Clock.FrameLength);

        // Whoever leaves now, while the last toys hop off, has cleared it, too.
        Assert.Equal((false, 4), (Board.finished, TapMatchUser.instance.currentLevelNumberUncapped));
        Match.PlayUntil(() => Board.finished);
        Assert.Equal((Level.FinishReason.Success, 4), (Board.finishReason, TapMatchUser.instance.currentLevelNumberUncapped));
    }

    [Fact]
    public void TheTrainIsSeenInThePictureOfTheEnd()
    {
        Open(levelNumber: 3);
        Stack(Board.allTiles.GroupBy(tile => tile.iconNumber).SelectMany(alike => alike));
        Match.PlayUntil(() => Screen.Frame is not null);
        Match.Play(0.9f);
        Assert.True(TapMatchController.instance!.train.wagons[^1].Transform.Position.X > Camera.Main!.View.X);
    }

    [Fact]
    public void BackReturnsTheNewestTileThatHasLanded()
    {
        Open(levelNumber: 3);
        var tile = Board.accessibleTiles[0];
        var (x, y, layer) = (tile.x, tile.y, tile.layer);
        Assert.False(BackPowerController.instance!.PerformBack());
        Tap(tile);
        Assert.False(BackPowerController.instance.PerformBack());
        Match.PlayUntil(() => !tile.stacking);
        Assert.True(BackPowerController.instance.PerformBack());
        Match.PlayUntil(() => !tile.stacking);
        Assert.Equal((x, y, layer, true), (tile.x, tile.y, tile.layer, tile.isAccessible));
        Assert.True(Board.stack.notYetUsed);
    }

    [Fact]
    public void AHelperCanBeThereBeforeItsLevel()
    {
        Open(levelNumber: 3);
        var helper = PowerView.FindByShortType("reshuffle");
        helper.forceAvailable = true;
        helper.power.ResetToZero();
        helper.power.Increase(2);
        View.UsePower(helper);
        Assert.Equal(1, helper.power.amount);
    }

    [Fact]
    public void ATapThatIsWaitedForTakesNoTile()
    {
        Open(levelNumber: 3);
        var (place, count) = (PlaceOf(Board.accessibleTiles[0]), Board.allTiles.Count);
        var waiting = TutorialsView.instance!.Run(TutorialsView.instance.TapToContinueCo());
        Match.Play(0.5f);
        Assert.False(waiting.Finished);
        Match.Tap(place);
        Assert.Equal((true, count), (waiting.Finished, Board.allTiles.Count));
        Match.Tap(place);
        Assert.Equal(count - 1, Board.allTiles.Count);
    }

    private static void Open(int levelNumber)
    {
        Preferences.SetInt($"GameUser.{TapMatchUser.GAME_ID}.levelNumber", levelNumber);
        Match.Open<TapMatchController>(TapMatchUser.GAME_ID, cpu: true);
        Match.PlayUntil(() => View.level?.state == Level.State.Running && !View.inputBlocked);

        // The last tiles still fly in.
        Match.Play(0.5f);
    }

    /// <summary>Fills the tray, never with three alike.</summary>
    private static void Lose()
    {
        var strangers = Board.allTiles.GroupBy(tile => tile.iconNumber)
            .SelectMany(alike => alike.Take(Strangers - Board.stack.tiles.Count(tile => tile.iconNumber == alike.Key)));
        Stack(strangers.Take(LevelStack.SIZE - Board.stack.entries.Count));
        Match.PlayUntil(() => Board.finished);
    }

    /// <summary>Gives the question that then comes up.</summary>
    private static SceneObject LoseUntilAsked()
    {
        Open(levelNumber: 3);
        var question = TapMatchController.instance!.gameOver.Owner;
        Lose();
        Match.PlayUntil(() => question.Active);
        return question;
    }

    private static void Stack(IEnumerable<Tile> tiles)
    {
        foreach (var tile in tiles.ToList()) LevelStackController.instance!.PerformStacked(tile, triggeredByPower: false, duration: 0);
    }

    private static Vector2 PlaceOf(Tile tile) => Screen.PlaceOf(View.FindTileView(tile)!.Owner)!.Value;

    private static void Tap(Tile tile) => Match.Tap(PlaceOf(tile));
}
