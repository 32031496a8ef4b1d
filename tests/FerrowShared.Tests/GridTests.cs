public sealed class GridTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void NeighboursComeInAFixedOrderAndEndAtTheEdge()
    {
        var grid = Numbered(3, 3);
        Assert.Equal([1, 3, 4], grid.AllNeighbours(0, 0).Select(cell => cell.cell));
        Assert.Equal([7, 1, 3, 5], grid.AllNonDiagonalNeighbours(new Vector2Int(1, 1)).Select(cell => cell.cell));
        Assert.Equal(new Grid2D<int>.CellInf(5, 2, 1), grid.First(cell => cell.cell == 5));
        Assert.Equal((0, 0), (grid.GetOrDefault(-1, 0), grid.GetOrNew(0, 3)));
    }

    [Fact]
    public void AGridIsMirroredAndTransposed()
    {
        var grid = Numbered(3, 2);
        grid.FlipVertical();
        Assert.Equal([3, 4, 5, 0, 1, 2], grid.Select(cell => cell.cell));
        grid.FlipHorizontal();
        Assert.Equal([5, 4, 3, 2, 1, 0], grid.Select(cell => cell.cell));
        Assert.Equal([5, 2, 4, 1, 3, 0], grid.CloneWithFlippedXY().Select(cell => cell.cell));
        Assert.Equal((new Vector2Int(1, 0), new Vector2Int(2, 1)), grid.GetBounds(cell => cell is 4 or 0));
    }

    [Fact]
    public void TilesFollowTheWantedSize()
    {
        var tile = new Template("Tile", item => item.Add<Tile>());
        var row = new Template("Row", item => item.Add<LayoutGroup>(group => group.Columns = 0));
        var grid = new SceneObject("Grid").Add<Tiles>();
        grid.Owner.Add<LayoutGroup>();
        grid.SetNumTiles(3, 2, removeInactive: true, row, tile);
        Assert.Equal(6, grid.AllTilesWithPos.Count());
        Assert.Equal([(1, 0), (0, 1), (2, 1), (1, 1)], grid.AllNonDiagonalNeighbours(1, 1).Append(new(grid.GetTile(1, 1), 1, 1)).Select(t => (t.x, t.y)));

        grid.SetNumTiles(2, 1, removeInactive: false, row, tile);
        Assert.Equal((6, 2), (grid.AllTiles.Count(), grid.AllTilesWithPos.Count()));
        Assert.Null(grid.GetOrDefault(2, 0));

        grid.SetNumTiles(4, 3, removeInactive: true);
        Assert.Equal(12, grid.AllTilesWithPos.Count());
        Assert.Equal(3, grid.Rows.Count);
    }

    [Fact]
    public void NewTilesAreCopiesOfTheirRowsFirst()
    {
        var grid = new SceneObject("Grid");
        foreach (var name in new[] { "Apple", "Pear" })
        {
            var row = new SceneObject("Row", grid);
            row.Add<LayoutGroup>(group => group.Columns = 0);
            new Template(name, item => item.Add<Tile>()).Instantiate(row);
        }

        var tiles = grid.Add<Tiles>();
        tiles.SetNumTiles(2, 2, removeInactive: true);
        Assert.Equal(["Apple", "Apple", "Pear", "Pear"], tiles.AllTiles.Select(tile => tile.Owner.Name));
    }

    [Fact]
    public void APoolHandsOutWhatCameBackLast()
    {
        var owner = new SceneObject("Owner").Add<Tile>();
        var pool = new Pool<Tile>(owner, new Template("Tile", item => item.Add<Tile>()), trackActiveObjects: true);
        var (a, b) = (pool.Instantiate(), pool.Instantiate(autoDestroyAfter: 2));
        var (former, next) = (b.Transform.Parent, new SceneObject("Next").Transform);
        pool.Destroy(b);
        pool.Instantiate(autoDestroyAfter: 2, reused => Assert.Same(former, reused.Transform.Parent), next);
        Assert.Same(next, b.Transform.Parent);
        pool.Destroy(b);
        pool.Destroy(b);
        Assert.Same(b, pool.Instantiate(new Vector3(1, 2, 0)));
        Assert.Equal(new Vector3(1, 2, 0), b.Transform.Position);

        world.Play(3);
        Assert.True(b.Owner.Active, "The return belonged to the former use.");
        pool.DestroyAndReturnAfterDelay(a, 1);
        Assert.Equal([b], pool.AllActive);
        Assert.NotSame(a, pool.Instantiate());
        world.Play(1.1f);
        Assert.Same(a, pool.Instantiate());

        pool.TrulyDestroyAll();
        Assert.Empty(pool.AllActive);
        pool.Destroy(b);
        Assert.Same(b, pool.Instantiate(doIfReusing: reused => reused.Owner.Active = false));
        Assert.False(b.Owner.Active);
    }

    [Fact]
    public void DictionariesCountAndCollect()
    {
        var counts = new Dictionary<string, long> { ["a"] = 1, ["b"] = 2 };
        counts.AddAllFromDict(new() { ["b"] = 10, ["c"] = 5 });
        counts.Increment("a", -3);
        Assert.Equal("""{"a":-2, "b":12, "c":5}""", Utils.AsString(counts));

        var lists = new Dictionary<int, List<int>>();
        lists.AddToListForKey(1, 7);
        lists.AddToListForKey(1, 8);
        Assert.Equal([7, 8], lists.GetValueOrNew(1));
    }

    private static Grid2D<int> Numbered(int width, int height)
    {
        var grid = new Grid2D<int>(width, height);
        foreach (var (_, x, y) in grid) grid.Set(x, y, y * width + x);
        return grid;
    }

    private sealed class Tile : Component;

    private sealed class Tiles : FlexGrid<Tile>;
}
