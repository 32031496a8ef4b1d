using System.Diagnostics;

/// <summary>How long somebody waits at most for a sound that has never been played.</summary>
internal static class SlowestSound
{
    /// <summary>The shortest one counts, as whatever else the machine does only adds to it.</summary>
    private const int Tries = 10;

    public static string Measure()
    {
        SoundOutput.OpenInMemory();
        var (time, slowest) = (
            from sound in ReadySounds.All

            // Instruments show themselves with a whole tune.
            where !sound.Name.StartsWith(nameof(Instruments), StringComparison.Ordinal)
            select (Enumerable.Range(0, Tries).Min(_ => TimeToCompute(sound.Recipe)), sound.Name)).Max();
        SoundOutput.Close();
        return FormattableString.Invariant($"Every sound is computed within {time:0.0} ms, the slowest of which is {slowest}.");
    }

    private static double TimeToCompute(Recipe recipe)
    {
        var start = Stopwatch.GetTimestamp();
        _ = new AudioClip(recipe);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
