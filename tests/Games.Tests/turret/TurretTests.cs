using Corvane.Lumira.Turret;
using Corvane.Shared.NPlayers;

public class TurretTests
{
    [Theory]
    [InlineData(BulletTurret.BulletTypes.normal, 0)]
    [InlineData(BulletTurret.BulletTypes.sizeChange, 0)]
    [InlineData(BulletTurret.BulletTypes.bouncy, 1)]
    public void ABallCutsACraterWhereItLandsHoweverFastItIs(BulletTurret.BulletTypes type, int bounces)
    {
        var match = new TurretMatch();
        var before = match.TopAt(4);
        var ball = match.Throw(type, new Vector2(4, 10), new Vector2(0, -60));
        match.Play(0.25f);
        Assert.Equal(bounces, ball.bouncesDone);
        match.Play(5);
        Assert.True(ball.exploded);
        Assert.Equal(0, match.Game.activeBullets);
        if (bounces == 0) Assert.InRange(match.TopAt(4), before - 4, before - 1);
    }

    [Fact]
    public void WhoeverPressesAtGoSeesTodaysBallAllTheSame()
    {
        var game = Match.Open<ControllerTurret>("25_TURRET", cpu: false);
        Match.PlayUntil(() => game.startInfo.Active);
        Match.Tap(Screen.Size / 2);
        Match.Play(1);
        Assert.True(game.startInfo.Active);
        Match.Play(0.6f);
        Assert.Equal((false, false), (game.startInfo.Active, game.isPaused));
    }

    [Theory]
    [InlineData(0.1f, false)]
    [InlineData(0.5f, true)]
    public void WhoeverHoldsOnWhenTheCardClosesShoots(float time, bool shoots)
    {
        var game = Match.Open<ControllerTurret>("25_TURRET", cpu: false);
        Match.PlayUntil(() => game.startInfo.Active);
        Match.Play(2);
        Keyboard.Press(Hands.KeyOf(Side.Red, HandKey.Action));
        Match.Play(time);
        Assert.False(game.isPaused);
        Keyboard.Release(Hands.KeyOf(Side.Red, HandKey.Action));
        Match.Play(0.3f);
        Assert.Equal(shoots, game.activeBullets > 0);
    }

    [Fact]
    public void NoCraterGoesDeeperThanTheSkin()
    {
        var match = new TurretMatch();
        var before = match.TopAt(4);
        for (var i = 0; i < 8; i++)
        {
            match.Throw(BulletTurret.BulletTypes.normal, new Vector2(4, 10), new Vector2(0, -30));
            match.Play(1);
        }

        Assert.Equal(before - 5, match.TopAt(4), 0.15f);
    }

    [Fact]
    public void ACraterBeyondTheEdgeClearsOnlyTheEdgeThere()
    {
        var match = new TurretMatch();
        var ground = match.Ground;
        var left = ground.Transform.Position.X - ground.WidthWorld / 2;
        var burst = new SceneObject("burst");
        burst.Transform.Position2D = new Vector2(left - 1, -10);
        ground.MakeAHole(burst.Add<CircleCollider2D>(circle => circle.Radius = 0.9f));
        var row = ground.World2Pixel(new Vector2(0, -10)).Y;
        Assert.Equal([0, 1, 1], new[] { 0, 1, 2 }.Select(x => ground.createdTexture[x, row].A));
        Assert.Equal(1, ground.createdTexture[ground.WidthPixel - 1, row].A);
    }

    [Fact]
    public void AHitCountsForTheOpponentWhoeverFired()
    {
        var match = new TurretMatch();
        match.Hit(match.Game.redTurret);
        Assert.Equal([0, 1], new[] { Player.RED, Player.BLUE }.Select(match.Game.GetPlayerScore));
        Assert.True(match.Game.redTurret.smoke1.Active);
        Assert.False(match.Game.redTurret.smoke2.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheMatchIsDecidedOnceTheBallsInFlightCanChangeNothing(bool isClose)
    {
        var match = new TurretMatch();
        var game = match.Game;
        for (var i = 1; i < game.scoreToWin; i++)
        {
            match.Hit(game.blueTurret);
            if (isClose) match.Hit(game.redTurret);
        }

        match.Throw(BulletTurret.BulletTypes.normal, new Vector2(0, 12), new Vector2(0, 20));
        match.Hit(game.blueTurret);
        Assert.Equal((true, !isClose), (game.checkForWinner, game.gameWon));
        game.ShootRed(isPointerDown: true);
        Assert.False(game.redTurret.isAiming);
        match.Play(4);
        Assert.True(game.gameWon);
        Assert.Equal(game.scoreToWin, game.GetPlayerScore(Player.RED));
    }

    [Fact]
    public void TheLastBallScoresAlthoughTheWinnerIsKnown()
    {
        var match = new TurretMatch();
        var game = match.Game;
        for (var i = 1; i < game.scoreToWin; i++) match.Hit(game.blueTurret);
        match.Throw(BulletTurret.BulletTypes.normal, game.redTurret.Transform.Position2D + new Vector2(-1.5f, 12), new Vector2(0, 5), Player.BLUE);
        match.Hit(game.blueTurret);
        Assert.True(game.checkForWinner);
        match.Play(4);
        Assert.True(game.gameWon);
        Assert.Equal([game.scoreToWin, 1], new[] { Player.RED, Player.BLUE }.Select(game.GetPlayerScore));
    }

    [Fact]
    public void HoldingStopsTheBarrelAndLettingGoFiresAsStronglyAsTheBarShows()
    {
        var match = new TurretMatch();
        var (game, turret) = (match.Game, match.Game.redTurret);
        game.ShootRed(isPointerDown: true);
        var angle = turret.bulletShootPosition.Angle;
        match.Play(0.8f);
        Assert.Equal(angle, turret.bulletShootPosition.Angle, 0.01f);
        var speed = turret.shootBar.Value * game.currentTurretData.maxGunPower * Clock.PhysicsStep;
        game.ShootRed(isPointerDown: false);
        Assert.Equal(speed, game.Owner.GetInChildren<BulletTurret>()!.Get<Body2D>()!.Velocity.Length(), 0.1f);

        game.ShootRed(isPointerDown: true);
        Assert.False(turret.isAiming);
        match.Play(game.currentTurretData.reloadDuration + 0.1f);
        game.ShootRed(isPointerDown: true);
        Assert.True(turret.isAiming);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(0)]
    [InlineData(1)]
    public void TheComputerFindsItsTargetsInEveryWind(float share)
    {
        var match = new TurretMatch(againstComputer: true, Difficulty.Hard);
        var (game, turret) = (match.Game, match.Game.blueTurret);
        Physics2D.Gravity = new Vector2(share * game.windHardMinMax.Y, Physics2D.Gravity.Y);
        foreach (var (layer, target) in new[] { (turret.turretLayer, game.redTurret.Owner), (turret.hollowLayer, game.redTurret.hollowObject) })
        {
            var found = false;
            for (var i = 0; i < 180 && !found; i++)
            {
                match.Play(Clock.FrameLength);
                found = turret.GetTargetHit(new Vector2(turret.simulatingShootingPower), turret.bulletShootPosition.Angle + 90, 15, 5, layer) == target;
            }

            Assert.True(found);
        }
    }

    [Fact]
    public void AComputerThatAlwaysHitsWinsAgainstSomebodyWhoSleeps()
    {
        var match = new TurretMatch(againstComputer: true, Difficulty.Online);
        match.Game.difficultyInvervalOnline = Vector2.One;
        match.Play(30);
        Assert.True(match.Game.gameWon);
        Assert.Equal(0, match.Game.GetPlayerScore(Player.RED));
    }
}
