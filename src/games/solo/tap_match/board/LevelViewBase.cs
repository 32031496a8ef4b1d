namespace Corvane.Lumira.TapMatch;

/// <summary>Shows a level's tiles, each as large as a unit of its content.</summary>
public abstract class LevelViewBase : Component
{
    private const float FineCell = 1f / Level.TILE_SIZE;

    /// <summary>Depth of a tile without a layer: nearer than any with one.</summary>
    private const float NearestDepth = 11;

    private const float DepthOfCell = 0.05f;

    /// <summary>How much higher each layer lies, so that a pile is seen to be one.</summary>
    private const float Thickness = 0.055f;

    private readonly Dictionary<Tile, TileView> tileViews = [];

    /// <summary>Where the grid's lower left corner is, so that the level lies in the middle.</summary>
    public Vector3 offset { get; private set; }

    /// <summary>How many tiles lie side by side at first, and above each other.</summary>
    public Vector2 Extent { get; private set; }

    public Level? level { get; private set; }

    /// <summary>Holds the tiles on the board.</summary>
    public SceneObject contentChild { get; set; } = null!;

    /// <summary>The last chapter's until a level is chosen.</summary>
    public TileSetView tileSetView
    {
        get => field ??= TileSetsView.instance!.GetLastChapterTileSetView();
        set;
    }

    /// <summary>Where somebody who watches the game should look.</summary>
    public Transform watched { get; set; } = null!;

    /// <summary>When there are any, no others can be taken, and the others sleep.</summary>
    public IReadOnlyCollection<Tile>? whitelistedTiles
    {
        get;
        set
        {
            field = value;
            foreach (var tile in level!.allTiles) tile.TriggerUpdated();
        }
    }

    public bool IsAllowed(Tile tile) => whitelistedTiles?.Contains(tile) ?? true;

    public virtual void Initialize(Level level)
    {
        if (this.level is not null) throw new InvalidOperationException("level already active!");
        this.level = level;
        Measure();
    }

    public virtual void ClearLevel()
    {
        DeleteAllTileViews();
        level = null;
    }

    /// <summary>In the content's units. Higher layers are nearer, and on a layer those at the lower right.</summary>
    public Vector3 CalculateTileViewPosition(int x, int y, int? layerIndex) =>
        offset + new Vector3(x * FineCell, y * FineCell + Thickness * (layerIndex ?? 0), -(layerIndex + 1 ?? NearestDepth) - DepthOfCell * (x - y));

    /// <summary>On the board or in the tray.</summary>
    public TileView? FindTileView(Tile tile) => tileViews.GetValueOrDefault(tile);

    /// <summary>Deletes the tiles on the board.</summary>
    public void DeleteAllTileViews()
    {
        foreach (var child in GameObjectUtil.GetChildren(contentChild)) Forget(child.Get<TileView>()!);
    }

    /// <summary>Ends a tile's picture.</summary>
    public void Forget(TileView view)
    {
        tileViews.Remove(view.tile);
        view.Owner.Destroy();
    }

    protected TileView AddTileView(Tile tile)
    {
        var view = tileSetView.InstantiateTileView(tile.iconNumber, contentChild).Get<TileView>()!;
        view.Initialize(this, tile);
        tileViews.Add(tile, view);
        return view;
    }

    private void Measure()
    {
        var places = level!.allTiles.Select(tile => new Vector3(tile.x, tile.y, 0) * FineCell).ToList();
        var (first, last) = (places.Aggregate(Vector3.Min), places.Aggregate(Vector3.Max));
        offset = -(first + last) / 2;
        Extent = (last - first).ToVector2() + Vector2.One;
    }
}
