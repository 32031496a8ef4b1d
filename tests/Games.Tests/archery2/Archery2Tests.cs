using Corvane.NPlayers.Archery2;
using Corvane.Shared.NPlayers;
using SkiaSharp;
using static Match;

public sealed class Archery2Tests
{
    private static readonly Dictionary<int, SKColor> RingColors = new()
    {
        [10] = new SKColor(0xFFFFC02B),
        [8] = new SKColor(0xFF8765F2),
        [5] = new SKColor(0xFFA98BFF),
        [3] = SKColors.White,
        [1] = new SKColor(0xFF5FDDCF),
        [0] = SKColors.White,
    };

    private ControllerArchery2 game = null!;

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AHitCountsForTheRingOnWhichThePictureShowsIt(int round)
    {
        Begin(cpu: false);
        game.Target.Distance = game.CurrentDifficultySettings.TargetDistancePerRound[round];
        game._windDisplay.Owner.Active = false;
        foreach (var hint in game._touchAreaGraphic) hint.Owner.Active = false;
        Screen.HasInterface = false;
        Camera.Main!.Needs(Camera.Main.View);
        using var picture = SKBitmap.FromImage(Photo.Take());
        var middle = game.Target.Transform.Position2D;
        for (var i = 0; i < 185 * game.Target.Transform.Scale.X; i++)
        {
            // Pixels on the very edge of a ring are a mixture.
            var score = ScoreAt(i);
            if (ScoreAt(i - 1) != score || ScoreAt(i + 1) != score) continue;
            var pixel = Camera.Main!.WorldToScreen(PlaceAt(i));
            var shown = picture.GetPixel((int)pixel.X, (int)(Screen.Height - pixel.Y));
            Assert.Equal(RingColors[score], RingColors.Values.MinBy(color => Difference(color, shown)));
        }

        Vector3 PlaceAt(int pixels) => (middle - new Vector2((pixels + 0.5f) / 128, 0)).ToVector3();
        int ScoreAt(int pixels) => game.Target.GetSectionColliding(PlaceAt(pixels))!.Score;
    }

    [Fact]
    public void BothShootInTheSameWindAndEachRoundHasAnother()
    {
        Begin(cpu: false);
        var winds = new List<Vector2>();
        var archers = new List<Player>();
        while (!game.gameWon)
        {
            winds.Add(game.WindDirection);
            archers.Add(game.CurrentPlayer);
            Shoot();
        }

        Assert.Equal(8, winds.Count);
        Assert.Equal(4, winds.Distinct().Count());
        Assert.All(Enumerable.Range(0, 4), round => Assert.Equal(winds[2 * round], winds[2 * round + 1]));
        Assert.All(Enumerable.Range(1, 7), shot => Assert.NotEqual(archers[shot - 1], archers[shot]));
    }

    [Theory]
    [InlineData(0.04f, false)]
    [InlineData(0.06f, true)]
    public void InACalmNothingBlows(float speed, bool blows)
    {
        Begin(cpu: false);
        game._windDisplay.SetWind(Vector2.UnitX, speed);
        game._windDisplay.Blow();
        Assert.Equal(blows, game._windDisplay._arrow.Owner.Active);
    }

    [Fact]
    public void NobodyCanLeaveAfterTheLastArrow()
    {
        Begin(cpu: false);
        for (var shot = 1; shot < 8; shot++) Shoot();
        game.AddPoints(Side.Blue, 50);
        game.PullArrow();
        Play(0.6f);
        game.ReleaseArrow();
        PlayUntil(() => game.gameWon);
        Controller.Instance.ChiudiScena();
        PlayUntil(() => Controller.Instance.blueWinsCount == 1);
    }

    [Fact]
    public void TheWindCarriesTheArrowOff()
    {
        Begin(cpu: false);
        game.PullArrow();
        Play(1);
        var landing = game.AimPosition!.Value + game.WindDirection;
        var arrow = game.Owner.GetInChildren<Archery2Arrow>()!.Transform;
        game.ReleaseArrow();
        PlayUntil(() => Vector2.Distance(landing, arrow.Position2D) < 0.01f, atMost: 1);
    }

    [Fact]
    public void TheWindCarriesAnArrowOverAsManyRingsInEachRound()
    {
        Begin(cpu: false);
        var drifts = game.CurrentDifficultySettings.TargetDistancePerRound.Select(distance =>
        {
            game.Target.Distance = distance;
            return game.Target.Transform.ToLocal((game.Target.Transform.Position2D + game.WindDirection).ToVector3()).ToVector2().Length();
        });
        Assert.Single(drifts.Select(drift => MathF.Round(drift, 3)).Distinct());
    }

    [Fact]
    public void ADragSteersTheSameWayForBoth()
    {
        Begin(cpu: false);
        for (var archer = 0; archer < 2; archer++)
        {
            Fingers.Press(1, new Vector2(300, 300));
            Play(0.1f);
            var before = game.AimPosition!.Value;
            Fingers.Move(1, new Vector2(320, 310));
            Play(0.3f);
            var way = game.AimPosition!.Value - before;
            Assert.True(way.X > 0.05f && way.Y > 0.02f);
            Play(0.3f);
            Fingers.Release(1);
            PlayUntil(() => game.AimPosition is null);
            PlayUntil(() => game.canTap);
        }
    }

    /// <summary>Nobody is quicker than a quarter of a second.</summary>
    [Fact]
    public void WhoeverPressesAsSoonAsTheySeeTheirBowDrawsIt()
    {
        Begin(cpu: false);
        game.PullArrow();
        Play(0.6f);
        game.ReleaseArrow();
        var archer = game.CurrentPlayer;
        PlayUntil(() => game.CurrentPlayer != archer);
        Play(0.25f);
        Fingers.Press(1, new Vector2(300, 300));
        Play(0.1f);
        Assert.NotNull(game.AimPosition);
    }

    [Fact]
    public void AShortPullKeepsTheArrowAndALongOneShootsByItself()
    {
        Begin(cpu: false);
        game.PullArrow();
        var aim = game.AimPosition;
        Play(0.3f);
        game.ReleaseArrow();
        Play(1);
        Assert.True(game.canTap);
        Assert.Equal(aim, game.AimPosition);
        game.PullArrow();
        PlayUntil(() => !game.canTap, atMost: 4);
    }

    [Fact]
    public void TheStrongestComputerAlwaysHitsTheMiddle()
    {
        Assert.Equal(40, PlayAgainst(strength: 1));
        Assert.True(PlayAgainst(strength: 0) < 25);
    }

    private long PlayAgainst(float strength)
    {
        game = Open<ControllerArchery2>("47_ARCHERY2", cpu: true);
        game.difficultyInvervalMedium = new Vector2(strength);
        game.CalculateDifficulty();
        PlayUntil(() => game.canTap);
        while (!game.gameWon) Shoot();
        return game.GetPlayerScore(Player.BLUE);
    }

    private void Begin(bool cpu)
    {
        game = Open<ControllerArchery2>("47_ARCHERY2", cpu);
        PlayUntil(() => game.canTap);
    }

    private void Shoot()
    {
        game.PullArrow();
        Play(0.6f);
        game.ReleaseArrow();
        PlayUntil(() => game.canTap || game.gameWon);
    }

    private static int Difference(SKColor a, SKColor b) => Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue);
}
