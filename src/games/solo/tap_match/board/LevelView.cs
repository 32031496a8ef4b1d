/*
 * Runs a level on the screen: Initialize sets up the board, AddTileViewsCo flies the tiles in,
 * PlayCo opens play, and ClearLevel resets the counters for the next level. While there is a
 * level, OnFrame lets levelTouchHandler follow the fingers, which it does only as long as
 * inputBlocked is false. Work that may decide the level goes through StartFinishableCoroutine.
 * When the last of it ends, CheckFinished may raise Level.OnFinished, which TellFinished passes on
 * to levelViewHandler.
 */
using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>The board that is played on: brings the tiles in, takes fingers, and says when the level is over.</summary>
public sealed class LevelView : LevelViewBase
{
    private const int FirstLevelWithPowers = (int)TutorialLevel.BackPower;
    private const float FlyInTime = 0.3f;
    /// <summary>
    /// About 0.1 seconds, so some three layers are in flight at once.
    /// </summary>
    private const float TimeBetweenLayers = 0.33f * FlyInTime;

    /// <summary>Layer by layer from another side.</summary>
    private static readonly Vector3[] Sides = [Vector3.UnitY, Vector3.UnitX, -Vector3.UnitY, -Vector3.UnitX];

    private LevelTouchHandler? levelTouchHandler;
    /// <summary>
    /// A count and not a flag, so that several callers can block at once; each BlockInput needs its
    /// own UnblockInput.
    /// </summary>
    private int inputBlockedCounter;
    private int runningCoroutinesCount;
    /// <summary>
    /// Keeps PlayCo from starting twice; only ClearLevel sets it back.
    /// </summary>
    private bool levelRunning;

    public static LevelView instance { get; private set; } = null!;

    /// <summary>Play begins.</summary>
    public event Action OnPlay = delegate { };

    public LevelViewHandler levelViewHandler { get; set; } = null!;

    /// <summary>The room for a level, in units of the world.</summary>
    public Rect Space
    {
        get;
        set
        {
            field = value;
            Transform.LocalPosition = new Vector3(value.Center, 0);
            // Without a level there is nothing to fit yet; Initialize does it later with the Space
            // kept here.
            if (level is not null) FitIntoSpace();
        }
    }

    /// <summary>Units of the world along the side of a tile, in a level that has room enough.</summary>
    public float largestTile { get; set; }

    /// <summary>Holds a wall for each chapter.</summary>
    public SceneObject levelBackgrounds { get; set; } = null!;

    public IReadOnlyList<AudioClip> tileSelectedSounds { get; set; } = [];

    public float tileSelectedVolume { get; set; } = 1;

    public AudioClip layerFlyInAudioClip { get; set; } = null!;

    public float layerFlyInVolume { get; set; } = 1;

    /// <summary>
    /// A full tray blocks without touching the counter, so input comes back by itself once the tray
    /// has room.
    /// </summary>
    public bool inputBlocked =>
        inputBlockedCounter > 0
        || level is { stack.isFull: true }
        || PopupManager.instance is { hasOpenPopups: true } or { hasQueuedPopups: true };

    /// <summary>The tiles that can be taken now.</summary>
    public IEnumerable<TileView> FreeTileViews =>
        level is null || inputBlocked ? [] : level.accessibleTiles.Where(IsAllowed).Select(FindTileView).OfType<TileView>();

    public override void Initialize(Level level)
    {
        base.Initialize(level);
        levelTouchHandler ??= new GameLevelTouchHandler(this);
        FitIntoSpace();
        ShowBackground(Math.Max(LevelLoader.GetChapterNumber(level.path), 1));
        // Below the first level with powers the buttons stay as ClearLevel left them. A number of
        // 0 or less passes this line and shows them.
        if (level.number is > 0 and < FirstLevelWithPowers) return;
        foreach (var button in PowerView.FindAll())
        {
            button.Owner.Active = true;
            button.UpdateState();
        }
    }

    public override void ClearLevel()
    {
        base.ClearLevel();
        foreach (var button in PowerView.FindAll()) button.Owner.Active = false;
        levelRunning = false;
        inputBlockedCounter = 0;
        runningCoroutinesCount = 0;
    }

    public void BlockInput() => inputBlockedCounter++;

    public void UnblockInput()
    {
        if (inputBlockedCounter == 0) throw new InvalidOperationException("UnblockInput called without BlockInput first!");
        inputBlockedCounter--;
    }

    /// <summary>The tiles fly in, layer by layer.</summary>
    public IEnumerator AddTileViewsCo()
    {
        foreach (var tile in level!.allTiles)
        {
            var view = AddTileView(tile);
            view.performUpdate = false;
            view.Owner.Active = false;
        }

        yield return null;
        foreach (var layer in level.layers)
        {
            layerFlyInAudioClip.Play(volume: layerFlyInVolume);
            foreach (var tile in layer.allTiles) FlyIn(tile, Sides[layer.index % Sides.Length]);
            yield return Wait.Seconds(TimeBetweenLayers);
        }
    }

    public IEnumerator PlayCo()
    {
        if (levelRunning)
        {
            Log.Warning("LevelView: level already running!");
            yield break;
        }

        levelRunning = true;
        // Keeps fingers out for the one frame before the level is Running.
        BlockInput();
        yield return null;
        UnblockInput();
        level!.state = Level.State.Running;
        OnPlay();
    }

    /// <summary>A lost level goes on.</summary>
    public void Continue()
    {
        level!.Continue();
        // Drops blocks left from before the loss. Whoever set one must not undo it afterwards,
        // because UnblockInput throws at zero.
        inputBlockedCounter = 0;
        levelRunning = true;
    }

    /// <summary>As long as one of these runs, the level is neither won nor lost.</summary>
    public void StartFinishableCoroutine(IEnumerator sequence)
    {
        // Counted before the start, so that a sequence that ends at once can't bring the count
        // below zero.
        runningCoroutinesCount++;
        Run(FinishableCo(sequence));
    }

    public void UsePower(PowerView powerView) => StartFinishableCoroutine(levelViewHandler.UsePowerCo(powerView));

    public void PlaySelectedSound() => tileSelectedSounds.Play(volume: tileSelectedVolume);

    protected override void OnCreated()
    {
        instance = this;
        Level.OnFinished += TellFinished;
    }

    protected override void OnFrame()
    {
        if (level is not null) levelTouchHandler!.Process();
    }

    protected override void OnDestroyed()
    {
        // The event is static and would otherwise go on calling this view after its end.
        Level.OnFinished -= TellFinished;
        instance = null!;
    }

    private void TellFinished(Level level) => levelViewHandler.OnLevelFinished(level);

    /// <summary>The fewer tiles lie side by side, the larger they are.</summary>
    private void FitIntoSpace()
    {
        // With a Space of 10 by 12 and an Extent of 5 by 8 a tile could measure 1.5, but a
        // largestTile of 1.2 caps it. A new largestTile shows only at the next fit, when Space is
        // set or a level begins.
        var tile = MathF.Min(largestTile, MathF.Min(Space.Width / Extent.X, Space.Height / Extent.Y));
        Transform.LocalScale = new Vector3(tile, tile, 1);
    }

    private void ShowBackground(int chapterNumber)
    {
        // Chapter 3 shows the child named Chapter03 and hides the others; if none has that name,
        // all are hidden.
        foreach (var wall in GameObjectUtil.GetChildren(levelBackgrounds)) wall.Active = wall.Name == $"Chapter{chapterNumber:00}";
    }

    private void FlyIn(Tile tile, Vector3 side)
    {
        var view = FindTileView(tile)!;
        view.Owner.Active = true;
        // Read before the view is moved away, since this is where the flight has to end.
        var goal = view.Transform.LocalPosition;
        view.Transform.LocalPosition = goal + side * new Vector3(Level.WIDTH, 1.5f * Level.HEIGHT, 0);
        TarselTween.Muovi(view.Owner, goal, FlyInTime)
            .SetLocalCoordinate()
            .SetCurvaAnimazione(CurvaAnimazione.Logaritmica())
            .SetOnComplete(() =>
            {
                // Updates are off during the flight; after landing they are allowed again and one
                // is asked for.
                view.performUpdate = true;
                tile.TriggerUpdated();
            });
    }

    private IEnumerator FinishableCo(IEnumerator sequence)
    {
        yield return CoroutineUtil.Try(sequence);
        // With two sequences running, the first to end leaves 1 and checks nothing; the second
        // reaches 0 and checks. The level may be gone by then, hence the null test.
        if (--runningCoroutinesCount == 0) level?.CheckFinished();
    }
}
