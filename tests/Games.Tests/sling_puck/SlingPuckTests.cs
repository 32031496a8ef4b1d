using Corvane.NPlayers.SlingPuck;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class SlingPuckTests
{
    private SlingPuckController game = null!;

    [Fact]
    public void ASlungClockGoesThroughTheGapAndCountsForTheOtherSide()
    {
        Begin();
        var clock = Place(Player.RED, new Vector2(0, -2.2f));
        Pull(clock, new Vector2(0, -3.4f));
        PlayUntil(() => clock.currentBoardSide == Player.BLUE, atMost: 2);
        Assert.Equal((7, 5), (game.redScore, game.blueScore));
        Assert.Equal((7, 5), (LevelController.scores.Get(Player.RED), LevelController.scores.Get(Player.BLUE)));
    }

    [Fact]
    public void AFlickedClockBouncesOffTheGap()
    {
        Begin();
        var clock = Place(Player.RED, new Vector2(0, -1.8f));
        Fingers.Press(1, Pixel(clock.Transform.Position2D));
        Play(0.1f);
        for (var step = 1; step <= 6; step++)
        {
            Fingers.Move(1, Pixel(new Vector2(0, -1.8f + 0.18f * step)));
            Play(Clock.FrameLength);
        }

        Fingers.Release(1);
        Play(0.1f);
        Assert.True(clock.PieceVelocity.Y > 3);
        PlayUntil(() => game.barrier.xMarker!.Active, atMost: 1);
        Play(2);
        Assert.Equal(Player.RED, clock.currentBoardSide);
        Assert.False(game.barrier.xMarker!.Active);
    }

    [Fact]
    public void ATapMovesNoClock()
    {
        Begin();
        var clock = Place(Player.RED, new Vector2(1, -1.5f));
        Pull(clock, new Vector2(-1, -1.5f));
        clock.pieceRigidbody.Position = new Vector2(1, -1);
        Play(0.1f);
        var place = clock.Transform.Position;
        for (var taps = 0; taps < 5; taps++)
        {
            Fingers.Press(1, Pixel(place.ToVector2()));
            Play(Clock.FrameLength);
            Fingers.Release(1);
            Play(0.1f);
        }

        Assert.True(Vector3.Distance(place, clock.Transform.Position) < 0.05f);
    }

    [Theory]
    [InlineData(Player.RED, true)]
    [InlineData(Player.BLUE, false)]
    public void WhoeverOnlyTapsIsAskedToPullButNotTheComputersClocks(Player owner, bool isAsked)
    {
        Begin(cpu: true);
        Tap((owner == Player.RED ? game.redPieces : game.bluePieces)[0].Transform.Position);
        Assert.Equal(isAsked, Scenes.FindAll<TextRenderer>().Exists(static text => text.Text == "Pull!"));
    }

    [Fact]
    public void BothSidesDragAtOnceButEachOnlyOneClock()
    {
        Begin();
        var (red, second, blue) = (Place(Player.RED, new Vector2(-1, -1.5f)), Place(Player.RED, new Vector2(1, -1.5f)), Place(Player.BLUE, new Vector2(0, 1.5f)));
        Fingers.Press(1, Pixel(red.Transform.Position2D));
        Fingers.Press(2, Pixel(second.Transform.Position2D));
        Fingers.Press(3, Pixel(blue.Transform.Position2D));
        Play(0.1f);
        Assert.Equal((true, false, true), (red.IsSelected, second.IsSelected, blue.IsSelected));
    }

    [Fact]
    public void AFingerThatIsTakenAwayDropsItsClockAndFreesItsHalf()
    {
        Begin();
        var clock = Place(Player.RED, new Vector2(0, -2.2f));
        Fingers.Press(1, Pixel(clock.Transform.Position2D));
        Play(0.1f);
        Fingers.Move(1, Pixel(new Vector2(0, -3.4f)));
        Play(0.5f);
        Fingers.Release(1, canceled: true);
        Play(2);
        Assert.Equal((false, Player.RED), (clock.IsSelected, clock.currentBoardSide));
        Assert.InRange(clock.Transform.Position.Y, -2.7f, 0);
        Fingers.Press(2, Pixel(clock.Transform.Position2D));
        Play(0.1f);
        Assert.True(clock.IsSelected);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.35f)]
    [InlineData(1.2f)]
    public void ClocksInAStretchedBandArePushedOutWhenItIsLetGo(float aside)
    {
        Begin();
        var held = Place(Player.RED, new Vector2(0, -2.2f));
        Fingers.Press(1, Pixel(held.Transform.Position2D));
        Play(0.1f);
        Fingers.Move(1, Pixel(new Vector2(0, -3.4f)));
        Play(0.5f);

        // Others roll into it meanwhile.
        var others = new[] { Place(Player.RED, new Vector2(aside, -2.4f)), Place(Player.RED, new Vector2(-aside - 0.7f, -2.4f)) };
        foreach (var other in others) other.PieceVelocity = new Vector2(0, -6);
        Play(0.3f);
        Fingers.Release(1);
        Play(3);
        Assert.All(game.gamePieces, clock => Assert.InRange(MathF.Abs(clock.Transform.Position.Y), 0.3f, 2.7f));
    }

    [Fact]
    public void WhatRestsRestsAlsoInTheGap()
    {
        Begin();
        Place(Player.RED, new Vector2(0.05f, -0.1f));
        var places = game.gamePieces.ConvertAll(clock => clock.Transform.Position);
        Play(3);
        Assert.All(game.gamePieces.Zip(places), rest => Assert.True(Vector3.Distance(rest.First.Transform.Position, rest.Second) < 0.01f));
    }

    /// <summary>Its middle lies beyond the line already.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AClockThatRestsInTheGapIsTakenHomeFirst(bool hasKeys)
    {
        Begin();
        foreach (var other in game.redPieces.Skip(1)) other.pieceRigidbody.Position = new Vector2(other.Transform.Position.X, 0.65f);
        var clock = game.redPieces[0];
        clock.pieceRigidbody.Position = new Vector2(0, 0.15f);
        Play(0.1f);
        if (hasKeys) Keyboard.Press(Key.Space);
        else Fingers.Press(1, Pixel(new Vector2(0, -0.1f)));
        PlayUntil(() => clock.Transform.Position.Y < -0.45f, atMost: 1);
        Assert.Equal((true, Player.RED), (clock.IsSelected, clock.currentBoardSide));
        if (!hasKeys) Fingers.Move(1, Pixel(new Vector2(0, -3.4f)));
        Play(0.6f);
        Keyboard.Release(Key.Space);
        Fingers.Release(1);
        PlayUntil(() => game.victoryAchieved, atMost: 2);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AStruckClockFliesOffAndMayPassWhileTheOtherStops(bool isFirst)
    {
        Begin();
        var clocks = new[] { Place(Player.RED, new Vector2(0, -2.3f)), Place(Player.RED, new Vector2(1, -2.3f)) };
        var (shot, struck) = isFirst ? (clocks[0], clocks[1]) : (clocks[1], clocks[0]);
        shot.pieceRigidbody.Position = new Vector2(0, -2.3f);
        struck.pieceRigidbody.Position = new Vector2(0, -1.6f);
        Pull(shot, new Vector2(0, -3.4f));
        PlayUntil(() => struck.PieceSpeed > 3, atMost: 1);
        Play(0.05f);
        Assert.True(struck.PieceSpeed > 3 * shot.PieceSpeed);
        PlayUntil(() => struck.currentBoardSide == Player.BLUE, atMost: 2);
        Assert.Equal(Player.RED, shot.currentBoardSide);
        Assert.False(shot.IsShotBySling);
    }

    [Fact]
    public void WhoeverHasNoClockLeftWinsAndSleeps()
    {
        Begin();
        foreach (var clock in game.redPieces.Skip(1)) clock.pieceRigidbody.Position = new Vector2(clock.Transform.Position.X, 0.65f);
        Play(0.1f);
        Assert.False(game.victoryAchieved);
        Pull(Place(Player.RED, new Vector2(0, -2.2f)), new Vector2(0, -3.4f));
        PlayUntil(() => game.victoryAchieved, atMost: 2);
        Play(0.5f);
        Assert.Equal((12, 0, true), (game.redScore, game.blueScore, game.gameWon));
        Assert.Equal((Mood.Asleep, Mood.Awake), (game.RedSleeper.Figure.Eyes.Mood, game.BlueSleeper.Figure.Eyes.Mood));
        Assert.True(game.barrier.barrierDoors!.Active);
    }

    [Fact]
    public void TheComputerEmptiesItsHalfAgainstWhoeverSleeps()
    {
        Begin(cpu: true);
        PlayUntil(() => game.victoryAchieved, atMost: 60);
        Assert.Equal((0, 12), (game.redScore, game.blueScore));
    }

    [Fact]
    public void AKeyDrawsTheNearestClockIntoTheMiddleOfTheBandAndSlingsIt()
    {
        Begin();
        var clock = Place(Player.RED, new Vector2(0.5f, -2.3f));
        Keyboard.Press(Key.Space);
        Play(0.6f);
        Assert.True(clock.IsSelected);
        Keyboard.Release(Key.Space);
        PlayUntil(() => clock.currentBoardSide == Player.BLUE, atMost: 2);
    }

    [Fact]
    public void AKeyThatIsHeldSinceTheCountdownSlingsAClock()
    {
        game = Open<SlingPuckController>("48_SLINGPUCK", cpu: false);
        PlayUntil(() => game.gameInput.inputIsReady);
        Play(1.5f);
        Keyboard.Press(Key.Space);
        PlayUntil(() => game.canTap);
        Play(0.6f);
        Keyboard.Release(Key.Space);
        PlayUntil(() => game.redPieces.Exists(clock => clock.PieceVelocity.Y > 3), atMost: 0.3f);
    }

    [Fact]
    public void TheDirectionKeysShiftTheClockInTheBand()
    {
        Begin();
        var clock = Place(Player.RED, new Vector2(0.5f, -2.3f));
        Keyboard.Press(Key.Space);
        Play(0.1f);
        Keyboard.Press(Key.D);
        PlayUntil(() => clock.Transform.Position.X > 1, atMost: 1);
        Keyboard.Release(Key.D);
        Play(0.5f);
        Assert.InRange(clock.Transform.Position.X, 1, 1.5f);
    }

    private static Vector2 Pixel(Vector2 place) => Camera.Main!.WorldToScreen(place.ToVector3());

    /// <summary>All clocks lie in rows beside the screen, so that there is room.</summary>
    private void Begin(bool cpu = false)
    {
        game = Open<SlingPuckController>("48_SLINGPUCK", cpu);
        PlayUntil(() => game.canTap);
        if (cpu) return;
        foreach (var (clocks, side) in new[] { (game.redPieces, -1), (game.bluePieces, 1) })
        {
            for (var i = 0; i < clocks.Count; i++)
            {
                clocks[i].pieceRigidbody.Position = new Vector2(i < 4 ? -2.25f : 2.25f, side * (0.7f + 0.62f * (i % 4)));
            }
        }

        Play(0.1f);
    }

    /// <summary>Takes a clock out of its row.</summary>
    private SlingPuckPiece Place(Player player, Vector2 place)
    {
        var clock = (player == Player.RED ? game.redPieces : game.bluePieces).First(clock => MathF.Abs(clock.Transform.Position.X) > 2.2f);
        clock.pieceRigidbody.Position = place;
        return clock;
    }

    private void Pull(SlingPuckPiece clock, Vector2 to)
    {
        Fingers.Press(1, Pixel(clock.Transform.Position2D));
        Play(0.1f);
        Fingers.Move(1, Pixel(to));
        Play(0.6f);
        Fingers.Release(1);
        Play(0.05f);
    }
}
