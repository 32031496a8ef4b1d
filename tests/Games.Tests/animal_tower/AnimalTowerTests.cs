using Corvane.NPlayers.AnimalTower;
using Corvane.Shared.NPlayers;

public sealed class AnimalTowerTests
{
    private const string Id = "52_ANIMALTOWER";

    [Fact]
    public void TheOtherSideIsInTurnWhenTheTowerHoldsAndWinsWhenItFalls()
    {
        var game = Match.Open<AnimalTowerController>(Id, cpu: false);
        var first = DropNext(game, 0);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        Assert.Equal(PlayerMethods.Invert(first), game.currentPlayer);
        Assert.Single(game.stackedAnimals);

        DropNext(game, 2.7f);
        Match.PlayUntil(() => game.gameWon);
        Assert.Equal(first.Side, Controller.Instance.Winner?.Side);
    }

    [Theory]
    [InlineData(0.4f, false)]
    [InlineData(0.6f, true)]
    public void AnAnimalTipsOverWhenItsCentreOfGravityLiesBesideItsFeet(float aside, bool tips)
    {
        var game = Match.Open<AnimalTowerController>(Id, cpu: false);
        Match.Play(0.5f);
        var animal = game.Owner.AddItem(20, 0.5f);
        game.Owner.AddItem(20, -0.5f).Add<BoxCollider2D>(floor => floor.Size = new Vector2(9, 1));
        animal.Add<BoxCollider2D>();
        animal.Add<Body2D>();
        animal.Add<AnimalTowerCenterOfGravity>(weight => weight.centerOfGravity = animal.AddItem(aside, 0).Transform);
        Match.Play(2);
        Assert.Equal(tips, MathF.Abs(Rotations.Difference(0, animal.Transform.Angle)) > 45);
    }

    /// <summary>A calm tower stands fast until something lands on it, and weighs alike; a wobbly one moves from the drop on.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheTowerIsReleasedByTheDropOrByTheFirstContact(bool isWobbly)
    {
        var game = Match.Open<AnimalTowerController>(Id, cpu: false);
        game.wobblyStack = isWobbly;
        DropNext(game, 0);
        var lowest = game.currentAnimal!;
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        Assert.True(lowest.Body.FreezeY);
        Assert.Equal(isWobbly ? lowest.Kind.Mass : game.settings.massAfterStable, lowest.Body.Mass);

        DropNext(game, 0);
        var next = game.currentAnimal!;
        Assert.False(next.HasLanded);
        Assert.Equal(!isWobbly, lowest.Body.FreezeY);
        Assert.Equal(isWobbly ? next.Kind.Mass : game.settings.initialMass, next.Body.Mass);
        Match.PlayUntil(() => next.HasLanded);
        Assert.False(lowest.Body.FreezeY);
    }

    [Fact]
    public void ATowerThatIsHelpedIsSlowedMoreAndMore()
    {
        var game = Match.Open<AnimalTowerController>(Id, cpu: false);
        DropNext(game, 0);
        var body = game.currentAnimal!.Body;
        (body.Drag, body.AngularDrag) = (0, 0);
        AnimalTowerUtils.HelpStabilize(0);
        Assert.Equal(0, body.Drag);
        AnimalTowerUtils.HelpStabilize(5);
        Assert.InRange(body.Drag, 0.01f, game.settings.stableLinear - 0.01f);
        AnimalTowerUtils.HelpStabilize(10);
        Assert.Equal(game.settings.stableLinear, body.Drag);
        Assert.Equal(game.settings.stableAngular, body.AngularDrag);
    }

    [Fact]
    public void ATapTurnsAnAnimalAndADragOnlySlidesIt()
    {
        var game = Match.Open<AnimalTowerController>(Id, cpu: false);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        Match.Play(1);
        var body = game.currentAnimal!.Body;
        var finger = new Vector2(300, 900);
        Match.Tap(finger);
        Match.Tap(finger);
        Match.Play(0.3f);
        Assert.Equal(360 - 2 * game.settings.rotationAmountOnTouch, body.Angle, 1);

        foreach (var way in new[] { 1, 0.08f })
        {
            var before = body.Position;
            Fingers.Press(1, finger);
            Match.Play(0.05f);
            Fingers.Move(1, finger + new Vector2(128 * way, 40 * way));
            Fingers.Release(1);
            Match.Play(0.3f);
            Assert.Equal(before.X + way, body.Position.X, 2);
            Assert.Equal(before.Y, body.Position.Y, 2);
            Assert.Equal(360 - 2 * game.settings.rotationAmountOnTouch, body.Angle, 1);
        }
    }

    [Fact]
    public void WhoeverWantsToDropAnAnimalTooEarlyDoesNotTurnIt()
    {
        var game = Match.Open<AnimalTowerController>(Id, cpu: false);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        Match.Press(Hands.KeyOf(game.Turn, HandKey.Action));
        Match.Play(0.3f);
        Assert.Equal(0, game.currentAnimal!.Body.Angle);
    }

    /// <summary>On a slow machine, a key that is hit is down for a single frame.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void AKeyThatIsHitSlidesAnAnimalByAHairAndDoesNotTurnIt(int frames)
    {
        var game = Match.Open<AnimalTowerController>(Id, cpu: false);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        var key = Hands.KeyOf(game.Turn, HandKey.Right);
        Keyboard.Press(key);
        Match.Play(frames * Clock.FrameLength);
        Keyboard.Release(key);
        Match.Play(0.3f);
        var body = game.currentAnimal!.Body;
        Assert.InRange(body.Position.X, 0.05f, 0.1f);
        Assert.Equal(0, body.Angle);
    }

    [Fact]
    public void TheHeightCountsForWhoeverPlaysAloneAndNeverGoesDown()
    {
        var game = OpenAlone();
        DropNext(game, 0);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        Assert.True(Side.Red.CanAct);
        var score = game.GetPlayerScore(Player.RED);
        Assert.Equal(AnimalTowerUtils.GetScoreForHeight(AnimalTowerUtils.GetTopOfStack() - game.platformTop.Position.Y), score);
        Assert.True(score > 0);

        DropNext(game, 2.7f);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.WaitingForExtraLife);
        Assert.Equal(score, game.GetPlayerScore(Player.RED));

        game.DoRestart();
        Assert.Equal(0, game.GetPlayerScore(Player.RED));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ARecordIsKeptForWhoeverLeaves(bool hasFallen)
    {
        var game = OpenAlone();
        var records = TemporalHighscores.FindOrInitialize(Id, (int)Difficulty.Medium);
        DropNext(game, 0);
        if (hasFallen) DropNext(game, 2.7f);
        Match.PlayUntil(() => game.gameState == (hasFallen ? AnimalTowerGameState.WaitingForExtraLife : AnimalTowerGameState.ControllingAnimal));
        var score = game.GetPlayerScore(Player.RED);
        Controller.Instance.ChiudiScena();
        Match.PlayUntil(() => game.Destroyed);
        Assert.Equal(score, records.GetAllTime());
    }

    [Fact]
    public void ANewRecordIsShownOnceTheTowerFalls()
    {
        var game = OpenAlone();
        game.settings.minimumScoreToShowHighScore = 1;
        DropNext(game, 0);
        DropNext(game, 2.7f);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.WaitingForExtraLife);
        var sign = game.Owner.GetInChildren<AnimalTowerScore>()!;
        Assert.Equal((sign.visibleAlpha, $"{game.GetPlayerScore(Player.RED)}"), (sign.Line.Color.A, sign.scoreText.Text));
    }

    [Fact]
    public void AloneTheCloudsBehindTheButtonStay()
    {
        var game = OpenAlone();
        game.settings.towerHeightToShowOverlay = 0;
        DropNext(game, 0);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        Match.Play(0.5f);
        var clouds = game.GetInChildren<AnimalTowerOverlay>()!.canvasGroupBottom;
        Assert.Equal(1, clouds.Alpha);
        DropNext(game, 0);
        Match.Play(0.5f);
        Assert.Equal(1, clouds.Alpha);
    }

    /// <summary>The window changes while an animal hangs in its glove.</summary>
    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 1024)]
    [InlineData(1000, 1000)]
    [InlineData(1200, 1600)]
    public void TheButtonAndTheSignsAreWholeInEveryWindow(float width, float height)
    {
        foreach (var before in new[] { new Vector2(height, width), Screen.Size })
        {
            Display.WindowSize = before;
            var game = Match.Open<AnimalTowerController>(Id, cpu: false);
            Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
            Match.Play(1);
            Display.WindowSize = new Vector2(width, height);
            Match.Play(0.1f);
            var window = Screen.Window;
            Assert.All(game.Owner.GetAllInChildren<CanvasGroup>().Where(group => group.Owner.Name != "Clouds"), group =>
            {
                var area = group.Rect().Rect;
                foreach (var corner in new[] { area.Min, area.Max })
                    Assert.True(window.Contains(game.mainCamera.WorldToScreen(group.Rect().ToWorld(new Vector3(corner, 0)))), group.Owner.Name);
            });
        }
    }

    /// <summary>A tall one stands already, and a large one comes.</summary>
    [Theory]
    [InlineData(960, 1050)]
    [InlineData(720, 1280)]
    [InlineData(1200, 1600)]
    public void AnUprightWindowShowsTheTowerAboveTheButtonAndTheGloveBelowTheName(float width, float height)
    {
        Display.WindowSize = new Vector2(width, height);
        var game = Match.Open<AnimalTowerController>("53_ANIMALTOWER_BRAINROT", cpu: false, seed: 19);
        DropNext(game, 0);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        Match.Play(0.8f);
        var (button, name) = (game.GetInChildren<AnimalTowerButtons>()!.buttonBottomCanvasGroup.Rect(), game.GetInChildren<AnimalTowerTutorial>()!.canvasGroupBrainrot.Rect());
        Assert.True(button.ToWorld(new Vector3(button.Rect.Max, 0)).Y < game.stackedAnimals[0].Bounds.Y);
        Assert.True(name.ToWorld(new Vector3(name.Rect.Min, 0)).Y > game.GetInChildren<AnimalTowerGlove>()!.Hand.Bounds.Top);
    }

    [Fact]
    public void NoAnimalComesTwiceInARowAndEachComesBeforeAnyComesAgain()
    {
        var selector = OpenAlone().selector;
        var count = selector.defaultAnimals.Count;
        selector.Setup();
        var drawn = Enumerable.Range(0, 10 * count).Select(_ => selector.Get()).ToList();
        Assert.All(drawn.Zip(drawn.Skip(1)), pair => Assert.NotSame(pair.First, pair.Second));
        Assert.All(drawn.Chunk(count), round => Assert.Equal(count, round.Distinct().Count()));
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(Difficulty.Easy, selector.GetSmallAnimal().difficulty));
    }

    [Fact]
    public void TheMuddledTowerHasItsOwnAnimalsAndTellsTheirNames()
    {
        var game = Match.Open<AnimalTowerController>("53_ANIMALTOWER_BRAINROT", cpu: false);
        var selector = game.selector;
        selector.Setup();
        var drawn = selector.brainrotAnimals.Select(_ => selector.Get()).ToList();
        Assert.Equivalent(selector.brainrotAnimals, drawn, strict: true);
        Assert.Empty(drawn.Intersect(selector.defaultAnimals));

        var tutorial = game.GetInChildren<AnimalTowerTutorial>()!;
        DropNext(game, 0);
        Assert.Equal(0, tutorial.canvasGroupBrainrot.Alpha);
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        Match.Play(0.5f);
        Assert.Equal(1, tutorial.canvasGroupBrainrot.Alpha);
        Assert.Equal(game.currentAnimal!.Kind.Caption!, tutorial.brainrotText.Text);
        AnimalTowerDropHandler.Drop();
        Match.Play(0.5f);
        Assert.Equal(0, tutorial.canvasGroupBrainrot.Alpha);
    }

    [Fact]
    public void TheComputerFindsTheOnlyLevelPlace()
    {
        var game = OpenAlone();
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        var settings = game.settings;
        var surface = Enumerable.Range(0, settings.numRaycasts)
            .Select(i => new Vector2(i * settings.raycastDistance, i is > 15 and < 40 ? 0 : 1 + i % 5)).ToList();
        var animal = game.currentAnimal!.Get<AnimalTowerAnimalData>()!;
        var plan = AnimalTowerDeviationCalculator.GetBestDropPositionAndRotation(surface, [animal], settings)!.Value;
        var shape = animal.shapes[(plan.rotation + 360) % 360 / settings.rotationAmountOnTouch];
        Assert.InRange(plan.hitPointLeftX, surface[16].X, surface[40 - shape.count].X);
    }

    /// <summary>On its end it would topple over.</summary>
    [Fact]
    public void TheComputerLaysLongAnimalsDown()
    {
        var game = OpenAlone();
        var settings = game.settings;
        var surface = Enumerable.Range(0, settings.numRaycasts).Select(i => new Vector2(i * settings.raycastDistance, i % 3 * 0.05f)).ToList();
        foreach (var name in new[] { "crocodile", "dog", "cat" })
        {
            var kind = game.selector.defaultAnimals.First(kind => kind.name == name);
            var animal = game.selector.Templates[kind].Instantiate(game.stackParent).Get<AnimalTowerAnimalData>()!;
            var plan = AnimalTowerDeviationCalculator.GetBestDropPositionAndRotation(surface, [animal], settings)!.Value;
            var taps = (plan.rotation + 360) % 360 / settings.rotationAmountOnTouch;
            var quarter = 90 / settings.rotationAmountOnTouch;
            Assert.True(animal.shapes[taps].count > animal.shapes[(taps + quarter) % animal.shapes.Count].count, name);
        }
    }

    private static AnimalTowerController OpenAlone() => Match.Open<AnimalTowerController>(Id, cpu: false, solo: true);

    /// <summary>Gives the side that dropped it.</summary>
    private static Player DropNext(AnimalTowerController game, float x)
    {
        Match.PlayUntil(() => game.gameState == AnimalTowerGameState.ControllingAnimal);
        var animal = game.currentAnimal!;
        animal.Body.Position = animal.Body.Position with { X = x };
        Match.Play(0.1f);
        AnimalTowerDropHandler.Drop();
        return game.currentPlayer;
    }
}
