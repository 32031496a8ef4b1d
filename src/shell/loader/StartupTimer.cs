using System.Diagnostics;

namespace Corvane.Shared.Loader;

/// <summary>Notes how long each step of the start took.</summary>
public sealed class StartupTimer
{
    private const long Slow = 5000;

    private readonly Dictionary<string, long> times = [];
    private readonly Stopwatch sw = Stopwatch.StartNew();

    /// <summary>Milliseconds by step.</summary>
    public IReadOnlyDictionary<string, long> Times => times;

    public long Ms => sw.ElapsedMilliseconds;

    public void NoteTime(string key = "", bool resetTimer = true, bool storeTime = true)
    {
        var ms = Ms;
        if (resetTimer) Reset();
        var line = $"NoteTime - {key} - {ms}ms";
        if (ms < Slow) Log.Info(line);
        else Log.Warning(line);
        if (storeTime) times[key] = ms;
    }

    public void Reset() => sw.Restart();

    public override string ToString() => $"{Ms}ms";
}
