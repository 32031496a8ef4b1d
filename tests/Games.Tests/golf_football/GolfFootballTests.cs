using Corvane.NPlayers.GolfFootball;
using Corvane.Shared.NPlayers;
using static Match;

public sealed class GolfFootballTests
{
    private ControllerGolfFootball game = null!;

    [Fact]
    public void AStrongKickAtTheHoleScoresOnceForItsSide()
    {
        Begin(cpu: false);
        Aim(Player.RED, game.Green);
        game.AimPlayer(Player.RED, startAim: true);
        PlayUntil(() => game.playerRed.powerBarAmount > 0.9f);
        game.AimPlayer(Player.RED, startAim: false);
        PlayUntil(() => Red == 1, atMost: 2);
        Play(1);
        Assert.Equal((1, 0), (Red, Blue));
    }

    [Fact]
    public void LastGoalsInTheSameFrameTie()
    {
        Begin(cpu: false);
        game.scoreToWin = 1;
        foreach (var ball in Scenes.FindAll<BallGolfFootball>().ToList()) game.Sink(ball);
        Play(0.1f);
        Assert.Equal((1, 1, true, null), (Red, Blue, game.gameWon, Controller.Instance.Winner));
    }

    [Fact]
    public void TheHoleGoesToEitherSideFirst()
    {
        Chance.PicksBetween(-1, 1, seed =>
        {
            game = Open<ControllerGolfFootball>("45_GOLFFOOTBALL", cpu: false, seed);
            PlayUntil(() => game.goalholeTargetCollider.Position.X != 0);
            return Math.Sign(game.goalholeTargetCollider.Position.X);
        });
    }

    [Fact]
    public void AWeakKickStaysInTheSand()
    {
        Begin(cpu: false);
        Aim(Player.RED, game.Green);
        game.AimPlayer(Player.RED, startAim: true);
        Play(0.1f);
        game.AimPlayer(Player.RED, startAim: false);
        Assert.False(game.playerRed.IsReady);
        PlayUntil(() => game.playerRed.IsReady, atMost: 1);
        Play(3);
        Assert.Equal(0, Red);
    }

    [Fact]
    public void OnlyTheLastFingerKicks()
    {
        Begin(cpu: false);
        game.AimPlayer(Player.BLUE, startAim: true);
        game.AimPlayer(Player.BLUE, startAim: true);
        game.AimPlayer(Player.BLUE, startAim: false);
        Assert.True(game.playerBlue.isAiming);
        game.AimPlayer(Player.BLUE, startAim: false);
        Assert.False(game.playerBlue.isAiming);
    }

    [Theory]
    [InlineData(false, 0.05f, false, true)]
    [InlineData(false, 0.95f, true, false)]
    [InlineData(true, 0.05f, false, true)]
    [InlineData(true, 0.95f, false, true)]
    public void AFingerAimsForItsHalfAndAloneForRedEverywhere(bool cpu, float place, bool blueAims, bool redAims)
    {
        Begin(cpu);
        Fingers.Press(1, new Vector2(place * Screen.Width, 0.6f * Screen.Height));
        Play(0.05f);
        Assert.Equal((blueAims, redAims), (!cpu && game.playerBlue.isAiming, game.playerRed.isAiming));
        Fingers.Release(1);
        Play(0.05f);
        Assert.False(game.playerRed.isAiming);
    }

    [Fact]
    public void ABallThatHitsTheBadgerBouncesOff()
    {
        Begin(cpu: false);
        Aim(Player.RED, game.Greenkeeper.Figure.Owner);
        game.AimPlayer(Player.RED, startAim: true);
        PlayUntil(() => game.playerRed.powerBarAmount > 0.9f);
        game.AimPlayer(Player.RED, startAim: false);
        PlayUntil(() => game.Greenkeeper.Figure.Eyes.Shown == Mood.Ouch, atMost: 2);
        Play(1);
        Assert.Equal(0, Red);
    }

    [Fact]
    public void TheComputerScoresAgainstWhoeverSleeps()
    {
        Begin(cpu: true);
        PlayUntil(() => Blue == 3);
        Assert.Equal(0, Red);
    }

    private static long Red => LevelController.scores.Get(Player.RED);

    private static long Blue => LevelController.scores.Get(Player.BLUE);

    private void Begin(bool cpu)
    {
        game = Open<ControllerGolfFootball>("45_GOLFFOOTBALL", cpu);
        game.delayBetweenEachHoleMove = new Vector2(100);
        PlayUntil(() => game.canTap);
        Play(3);
    }

    private void Aim(Player player, SceneObject target)
    {
        var kicker = player == Player.RED ? game.playerRed : game.playerBlue;
        kicker.arrow.isPlaying = false;
        kicker.arrow.Transform.Angle = Rotations.Of((target.Transform.Position - kicker.ballSpawnPos.Position).ToVector2()) - 90;
    }
}
