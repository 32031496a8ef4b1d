using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Brings the tray what it lacks for a triple, from wherever it lies.</summary>
public sealed class CompletePowerController : SingletonBaseView<CompletePowerController>
{
    private const float FlightTime = 10 * LevelStackController.DISTANCE_DURATION_FACTOR;
    private const int BonusOfAccessible = 100;
    private const float PauseBeforeContinuing = 0.5f;

    private static LevelView levelView => LevelView.instance;

    /// <summary>False when it found nothing to bring.</summary>
    public bool PerformComplete()
    {
        var level = levelView.level!;
        if (ChooseIcon(level) is not { } icon) return false;
        var missing = level.allTiles
            .Where(tile => tile.iconNumber == icon.Number && !tile.stacking)
            .OrderByDescending(tile => (tile.isAccessible ? BonusOfAccessible : 0) + tile.layer!.index)
            .Take(icon.Missing)
            .OrderBy(tile => tile.x)
            .ToList();
        foreach (var tile in missing) LevelStackController.instance!.PerformStacked(tile, triggeredByPower: true, FlightTime);
        return missing.Count > 0;
    }

    /// <summary>Completes a triple, so that a lost level can go on.</summary>
    public void Continue() => levelView.StartFinishableCoroutine(ContinueCo());

    private IEnumerator ContinueCo()
    {
        levelView.BlockInput();
        yield return Wait.Seconds(PauseBeforeContinuing);
        PerformComplete();
        levelView.Continue();
    }

    /// <summary>What the tray has most of, and how many more of it make a triple. For an empty tray it is any free tile's.</summary>
    private static (int Number, int Missing)? ChooseIcon(Level level)
    {
        const int Triple = 3;
        if (level.stack.isEmpty)
        {
            var free = level.allTiles.Where(tile => tile.isAccessible).ToList();
            return free.Count == 0 ? null : (TarselFramework.RandomElemento(free)!.iconNumber, Triple);
        }

        var groups = level.stack.tiles.Where(tile => !tile.solved).GroupBy(tile => tile.iconNumber).ToList();
        var most = groups.Max(group => group.Count());
        return (TarselFramework.RandomElemento(groups.FindAll(group => group.Count() == most))!.Key, Triple - most);
    }
}
