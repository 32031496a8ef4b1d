using System.Collections;

namespace Corvane.Shared;

/// <summary>
/// The hub of the events that any program can have. Whoever sees something happen calls the operation;
/// the consumers subscribe to the events.
/// </summary>
public sealed class SharedTracking : TrackingBase
{
    private SharedTracking()
    {
    }

    public delegate void AdHandler(string network, string adType, string placement);

    public delegate void AdLoadedHandler(string network, string adType, string placement, float timeSinceStartup, float loadDuration);

    public delegate void AdOpenDelayHandler(string network, string adType, string placement, float delay);

    public delegate void AdFailedHandler(string network, string adType, string placement, string error);

    public delegate void AdImpressionHandler(
        string network, string adType, string placement, double revenue, string showReason,
        int ladderIndex, double ladderMul, int adUnitImpressionCount, int adTypeImpressionCount);

    public delegate void BannerAdImpressionsHandler(string network, string placement, int impressions, double revenue);

    public delegate void LadderedAdLoadedHandler(
        string network, string adType, string placement, double requestedFloor, double actualcpm, bool validcpm,
        int ladderIndex, double mul, double baseFloor, int abValue);

    public static event AdHandler? OnAdRequest;

    public static event AdLoadedHandler? OnAdLoaded;

    public static event AdHandler? OnAdNotReady;

    public static event AdOpenDelayHandler? OnAdOpenDelay;

    public static event AdImpressionHandler? OnAdImpression;

    public static event BannerAdImpressionsHandler? OnBannerAdImpressions;

    public static event AdFailedHandler? OnAdFailedToLoad;

    public static event AdFailedHandler? OnAdFailedToShow;

    /// <summary>Placement.</summary>
    public static event Action<string>? OnAdShowingRewardedAdInterstitialFallback;

    /// <summary>True when the program goes to the background, false when it is back.</summary>
    public static event Action<bool>? OnApplicationPause;

    /// <summary>State, and how often it was initialised.</summary>
    public static event Action<string, int>? OnFirebaseInstallState;

    /// <summary>Key of the reminder.</summary>
    public static event Action<string>? OnNotificationClick;

    /// <summary>Stars; 0 when the question was closed without an answer.</summary>
    public static event Action<int>? OnRating;

    /// <summary>Seconds until the remote values were there.</summary>
    public static event Action<float>? OnRemoteConfigDelay;

    /// <summary>Whether tracking was authorised.</summary>
    public static event Action<bool>? OnStartConsent;

    public static event Action? OnStartSession;

    public static event Action? OnShare;

    /// <summary>Whether personalised ads were allowed.</summary>
    public static event Action<bool>? OnTargetedAdsOnInstall;

    /// <summary>Game, toast, and how often that one was shown.</summary>
    public static event Action<string, string, int>? OnToastShow;

    public static event LadderedAdLoadedHandler? OnLadderedAdLoaded;

    public static SharedTracking instance { get; } = new();

    public static bool initialized { get; internal set; }

    /// <summary>For platforms that can tell.</summary>
    public static bool sandboxBroken { get; set; }

    /// <summary>Creates and starts the consumers, in this order. Only the first call counts.</summary>
    public static void Initialize(IEnumerable<Type> trackingTypes)
    {
        if (initialized) return;
        initialized = true;
        foreach (var type in trackingTypes)
        {
            try
            {
                var consumer = (ITracking)Activator.CreateInstance(type, nonPublic: true)!;
                if (!sandboxBroken || consumer.trackIfSandboxBroken) consumer.Initialize();
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
            }
        }
    }

    /// <summary>Ends when tracking has started, or after that many seconds of real time.</summary>
    public static IEnumerator WaitForInitializedCo(float timeout)
    {
        yield return new WaitUntilWithTimeout(timeout, () => initialized);
    }

    public void TrackAdRequest(string network, string adType, string placement) =>
        Track(OnAdRequest, network, adType, placement);

    public void TrackAdLoaded(string network, string adType, string placement, float timeSinceStartup, float loadDuration) =>
        Track(OnAdLoaded, network, adType, placement, timeSinceStartup, loadDuration);

    public void TrackAdNotReady(string network, string adType, string placement) =>
        Track(OnAdNotReady, network, adType, placement);

    public void TrackAdOpenDelay(string network, string adType, string placement, float delay) =>
        Track(OnAdOpenDelay, network, adType, placement, delay);

    public void TrackAdImpression(
        string network, string adType, string placement, double revenue, string showReason,
        int ladderIndex, double ladderMul, int adUnitImpressionCount, int adTypeImpressionCount) =>
        Track(
            OnAdImpression, network, adType, placement, revenue, showReason,
            ladderIndex, ladderMul, adUnitImpressionCount, adTypeImpressionCount);

    public void TrackBannerAdImpressions(string network, string placement, int impressions, double revenue) =>
        Track(OnBannerAdImpressions, network, placement, impressions, revenue);

    public void TrackAdFailedToLoad(string network, string adType, string placement, string error) =>
        Track(OnAdFailedToLoad, network, adType, placement, error);

    public void TrackAdFailedToShow(string network, string adType, string placement, string error) =>
        Track(OnAdFailedToShow, network, adType, placement, error);

    public void TrackAdShowingRewardedAdInterstitialFallback(string placement) =>
        Track(OnAdShowingRewardedAdInterstitialFallback, placement);

    public void TrackApplicationPause(bool pause) => Track(OnApplicationPause, pause);

    public void TrackFirebaseInstallState(string state, int initializeCount) =>
        Track(OnFirebaseInstallState, state, initializeCount);

    public void TrackNotificationClick(string key) => Track(OnNotificationClick, key);

    public void TrackRating(int stars) => Track(OnRating, stars);

    public void TrackRemoteConfigDelay(float delay) => Track(OnRemoteConfigDelay, delay);

    public void TrackStartConsent(bool attAuthorized) => Track(OnStartConsent, attAuthorized);

    public void TrackStartSession() => Track(OnStartSession);

    public void TrackShare() => Track(OnShare);

    public void TrackTargetedAdsOnInstall(bool targetedAds) => Track(OnTargetedAdsOnInstall, targetedAds);

    public void TrackToastShow(string gameId, string toastKey, int totalShows) =>
        Track(OnToastShow, gameId, toastKey, totalShows);

    public void TrackLadderedAdLoaded(
        string network, string adType, string placement, double requestedFloor, double actualcpm, bool validcpm,
        int ladderIndex, double mul, double baseFloor, int abValue) =>
        Track(
            OnLadderedAdLoaded, network, adType, placement, requestedFloor, actualcpm, validcpm,
            ladderIndex, mul, baseFloor, abValue);
}
