using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Takes tiles from the board into the tray, and lets three alike leave it.</summary>
public sealed class LevelStackController : SingletonBaseView<LevelStackController>
{
    /// <summary>Seconds that a flight takes for each unit of its way.</summary>
    public const float DISTANCE_DURATION_FACTOR = 0.035f;

    private const float DepthOfFlight = 10;
    private const float TimeOfEffect = 2;
    private const float VoiceVolume = 0.7f;

    /// <summary>Each one alike sings another note of a chord.</summary>
    private static readonly float[] Chord = [1, 1.25f, 1.5f];

    /// <summary>A tile has landed.</summary>
    public static event Action<Tile> OnTileStacked = delegate { };

    /// <summary>Where a tile takes off that completes a triple.</summary>
    public Template? tilesSolvedAnimationPrefab { get; set; }

    public AudioClip solveTileAudioClip { get; set; } = null!;

    public float solveTileVolume { get; set; } = 1;

    private static LevelView levelView => LevelView.instance;

    private static LevelStackView stackView => LevelStackView.instance!;

    private static LevelStack stack => levelView.level!.stack;

    /// <param name="triggeredByPower">The tray may be too full for it.</param>
    /// <param name="duration">0 to fly faster the nearer it is.</param>
    public void PerformStacked(Tile stackedTile, bool triggeredByPower, float duration)
    {
        var level = levelView.level!;
        var originalLayerIndex = stackedTile.layer!.index;
        stackedTile.layer = null;
        stackedTile.removed = true;
        level.allTiles.Remove(stackedTile);
        level.Validate();
        var solvedTiles = level.stack.AddTileAndSolve(stackedTile, originalLayerIndex, triggeredByPower);
        levelView.StartFinishableCoroutine(PerformStackedAnimateCo(stackedTile, triggeredByPower, duration, solvedTiles));
    }

    /// <summary>The tiles that have landed close up.</summary>
    public void UpdateTilePositions()
    {
        foreach (var (index, tile) in stack.tiles.Index())
        {
            if (!tile.stacking) levelView.FindTileView(tile)!.MoveToSlotPosition(stackView.GetSlotPosition(index));
        }
    }

    private IEnumerator PerformStackedAnimateCo(Tile stackedTile, bool triggeredByPower, float duration, List<Tile>? solvedTiles)
    {
        var alike = stack.tiles.Count(tile => tile.iconNumber == stackedTile.iconNumber && (solvedTiles?.Contains(tile) ?? !tile.solved));
        levelView.FindTileView(stackedTile)!.voice.Play(Chord[alike - 1], volume: VoiceVolume);
        yield return StackTileCo(stackedTile, playTilesSolvedAnimation: solvedTiles is not null && !triggeredByPower, duration);
        if (solvedTiles is null) yield break;

        // A power brings several at once: the triple leaves when all of them are there.
        yield return Wait.While(() => solvedTiles.Exists(tile => tile.stacking));
        solveTileAudioClip.Play(volume: solveTileVolume);
        foreach (var note in Chord) levelView.FindTileView(stackedTile)!.voice.Play(note, volume: VoiceVolume / 2);
        var leaving = new ParallelCoroutine();
        foreach (var tile in solvedTiles) leaving.Add(Run(SolveTileCo(tile)));
        yield return leaving.WaitForAll();
        levelView.levelViewHandler.TilesSolved();
        UpdateTilePositions();
    }

    private IEnumerator StackTileCo(Tile stackedTile, bool playTilesSolvedAnimation, float duration)
    {
        stackedTile.stacking = true;
        var view = levelView.FindTileView(stackedTile)!;
        view.performUpdate = false;
        view.Owner.Active = true;
        view.SetAccessibleState(true);
        if (playTilesSolvedAnimation && tilesSolvedAnimationPrefab is not null)
        {
            var effect = tilesSolvedAnimationPrefab.Instantiate(view.Transform.Position, levelView.Owner);
            TarselTween.DelayedCall(effect, effect.Destroy, TimeOfEffect);
        }

        view.Play("Tile_Fly");
        TarselTween.Cancella(view.Owner);
        view.Transform.LocalPosition -= DepthOfFlight * Vector3.UnitZ;
        view.Transform.SetParent(stackView.itemHolderChild.Transform);
        UpdateTilePositions();

        var slotIndex = stack.IndexOf(stackedTile);
        var goal = stackView.GetSlotPosition(slotIndex);
        if (duration == 0) duration = DISTANCE_DURATION_FACTOR * Vector2.Distance(view.Transform.Position2D, goal.ToVector2());
        TarselTween.MuoviY(view.Owner, goal.Y, duration).SetCurvaAnimazione(CurvaAnimazione.Smooth());
        TarselTween.Scala(view.Owner, 1, duration);
        var end = Clock.Now + duration;
        slotIndex = -1;
        Tween? sideways = null;
        while (Clock.Now < end)
        {
            levelView.watched.Position = view.Transform.Position;
            if (stack.IndexOf(stackedTile) is >= 0 and var current && current != slotIndex)
            {
                slotIndex = current;
                TarselTween.Cancella(sideways);
                sideways = TarselTween.MuoviX(view.Owner, stackView.GetSlotPosition(slotIndex).X, end - Clock.Now);
            }

            yield return null;
        }

        view.PutIntoSlot(stackView.GetSlotPosition(stack.IndexOf(stackedTile)));
        view.Transform.LocalScale = Vector3.One;
        stackedTile.stacking = false;
        UpdateTilePositions();
        OnTileStacked(stackedTile);
    }

    private IEnumerator SolveTileCo(Tile tile)
    {
        var view = levelView.FindTileView(tile)!;
        view.eyes.Mood = Mood.Hooray;
        yield return view.PlayUntilFinishedCo("Tile_Solve");
        levelView.Forget(view);
        stack.Remove(tile);
    }
}
