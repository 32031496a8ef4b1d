using Corvane.NPlayers.BrokenTiles;
using static Match;

/// <summary>Fruits that stand where a test puts them, on ice that it may break.</summary>
public sealed class BrokenTilesTests
{
    private static readonly Vector2Int Middle = new(2, 3);

    private BrokenTilesController game = null!;

    private (int Red, int Blue) Points => (game.GetPoints(Side.Red), game.GetPoints(Side.Blue));

    [Fact]
    public void WhoStandsStillFallsAfterThreeCracksAndLosesTheRound()
    {
        Start();
        var cube = game.GetTile(Middle)!;
        cube.breakDuration = 0.6f;
        Put(Side.Red, Middle);
        for (var state = 1; state < cube.tileStates.Length; state++)
        {
            Put(Side.Blue, new Vector2Int(state, 6));
            Play(cube.breakDuration - 0.05f);
            Assert.False(game.redPlayer.isDead);
            Play(0.05f);
        }

        Play(0.1f);
        Assert.True(cube.isBroken);
        Assert.Equal((true, false, (0, 1)), (game.redPlayer.isDead, game.bluePlayer.isDead, Points));
    }

    [Fact]
    public void WhoStandsAcrossCubesCracksThemAll()
    {
        Start();
        Put(Side.Red, game.GetPlace(Middle) + new Vector2(0.5f, 0.5f));
        Play(0.05f);
        var cracked = Cells.Where(cell => game.GetTile(cell)!.state > 0 && cell != game.bluePlayer.Home);
        Assert.Equal([Middle, new(2, 4), new(3, 3), new(3, 4)], cracked);
    }

    [Fact]
    public void FourRoundsWinAndEachBeginsOnFreshIce()
    {
        Open();
        for (var round = 1; round <= 4; round++)
        {
            PlayUntil(() => game.canTap);
            Play(0.2f);
            Assert.All(Cells, cell => Assert.Equal(0, game.GetTile(cell)!.state));
            Assert.Equal(game.GetPlace(game.redPlayer.Home), game.redPlayer.Place);
            AwaitLanding();
            Put(Side.Blue, new Vector2Int(2, 7));
            Play(0.05f);
            Assert.Equal((round, 0), Points);
        }

        Assert.True(game.gameWon);
        Play(3);
        Assert.False(game.redPlayer.isDead);
    }

    [Theory]
    [InlineData(0.54f, 0)]
    [InlineData(0.6f, 1)]
    public void NobodyScoresWhenBothGoDownTogether(float distance, int points)
    {
        Start();
        var outside = game.GetPlace(new(2, 7));
        Put(Side.Red, outside);
        Put(Side.Blue, outside + new Vector2(distance, 0));
        Play(0.05f);
        Assert.Equal(points, Points.Red + Points.Blue);
        PlayUntil(() => game.canTap, atMost: 5);
        Assert.False(game.redPlayer.isDead || game.bluePlayer.isDead);
    }

    /// <summary>Two who push each other are equally strong, and whoever doesn't push gives way.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void FruitsShove(bool bluePushesBack, float way)
    {
        Start();
        KeepIce();
        Put(Side.Red, game.GetPlace(Middle) - new Vector2(0, 0.54f));
        Put(Side.Blue, Middle);
        Keyboard.Press(Hands.KeyOf(Side.Red, HandKey.Up));
        if (bluePushesBack) Keyboard.Press(Hands.KeyOf(Side.Blue, HandKey.Down));
        Play(0.7f);
        Assert.InRange(game.bluePlayer.Place.Y - game.GetPlace(Middle).Y, way - 0.1f, 2 * way + 0.1f);
    }

    /// <summary>One cube leads from one half of the ice to the other.</summary>
    [Fact]
    public void TheComputerWalksAroundHoles()
    {
        Start(cpu: true);
        KeepIce();
        game.redPlayer.Owner.Active = false;
        for (var column = 0; column < 4; column++) Break(new Vector2Int(column, 3));
        var rows = new HashSet<int>();
        for (var i = 0; i < 900; i++)
        {
            Play(0.1f);
            rows.Add(game.FindPlayerTileIndex(game.bluePlayer.Place).Y);
            Assert.False(game.bluePlayer.isDead, $"It fell at {game.bluePlayer.Place}.");
        }

        Assert.Equal(game.gridSize.Y, rows.Count);
    }

    private IEnumerable<Vector2Int> Cells =>
        from column in Enumerable.Range(0, game.gridSize.X)
        from row in Enumerable.Range(0, game.gridSize.Y)
        select new Vector2Int(column, row);

    private void Start(bool cpu = false)
    {
        Open(cpu);
        AwaitLanding();
    }

    private void Open(bool cpu = false) => game = Open<BrokenTilesController>("102_BROKENTILES", cpu, difficulty: Difficolta.Hard);

    private void AwaitLanding() => PlayUntil(() => game.canTap && !game.redPlayer.isSpawning && !game.bluePlayer.isSpawning);

    private void Put(Side side, Vector2Int cell) => Put(side, game.GetPlace(cell));

    private void Put(Side side, Vector2 place) => game[side].myRigidbody.Position = place;

    private void KeepIce()
    {
        foreach (var cell in Cells) game.GetTile(cell)!.breakDuration = 1000;
    }

    private void Break(Vector2Int cell)
    {
        var cube = game.GetTile(cell)!;
        cube.breakDuration = 0;
        PlayUntil(() =>
        {
            cube.ReceivePlayerStep();
            return cube.isBroken;
        });
    }
}
