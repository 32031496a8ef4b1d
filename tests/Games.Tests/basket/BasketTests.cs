using Corvane.Lumira.Basket;
using Corvane.Shared.NPlayers;
using static Corvane.Lumira.Basket.ControllerBasket;

/// <summary>Real throws at real hoops.</summary>
public class BasketTests
{
    private ControllerBasket game = null!;

    [Fact]
    public void AThrownBallIsNobodysUntilItLandsOnTheOtherSide()
    {
        Start();
        Grab(new Vector3(5, 0, -5));
        Assert.Equal((PossessoPalla.Rosso, true), (game.possessoPalla, game.pallaInMano));
        Throw(18);
        Match.PlayUntil(game.PallaInCampoNord);
        Match.Play(0.05f);
        Assert.Equal((LancioPalla.PallaLanciataDalRosso, 0), (game.lancioPalla, game.draggablePalla.vincoliMassimiSuOggetto));
        Match.PlayUntil(() => game.possessoPalla == PossessoPalla.Nessuno, atMost: 2);
        Match.Play(0.05f);
        Assert.Equal((LancioPalla.NonLanciata, 1), (game.lancioPalla, game.draggablePalla.vincoliMassimiSuOggetto));
    }

    /// <summary>Whoever drags beside the ball means it, too; but only in the half where it lies.</summary>
    [Theory]
    [InlineData(-9, PossessoPalla.Rosso)]
    [InlineData(9, PossessoPalla.Nessuno)]
    public void AFingerAnywhereInItsHalfSwingsTheBall(float z, PossessoPalla holder)
    {
        Start();
        Place(new Vector3(5, Court.BallRadius, -5));
        Match.Play(0.05f);
        Fingers.Press(1, game.touchablePalla.telecamera!.WorldToScreen(new Vector3(-4, 0, z)));
        Match.Play(0.1f);
        Assert.Equal(holder, game.possessoPalla);
        Fingers.Move(1, game.touchablePalla.telecamera!.WorldToScreen(new Vector3(-7, 0, z)));
        Match.Play(0.3f);
        Assert.Equal(holder == PossessoPalla.Rosso ? 2 : 5, game.pallaTrans.Position.X, 0.5f);
    }

    /// <summary>Red has the mouse. A moment after blue's last key it's still red's; later, blue has taken it.</summary>
    [Theory]
    [InlineData(0.1f, PossessoPalla.Nessuno)]
    [InlineData(1.2f, PossessoPalla.Blu)]
    public void WhoeverPutsTheKeysDownAndTakesTheMouseTakesTheBall(float sinceKey, PossessoPalla holder)
    {
        Start();
        Click(Screen.MiddleOf(Side.Red));
        Match.Press(Key.Enter, rest: sinceKey);
        Place(new Vector3(5, Court.BallRadius, 5));
        Match.Play(0.05f);
        Fingers.Press(Fingers.Mouse, Screen.PlaceOf(game.pallaTrans.Owner, game.touchablePalla.telecamera)!.Value);
        Match.Play(0.1f);
        Assert.Equal(holder, game.possessoPalla);

        static void Click(Vector2 place)
        {
            Fingers.Press(Fingers.Mouse, place);
            Match.Play(0.05f);
            Fingers.Release(Fingers.Mouse);
            Match.Play(0.05f);
        }
    }

    /// <summary>In an upright window, the one that waits hangs into the other half.</summary>
    [Theory]
    [InlineData(-4)]
    [InlineData(-6)]
    public void NoGloveHidesTheWordForWhoeverOnlyTaps(float z)
    {
        Start();
        Place(new Vector3(-4, Court.BallRadius, z));
        Match.Play(0.9f);
        Match.Press(Key.Space, rest: 0.2f);
        var word = Screen.PlaceOf(Scenes.FindAll<TextRenderer>().Single(static text => text.Text == "Flick!").Owner)!.Value;
        var gloves = Scenes.FindAll<Image>().Where(static image => image.Transform.Parent?.Owner.Name == "Glove").Select(static image => image.Rect()).ToList();
        Assert.Equal(2, gloves.Count);
        Assert.DoesNotContain(gloves, glove => glove.Rect.Contains(glove.ToLocal(word.ToVector3()).ToVector2()));
    }

    [Fact]
    public void AThrowThatFallsShortStaysItsOwners()
    {
        Start();
        Grab(new Vector3(-5, 0, -9));
        Throw(3);
        Match.Play(1);
        Assert.Equal((PossessoPalla.Rosso, 1), (game.possessoPalla, game.draggablePalla.vincoliMassimiSuOggetto));
    }

    [Fact]
    public void ABallThatRollsOverTheMiddleIsFreeThere()
    {
        Start();
        Grab(new Vector3(5, 0, -3));
        game.draggablePalla.DistruggiTuttiVincoli();
        Place(new Vector3(5, Court.BallRadius, -3));
        game.pallaRigid.Velocity = new Vector3(0, 0, 12);
        Match.PlayUntil(game.PallaInCampoNord, atMost: 2);
        Match.Play(0.2f);
        Assert.Equal(PossessoPalla.Nessuno, game.possessoPalla);
    }

    [Theory]
    [InlineData(Player.RED, Player.BLUE)]
    [InlineData(Player.BLUE, Player.RED)]
    public void ABasketScoresOnceAndTheBallComesBackToWhoWasHit(Player hit, Player scorer)
    {
        Start();
        var hoop = hit == Player.RED ? game.canestroRosso : game.canestroBlu;
        Place(hoop.Transform.Position + new Vector3(0, 3, 0));
        Match.PlayUntil(() => LevelController.scores.Get(scorer) == 1, atMost: 2);
        hoop.PallaInRete();
        Assert.Equal(1, LevelController.scores.Get(Player.RED) + LevelController.scores.Get(Player.BLUE));
        Match.PlayUntil(() => !game.pallaRigid.IsKinematic, atMost: 2);
        Assert.Equal(hit == Player.BLUE, game.PallaInCampoNord());
    }

    [Fact]
    public void WhoeverReachesFiveWinsWithThatScore()
    {
        Start();
        for (var basket = 1; basket <= 5; basket++)
        {
            Match.PlayUntil(() => !game.pallaRigid.IsKinematic);
            Place(game.canestroBlu.Transform.Position + new Vector3(0, 3, 0));
            Match.PlayUntil(() => LevelController.scores.Get(Player.RED) == basket);
        }

        Match.Play(0.7f);
        Assert.Equal((true, 5), (game.gameWon, LevelController.scores.Get(Player.RED)));
    }

    [Fact]
    public void ABallThatNobodyThrowsCostsAPoint()
    {
        Start();
        Grab(new Vector3(0, 0, -4));
        Match.PlayUntil(() => LevelController.scores.Get(Player.BLUE) == 1, atMost: 7);
    }

    [Fact]
    public void NoThrowLeavesTheCourtOrStaysOnAHoop()
    {
        Start();
        game.scoreToWin = int.MaxValue;
        var random = new Random(1);
        for (var i = 0; i < 150; i++)
        {
            Match.PlayUntil(() => !game.pallaRigid.IsKinematic);
            Place(new Vector3(random.NextSingle() * 12 - 6, 1 + random.NextSingle() * 6, random.NextSingle() * 8 - 4));
            game.pallaRigid.Velocity = new Vector3(random.Next(-40, 40), random.Next(-10, 30), random.Next(-40, 40));
            for (var frame = 0; frame < 150 && !game.pallaRigid.IsKinematic; frame++)
            {
                Match.Play(Clock.FrameLength);
                var place = game.pallaTrans.Position;
                Assert.InRange(MathF.Abs(place.X), 0, Court.HalfWidth);
                Assert.InRange(MathF.Abs(place.Z), 0, Court.HalfLength + 8);
                Assert.InRange(place.Y, 0, 40);
            }

            // Long before its moose loses patience.
            Match.PlayUntil(() => game.pallaRigid.IsKinematic || game.pallaTrans.Position.Y < Court.BallRadius + 0.3f, atMost: 2);
        }
    }

    [Fact]
    public void ALongerRunUpOfTheKeysThrowsHarder()
    {
        float SpeedAfter(float runUp)
        {
            Start();
            Place(new Vector3(-5, Court.BallRadius, -8));
            Match.Play(0.05f);
            Keyboard.Press(Key.Space);
            Match.PlayUntil(() => game.pallaInMano, atMost: 1);
            Keyboard.Press(Key.W);
            Match.Play(runUp);
            Keyboard.Release(Key.Space);
            Match.Play(0.05f);
            Keyboard.Release(Key.W);
            return game.pallaRigid.Velocity.Z;
        }

        var (shortest, longest) = (SpeedAfter(0.12f), SpeedAfter(0.3f));
        Assert.InRange(shortest, 3, 14);
        Assert.InRange(longest, 16, 32);
    }

    [Fact]
    public void AKeyTakesABallThatOnlyComesYet()
    {
        game = Match.Open<ControllerBasket>("30_BASKET", cpu: false);
        Keyboard.Press(Key.Space);
        Keyboard.Press(Key.Enter);
        Match.PlayUntil(() => game.pallaInMano, atMost: 5);
    }

    [Fact]
    public void AKeyThatIsHeldOnAfterAThrowTakesTheNextBall()
    {
        Start();
        Place(new Vector3(0, Court.BallRadius, -5));
        Keyboard.Press(Key.Space);
        Match.PlayUntil(() => game.pallaInMano, atMost: 2);
        Keyboard.Press(Key.W);
        Match.PlayUntil(() => !game.pallaInMano, atMost: 2);
        Keyboard.Release(Key.W);
        Match.PlayUntil(() => game.possessoPalla == ControllerBasket.PossessoPalla.Nessuno, atMost: 6);
        Place(new Vector3(0, Court.BallRadius, -5));
        Match.PlayUntil(() => game.pallaInMano, atMost: 2);
    }

    /// <summary>No hoop is straight ahead of where the ball falls.</summary>
    [Theory]
    [InlineData(18)]
    [InlineData(30)]
    public void ThrowsByHeartLoseAgainstTheComputer(int runUp)
    {
        var won = 0;
        for (var seed = 1; seed <= 48; seed++)
        {
            game = Match.Open<ControllerBasket>("30_BASKET", cpu: true, seed: seed);
            while (!game.gameWon)
            {
                Match.PlayUntil(() => game.gameWon || LiesBeforeRed());
                Keyboard.Press(Key.Space);
                Match.Play(2 * Clock.FrameLength);
                Keyboard.Press(Key.W);
                Match.Play(runUp * Clock.FrameLength);
                Keyboard.Release(Key.Space);
                Match.Play(Clock.FrameLength);
                Keyboard.Release(Key.W);
            }

            if (LevelController.scores.Get(Player.RED) == game.scoreToWin) won++;
        }

        Assert.InRange(won, 0, 8);

        bool LiesBeforeRed() =>
            game.CanTakeBall(Side.Red) && game.pallaTrans.Position.Y < 1.6f && MathF.Abs(game.pallaRigid.Velocity.Z) < 3;
    }

    [Fact]
    public void AComputerThatNeverErrsScoresAndKeepsItsBall()
    {
        game = Match.Open<ControllerBasket>("30_BASKET", cpu: true);
        Match.PlayUntil(() => game.inited);
        Place(new Vector3(3, Court.BallRadius, 5));
        Match.Play(0.05f);
        Fingers.Press(1, game.touchablePalla.telecamera!.WorldToScreen(game.pallaTrans.Position));
        Match.Play(0.1f);
        Assert.False(game.pallaInMano);
        Fingers.Release(1);

        game.difficultyInvervalMedium = Vector2.One;
        game.CalculateDifficulty();
        Match.PlayUntil(() => LevelController.scores.Get(Player.BLUE) == 2, atMost: 30);
    }

    private void Start()
    {
        game = Match.Open<ControllerBasket>("30_BASKET", cpu: false);
        Match.PlayUntil(() => game.inited);
    }

    private void Place(Vector3 place)
    {
        game.pallaTrans.Position = place;
        game.pallaRigid.Velocity = Vector3.Zero;
        game.Patience.Restart();
    }

    private void Grab(Vector3 place)
    {
        Place(place with { Y = Court.BallRadius });
        Match.Play(0.05f);
        Fingers.Press(1, game.touchablePalla.telecamera!.WorldToScreen(game.pallaTrans.Position));
        Match.PlayUntil(() => game.pallaInMano, atMost: 1);
    }

    private void Throw(float speed)
    {
        Fingers.Release(1);
        Match.PlayUntil(() => !game.pallaInMano, atMost: 1);
        game.pallaRigid.Velocity = new Vector3(0, game.potenzaLancioAlto, speed);
    }
}
