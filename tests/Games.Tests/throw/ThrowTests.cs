using Corvane.NPlayers.Throw;
using Corvane.Shared.NPlayers;

/// <summary>Real pulls from real snowmen.</summary>
public sealed class ThrowTests
{
    private const float Angle = 54;

    private readonly ThrowController game = Match.Open<ThrowController>("50_THROW", cpu: false);

    [Theory]
    [InlineData(2.1f, 5)]
    [InlineData(1.1f, 2)]
    [InlineData(-0.4f, 1)]
    public void AHitCountsByWhatItHitsAndTheOtherOneIsNext(float height, int points)
    {
        var thrower = AwaitTurn();
        Throw(height);
        var next = AwaitTurn();
        Assert.NotEqual(thrower, next);
        Assert.Equal((points, 0), (game.GetPlayerScore(thrower.Player), game.GetPlayerScore(next.Player)));
        Assert.Equal(1 - points / 10f, HealthOf(next) / HealthOf(thrower), 0.001f);

        float HealthOf(ThrowPlayer man) =>
            (man == game.redPlayer ? game.gameCanvas.redHealthBar : game.gameCanvas.blueHealthBar).healthBarFill.SizeDelta.X;
    }

    [Fact]
    public void TwoHeadsWinTheMatchAndTheWinnerIsSeen()
    {
        var winner = AwaitTurn();
        Throw(2.1f);
        AwaitTurn();
        Pull(new Vector2(0, -0.5f), 0.5f);
        AwaitTurn();
        Throw(2.1f);
        Match.PlayUntil(() => game.gameWon);
        Assert.Equal(game.scoreToWin, game.GetPlayerScore(winner.Player));
        Match.PlayUntil(() => winner.face.Eyes.Mood == Mood.Hooray, atMost: 5);
        Assert.True(game.opposingPlayer.BodyPhysicsActive);
    }

    [Fact]
    public void NobodyCanLeaveAfterTheLastHit()
    {
        var winner = AwaitTurn().Player;
        game.AddPoints(winner.Side, game.scoreToWin - 1);
        Throw(2.1f);
        Match.PlayUntil(() => game.GetPlayerScore(winner) >= game.scoreToWin);
        Controller.Instance.ChiudiScena();
        Match.PlayUntil(() => (winner == Player.RED ? Controller.Instance.redWinsCount : Controller.Instance.blueWinsCount) == 1);
    }

    [Fact]
    public void APressWithoutAPullThrowsNothingWhateverWasThrownBefore()
    {
        AwaitTurn();
        Pull(new Vector2(0.1f, -0.6f), 0.5f);
        var thrower = AwaitTurn();
        Pull(Vector2.Zero, 0.5f);
        Match.Play(1);
        Assert.True(game.canTap);
        Assert.Equal(thrower, game.currentPlayer);
    }

    [Fact]
    public void APullCountsToItsEndHoweverQuickTheHandIs()
    {
        var speed = 0f;
        AwaitTurn().OnProjectileThrown += ball => speed = ball.Get<Body2D>()!.Velocity.Length();
        Pull(new Vector2(0, -0.3f), 0.15f, letsGo: false);
        Fingers.Move(1, Fingers.Touches[0].Position + Screen.Height * Rotations.Turn(-Vector2.UnitY, 90));
        Fingers.Release(1);
        Match.Play(0.05f);
        Assert.Equal(game.gameInput.ThrowForceRange.Y, speed, 0.01f);
    }

    [Fact]
    public void APullWithKeysStaysAsItIsWhileTheCameraStepsBack()
    {
        var thrower = AwaitTurn();
        var side = PlayerMethods.GetSide(thrower.Player);
        Hold(HandKey.Action, 0.1f);
        Keyboard.Press(Hands.KeyOf(side, HandKey.Action));
        Match.Play(0.4f);
        Hold(HandKey.Down, 0.5f);
        var force = thrower.playerUI.throwForce.Text;
        Match.Play(1.5f);
        Assert.Equal(force, thrower.playerUI.throwForce.Text);
        Assert.NotEqual("0%", force);

        void Hold(HandKey key, float seconds)
        {
            Keyboard.Press(Hands.KeyOf(side, key));
            Match.Play(seconds);
            Keyboard.Release(Hands.KeyOf(side, key));
            Match.Play(0.1f);
        }
    }

    [Fact]
    public void AHighBallAndBothSnowmenStayInThePicture()
    {
        Display.WindowSize = new Vector2(1920, 1080);
        ThrowSnowball? ball = null;
        AwaitTurn().OnProjectileThrown += thrown => ball = thrown;
        var (camera, highest) = (game.gameCamera.gameCamera, 0f);
        var usual = camera.View;
        Pull(new Vector2(0, -1), 0.5f);
        while (!game.canTap)
        {
            EngineLoop.PlayFrame();
            Assert.All([game.redPlayer, game.bluePlayer], man => Assert.True(camera.View.Contains(man.Transform.Position2D)));
            if (ball!.Destroyed) continue;
            highest = MathF.Max(highest, ball.Transform.Position.Y);
            Assert.True(camera.View.Contains(ball.Transform.Position2D), $"{ball.Transform.Position}");
        }

        Assert.True(highest > usual.Top, $"{highest}");
        Assert.Equal(usual.Top, camera.View.Top, 0.01f);
    }

    [Fact]
    public void AimingMovesNothingElse()
    {
        AwaitTurn();
        var ball = new SceneObject("Ball", game.Owner);
        ball.Transform.Position2D = new Vector2(0, 8);
        var body = ball.Add<Body2D>();
        var start = Clock.Now;
        Pull(new Vector2(0, -0.6f), 0.4f, letsGo: false);
        var time = Clock.Now - start;
        Assert.Equal(8 - game.Fall * time * time / 2, body.Position.Y, 0.3f);
    }

    [Fact]
    public void TheComputerThrowsAtItsOpponentEvenWhenThatIsTooFar()
    {
        game.gameBot.SetDifficulty(Difficulty.Hard);
        game.gameBot.SetThrowLimits(new Vector2(1, 2), game.gameInput.ThrowAngleRange);
        var velocity = game.gameBot.CalculateThrowVelocity(new Vector2(5, 0), new Vector2(-5, 0));
        Assert.True(velocity is { X: < 0, Y: > 0 }, $"{velocity}");
    }

    [Fact]
    public void NoArenaComesTwiceInARow()
    {
        var travels = game.Owner.Add<ThrowTravels>();
        var arenas = Enumerable.Range(0, 9).Select(_ => travels.ChooseArena(game.gameArenasAvailable)).ToList();
        Assert.All(arenas.Zip(arenas.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    private ThrowPlayer AwaitTurn()
    {
        Match.PlayUntil(() => game.canTap);
        Match.Play(0.5f);
        return game.currentPlayer;
    }

    /// <summary>Throws so that the ball would come down at that height above the opponent's feet.</summary>
    private void Throw(float height)
    {
        var (me, input) = (game.currentPlayer, game.gameInput);
        var side = me.throwDirection;
        var way = game.opposingPlayer.Transform.Position2D + new Vector2(0, height) - me.GetBodyPosition() - new Vector2(-0.8f * side, 0.9f);
        var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(Angle));
        var distance = MathF.Abs(way.X);
        var speed = distance / cosine * MathF.Sqrt(game.Fall / (2 * (distance * sine / cosine - way.Y)));
        var share = (speed - input.ThrowForceRange.X) / (input.ThrowForceRange.Y - input.ThrowForceRange.X);
        Pull(Rotations.Direction(Angle) * new Vector2(-side, -1) * share, 0.5f);
    }

    /// <param name="way">In shares of a full pull.</param>
    private void Pull(Vector2 way, float seconds, bool letsGo = true)
    {
        var from = Screen.PlaceOf(game.currentPlayer.torso.Owner)!.Value;
        var reach = game.gameInput.screenDragPercentageForMaxForce * Screen.Height;
        Fingers.Press(1, from);
        EngineLoop.PlayFrame();

        // The picture lies on its side.
        Fingers.Move(1, from + reach * Rotations.Turn(way, 90));
        Match.Play(seconds);
        if (letsGo) Fingers.Release(1);
        EngineLoop.PlayFrame();
    }
}
