namespace Corvane.Lumira.TapMatch;

/// <summary>A board of layered tiles and its tray.</summary>
public sealed class Level
{
    public const int ICON_NUMBERS_COUNT = 20;

    /// <summary>Fine cells along a tile's side.</summary>
    public const int TILE_SIZE = 2;

    /// <summary>The grid, in tiles.</summary>
    public const int WIDTH = 9;

    public const int HEIGHT = 11;

    /// <summary>Fine cells around the grid that tiles may use, too.</summary>
    public const int OVERSCAN = 3;

    public Level() => stack = new LevelStack(this);

    public static event Action<Level> OnFinished = delegate { };

    public enum State
    {
        Initializing = 0,
        Running = 1,
    }

    public enum FinishReason
    {
        Success = 0,
        StackIsFull = 1,
    }

    public string path { get; set; } = "";
    public State state { get; set; }
    public LevelJson levelJson { get; set; } = new();
    public LevelStack stack { get; }
    public List<Layer> layers { get; } = [];

    /// <summary>The tiles on the board. One in the tray is none of them until it is put back.</summary>
    public HashSet<Tile> allTiles { get; } = [];

    public List<Tile> remainingTiles { get; private set; } = [];
    public List<Tile> accessibleTiles { get; private set; } = [];
    public bool finished { get; private set; }
    public FinishReason finishReason { get; private set; }
    public int continuedCount { get; private set; }
    public LevelInitializer? levelInitializer { get; set; }

    public int number => LevelLoader.GetLevelNumber(path);
    public LevelProgress levelProgress => LevelProgress.FindOrInitializeByLevelNumber(number);
    public string trackingName => LevelLoader.GetTrackingName(path);
    public bool isCurrentUserLevelNumberUncapped => number == TapMatchUser.instance.currentLevelNumberUncapped;
    public bool isCurrentUserLevelNumberCapped => number == TapMatchUser.instance.currentLevelNumberCapped;

    public void Initialize() => levelInitializer!.Initialize(this);

    /// <summary>Finds out anew what changes have uncovered or covered.</summary>
    public void Validate()
    {
        foreach (var layer in layers) layer.Validate();
        remainingTiles = [.. allTiles.Where(tile => !tile.removed && !tile.solved)];
        accessibleTiles = [.. remainingTiles.Where(tile => tile.isAccessible)];
    }

    public void Reset()
    {
        foreach (var tile in allTiles) tile.Reset();
        foreach (var layer in layers) layer.valid = false;
        Validate();
    }

    /// <summary>The bottom layer never counts as empty. A new layer is added when there is no other.</summary>
    public Layer GetFirstEmptyLayer()
    {
        var layer = layers.Skip(1).FirstOrDefault(layer => layer.allTiles.Count == 0);
        if (layer is null) layers.Add(layer = new Layer(this, layers.Count));
        return layer;
    }

    public Tile? GetTileAtPosition(int x, int y)
    {
        for (var i = layers.Count - 1; i >= 0; i--)
        {
            if (layers[i].GetTileAtPosition(x, y) is { } tile) return tile;
        }

        return null;
    }

    public void ReplaceTile(Tile oldTile, Tile newTile)
    {
        allTiles.Remove(oldTile);
        allTiles.Add(newTile);
        Validate();
    }

    public void CheckFinished()
    {
        if (finished) return;
        if (remainingTiles.Count == 0) TriggerFinished(FinishReason.Success);
        else if (stack.isFull) TriggerFinished(FinishReason.StackIsFull);
    }

    public void TriggerFinished(FinishReason reason)
    {
        if (finished) return;
        finishReason = reason;
        finished = true;
        OnFinished(this);
    }

    public void Continue()
    {
        finished = false;
        continuedCount++;
    }
}
