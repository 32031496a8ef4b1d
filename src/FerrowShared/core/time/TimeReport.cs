/*
 * Writes measured times to the log for the CheckElapsedTime methods of the timers, which bring the
 * milliseconds, the limits and a name made with Join.
 */
namespace Corvane.FerrowShared;

/// <summary>Tells of work that took too long.</summary>
internal static class TimeReport
{
    public const int LimitForError = 600;
    public const int LimitForWarning = 200;

    public static void Write(string name, long ms, int limitForError, int limitForWarning, bool logTimeTaken)
    {
        if (logTimeTaken) Log.Info($"{name} - Time taken:{ms}ms");
        // The higher limit is tested first, so one call gives a single complaint. With the default
        // limits 700 is an error, while exactly 600 is still a warning.
        if (ms > limitForError) Log.Error($"{name} - Function took way too long! - time taken:{ms}ms");
        else if (ms > limitForWarning) Log.Warning($"{name} - Function took too long! - time taken:{ms}ms");
    }

    public static string Join(string? prefix, string extraPrefix) => extraPrefix.Length == 0 ? prefix ?? "" : $"{prefix}:{extraPrefix}";
}
