using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>Who decides what a level's events mean for the match.</summary>
public interface LevelViewHandler
{
    void OnLevelFinished(Level level);

    /// <summary>Three alike have left the tray.</summary>
    void TilesSolved();

    IEnumerator UsePowerCo(PowerView powerView);
}
