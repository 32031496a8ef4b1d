namespace Corvane.Lumira.BlockPuzzle;

/// <content>Records that an older version kept under other keys.</content>
public sealed partial class BlockPuzzleController
{
    private const int Levels = 3;

    /// <summary>Moves them to where records are read now. Those must not have been read yet, or they would be written over.</summary>
    public static void MigrateOldData()
    {
        try
        {
            var moved = false;
            for (var level = 0; level < Levels; level++)
            {
                // The older version put a dollar sign before the level.
                var (from, to) = ($"TemporalHighscores.blockpuzzle.${level}.", $"TemporalHighscores.62_BLOCKPUZZLE.{level}.");
                moved |= Move(from + "dailyScores", old => Preferences.SetString(to + "dailyScores", Preferences.GetString(old)));
                moved |= Move(from + "allTimeHighscore", old => Preferences.SetInt(to + "allTimeHighscore", Preferences.GetInt(old)));
                moved |= Move(from + "dateOfLastDailyScore", old => Preferences.SetString(to + "dateOfLastDailyScore", Preferences.GetString(old)));
            }

            if (moved) Preferences.Flush();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    private static bool Move(string oldKey, Action<string> copy)
    {
        if (!Preferences.Has(oldKey)) return false;
        copy(oldKey);
        Preferences.Delete(oldKey);
        return true;
    }
}
