namespace Corvane.FerrowShared;

/// <summary>Knows how often each toast of a game has been shown.</summary>
/// <param name="showToast">Shows a toast by key, message, seconds and options; false when it cannot be shown now.</param>
public sealed class ToastModel(string gameId, Func<string, string, float, ToastOptions, bool> showToast) : ModelBase(gameId)
{
    private const float ShareReported = 0.1f;

    private readonly string gameId = gameId;
    private readonly Dictionary<string, Timer> timeSinceLastShow = [];

    public bool ShowToast(string key, string message, float duration, ToastOptions opts)
    {
        if (!showToast(key, message, duration, opts)) return false;
        AddToShowCount(key);
        timeSinceLastShow[key] = new Timer();
        if (Randomness.Value < ShareReported) SharedTracking.instance.TrackToastShow(gameId, key, GetNumShows(key));
        return true;
    }

    public bool ShowToastIfNeverShowed(string key, string message, float duration, ToastOptions opts) =>
        ShowToastIf(key, message, duration, static (numShows, _) => numShows == 0, opts);

    /// <param name="condition">Judges by how often it was shown, and by the time since then, if that was in this run.</param>
    public bool ShowToastIf(string key, string message, float duration, Func<int, Timer?, bool> condition, ToastOptions opts) =>
        condition(GetNumShows(key), GetLastShow(key)) && ShowToast(key, message, duration, opts);

    public int GetNumShows(string key) => GetPrefInt(key);

    public void SetNumShows(string key, int n)
    {
        SetPrefInt(key, n);
        Save();
    }

    public void ResetCount(string key) => SetNumShows(key, 0);

    public void AddToShowCount(string key) => SetNumShows(key, GetNumShows(key) + 1);

    /// <summary>Runs since the toast was last shown in this run.</summary>
    public Timer? GetLastShow(string key) => timeSinceLastShow.GetValueOrDefault(key);

    internal int GetCount(string field) => GetPrefInt(field);

    internal void SetCount(string field, int value) => SetPrefInt(field, value);
}
