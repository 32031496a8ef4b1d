using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Deals the pictures of the tiles on the board anew.</summary>
public sealed class ReshufflePowerController : SingletonBaseView<ReshufflePowerController>
{
    private static LevelView levelView => LevelView.instance;

    /// <summary>False while a tile flies back to the board: it would be dealt no picture, and its triple be lost.</summary>
    public bool PerformReshuffle()
    {
        if (levelView.contentChild.GetAllInChildren<TileView>().Exists(view => view.tile.stacking)) return false;
        levelView.BlockInput();
        levelView.StartFinishableCoroutine(ReshuffleCo());
        return true;
    }

    private static IEnumerator ReshuffleCo()
    {
        levelView.DeleteAllTileViews();
        levelView.level!.levelInitializer!.Reshuffle();
        yield return levelView.AddTileViewsCo();
        levelView.UnblockInput();
    }
}
