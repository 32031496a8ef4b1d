using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Lets the tray's newest tile fly back to where it lay.</summary>
public sealed class BackPowerController : SingletonBaseView<BackPowerController>
{
    private const float DepthOfFlight = 10;

    private static LevelView levelView => LevelView.instance;

    /// <summary>False when there is none.</summary>
    public bool PerformBack()
    {
        if (levelView.level!.stack.RemoveLastEntry() is not { } entry) return false;
        entry.tile.stacking = true;
        LevelStackController.instance!.UpdateTilePositions();
        levelView.StartFinishableCoroutine(FlyBackCo(entry));
        return true;
    }

    private static IEnumerator FlyBackCo(LevelStack.Entry entry)
    {
        var tile = entry.tile;
        var view = levelView.FindTileView(tile)!;
        var goal = levelView.CalculateTileViewPosition(tile.x, tile.y, entry.originalLayerIndex);
        TarselTween.Cancella(view.Owner);
        view.Transform.SetParent(levelView.contentChild.Transform);
        view.Transform.LocalPosition -= DepthOfFlight * Vector3.UnitZ;
        var start = view.Transform.LocalPosition;
        var duration = LevelStackController.DISTANCE_DURATION_FACTOR * Vector2.Distance(start.ToVector2(), goal.ToVector2());
        TarselTween.Muovi(view.Owner, goal with { Z = start.Z }, duration).SetLocalCoordinate();
        TarselTween.Scala(view.Owner, 1, duration);
        yield return Wait.Seconds(duration);

        tile.PutBack(entry.originalLayerIndex);
        tile.stacking = false;
        view.performUpdate = true;
        TarselTween.Cancella(view.Owner);
        view.Transform.LocalScale = Vector3.One;
        view.UpdatePosition();
        tile.TriggerUpdated();
    }
}
