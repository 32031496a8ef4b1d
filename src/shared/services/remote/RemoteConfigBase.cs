using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Corvane.Shared;

/// <summary>Values that the service can change from outside. Until it does, each has its default.</summary>
public abstract class RemoteConfigBase : ModelBase
{
    private const float RetryDelay = 10;
    private const float LongestTrackedDelay = 60;

    private readonly Dictionary<string, string> sentProperties = [];
    private IReadOnlyDictionary<string, string> values = new Dictionary<string, string>();
    private bool started;

    protected RemoteConfigBase() => Load();

    /// <summary>The values are there.</summary>
    public bool initialized { get; private set; }

    /// <summary>Whether the values could not be fetched, and are being asked for again.</summary>
    public bool retryingInitialize { get; private set; }

    /// <summary>MiB.</summary>
    public int adsMinFreeRam => GetInt(nameof(adsMinFreeRam), 128);

    public bool adsLadderDisabled => GetBool(nameof(adsLadderDisabled));

    /// <summary>One installation in that many reports in full.</summary>
    public int trackingsLogstashSampling { get; private set; }

    public string testGroup => GetText(nameof(testGroup));

    /// <summary>Address that answers when there is internet.</summary>
    public string pingUrl => GetText(nameof(pingUrl), ServiceAddresses.Ping);

    /// <summary>Entries like "1.2.0", "=1.2.0" or "&lt;1.2.0", separated by commas.</summary>
    public string expiredVersions => GetText(nameof(expiredVersions));

    public string featuredGamesJson => GetText(nameof(featuredGamesJson));

    public bool isAppVersionExpired =>
        expiredVersions.Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Any(IsExpired);

    public void Initialize()
    {
        if (started)
        {
            Log.Error("Initialize already started!");
            return;
        }

        started = true;
        Fetch();
    }

    /// <summary>Waits for the values and reports how long they took.</summary>
    public IEnumerator TrackInitializationDelay()
    {
        var start = Clock.RealNowExact;
        yield return new WaitUntilWithTimeout(LongestTrackedDelay, () => initialized);
        SharedTracking.instance.TrackRemoteConfigDelay((float)(Clock.RealNowExact - start));
    }

    /// <summary>Tells the analytics service something about this installation, once for each new value.</summary>
    public void SetUserProperty(string key, string value)
    {
        if (!FirebaseWrapper.instance.ready)
        {
            Log.Warning($"SetUserProperty({key}): the service is not ready.");
            return;
        }

        if (sentProperties.TryGetValue(key, out var sent) && sent == value) return;
        sentProperties[key] = value;
        FirebaseWrapper.instance.Service.SetUserProperty(key, value);
    }

    public override void Load() => trackingsLogstashSampling = GetPrefInt(nameof(trackingsLogstashSampling), 1);

    public override void Save()
    {
        SetPrefInt(nameof(trackingsLogstashSampling), trackingsLogstashSampling);
        base.Save();
    }

    /// <summary>An empty value counts as missing.</summary>
    protected string GetText(string key, string fallback = "") =>
        values.TryGetValue(key, out var text) && text.Length > 0 ? text : fallback;

    protected int GetInt(string key, int fallback) =>
        int.TryParse(GetText(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : fallback;

    protected bool GetBool(string key) => bool.TryParse(GetText(key), out var value) && value;

    private static bool IsExpired(string entry)
    {
        var text = entry[0] is '=' or '<' ? entry[1..] : entry;
        if (!Version.TryParse(text, out var version) || version is not { Build: >= 0, Revision: < 0 })
        {
            Log.Error($"Invalid version in expiredVersions: {entry}");
            return false;
        }

        var running = Version.Parse(ApplicationUtil.version);
        return entry[0] == '<' ? running < version : running == version;
    }

    private void Fetch()
    {
        FirebaseWrapper.instance.Service.FetchValues(fetched => ThreadUtil.RunOnMainThread(() =>
        {
            retryingInitialize = fetched is null;
            if (fetched is null) ThreadUtil.CallLater(RetryDelay, Fetch);
            else Activate(fetched);
        }));
    }

    private void Activate(IReadOnlyDictionary<string, string> fetched)
    {
        values = fetched;
        trackingsLogstashSampling = ReadSampling(GetText("trackingsLogstashSamplings", "{}"));
        Save();
        initialized = true;
    }

    /// <summary>The member named after this version, else "*".</summary>
    private static int ReadSampling(string json)
    {
        try
        {
            var samplings = JsonSerializer.Deserialize<Dictionary<string, int>>(json) ?? [];
            return samplings.GetValueOrDefault(ApplicationUtil.version, samplings.GetValueOrDefault("*", 1));
        }
        catch (JsonException exception)
        {
            Log.Exception(exception);
            return 1;
        }
    }
}
