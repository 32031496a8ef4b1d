namespace Corvane.Lumira.TapMatch;

/// <summary>The tray: tiles that look alike lie side by side, and three of them are solved.</summary>
public sealed class LevelStack(Level level)
{
    public const int SIZE = 7;

    public Level level { get; } = level;

    /// <summary>From the first slot on. Solved tiles stay until they have vanished before the player's eyes.</summary>
    public List<Entry> entries { get; } = [];

    /// <summary>The number that the next entry gets.</summary>
    public int stackedIndex { get; private set; }

    public int totalStackedCount { get; private set; }

    public IEnumerable<Tile> tiles => entries.Select(entry => entry.tile);
    public bool isFull => entries.Count(entry => !entry.tile.solved) >= SIZE;
    public bool isEmpty => entries.TrueForAll(entry => entry.tile.solved);
    public bool notYetUsed => entries.Count == 0;

    /// <summary>The three tiles that this one solves, or none.</summary>
    public List<Tile>? AddTileAndSolve(Tile newTile, int originalLayerIndex, bool allowOverProvision)
    {
        if (isFull && !allowOverProvision) throw new InvalidOperationException("Stack is full!");
        totalStackedCount++;
        entries.Insert(FindSlot(newTile.iconNumber), new Entry(newTile, originalLayerIndex, stackedIndex++));

        var alike = tiles.Where(tile => !tile.solved && tile.iconNumber == newTile.iconNumber).ToList();
        if (alike.Count != 3) return null;
        foreach (var tile in alike) tile.solved = true;
        return alike;
    }

    /// <summary>Takes out the tile that came last and has landed.</summary>
    public Entry? RemoveLastEntry()
    {
        var last = entries.Where(entry => entry.tile is { solved: false, stacking: false }).MaxBy(entry => entry.stackedIndex);
        if (last is not null) entries.Remove(last);
        return last;
    }

    public void Remove(Tile tile) => entries.RemoveAll(entry => entry.tile == tile);

    public int IndexOf(Tile tile) => entries.FindIndex(entry => entry.tile == tile);

    /// <summary>Behind the first tiles with this picture, or at the end.</summary>
    private int FindSlot(int iconNumber)
    {
        var first = entries.FindIndex(entry => entry.tile.iconNumber == iconNumber);
        if (first < 0) return entries.Count;
        var next = entries.FindIndex(first, entry => entry.tile.iconNumber != iconNumber);
        return next < 0 ? entries.Count : next;
    }

    /// <param name="originalLayerIndex">Where the tile lay, to put it back.</param>
    /// <param name="stackedIndex">Grows with each tile that arrives.</param>
    public sealed class Entry(Tile tile, int originalLayerIndex, int stackedIndex)
    {
        public Tile tile { get; } = tile;
        public int originalLayerIndex { get; } = originalLayerIndex;
        public int stackedIndex { get; } = stackedIndex;
    }
}
