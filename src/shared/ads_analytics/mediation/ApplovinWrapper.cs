using System.Globalization;

namespace Corvane.Shared.Ads.Applovin;

/// <summary>
/// Starts the ad network, once, and tells the ad units when it is ready. Later it keeps the network informed of the
/// player's wishes, and watches that an ad which is to be shown does come up.
/// </summary>
public sealed class ApplovinWrapper(IMediationService service)
{
    public const string TRACKING_NETWORK = "applovin";

    private const float watchdogTimeout = 5;
    private const float AudibleVolume = 0.1f;

    private readonly StateMachine<State> stateMachine = new(nameof(ApplovinWrapper), State.Blank);
    private bool? targetedAds;
    private Sequence? watchdog;
    private Action? watch;

    /// <summary>Raised on the main thread, once; who comes later is not called.</summary>
    public event Action? OnReady;

    public enum State
    {
        Blank = 0,
        WaitForFirebase = 1,
        WaitForOnline = 2,
        WaitForOnlineRetry = 3,
        WaitForApplovin = 4,
        Ready = 5,
    }

    public static ApplovinWrapper instance { get; internal set; } = new(new NoMediationService());

    public bool ready => stateMachine.state == State.Ready;

    /// <summary>There is no network, or it doesn't start.</summary>
    public bool failed { get; private set; }

    /// <summary>There was no connection, and it is looked for again.</summary>
    public bool retryingInitialize => stateMachine.state == State.WaitForOnlineRetry;

    /// <summary>There from the moment it is ready.</summary>
    public IAdNetwork network { get; private set; } = null!;

    /// <summary>Describes a loaded ad, to look into complaints. Its bundle knows how old it is.</summary>
    public static string GetAdInfoDebugString(AdInfo? adInfo, ApplovinAdUnitBundle bundle)
    {
        if (adInfo is null) return "AdInfo N/A";
        DateTime? loadedAt = null;
        if (adInfo.AdUnitId == bundle.BaseAdUnitId) loadedAt = bundle.BaseAdLoadedAt;
        if (adInfo.AdUnitId == bundle.LadderAdUnitId) loadedAt = bundle.LadderAdLoadedAt;
        var age = loadedAt is { } at ? $"{Math.Round((WallClock.UtcNow - at).TotalSeconds)}" : "N/A";
        return $"{adInfo.NetworkName} id: {adInfo.CreativeId} dsp:{adInfo.DspName} age:{age}s";
    }

    /// <summary>Calls back on the main thread when the network is ready, which may be never.</summary>
    public void Initialize(Action callback)
    {
        if (ready)
        {
            DelegateUtil.Invoke(callback);
            return;
        }

        OnReady += callback;
        if (stateMachine.state != State.Blank) return;
        stateMachine.Transition(State.Blank, State.WaitForFirebase);
        SharedTracking.OnApplicationPause += OnApplicationPause;

        // Only its turn is waited for: ads come up without analytics, too.
        FirebaseWrapper.instance.Initialize(_ => Start());
    }

    /// <summary>Whoever plays without sound gets ads without sound, where the network can be muted.</summary>
    public void UpdateVolume() => DelegateUtil.Invoke(() =>
    {
        var muted = AdsManager.instance.volume < AudibleVolume;
        if (network.Muted == muted) return;
        network.Muted = muted;
        Log.Info($"ApplovinWrapper.UpdateVolume - set sound muted to {muted}");
    });

    public void UpdateUserConsent()
    {
        var consent = User.instance.targetedAds ?? false;
        if (targetedAds == consent) return;
        network.SetConsent(consent);
        targetedAds = consent;
        Log.Info($"Applovin user consent: {consent}");
    }

    /// <summary>
    /// An ad that comes up is reported as displayed, or at least covers the program and is reported as closed soon after
    /// its return: either stops the watchdog. Otherwise the action is called.
    /// </summary>
    public void StartApplicationPauseWatchdog(string reason, Action timeoutCallback)
    {
        if (watch is not null) Log.Error($"ApplovinWrapper Already waiting for application pause when trying to wait for {reason}");
        StopApplicationPauseWatchdog();
        watch = () => ThreadUtil.CallLater(
            watchdogTimeout,
            () =>
            {
                watch = null;
                Log.Error(string.Create(
                    CultureInfo.InvariantCulture,
                    $"ApplovinWrapper rescued application pause for {reason} did not happen after {watchdogTimeout:0.0}s"));
                timeoutCallback();
            },
            sequence => watchdog = sequence);
        watch();
    }

    public void StopApplicationPauseWatchdog()
    {
        watchdog?.Stop();
        watch = null;
    }

    private void OnApplicationPause(bool paused)
    {
        watchdog?.Stop();
        if (!paused) watch?.Invoke();
    }

    private void Start()
    {
        // Whoever is offline now may be online when an ad is due.
        if (!stateMachine.Transition(State.WaitForFirebase, State.WaitForOnline)) return;
        stateMachine.Transition(State.WaitForOnline, State.WaitForApplovin);
        DelegateUtil.Invoke(ApplovinAmazonWrapper.instance.Initialize);
        Log.Info("ApplovinWrapper: No blacklisted mediation adapters");
        DelegateUtil.Invoke(() =>
        {
            service.SetDataProcessingOptions(ApplovinMediationAdapter.Faccebook, []);
            Log.Info("ApplovinWrapper: Data processing options set");
        });
        var fullScreenUnits = ApplovinInterstitial.adUnitsByPlacement.Values
            .Concat(ApplovinRewardedAd.adUnitsByPlacement.Values)
            .SelectMany(static bundle => new[] { bundle.BaseAdUnitId, bundle.LadderAdUnitId });
        string[] adUnitIds = [.. ApplovinBanner.adUnitsByPlacement.Values.Concat(fullScreenUnits).Where(static id => id.Length > 0)];
        Log.Info($"ApplovinWrapper: Starting with {string.Join(", ", adUnitIds)}");
        try
        {
            service.Start(adUnitIds, started => ThreadUtil.RunOnMainThread(() => OnSdkInitialized(started)));
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            OnSdkInitialized(null);
        }
    }

    private void OnSdkInitialized(IAdNetwork? started)
    {
        if (started is null)
        {
            failed = true;
            Log.Error("ApplovinWrapper failed to initialize");
            return;
        }

        if (!stateMachine.Transition(State.WaitForApplovin, State.Ready)) return;
        network = started;
        network.RevenuePaid += ad => ThreadUtil.RunOnMainThread(() => ReportRevenue(ad));
        DelegateUtil.Invoke(() =>
        {
            UpdateVolume();
            UpdateUserConsent();
            network.SetParameter("lock_current_orientation", "true");
            network.SetParameter("enable_autorotate_crash_fix", "true");
        });
        var waiting = OnReady;
        OnReady = null;
        DelegateUtil.Invoke(waiting);
    }

    private static void ReportRevenue(AdInfo ad) => FirebaseWrapper.instance.ReportEvent(
        "ad_impression",
        ("ad_platform", "AppLovin"),
        ("ad_source", ad.NetworkName),
        ("ad_unit_name", ad.AdUnitId),
        ("ad_format", ad.FormatName),
        ("value", ad.Revenue),
        ("currency", "USD"));
}
