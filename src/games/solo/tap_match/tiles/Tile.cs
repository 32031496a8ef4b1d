namespace Corvane.Lumira.TapMatch;

/// <summary>A tile with a picture. It can be taken when no tile of a higher layer overlaps it.</summary>
public class Tile
{
    private int fineX;
    private int fineY;
    private Layer? ownLayer;
    private bool isRemoved;
    private bool accessible;
    private bool fullyCovered;

    /// <summary>What covers it has changed.</summary>
    public event Action OnUpdated = delegate { };

    /// <summary>The picture; 0 until it has one.</summary>
    public int iconNumber { get; set; }

    public Level level { get; set; } = null!;
    public string name { get; set; } = "";

    /// <summary>The left of its fine cells.</summary>
    public int x
    {
        get => fineX;
        set => fineX = ownLayer is null ? value : throw new InvalidOperationException("Cannot change X when on layer");
    }

    /// <summary>The lower of its fine cells.</summary>
    public int y
    {
        get => fineY;
        set => fineY = ownLayer is null ? value : throw new InvalidOperationException("Cannot change Y when on layer");
    }

    /// <summary>None while it is in the tray.</summary>
    public Layer? layer
    {
        get => ownLayer;
        set
        {
            if (value == ownLayer) return;
            if (ownLayer is not null)
            {
                ownLayer.RemoveTileFromFineMatrix(this);
                ownLayer.allTiles.Remove(this);
                ownLayer.InvalidateLayerAndPreviousLayers();
            }

            if (value is not null)
            {
                if (name.Length == 0) throw new InvalidOperationException("Cannot add tile without name to layer!");
                value.AddTileToMatrix(this);
                value.allTiles.Add(this);
                value.InvalidateLayerAndPreviousLayers();
            }

            ownLayer = value;
        }
    }

    public int requiredSolveCount { get; private set; } = 1;

    public bool solved
    {
        get => requiredSolveCount == 0;
        set
        {
            if (value == solved) return;
            requiredSolveCount = value ? 0 : 1;
            ownLayer?.InvalidateLayerAndPreviousLayers();
        }
    }

    /// <summary>In the tray, or gone.</summary>
    public virtual bool removed
    {
        get => isRemoved;
        set
        {
            if (value == isRemoved) return;
            isRemoved = value;
            ownLayer?.InvalidateLayerAndPreviousLayers();
        }
    }

    public bool isAccessible
    {
        get
        {
            RequireValidLayers();
            return accessible;
        }
    }

    /// <summary>A single higher layer hides all of it.</summary>
    public bool isFullyCovered
    {
        get
        {
            RequireValidLayers();
            return fullyCovered;
        }
    }

    /// <summary>Flying into the tray.</summary>
    public bool stacking { get; set; }

    /// <summary>The pictures of all tiles below, however far down.</summary>
    public HashSet<int> blockedIconNumbers { get; private set; } = [];

    /// <summary>When it got its picture, counted from 0; −1 until then.</summary>
    public int initialzeIndex { get; set; } = -1;

    public virtual void Validate()
    {
        var (wasAccessible, wasFullyCovered) = (accessible, fullyCovered);
        ComputeIsAccessible();
        if (accessible != wasAccessible || fullyCovered != wasFullyCovered) TriggerUpdated();
    }

    public virtual void ComputeIsAccessible()
    {
        accessible = true;
        fullyCovered = false;
        for (var above = ownLayer?.GetNext(); above is not null; above = above.GetNext())
        {
            if (accessible && above.IsAreaEmpty(fineX, fineY, Level.TILE_SIZE, Level.TILE_SIZE)) continue;
            accessible = false;
            fullyCovered = above.IsAreaFull(fineX, fineY, Level.TILE_SIZE, Level.TILE_SIZE);
            if (fullyCovered) return;
        }
    }

    public virtual void Reset() => removed = false;

    /// <summary>Brings it back from the tray.</summary>
    public void PutBack(int layerIndex)
    {
        removed = false;
        level.allTiles.Add(this);
        layer = level.layers[layerIndex];
        layer.InvalidateLayerAndPreviousLayers();
        level.Validate();
    }

    public void TriggerUpdated() => OnUpdated();

    /// <summary>The nearest tile under each of its fine cells.</summary>
    public List<Tile> GetTilesBelow()
    {
        var tiles = new List<Tile>(4);
        for (var column = fineX; column < fineX + Level.TILE_SIZE; column++)
        {
            for (var row = fineY; row < fineY + Level.TILE_SIZE; row++)
            {
                if (GetTileBelow(column, row) is { } tile && !tiles.Contains(tile)) tiles.Add(tile);
            }
        }

        return tiles;
    }

    public void ComputeBlockedIconNumbers()
    {
        blockedIconNumbers = [];
        foreach (var tile in GetTilesBelow())
        {
            blockedIconNumbers.UnionWith(tile.blockedIconNumbers);
            blockedIconNumbers.Add(tile.iconNumber);
        }
    }

    public override string ToString() =>
        $"{name}:{GetType().Name}({iconNumber}{(removed ? ",removed" : "")}{(solved ? ",solved" : "")})";

    private Tile? GetTileBelow(int column, int row)
    {
        for (var below = ownLayer?.GetPrevious(); below is not null; below = below.GetPrevious())
        {
            if (below.GetTileAtPosition(column, row) is { } tile) return tile;
        }

        return null;
    }

    private void RequireValidLayers()
    {
        if (ownLayer is null) return;
        if (ownLayer.GetNext() is { valid: false }) throw new InvalidOperationException("next layer is invalid!");
        if (!ownLayer.valid) throw new InvalidOperationException("layer is invalid!");
    }
}
