namespace Corvane.Lumira.TapMatch;

/// <summary>A tile goes into the tray when the finger lifts from it.</summary>
public sealed class GameLevelTouchHandler(LevelView levelView) : LevelTouchHandler(levelView)
{
    /// <summary>How far beside a tile, in fine cells, a finger still means it.</summary>
    private const float ALLOWED_ERROR = 0.6f;

    /// <summary>Seconds after a tile has gone in which another press there is a second click, and how far away that may be.</summary>
    private const float SecondClickTime = 0.25f;
    private const float SecondClickReach = 0.6f;

    private float takenAt = float.NegativeInfinity;
    private Vector2 takenFrom;

    protected override bool inputBlocked => levelView.inputBlocked;

    /// <summary>The free tile that a finger means, or none.</summary>
    public Tile? FindClosestAccessibleTile(float x, float y)
    {
        var closest = levelView.level!.accessibleTiles.MinBy(Distance);
        return closest is not null && Distance(closest) < ALLOWED_ERROR ? closest : null;

        float Distance(Tile tile) => DistanceTo(tile.x, x) + DistanceTo(tile.y, y);
    }

    protected override void OnStart(Touch touch)
    {
        if (IsSecondClick(touch) || FindClosestAccessibleTile(touch.x, touch.y) is not { } tile || !levelView.IsAllowed(tile)) return;
        if (levelView.FindTileView(tile) is not { } view)
        {
            Log.Error("OnStart: Cannot find tileView for tile!");
            return;
        }

        view.Play("Tile_Active");
        levelView.PlaySelectedSound();
        touch.tile = tile;
    }

    protected override void OnReleased(Touch touch)
    {
        var tile = touch.tile!;
        if (FindClosestAccessibleTile(touch.x, touch.y) != tile) LetGo(tile);
        else if (levelView.level!.stack.isFull) Log.Info("LevelStack is full - ignoreing click");
        else Take(tile, touch);
    }

    protected override void OnCancelled(Touch touch) => LetGo(touch.tile!);

    /// <summary>Whoever clicks twice means the upper tile.</summary>
    private bool IsSecondClick(Touch touch) =>
        Clock.Now - takenAt < SecondClickTime && Vector2.Distance(new Vector2(touch.x, touch.y), takenFrom) < SecondClickReach;

    private void Take(Tile tile, Touch touch)
    {
        (takenAt, takenFrom) = (Clock.Now, new Vector2(touch.x, touch.y));
        LevelStackController.instance!.PerformStacked(tile, triggeredByPower: false, duration: 0);
    }

    private void LetGo(Tile tile)
    {
        if (levelView.FindTileView(tile) is { } view) view.Play("Tile_Inactive");
        else Log.Error("OnReleased: Cannot find tileView for tile!");
    }

    private static float DistanceTo(int start, float place) => Math.Max(0, start - place) + Math.Max(0, place - start - Level.TILE_SIZE);
}
