using Corvane.NPlayers.Arkanoid;
using Corvane.Shared.NPlayers;

public sealed class ArkanoidTests
{
    private readonly ArkanoidMatch match = new();

    private ControllerArkanoid game => match.Game;

    [Fact]
    public void EachPaddleLaunchesABallTowardsTheOther()
    {
        match.Play(1.9f);
        Assert.Empty(match.Balls);
        match.Play(0.2f);
        Assert.Equal([1, -1], match.Balls.Select(ball => MathF.Sign(ball.Velocity.X)));
        Assert.All(match.Balls, ball => Assert.Equal(game.startingShotPower + game.powerIncreasePerShot, ball.Velocity.Length(), 3));
    }

    [Fact]
    public void KeysAndFingersMovePaddlesAndNothingElse()
    {
        match.Clear();
        var speeds = match.Balls.Select(ball => ball.Velocity);
        var before = speeds.ToList();
        Keyboard.Press(Key.Down);
        Fingers.Press(Fingers.Mouse, game.gameCamera.WorldToScreen(new Vector3(-2, 1, 0)));
        match.Play(0.4f);
        Assert.Equal(before, speeds);
        Assert.InRange(game.bluePlayer.Transform.Position.Y, -2, -1);
        Assert.Equal(1, game.redPlayer.Transform.Position.Y, 2);
        Keyboard.Release(Key.Down);
    }

    [Fact]
    public void ARallyIsWorthOnePointAndIsFollowedByANewOne()
    {
        match.Clear();
        var layout = game.layOutRandomizer.gameObjects.Single(layout => layout.Active);
        ArkanoidMatch.Throw(match.Balls[0], 4.5f, 1.5f, 20);
        ArkanoidMatch.Throw(match.Balls[1], -4.5f, 1.5f, -20);
        match.Play(0.5f);
        Assert.Equal(1, game.GetPlayerScore(Player.RED) + game.GetPlayerScore(Player.BLUE));

        match.Play(game.delayBetweenScoreAndWallClose + game.wallOpenAndCloseDuration + game.startShotDelay);
        Assert.Equal(2, match.Balls.Count);
        Assert.False(layout.Active);
        Assert.All(game.players, player => Assert.Equal(player.hpBlocks.Count, player.GetLivesLeft()));
    }

    [Fact]
    public void TheLastPointEndsTheMatch()
    {
        game.scoreToWin = 1;
        match.Clear();
        ArkanoidMatch.Throw(match.Balls[0], 4.5f, 1.5f, 20);
        match.Play(5);
        Assert.True(game.gameWon && game.isWallOpen);
        Assert.DoesNotContain(match.Balls, ball => !ball.IsKinematic);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(70)]
    public void NoBallIsTooFastForAPaddle(float speed)
    {
        match.Clear();
        ArkanoidMatch.Throw(match.Balls[0], 0, 0, speed);
        match.Play(5 / speed);
        Assert.Equal(Player.BLUE, match.Balls[0].lastPlayerHit!.team);
        Assert.True(match.Balls[0].Velocity.X < 0);
    }

    [Fact]
    public void ALostBallComesBackToWhoeverStruckItLast()
    {
        match.Clear();
        ArkanoidMatch.Throw(match.Balls[1], 0, 5, 0, 3);
        match.Play(0.1f);
        Assert.Single(match.Balls);
        Assert.NotNull(game.bluePlayer.Owner.GetInChildren<BallArkanoid>());
        match.Play(game.startShotDelay);
        Assert.Equal(2, match.Balls.Count);
    }

    [Fact]
    public void LongAndShortPaddlesReturnToTheirLengthAfterSomeHits()
    {
        match.Clear();
        var length = game.redPlayer.middlePart.LocalScale.Y;
        game.redPlayer.PowerUp(PowerUpsArkanoid.powerUpType.BigPanel, duration: 3, strength: 1.5f, playSound: false);
        game.bluePlayer.PowerUp(PowerUpsArkanoid.powerUpType.EnemySmall, duration: 1, strength: 0.5f, playSound: false);
        foreach (var factor in new[] { 0.75f, 1.5f, 1.5f, 1 })
        {
            Assert.Equal(factor, game.redPlayer.middlePart.LocalScale.Y / length, 3);
            game.redPlayer.HitBall(match.Balls[0]);
        }
    }

    [Fact]
    public void FallenGuardsComeBackAndTheRivalsAreStruck()
    {
        match.Clear();
        game.redPlayer.PowerUp(PowerUpsArkanoid.powerUpType.ResetHpBlock, 0, 0, playSound: false);
        Assert.Equal((6, 0), (game.redPlayer.GetLivesLeft(), game.bluePlayer.GetLivesLeft()));
        game.bluePlayer.PowerUp(PowerUpsArkanoid.powerUpType.AttackEnemyHpBlock, 0, 0, playSound: false);
        match.Play(0.5f);
        Assert.Equal(5, game.redPlayer.GetLivesLeft());
    }

    [Fact]
    public void TheComputerGoesToTheBallThatComesNext()
    {
        var other = new ArkanoidMatch(againstComputer: true);
        other.Clear();
        ArkanoidMatch.Throw(other.Balls[0], 0, 1.5f, 2);
        ArkanoidMatch.Throw(other.Balls[1], -2, -1.5f, 2);
        other.Play(1);
        Assert.InRange(other.Game.bluePlayer.Transform.Position.Y, 0.8f, 1.6f);
    }
}
