using System.Collections;

namespace Corvane.Shared.Ads;

/// <summary>
/// Decides when an ad unit loads its next ad, and reports what becomes of it. It loads one at a time, with exponential
/// backoff: after each failure it waits twice as long.
/// </summary>
public sealed class AdsLoader
{
    private const float MIN_LOAD_INTERVAL = 5;
    private const float MAX_LOAD_INTERVAL = 300;
    private const float PollInterval = 1;
    private const float LongestConnectionCheck = 30;

    // Networks ask many buyers, one after the other. Who is silent for this long has forgotten us.
    private const float LongestLoad = 120;

    private readonly string trackingNetwork;
    private readonly string adType;
    private readonly IAdsLoaderWorker worker;
    private readonly bool canLoadInBackground;
    private DateTime loadNextAt;
    private float loadInterval = MIN_LOAD_INTERVAL;
    private DateTime? showAt;
    private Load? load;

    /// <param name="canLoadInBackground">Other units may load meanwhile.</param>
    public AdsLoader(string trackingNetwork, string adType, IAdsLoaderWorker worker, float initialLoadDelay, bool canLoadInBackground)
    {
        this.trackingNetwork = trackingNetwork;
        this.adType = adType;
        this.worker = worker;
        this.canLoadInBackground = canLoadInBackground;
        ThreadUtil.StartCoroutine(PollCo(initialLoadDelay));
    }

    public bool loading => load is not null;

    public bool blocksLoading => !canLoadInBackground && loading;

    public bool IsLoading(string adUnitId) => load?.AdUnitId == adUnitId;

    public void NotifyAdLoaded(string placement, string adUnitId, DateTime utcNow)
    {
        loadInterval = MIN_LOAD_INTERVAL;
        WaitFrom(utcNow);
        if (load is not { } finished || finished.AdUnitId != adUnitId)
        {
            Log.Warning($"AdsLoader: Cannot compute load duration for placement {placement}");
            return;
        }

        load = null;
        SharedTracking.instance.TrackAdLoaded(
            trackingNetwork, adType, placement, Clock.RealNow, (float)(Clock.RealNowExact - finished.StartedAt));
    }

    /// <param name="skipIntervalAccumulation">The next try need not wait longer than this one did.</param>
    public void NotifyAdFailedToLoad(string placement, DateTime utcNow, string error, bool skipIntervalAccumulation)
    {
        Log.Info($"AdsLoader failed loading {trackingNetwork} {adType} {placement}");
        load = null;
        if (!skipIntervalAccumulation) loadInterval = MathF.Min(2 * loadInterval, MAX_LOAD_INTERVAL);
        WaitFrom(utcNow);
        SharedTracking.instance.TrackAdFailedToLoad(trackingNetwork, adType, placement, error);
    }

    public void NotifyAdShow(string placement, DateTime utcNow) => showAt = utcNow;

    public void NotifyAdOpening(string placement, DateTime utcNow)
    {
        if (showAt is { } asked)
        {
            SharedTracking.instance.TrackAdOpenDelay(trackingNetwork, adType, placement, (float)(utcNow - asked).TotalSeconds);
        }
        else
        {
            Log.Error($"Ad opening without show! {placement}");
        }
    }

    public void NotifyAdImpression(
        string placement, DateTime utcNow, double revenue, int ladderIndex, double ladderMul, int adUnitImpressionCount, int adTypeImpressionCount)
    {
        WaitFrom(utcNow);
        showAt = null;
        var showReason = adType == "interstitial" ? AdsManager.instance.lastInterstitialShowReason : null;
        SharedTracking.instance.TrackAdImpression(
            trackingNetwork, adType, placement, revenue, showReason ?? "default", ladderIndex, ladderMul, adUnitImpressionCount, adTypeImpressionCount);
    }

    public void NotifyAdShowFailed(string placement, string error)
    {
        showAt = null;
        SharedTracking.instance.TrackAdFailedToShow(trackingNetwork, adType, placement, error);
    }

    private void WaitFrom(DateTime utcNow) => loadNextAt = utcNow.AddSeconds(loadInterval);

    private bool LoadingAllowed() => !loading && !AdsManager.instance.loadingBlocked;

    private IEnumerator PollCo(float initialLoadDelay)
    {
        yield return Wait.RealSeconds(initialLoadDelay);
        while (true)
        {
            yield return CoroutineUtil.Try(LoadIfDueCo());
            yield return Wait.RealSeconds(PollInterval);
        }
    }

    private IEnumerator LoadIfDueCo()
    {
        if (load is { } late && Clock.RealNowExact - late.StartedAt > LongestLoad)
        {
            NotifyAdFailedToLoad(late.Placement, WallClock.UtcNow, "There was no answer in time.", skipIntervalAccumulation: false);
        }

        if (!LoadingAllowed() || WallClock.UtcNow <= loadNextAt || !worker.WillLoadAd()) yield break;
        bool? connected = null;
        ApplicationUtil.CheckInternetConnection(answer => connected = answer);
        yield return new WaitUntilWithTimeout(LongestConnectionCheck, () => connected is not null);
        if (connected == true && LoadingAllowed()) StartLoad();
    }

    private void StartLoad()
    {
        WaitFrom(WallClock.UtcNow);
        if (worker.LoadAd() is not ({ } placement, { } adUnitId)) return;
        load = new Load(placement, adUnitId, Clock.RealNowExact);
        SharedTracking.instance.TrackAdRequest(trackingNetwork, adType, placement);
        Log.Info($"AdsLoader loading {trackingNetwork} {adType} {placement}");
    }

    private sealed record Load(string Placement, string AdUnitId, double StartedAt);
}
