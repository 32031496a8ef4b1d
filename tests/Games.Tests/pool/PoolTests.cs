using Corvane.Lumira.Pool;

/// <summary>In the shots, O is a ball of the side that began, X one of the other side, W the white ball and 8 the black one.</summary>
public sealed class PoolTests
{
    private const int HardShots = 150;
    private const float LongestShot = 12;

    [Theory]
    [InlineData("0-0", false, "-")]
    [InlineData("0-0", false, "O")]
    [InlineData("1-0", true, "OO")]
    [InlineData("1-0", true, "XO")]
    [InlineData("1-1", false, "OOX")]
    [InlineData("1-0", false, "OOW")]
    [InlineData("0-0", false, "-W")]
    [InlineData("2-0", false, "OO", "XO")]
    [InlineData("2-0", false, "OO", "8O")]
    [InlineData("0-1", false, "O", "XX")]
    public void AShotDecidesScoreAndTurn(string score, bool isFirstInTurn, params string[] shots)
    {
        var match = new PoolMatch();
        var first = match.Pool.Turn;
        foreach (var shot in shots) match.Shoot(first, shot);
        Assert.Equal(score, $"{match.Pool.GetPoints(first)}-{match.Pool.GetPoints(first.Other)}");
        Assert.Equal(isFirstInTurn, match.Pool.Turn == first);
        Assert.Equal(16 - match.Pool.GetPoints(first) - match.Pool.GetPoints(first.Other), match.Pool.Balls.Count(ball => ball.IsOnTable));
        Assert.False(match.Pool.vinto);
    }

    [Theory]
    [InlineData(true, 8, "OOOOOOOO", "88")]
    [InlineData(false, 1, "OO8")]
    [InlineData(true, 8, "OOOOOOO", "OO8")]
    [InlineData(true, 8, "OOOOOOO", "O8O")]
    [InlineData(false, 6, "OOOOOOO", "O8")]
    [InlineData(true, 0, "O", "X8")]
    public void TheBlackBallWinsForWhoeverHasNoneLeftAndLosesForOthers(bool firstWins, int balls, params string[] shots)
    {
        var match = new PoolMatch();
        var first = match.Pool.Turn;
        foreach (var shot in shots) match.Shoot(first, shot);
        Assert.Equal(firstWins ? first : first.Other, Controller.Instance.Winner?.Side);
        Assert.Equal(balls, match.Pool.GetPoints(first));
        Assert.All(match.Pool.Balls.Where(ball => ball.Figure.Side == first), ball => Assert.Equal(firstWins ? Mood.Hooray : Mood.Ouch, ball.Figure.Eyes.Mood));
    }

    [Fact]
    public void AWhiteBallThatFallsAfterTheVictoryIsNoFoul()
    {
        var match = new PoolMatch();
        var first = match.Pool.Turn;
        foreach (var shot in new[] { "OOOOOOOO", "88W" }) match.Shoot(first, shot);
        Match.Play(0.7f);
        Assert.Equal((true, false), (match.Pool.vinto, match.Pool.isFallo));
    }

    [Fact]
    public void AHardHitSendsABallThatLayStill()
    {
        var match = new PoolMatch();
        var (pool, target) = (match.Pool, match.Pool.Balls[1]);
        match.Keep(match.White, target);
        foreach (var x in new[] { -0.4f, -0.2f, 0, 0.2f, 0.4f })
        {
            match.White.PutDown(new Vector2(x, -7));
            target.PutDown(new Vector2(0, 3 + x));
            pool.LanciaPalla(new Vector2(0, pool.potenzaMassima));
            Match.PlayUntil(() => target.Place.Y > 10 || pool.isAzioneFinita);
            Assert.False(pool.isAzioneFinita, $"It stopped at {target.Place}.");
            Match.PlayUntil(() => pool.isAzioneFinita);
        }
    }

    [Fact]
    public void HardShotsNeitherStickNorLeaveTheTable()
    {
        var match = new PoolMatch();
        var (pool, random) = (match.Pool, new Random(1));
        match.Keep([.. pool.Balls.Where(ball => ball.tipoPalla != TipoPallaBiliardo.NERA)]);
        for (var shots = 0; shots < HardShots; shots++)
        {
            if (pool.Balls.Count(ball => ball.IsOnTable) < 8) PutBack(pool);
            pool.LanciaPalla(Rotations.Direction(360 * random.NextSingle()) * pool.potenzaMassima);
            for (var end = Clock.Now + LongestShot; !pool.isAzioneFinita;)
            {
                Match.Play(Clock.FrameLength);
                Assert.True(Clock.Now < end, $"A ball never rests after {shots} shots.");
                Assert.All(OnTable(), ball => Assert.True(MathF.Abs(ball.Place.X) < 8.2f && MathF.Abs(ball.Place.Y) < 15.8f, $"{ball.Place} after {shots} shots"));
            }

            Assert.All(OnTable(), ball => Assert.DoesNotContain(OnTable(), other => other != ball && Vector2.Distance(other.Place, ball.Place) < 1.7f));
        }

        List<TagPallaBiliardo> OnTable() => [.. pool.Balls.Where(ball => ball.IsOnTable)];
    }

    [Fact]
    public void TheWhiteBallComesBackBesideAnotherInItsPlace()
    {
        var match = new PoolMatch();
        var (pool, start) = (match.Pool, match.White.Place);
        match.White.PutDown(Vector2.Zero);
        pool.Balls[1].PutDown(start);
        match.Shoot(pool.Turn, "OW");
        Assert.Equal(start, pool.Balls[1].Place);
        Assert.InRange(Vector2.Distance(start, match.White.Place), 1.7f, 2.6f);
    }

    /// <param name="pull">To where they pull on once the balls rest: not at all, or a little farther.</param>
    [Theory]
    [InlineData(100)]
    [InlineData(150)]
    public void WhoeverPullsBeforeTheBallsHaveRestedShootsAllTheSame(float pull)
    {
        var match = new PoolMatch();
        var pool = match.Pool;
        pool.LanciaPalla(new Vector2(0.01f, 0));
        Match.Play(0.5f);
        var white = Camera.Main!.WorldToScreen(match.White.Place.ToVector3());
        Fingers.Press(1, white);
        Match.Play(0.05f);
        Fingers.Move(1, white + new Vector2(0, 100));
        Match.Play(0.05f);
        Assert.False(pool.canTap);
        Match.PlayUntil(() => pool.canTap);
        Fingers.Move(1, white + new Vector2(0, pull));
        Match.Play(0.05f);
        Fingers.Release(1);
        Match.Play(0.05f);
        Assert.InRange(pool.pallaBiancaRigidbody.Velocity.Y, float.NegativeInfinity, -10);
    }

    [Theory]
    [InlineData(1, 0, 5, 0)]
    [InlineData(0, 0, -5, 0)]
    public void AtItsBestTheComputerPots(float whiteX, float whiteY, float x, float y)
    {
        var match = new PoolMatch(cpu: true);
        var (pool, target) = (match.Pool, match.Pool.listaPalleBlu[0]);
        match.Keep(match.White, target);
        match.White.PutDown(new Vector2(whiteX, whiteY));
        target.PutDown(new Vector2(x, y));
        pool.intervalloDifficoltaMedium = Vector2.One;
        pool.CambiaTurno();
        pool.TiroCPU();
        Match.PlayUntil(() => pool.isAzioneFinita && pool.numeroTiri == 1);
        Assert.False(target.IsOnTable);
    }

    /// <summary>Out of the pouches.</summary>
    private static void PutBack(ControllerPool pool)
    {
        var fallen = pool.Balls.Where(ball => !ball.IsOnTable && ball.tipoPalla != TipoPallaBiliardo.NERA).ToList();
        for (var i = 0; i < fallen.Count; i++)
        {
            fallen[i].Transform.SetParent(pool.containerPalline.Transform);
            ControllerPool.PutDown(fallen[i], new Vector2(0, 2 * i - fallen.Count));
        }
    }
}
