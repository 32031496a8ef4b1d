using Corvane.NPlayers.ShootingGallery;
using static Match;

/// <summary>A valley in which a test hangs up the cable cars.</summary>
public class ShootingGalleryTests
{
    private ControllerShootingGallery game = null!;

    private ShootingGalleryPlayerController Red => game.playerControllers[0];

    private ShootingGalleryPlayerController Blue => game.playerControllers[1];

    [Fact]
    public void ThreeTapsSendTheSightUpAndAcrossAndShoot()
    {
        Start();
        var car = Hang(0, 0.5f);
        Keyboard.Press(Key.Space);
        PlayUntil(() => Red.crosshair.Transform.Position.Y >= car.Cabin.Position.Y, 2);
        Assert.Equal(Red.crosshairStartPosition.X, Red.crosshair.Transform.Position.X);
        PressAgain();
        PlayUntil(() => Red.crosshair.Transform.Position.X >= car.Cabin.Position.X, 2);
        PressAgain();
        PressAgain();
        Assert.Equal((car.score, PlayerStep.Shoot), (game.GetPoints(Side.Red), Red.currentStep));
        PlayUntil(() => Red.currentStep == PlayerStep.Idle, 1);
        Assert.Equal(Red.crosshairStartPosition, Red.crosshair.Transform.Position2D);
    }

    /// <summary>In the middle of the tin, on a sardine, and just beside: only people are helped then.</summary>
    [Theory]
    [InlineData(0, 0, true, 2)]
    [InlineData(0, 0.5f, true, 1)]
    [InlineData(0.5f, 0, true, 1)]
    [InlineData(0.5f, 0, false, 0)]
    [InlineData(0.8f, 0, true, 0)]
    public void AShotCountsByWhereItHits(float aside, float above, bool isHuman, int points)
    {
        Start(cpu: true);
        var car = Hang(0, 0.5f);
        var shooter = isHuman ? Red : Blue;
        Shoot(shooter, car.Bullseye.Position2D + new Vector2(aside, above));
        Assert.Equal((points, points == 0), (game.GetPoints(shooter.player), car.IsMoving));
    }

    [Fact]
    public void OneShotOpensAllThatHangInFrontOfEachOther()
    {
        Start();
        var cars = new[] { Hang(0, 0.5f), Hang(0, 0.505f), Hang(0, 0.8f) };
        game.checkBullseye = false;
        Shoot(Red, cars[0].Bullseye.Position2D);
        Assert.Equal((2, true), (game.GetPoints(Side.Red), cars[2].IsMoving));
    }

    [Fact]
    public void AShotMakesTheCarsBesideItSwing()
    {
        Start();
        var (near, far) = (Hang(0, 0.5f), Hang(1, 0.9f));
        var (nearBefore, farBefore) = (near.Transform.Position2D, far.Transform.Position2D);
        Shoot(Red, nearBefore + new Vector2(0.8f, -0.3f));
        Play(0.15f);
        Assert.True(Vector2.Distance(nearBefore, near.Transform.Position2D) > 0.1f);
        Assert.True(Vector2.Distance(farBefore, far.Transform.Position2D) < 0.01f);
    }

    [Fact]
    public void ASightThatIsLostComesBackWithoutAShot()
    {
        Start();
        var car = Hang(0, 0.5f);
        Red.OnTapButton();
        PlayUntil(() => Red.crosshair.Transform.Position.Y > car.Bullseye.Position.Y, 2);
        PlayUntil(() => Red.currentStep == PlayerStep.Idle, 2);
        Assert.Equal((Red.crosshairStartPosition, true), (Red.crosshair.Transform.Position2D, car.IsMoving));
    }

    [Fact]
    public void ACarRidesFromPeakToPeak()
    {
        Start();
        game.timeBetweenTargetSpawns = 100;
        game.Enabled = true;
        PlayUntil(() => game.Targets.Count == 2, 3);
        var (right, left) = (game.Targets[0], game.Targets[1]);
        Assert.True(right.Transform.Position.X < -4 && left.Transform.Position.X > 4);
        PlayUntil(() => game.Targets.Count == 0, 15);
        Assert.True(right.Destroyed && left.Destroyed);
    }

    [Fact]
    public void EnoughPointsOpenEveryTin()
    {
        Start();
        var cars = new[] { Hang(0, 0.3f), Hang(1, 0.7f) };
        game.AddPoints(Side.Red, game.scoreToWin - 1);
        Shoot(Red, cars[0].Cabin.Position2D);
        Assert.True(game.gameWon);
        PlayUntil(() => !cars[1].IsMoving, 1);
        Blue.OnTapButton();
        Assert.Equal(PlayerStep.Idle, Blue.currentStep);
    }

    [Fact]
    public void NoSightComesBackAfterTheDecidingShot()
    {
        Start();
        var car = Hang(0, 0.5f);
        game.AddPoints(Side.Red, game.scoreToWin - 1);
        Blue.OnTapButton();
        Blue.crosshair.Transform.Position2D = new Vector2(0, game.Field.Top - 0.1f);
        Shoot(Red, car.Cabin.Position2D);
        Play(2);
        Assert.False(Blue.crosshair.Owner.Active);
    }

    /// <summary>It has no help, and the cars move.</summary>
    [Theory]
    [InlineData(Difficolta.Medium)]
    [InlineData(Difficolta.Hard)]
    public void TheComputerHitsWhateverItAimsAt(Difficolta difficulty)
    {
        Start(cpu: true, difficulty);
        game.Enabled = true;
        var (shots, hits) = (0, 0);
        for (var step = Blue.currentStep; shots < 5; step = Blue.currentStep)
        {
            game.SetDifficulty(1);
            var before = game.GetPoints(Side.Blue);
            Play(Clock.FrameLength);
            if (Blue.currentStep != PlayerStep.Shoot || step == PlayerStep.Shoot) continue;
            shots++;
            if (game.GetPoints(Side.Blue) > before) hits++;
        }

        Assert.Equal(shots, hits);
    }

    private void Start(bool cpu = false, Difficolta difficulty = Difficolta.Medium)
    {
        game = Open<ControllerShootingGallery>("100_SHOOTINGGALLERY", cpu, difficulty: difficulty);
        PlayUntil(() => game.inited && Red.ready);
        game.Enabled = false;
        while (game.Targets is [var car, ..]) game.DespawnTarget(car);
    }

    /// <summary>A large car that stands still.</summary>
    private ShootingGalleryTarget Hang(int rope, float progress)
    {
        var spawner = game.targetSpawner;
        var car = spawner.SpawnTarget(spawner.targetPrefabs[0], spawner.ropes[rope], direction: 1);
        (car.speed, car.Progress) = (0, progress);
        game.Targets.Add(car);
        Play(0.05f);
        return car;
    }

    private void Shoot(ShootingGalleryPlayerController shooter, Vector2 place)
    {
        shooter.crosshair.Transform.Position2D = place;
        game.CheckTargetsHit(shooter);
    }

    private static void PressAgain()
    {
        Keyboard.Release(Key.Space);
        Play(Clock.FrameLength);
        Keyboard.Press(Key.Space);
    }
}
