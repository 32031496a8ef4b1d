public sealed class HandTests
{
    private readonly TestWorld world = new();
    private readonly SceneObject game = new("game");

    [Fact]
    public void KeysThatFailStopNoOthersAndWaitForTheirGame()
    {
        game.Add<HopKeys>(hop => hop.Choices = () => throw new InvalidOperationException("A choice that fails stops nothing else."));
        game.Add<TapKey>(key => key.Point = new Vector2(1, 1));
        Keyboard.Press(Key.Space);
        world.PlayFrames(1);
        Assert.Empty(Fingers.Touches);
        world.PlayFrames(1);
        Assert.Single(Fingers.Touches);
    }

    [Fact]
    public void BothHandsHoldTheirSticksAtOnce()
    {
        game.Add<StickKeys>(stick => (stick.Side, stick.Point, stick.Reach) = (Side.Red, new Vector2(100, 100), 50));
        game.Add<StickKeys>(stick => (stick.Side, stick.Point, stick.Reach) = (Side.Blue, new Vector2(600, 1200), 50));
        world.PlayFrames(1);
        Keyboard.Press(Key.W);
        Keyboard.Press(Key.Right);
        world.PlayFrames(1);
        Assert.True(Fingers.Touches[0].Position.Y > 100 && Fingers.Touches[1].Position.X > 600, "They steer in the next frame only.");
        Assert.NotEqual(Fingers.Touches[0].FingerId, Fingers.Touches[1].FingerId);

        world.Play(0.2f);
        Assert.Equal([new Vector2(100, 150), new Vector2(650, 1200)], Fingers.Touches.Select(touch => touch.Position));

        Keyboard.Release(Key.W);
        world.PlayFrames(1);
        Assert.Equal([TouchPhase.Ended, TouchPhase.Stationary], Fingers.Touches.Select(touch => touch.Phase));
    }

    /// <summary>A slow screen lets hands act only in every so many frames.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(6)]
    public void WhoPressesInTheSameFrameAsTheOtherSideIsFirstHalfOfTheTime(int framesPerPicture)
    {
        foreach (var side in Enum.GetValues<Side>()) game.Add<TapKey>(key => (key.Side, key.Point) = (side, new Vector2((int)side)));
        world.PlayFrames(1);
        var redFirst = 0;
        for (var tie = 0; tie < 100; tie++)
        {
            Keyboard.Press(Key.Space);
            Keyboard.Press(Key.Enter);
            world.PlayFrames(framesPerPicture);
            redFirst += Fingers.Touches[0].Position == Vector2.Zero ? 1 : 0;
            Keyboard.Release(Key.Space);
            Keyboard.Release(Key.Enter);
            world.PlayFrames(framesPerPicture);
        }

        Assert.InRange(redFirst, 40, 60);
    }

    [Fact]
    public void WhoeverLeavesTheWindowLetsGoOfNothing()
    {
        game.Add<TapKey>();
        world.PlayFrames(1);
        Keyboard.Press(Key.Space);
        world.PlayFrames(2);

        // The system lets all keys go before it says that the window has lost them.
        Keyboard.Release(Key.Space);
        Devices.AreAttended = false;
        world.PlayFrames(1);
        Assert.Equal(TouchPhase.Canceled, Assert.Single(Fingers.Touches).Phase);
    }

    [Fact]
    public void AgainstTheComputerEitherHandPlaysRed()
    {
        game.Add<TapKey>(key => (key.Side, key.Point) = (Side.Red, new Vector2(1, 1)));
        game.Add<TapKey>(key => (key.Side, key.Point) = (Side.Blue, new Vector2(2, 2)));
        world.PlayFrames(1);
        Keyboard.Press(Key.Enter);
        world.PlayFrames(1);
        Assert.Equal(new Vector2(2, 2), Assert.Single(Fingers.Touches).Position);
        Keyboard.Release(Key.Enter);
        world.PlayFrames(2);

        Hands.OnePlayer = true;
        Keyboard.Press(Key.Enter);
        world.PlayFrames(1);
        Assert.Equal(new Vector2(1, 1), Assert.Single(Fingers.Touches).Position);
    }

    [Fact]
    public void AKeyWithAWayToGoTouchesLaterEvenWhenItWasLetGo()
    {
        game.Add<TapKey>(key => key.Way = 0.09f);
        world.PlayFrames(1);
        Keyboard.Press(Key.Space);
        world.PlayFrames(2);
        Keyboard.Release(Key.Space);
        world.PlayFrames(3);
        Assert.Empty(Fingers.Touches);
        world.PlayFrames(2);
        Assert.Equal(TouchPhase.Began, Assert.Single(Fingers.Touches).Phase);
        world.PlayFrames(1);
        Assert.Equal(TouchPhase.Ended, Assert.Single(Fingers.Touches).Phase);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void EveryTapOfAHammeredKeyCountsHoweverSlowlyTheScreenFollows(int framesPerPicture)
    {
        game.Add<TapKey>(key => key.Point = new Vector2(1, 1));
        world.PlayFrames(1);
        var taps = 0;
        var events = new Queue<Action>();
        for (var frame = 0; frame < 600; frame++)
        {
            // Some seven times a second, down for half of the time.
            if (frame % 8 == 0) events.Enqueue(static () => Keyboard.Press(Key.Space));
            if (frame % 8 == 4) events.Enqueue(static () => Keyboard.Release(Key.Space));
            if (frame % framesPerPicture == framesPerPicture - 1)
            {
                while (events.TryDequeue(out var act)) act();
            }

            world.PlayFrames(1);
            taps += Fingers.Touches.Count(static touch => touch.Phase == TouchPhase.Began);
        }

        Assert.InRange(taps, 74, 75);
    }

    /// <summary>A mouse that bumps into the keyboard stays with whoever has it.</summary>
    [Fact]
    public void AKeyThatDoesNothingHereGivesNoMouseAway()
    {
        foreach (var side in Enum.GetValues<Side>()) game.Add<TapKey>(key => key.Side = side);
        world.PlayFrames(1);
        Click(Screen.MiddleOf(Side.Blue));
        Hit(Key.Space);
        Hit(Key.Left);
        Assert.Equal(Side.Blue, Click(Screen.MiddleOf(Side.Red)));

        void Hit(Key key)
        {
            Keyboard.Press(key);
            world.PlayFrames(3);
            Keyboard.Release(key);
            world.PlayFrames(3);
        }

        Side Click(Vector2 place)
        {
            Fingers.Press(Fingers.Mouse, place);
            world.PlayFrames(1);
            var owner = Assert.Single(Fingers.Touches).Side;
            Fingers.Release(Fingers.Mouse);
            world.PlayFrames(3);
            return owner;
        }
    }

    [Fact]
    public void AQuestionOverAMatchGetsTheKeysOnceTheHandsHaveCalmedDown()
    {
        game.Add<TapKey>();
        var canvas = UiObject.Create("canvas");
        canvas.Add<Canvas>();
        world.Play(1);
        var question = canvas.AddShade().Owner;
        world.Play(0.3f);
        Assert.True(Hands.Playing);
        world.Play(0.3f);
        Assert.False(Hands.Playing);
        question.Active = false;
        Assert.True(Hands.Playing);
    }

    [Fact]
    public void WhoeverIsNotInTurnHasNoFinger()
    {
        game.Add<TapKey>();
        game.Add<TapKey>(key => key.Side = Side.Blue);
        Keyboard.Press(Key.Space);
        Keyboard.Press(Key.Enter);
        world.PlayFrames(2);
        Hands.InTurn = Side.Blue;
        world.PlayFrames(1);
        Assert.Equal([TouchPhase.Canceled, TouchPhase.Ended], Fingers.Touches.Select(touch => touch.Phase));

        // Blue's key was still down from before.
        world.PlayFrames(5);
        Assert.Empty(Fingers.Touches);
        Keyboard.Release(Key.Enter);
        Keyboard.Press(Key.Enter);
        world.PlayFrames(2);
        Assert.Single(Fingers.Touches);

        Hands.InTurn = null;
        Keyboard.Press(Key.Space);
        world.PlayFrames(1);
        Assert.Equal(2, Fingers.Touches.Count);
    }

    [Fact]
    public void TheFingerGoesToTheMiddleOfAnElementThatHangsOnItsCorner()
    {
        var canvas = UiObject.Create("Canvas");
        canvas.Add<Canvas>();
        var button = UiObject.Create("Button", canvas);
        button.Rect().Pivot = Vector2.Zero;
        game.Add<TapKey>(key => key.Target = button);
        world.PlayFrames(1);
        Keyboard.Press(Key.Space);
        world.PlayFrames(1);
        Assert.Equal(Screen.Size / 2 + new Vector2(50, 50), Fingers.Touches[0].Position);
    }

    [Fact]
    public void AHandThatIsSwitchedOffTakesItsFingerAway()
    {
        var key = game.Add<TapKey>();
        Keyboard.Press(Key.Space);
        world.PlayFrames(2);
        key.Enabled = false;
        world.PlayFrames(1);
        Assert.Equal(TouchPhase.Canceled, Assert.Single(Fingers.Touches).Phase);
        Assert.False(Hands.Playing);
    }
}
