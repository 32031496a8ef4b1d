namespace Corvane.Lumira.TapMatch.Making;

/// <summary>A dealt level as bits, to play it many times.</summary>
internal sealed class Board
{
    /// <summary>What lies on each tile.</summary>
    private readonly UInt128[] covers;

    public Board(Level level)
    {
        Tile[] tiles = [.. level.allTiles];
        Icons = Array.ConvertAll(tiles, tile => tile.iconNumber);
        covers = Array.ConvertAll(tiles, tile => Set(tiles, other => other.layer!.index > tile.layer!.index && Overlap(tile, other)));
        All = Set(tiles, _ => true);
    }

    public int[] Icons { get; }

    /// <summary>A bit for each tile.</summary>
    public UInt128 All { get; }

    public bool IsFree(int tile, UInt128 left) => (left >> tile & 1) == 1 && (covers[tile] & left) == 0;

    public static UInt128 Without(UInt128 left, int tile) => left & ~(UInt128.One << tile);

    private static bool Overlap(Tile a, Tile b) => Math.Abs(a.x - b.x) < Level.TILE_SIZE && Math.Abs(a.y - b.y) < Level.TILE_SIZE;

    private static UInt128 Set(Tile[] tiles, Func<Tile, bool> isIn)
    {
        var set = UInt128.Zero;
        for (var i = 0; i < tiles.Length; i++)
        {
            if (isIn(tiles[i])) set |= UInt128.One << i;
        }

        return set;
    }
}
