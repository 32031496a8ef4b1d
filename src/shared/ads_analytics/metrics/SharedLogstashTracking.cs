/*
 * Turns announced events and logged errors into metrics records and puts them to the collector's
 * address. Initialize subscribes to the events and creates the Sender; from then on each handler
 * calls Track, which builds a record and moves to the main thread. There CompleteAndSend checks
 * sender and consent, lets PopulateFields add to the record, and hands the JSON to the Sender's
 * queue. Subclasses call the base Initialize and then add events of their own through Track.
 */
using System.Buffers.Binary;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Corvane.Shared;

/// <summary>
/// Sends what the hub announces, and every error, to our collector. Nothing is sent without an address, nor before the
/// player has agreed to the terms.
/// </summary>
public abstract partial class SharedLogstashTracking(string targetUrl) : ITracking
{
    /// <summary>
    /// Empty where the system knows no such folder. HandleEngineLog then replaces nothing, as
    /// Replace refuses an empty search text; a lone "/" is passed over too, or each slash in the
    /// stack would become a tilde.
    /// </summary>
    private static readonly string Home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    private Sender? sender;
    private bool completing;

    bool ITracking.trackIfSandboxBroken => false;

    /// <summary>
    /// Meant to be called once: another call would add each handler again, and each event would be
    /// sent twice.
    /// </summary>
    public virtual void Initialize()
    {
        if (!targetUrl.StartsWith("https://", StringComparison.OrdinalIgnoreCase))
        {
            if (targetUrl.Length > 0) Log.Warning($"{targetUrl} is no https address: nothing is measured.");
            return;
        }

        SubscribeToAds();
        SharedTracking.OnFirebaseInstallState += (state, count) =>
            Track("firebase_install_state", ("state", state), ("initialze_count", count));
        SharedTracking.OnNotificationClick += key => Track("notification_click", ("key", key));
        SharedTracking.OnRating += stars => Track("rating", ("stars", stars));
        SharedTracking.OnRemoteConfigDelay += delay => Track("remote_config_delay", ("delay", delay));
        SharedTracking.OnStartConsent += authorized => Track("start_consent", ("att_authorized", authorized ? 1 : 0));
        SharedTracking.OnStartSession += () => Track("start_session");
        SharedTracking.OnShare += () => Track("share");
        SharedTracking.OnTargetedAdsOnInstall += allowed => Track("targeted_ads_on_install", ("targeted_ads", allowed ? 1 : 0));
        SharedTracking.OnToastShow += (gameId, toastKey, totalShows) =>
            Track("toast_show", ("level_name", gameId), ("toast_key", toastKey), ("total_shows", totalShows));

        var host = new SceneObject("_LogstashTrackingSender");
        Scenes.Keep(host);
        // Until this is set, CompleteAndSend drops what arrives. That is also what stops a
        // subclass's records when the address was refused above.
        sender = host.Add<Sender>();
        EngineLog.Written += HandleEngineLog;
    }

    /// <summary>A new record, to which its own members are added.</summary>
    protected static MetricsRecord GetFields(string action)
    {
        // These three open each record. MetricsRecord does not look for duplicates, so a member
        // that takes one of their names again would stand twice in the JSON.
        var fields = new MetricsRecord();
        fields.Add("action", action);
        fields.Add("env", "live");
        fields.Add("os", SystemName);
        return fields;
    }

    /// <summary>Completes and sends a record. May be called on any thread.</summary>
    protected void Track(MetricsRecord fields) => ThreadUtil.RunOnMainThread(() => CompleteAndSend(fields));

    protected void Track(string action, params ReadOnlySpan<(string Name, object? Value)> members)
    {
        // A span cannot be captured by the lambda that goes to the main thread, so the members are
        // copied into the record here.
        var fields = GetFields(action);
        foreach (var (name, value) in members) fields.Add(name, value);
        Track(fields);
    }

    /// <summary>Adds what is known of the player and the machine, for one player in as many as the remote values say.</summary>
    protected virtual void PopulateFields(MetricsRecord fields)
    {
        var config = Container.instance.GetInstance<RemoteConfigBase>();
        var sampling = config.trackingsLogstashSampling;
        var user = User.instance.id;
        // A sampling of 0 leaves everybody out, before it is used as a divisor. With 10, a hash of
        // 30 or -30 is in and 37, which leaves 7, is out; with 1 everybody is in. Outside the
        // sample the record still goes out, without the members below.
        if (sampling == 0 || HashOf(user) % sampling != 0) return;
        fields.Add("sampling", sampling);
        if (config.testGroup.Length > 0) fields.Add("test_group", config.testGroup);
        fields.Add("os_v", RuntimeInformation.OSDescription);
        fields.Add("user", user);
        fields.Add("v", ApplicationUtil.version);
        // Comes last, so that without a session only its two members are missing.
        if (SessionTracking.instance is not { } session) return;
        fields.Add("sessions_count", session.sessionsCount);
        fields.Add("session_time", session.activeSecondsSinceStartup);
    }

    /// <summary>
    /// Whatever is neither Windows nor macOS counts as Linux.
    /// </summary>
    private static string SystemName => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    /// <summary>A number that is the same at every start, so that a player stays in the sample or out of it.</summary>
    private static int HashOf(string text) => BinaryPrimitives.ReadInt32LittleEndian(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    private void SubscribeToAds()
    {
        SharedTracking.OnAdRequest += (network, adType, placement) => TrackAd("ad_request", network, adType, placement);
        SharedTracking.OnAdLoaded += (network, adType, placement, sinceStartup, duration) =>
            TrackAd("ad_loaded", network, adType, placement, ("time_since_startup", sinceStartup), ("load_duration", duration));
        SharedTracking.OnAdNotReady += (network, adType, placement) => TrackAd("ad_not_ready", network, adType, placement);
        SharedTracking.OnAdOpenDelay += (network, adType, placement, delay) =>
            TrackAd("ad_open_delay", network, adType, placement, ("delay", delay));
        SharedTracking.OnAdImpression += (network, adType, placement, revenue, showReason, ladderIndex, ladderMul, unitCount, typeCount) =>
            TrackAd(
                "ad_impression", network, adType, placement, ("revenue", revenue), ("show_reason", showReason), ("ladder_index", ladderIndex),
                ("ladder_mul", ladderMul), ("ad_unit_impression_count", unitCount), ("ad_type_impression_count", typeCount));
        // This event names no ad type, so it goes to Track and not through TrackAd.
        SharedTracking.OnBannerAdImpressions += (network, placement, impressions, revenue) => Track(
            "banner_ad_impressions", ("network", network), ("impressions", impressions), ("placement", placement), ("revenue", revenue));
        SharedTracking.OnAdFailedToLoad += (network, adType, placement, error) =>
            TrackAd("ad_failed_to_load", network, adType, placement, ("error", error));
        SharedTracking.OnAdFailedToShow += (network, adType, placement, error) =>
            TrackAd("ad_failed_to_show", network, adType, placement, ("error", error));
        SharedTracking.OnAdShowingRewardedAdInterstitialFallback += placement =>
            Track("ad_showing_rewarded_ad_interstitial_fallback", ("placement", placement));
        // Mind the order: the event gives floor, actual, valid, while the record lists valid
        // first.
        SharedTracking.OnLadderedAdLoaded += (network, adType, placement, floor, actual, valid, index, mul, baseFloor, abValue) =>
            TrackAd(
                "ad_laddered_loaded", network, adType, placement, ("valid_ecpm", valid), ("requested_floor", floor), ("actual_ecpm", actual),
                ("ladder_index", index), ("ladder_mul", mul), ("base_floor", baseFloor), ("ab_value", abValue));
    }

    private void TrackAd(
        string action, string network, string adType, string placement, params ReadOnlySpan<(string Name, object? Value)> members) =>
        Track(action, [("network", network), ("ad_type", adType), ("placement", placement), .. members]);

    private void HandleEngineLog(string message, string stackTrace, LogKind kind)
    {
        // The kind's own name, "Error" or "Exception", becomes the record's action.
        if (kind is not (LogKind.Error or LogKind.Exception)) return;
        var stack = $"{message}\n{stackTrace}";

        // Paths tell the player's name.
        Track(kind.ToString(), ("stack", Home.Length > 1 ? stack.Replace(Home, "~", StringComparison.Ordinal) : stack));
    }

    private void CompleteAndSend(MetricsRecord fields)
    {
        // An error in here is logged, and would come back as a record without end.
        if (completing || !sender.Exists()) return;
        completing = true;
        try
        {
            // Asked anew for each record. What comes before consent is dropped, not kept for
            // later.
            if (!User.instance.startConsentGiven) return;
            PopulateFields(fields);
            sender!.Send(targetUrl, fields.ToJson());
        }
        catch (Exception exception)
        {
            // completing is still set here, so a record that this log entry brings back at once is
            // turned away.
            Log.Exception(exception);
        }
        finally
        {
            // Reset on each way out; otherwise one failed or refused record would silence all that
            // follow.
            completing = false;
        }
    }
}
