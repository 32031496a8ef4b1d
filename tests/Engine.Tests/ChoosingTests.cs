/// <summary>Hands that go from one thing to the next, and what they do there.</summary>
public sealed class ChoosingTests
{
    private static readonly Key[] Directions = [Key.W, Key.A, Key.S, Key.D];

    private readonly TestWorld world = new();
    private readonly SceneObject game = new("game");
    private readonly List<SceneObject> choices = [];

    public ChoosingTests() => game.Add<Camera>();

    [Fact]
    public void TheActionKeyTakesWhatTheGloveHoppedTo()
    {
        Offer((-1, 0), (0, 0), (2, 0), (2, 1));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.Target) = (() => choices, choices[1]));
        world.PlayFrames(1);
        Hit(Key.Space);
        Assert.Empty(Fingers.Touches);
        Hit(Key.D);
        Keyboard.Press(Key.Space);
        world.PlayFrames(1);
        Assert.Equal((TouchPhase.Began, Pixel(choices[2])), (Fingers.Touches[0].Phase, Fingers.Touches[0].Position));

        // Held, it takes the thing along.
        Hit(Key.W);
        Assert.Equal(Pixel(choices[3]), Fingers.Touches[0].Position);
        Keyboard.Release(Key.Space);
        world.PlayFrames(1);
        Assert.Equal(TouchPhase.Ended, Fingers.Touches[0].Phase);

        // What has gone cannot be chosen; held keys hop on and on.
        choices.RemoveAt(3);
        world.PlayFrames(1);
        Assert.Equal(choices[2], hand.Choice);
        Keyboard.Press(Key.A);
        world.Play(1);
        Assert.Equal(choices[0], hand.Choice);
    }

    [Fact]
    public void WhatAQuickHandDoesBetweenTwoPicturesKeepsItsOrder()
    {
        Offer((-1, 0), (0, 0), (1, 0));
        game.Add<HopKeys>(hop => (hop.Choices, hop.Target) = (() => choices, choices[0]));
        world.PlayFrames(2);
        foreach (var key in new[] { Key.D, Key.D, Key.Space })
        {
            Keyboard.Press(key);
            Keyboard.Release(key);
        }

        world.PlayFrames(4);
        Assert.Equal(Pixel(choices[2]), Assert.Single(Fingers.Touches).Position);
    }

    [Fact]
    public void WhoeverPlaysAloneWithTheMouseNeedsNoGlove()
    {
        Hands.OnePlayer = true;
        Offer((0, 0), (1, 0));
        game.Add<HopKeys>(hop => hop.Choices = () => choices);
        world.PlayFrames(2);
        Intermission.IsOn = true;
        Click(new Vector2(100, 200));
        Intermission.IsOn = false;
        world.PlayFrames(1);
        Assert.True(IsGloveSeen(), "Whoever clicks to come back from a pause goes on with their keys.");
        Click(new Vector2(100, 200));
        Assert.False(IsGloveSeen());

        // Back at the keys, the first one shows it, and the next one acts.
        Hit(Key.Space);
        Assert.True(IsGloveSeen());
        Assert.Empty(Fingers.Touches);
        Keyboard.Press(Key.Space);
        world.PlayFrames(1);
        Assert.Single(Fingers.Touches);
        Keyboard.Release(Key.Space);

        // Where only one thing can be meant, there is nothing to be shown.
        Click(new Vector2(100, 200));
        Assert.False(IsGloveSeen());
        choices.RemoveAt(1);
        Keyboard.Press(Key.Space);
        world.PlayFrames(1);
        Assert.Single(Fingers.Touches);
    }

    [Fact]
    public void ARivalWhoWaitsWithTheMouseDisturbsNoGlove()
    {
        Offer((-1, 0), (0, 0), (1, 0), (2, 0));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.Target) = (() => choices, choices[0]));
        Hands.InTurn = Side.Red;
        world.PlayFrames(2);
        foreach (var choice in choices.Skip(1))
        {
            Click(Pixel(choices[0]));
            Hit(Key.D);
            Assert.Equal(choice, hand.Choice);
        }

        Click(Pixel(choices[0]));
        Keyboard.Press(Key.Space);
        world.PlayFrames(1);
        Assert.Equal(Pixel(choices[3]), Assert.Single(Fingers.Touches).Position);
    }

    [Fact]
    public void WhoeverMakesAWholeTurnWithTheMouseNeedsNoGloveInTheNextOne()
    {
        Offer((0, 0), (1, 0));
        game.Add<HopKeys>(hop => hop.Choices = () => choices);
        Assert.True(IsGloveSeenAfterATurn(() => Hit(Key.D)));
        Assert.False(IsGloveSeenAfterATurn(() => Click(Pixel(choices[0]))));
        Assert.True(IsGloveSeenAfterATurn(() => Hit(Key.D)));

        bool IsGloveSeenAfterATurn(Action play)
        {
            Hands.InTurn = Side.Red;
            world.PlayFrames(2);
            play();
            Hands.InTurn = Side.Blue;
            Hands.InTurn = Side.Red;
            world.PlayFrames(2);
            return IsGloveSeen();
        }
    }

    [Fact]
    public void AClickTakesFromARivalsKeysOnlyWhatItHits()
    {
        Offer((0, 0));
        game.Add<PullKeys>(pull => pull.Target = choices[0]);
        Hands.InTurn = Side.Red;
        world.PlayFrames(1);
        Hit(Key.A);
        Click(Pixel(choices[0]) + new Vector2(0, 300));
        Assert.Single(Fingers.Touches);
        Fingers.Press(Fingers.RightButton, Pixel(choices[0]));
        world.PlayFrames(2);
        Assert.Single(Fingers.Touches);
        Click(Pixel(choices[0]));
        Assert.Empty(Fingers.Touches);
    }

    [Fact]
    public void AnActionKeyThatIsHeldSinceBeforeTheTurnLetsGoOfWhatADirectionPulls()
    {
        Offer((0, 0));
        game.Add<PullKeys>(pull => pull.Target = choices[0]);
        HoldSinceBeforeTheTurn(Key.Space);
        Assert.Empty(Fingers.Touches);
        Keyboard.Press(Key.S);
        world.Play(0.3f);
        Assert.Single(Fingers.Touches);
        Keyboard.Release(Key.Space);
        world.PlayFrames(1);
        Assert.Equal(TouchPhase.Ended, Fingers.Touches[0].Phase);
    }

    [Fact]
    public void ADirectionThatIsHeldSinceBeforeTheTurnLeadsNothingAway()
    {
        Offer((0, 0), (1, 0));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.Target) = (() => choices, choices[0]));
        HoldSinceBeforeTheTurn(Key.D);
        Keyboard.Press(Key.Space);
        world.PlayFrames(5);
        Assert.Equal(choices[0], hand.Choice);
        Assert.Equal(Pixel(choices[0]), Assert.Single(Fingers.Touches).Position);
    }

    [Fact]
    public void AnActionKeyThatIsHeldSinceBeforeTheTurnChoosesNothingWhileADirectionLeadsTheGlove()
    {
        Offer((0, 0), (1, 0));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.Target) = (() => choices, choices[0]));
        HoldSinceBeforeTheTurn(Key.Space);
        Keyboard.Press(Key.D);
        world.PlayFrames(3);
        Keyboard.Release(Key.Space);
        world.PlayFrames(3);
        Assert.Equal(choices[1], hand.Choice);
        Assert.Empty(Fingers.Touches);
    }

    /// <summary>Else it would stay in the way of what is thrown.</summary>
    [Fact]
    public void AClickOnWhatAGlovePointsAtPutsThatDown()
    {
        Offer((0, 0));
        game.Add<PointerKeys>(hand => hand.Target = choices[0]);
        Hands.InTurn = Side.Red;
        world.PlayFrames(2);
        Assert.True(IsGloveSeen());
        Click(Pixel(choices[0]));
        Assert.False(IsGloveSeen());
    }

    [Fact]
    public void WhatAFingerSteersFromAnywhereItTakesOverFromAnywhere()
    {
        game.Add<HoldKeys>(hold => hold.Point = new Vector2(300, 300));
        Hands.InTurn = Side.Red;
        world.PlayFrames(1);
        Hit(Key.A);
        Assert.Single(Fingers.Touches);
        Click(new Vector2(300, 900));
        Assert.Empty(Fingers.Touches);
    }

    /// <summary>Also for somebody who uses the keys, too.</summary>
    [Fact]
    public void TheMouseBelongsToWhoeversTurnItIsOnAllOfTheScreen()
    {
        foreach (var side in new[] { Side.Red, Side.Blue, Side.Red, Side.Blue })
        {
            Hands.InTurn = side;
            Hit(Hands.KeyOf(side, HandKey.Action));
            Fingers.Press(Fingers.Mouse, Screen.MiddleOf(1 - side));
            world.PlayFrames(1);
            Assert.Equal(side, Assert.Single(Fingers.Touches).Side);
            Fingers.Release(Fingers.Mouse);
            world.PlayFrames(2);
        }
    }

    /// <summary>A key that was hit by accident holds the bow.</summary>
    [Theory]
    [InlineData(true, true)]
    [InlineData(false, false)]
    public void WhereNobodyWaitsAClickAnywhereTakesOver(bool onePlayer, bool hasTurns)
    {
        Hands.OnePlayer = onePlayer;
        if (hasTurns) Hands.InTurn = Side.Red;
        game.Add<HoldKeys>(hold => hold.Point = new Vector2(300, 300));
        world.PlayFrames(1);
        Hit(Key.A);
        Assert.Single(Fingers.Touches);
        Click(new Vector2(300, 600));
        Assert.Empty(Fingers.Touches);
    }

    [Fact]
    public void AGloveThatCouldBeTakenForTheAnswerComesWithADirection()
    {
        Offer((0, 0), (1, 0));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.WaitsForDirection) = (() => choices, true));
        world.PlayFrames(2);
        Hit(Key.Space);
        Assert.False(hand.IsInHand);
        Hit(Key.D);
        Assert.True(hand.IsInHand);

        // The next question has another answer.
        choices.Clear();
        world.PlayFrames(1);
        Offer((0, 0), (1, 0));
        world.PlayFrames(1);
        Assert.False(hand.IsInHand);
    }

    [Fact]
    public void ADirectionBeginsAPullThatTheActionKeyLetsGo()
    {
        Offer((0, 0));
        game.Add<PullKeys>(pull => pull.Choices = () => choices);
        Hands.InTurn = Side.Red;
        Keyboard.Press(Key.S);
        world.Play(0.5f);
        Keyboard.Release(Key.S);
        world.Play(0.5f);
        var pulled = Fingers.Touches[0].Position;
        Assert.True(pulled.Y < Pixel(choices[0]).Y - 20);
        Keyboard.Press(Key.Space);
        Keyboard.Press(Key.S);
        world.PlayFrames(2);
        Keyboard.Release(Key.Space);
        world.PlayFrames(1);
        Assert.Equal(TouchPhase.Ended, Fingers.Touches[0].Phase);

        // What is still down from this pull begins no other one.
        world.PlayFrames(5);
        Assert.Empty(Fingers.Touches);
        Keyboard.Release(Key.S);
        world.PlayFrames(1);
        Keyboard.Press(Key.S);
        world.Play(0.5f);

        // Whoever takes the mouse only takes over once they press it, and lets go of nothing.
        Keyboard.Release(Key.S);
        Fingers.Move(Fingers.Mouse, new Vector2(300, 500));
        world.PlayFrames(2);
        Assert.Equal(TouchPhase.Stationary, Assert.Single(Fingers.Touches).Phase);

        // Beside it, in a game of turns, that's somebody who waits for theirs.
        Fingers.Press(Fingers.Mouse, new Vector2(100, 100));
        world.PlayFrames(2);
        Assert.Equal([TouchPhase.Stationary, TouchPhase.Stationary], Fingers.Touches.Select(touch => touch.Phase));
        Fingers.Release(Fingers.Mouse);
        world.PlayFrames(2);
        Fingers.Press(Fingers.Mouse, new Vector2(300, 600));
        world.PlayFrames(1);
        Assert.Equal([TouchPhase.Canceled, TouchPhase.Began], Fingers.Touches.Select(touch => touch.Phase));
    }

    [Fact]
    public void AMouseBeyondTheMiddleTakesNothingFromTheOtherSide()
    {
        Offer((0, 0));
        game.Add<PullKeys>(pull => (pull.Target, pull.Side) = (choices[0], Side.Blue));
        Keyboard.Press(Key.Up);
        world.Play(0.5f);
        Keyboard.Release(Key.Up);
        Fingers.Press(Fingers.Mouse, Screen.MiddleOf(Side.Red));
        world.PlayFrames(2);
        Fingers.Move(Fingers.Mouse, Screen.MiddleOf(Side.Blue));
        world.PlayFrames(2);
        Assert.Equal(2, Fingers.Touches.Count);
        Fingers.Release(Fingers.Mouse);
        world.PlayFrames(2);
        for (var clicks = 0; clicks < 2; clicks++)
        {
            Click(Screen.MiddleOf(Side.Blue));
            Assert.Single(Fingers.Touches);
        }

        // After a rest it may be theirs.
        world.Play(4);
        Click(Pixel(choices[0]));
        Assert.Empty(Fingers.Touches);
    }

    /// <summary>Blue hits keys just as red lets go of the mouse, or later. Then somebody presses it in blue's half.</summary>
    [Theory]
    [InlineData(0, 1, false, Side.Red)]
    [InlineData(0, 4, true, Side.Red)]
    [InlineData(0, 4, false, Side.Blue)]
    [InlineData(0.5f, 0.5f, false, Side.Blue)]
    public void AMouseThatHasRestedOrMovesOnlyWithoutKeysMayBeInAnotherHand(float untilKeys, float time, bool moves, Side owner)
    {
        Offer((0, 1));
        game.Add<PullKeys>(pull => (pull.Target, pull.Side) = (choices[0], Side.Blue));
        world.PlayFrames(2);
        Fingers.Press(Fingers.Mouse, Screen.MiddleOf(Side.Red));
        world.Play(4);
        Fingers.Release(Fingers.Mouse);
        world.Play(untilKeys);
        Hit(Key.Up);
        Hit(Key.Enter);
        for (var now = 0f; now < time; now += Clock.FrameLength)
        {
            if (moves) Fingers.Move(Fingers.Mouse, Pixel(choices[0]));
            world.PlayFrames(1);
        }

        Fingers.Press(Fingers.Mouse, Pixel(choices[0]));
        world.PlayFrames(1);
        Assert.Equal(owner, Assert.Single(Fingers.Touches).Side);
    }

    [Fact]
    public void FastClicksBelongToTheHalfThatTheyHit()
    {
        Click(Screen.MiddleOf(Side.Blue));
        for (var clicks = 0; clicks < 3; clicks++)
        {
            Fingers.Press(Fingers.Mouse, Screen.MiddleOf(Side.Red));
            world.PlayFrames(2);
            Assert.Equal(Side.Red, Assert.Single(Fingers.Touches).Side);
            Fingers.Release(Fingers.Mouse);
            world.PlayFrames(1);
        }
    }

    [Fact]
    public void LeftAndRightStayInTheirRowAndUpLeadsOutOfIt()
    {
        Offer((1, 0), (0, 1), (0, -1), (-1, 0));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.Target) = (() => choices, choices[0]));
        world.PlayFrames(2);
        Hit(Key.A);
        Assert.Equal(choices[3], hand.Choice);
        Hit(Key.D);
        Assert.Equal(choices[0], hand.Choice);
        Hit(Key.W);
        Assert.Equal(choices[1], hand.Choice);
    }

    [Theory]
    [InlineData(Key.W, Key.D)]
    [InlineData(Key.D, Key.W)]
    public void TwoKeysHitTogetherLeadToWhatLiesAslantAndNotPastIt(Key first, Key second)
    {
        Offer((-1, -1), (0, 0), (1, 1));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.Target) = (() => choices, choices[0]));
        world.PlayFrames(2);
        Keyboard.Press(first);
        world.PlayFrames(1);
        Keyboard.Press(second);
        world.PlayFrames(2);
        Assert.Equal(choices[1], hand.Choice);
    }

    [Fact]
    public void AButtonBelowARowIsNoPartOfIt()
    {
        Offer((0, 0), (1.9f, -1), (2.8f, -0.2f));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.Target) = (() => choices, choices[0]));
        world.PlayFrames(2);
        Hit(Key.D);
        Assert.Equal(choices[2], hand.Choice);
        Hit(Key.D);
        Assert.Equal(choices[2], hand.Choice);
        Hit(Key.S);
        Assert.Equal(choices[1], hand.Choice);
    }

    [Fact]
    public void AHandComesBackToWhereItWasInItsLastTurn()
    {
        Offer((-1, 0), (0, 0), (1, 0));
        var hand = game.Add<HopKeys>(hop => (hop.Choices, hop.Point) = (() => choices, Pixel(choices[0])));
        world.PlayFrames(2);
        Hit(Key.D);
        Hit(Key.D);
        Hands.InTurn = Side.Blue;
        world.PlayFrames(2);
        Hands.InTurn = Side.Red;
        world.PlayFrames(2);
        Assert.Equal(choices[2], hand.Choice);
    }

    [Fact]
    public void WhateverIsLeftOfAGridThereIsAWayToAllOfIt()
    {
        var chance = new Random(1);
        var hand = game.Add<HopKeys>(hop => hop.Choices = () => choices);
        Offer([.. Enumerable.Range(0, 9).Select(cell => (cell % 3 - 1f, cell / 3 - 1f))]);
        var grid = choices.ToArray();
        for (var pattern = 3; pattern < 512; pattern++)
        {
            choices.Clear();
            choices.AddRange(grid.Where((_, cell) => (pattern >> cell & 1) == 1));
            var reached = new HashSet<SceneObject>();
            for (var hop = 0; hop < 400 && reached.Count < choices.Count; hop++)
            {
                Hit(Directions[chance.Next(4)]);
                reached.Add(hand.Choice!);
            }

            Assert.True(reached.Count == choices.Count, $"Not all cells of {pattern:b9} can be reached.");
        }
    }

    [Fact]
    public void APullGoesBackFromTheThingAndRoundInACircle()
    {
        Offer((0, 0));
        game.Add<PullKeys>(pull => (pull.Target, pull.Reach) = (choices[0], 200));
        world.PlayFrames(1);
        Hit(Key.Space);
        Keyboard.Press(Key.Space);
        Keyboard.Press(Key.S);
        world.PlayFrames(1);
        Assert.Equal(Pixel(choices[0]), Fingers.Touches[0].Position);
        world.Play(0.7f);
        Assert.Equal(new Vector2(0, -200), Pull());

        Keyboard.Release(Key.S);
        world.PlayFrames(1);
        Hit(Key.A);
        Assert.InRange(Pull().X, -3, -0.5f);
        Assert.Equal(200, Pull().Length(), 0.01f);

        Vector2 Pull() => Fingers.Touches[0].Position - Pixel(choices[0]);
    }

    [Fact]
    public void AHeldFingerLeansTheWayThatItIsSteered()
    {
        game.Add<HoldKeys>(hold => (hold.Point, hold.Reach) = (new Vector2(300, 300), 50));
        Keyboard.Press(Key.A);
        world.PlayFrames(2);
        Assert.Equal(new Vector2(300, 300), Fingers.Touches[0].Position);
        world.Play(0.2f);
        Assert.Equal(new Vector2(250, 300), Fingers.Touches[0].Position);
        Keyboard.Release(Key.A);
        world.Play(0.2f);
        Assert.Equal(new Vector2(300, 300), Fingers.Touches[0].Position);
        Hit(Key.Space);
        Assert.Equal(TouchPhase.Ended, Fingers.Touches[0].Phase);
    }

    private bool IsGloveSeen() => game.Find("Picture") is { Active: true };

    private void Click(Vector2 place)
    {
        Fingers.Move(Fingers.Mouse, place);
        Fingers.Press(Fingers.Mouse, place);
        world.PlayFrames(2);
        Fingers.Release(Fingers.Mouse);
        world.PlayFrames(2);
    }

    private void HoldSinceBeforeTheTurn(Key key)
    {
        Hands.InTurn = Side.Blue;
        Keyboard.Press(key);
        world.PlayFrames(2);
        Hands.InTurn = Side.Red;
        world.PlayFrames(5);
    }

    private static Vector2 Pixel(SceneObject item) => Camera.Main!.WorldToScreen(item.Transform.Position);

    private void Offer(params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
        {
            var choice = new SceneObject("choice");
            choice.Transform.Position2D = new Vector2(x, y);
            choices.Add(choice);
        }
    }

    private void Hit(Key key)
    {
        Keyboard.Press(key);
        Keyboard.Release(key);
        world.PlayFrames(2);
    }
}
