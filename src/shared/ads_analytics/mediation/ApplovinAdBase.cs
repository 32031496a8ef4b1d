/*
 * Keeps one kind of full-screen ad loaded for each placement and carries a show from the call to
 * its answer. Initialize waits for the wrapper, then builds the loader, which gets this object as
 * its worker for WillLoadAd and LoadAd. Network events are posted to the main thread, where Handle
 * matches them to a placement and to the oldest open Showing of the ad unit. Show puts that
 * Showing into the queue, and Displayed, RewardReceived, Hidden and DisplayFailed move it on or
 * end it. Loads and ladder failures change the placement's bundle, which decides what is loaded
 * next.
 */
using System.Globalization;

namespace Corvane.Shared.Ads.Applovin;

/// <summary>Loads and shows one kind of full-screen ad, and answers each show once, whatever the network says.</summary>
public abstract partial class ApplovinAdBase(string adType) : IAdsLoaderWorker
{
    private const float InitialLoadDelay = 5;

    /// <summary>By ad unit. An ad whose end was never told stays before the next one: what comes late is said of it.</summary>
    private readonly Dictionary<string, Queue<Showing>> currentShowingAd = [];
    /// <summary>
    /// Replaced by each load and not cleared by a show, so GetRevenue goes on giving the last
    /// figure after that ad was seen.
    /// </summary>
    private readonly Dictionary<string, AdInfo> loadedAdInfosByPlacement = [];
    private readonly Dictionary<string, int> adUnitImpressionCounts = [];
    private int adTypeImpressionCount;
    /// <summary>
    /// Set together with adsLoader once the wrapper calls back; until then neither loading nor
    /// showing can work, and initialized is false.
    /// </summary>
    private IFullScreenAds ads = null!;
    private AdsLoader? adsLoader;
    /// <summary>
    /// Stays after its end; whether it still counts is asked of the Showing itself.
    /// </summary>
    private Showing? lastShow;

    public bool initialized => adsLoader is not null;

    public bool blocksLoading => adsLoader is { blocksLoading: true };

    /// <summary>Never: the program stands still behind an ad, and so does whoever would ask.</summary>
    public bool showing => false;

    /// <summary>
    /// Keyed by placement. IsReady and Show index it directly, so a placement must be present; its
    /// order is also the order in which LoadAd looks for work.
    /// </summary>
    protected abstract IReadOnlyDictionary<string, ApplovinAdUnitBundle> AdUnits { get; }

    /// <summary>Nothing is to be loaded now.</summary>
    protected abstract bool Disabled { get; }

    protected abstract string Kind { get; }

    /// <summary>The name under which shown ads are remembered.</summary>
    protected abstract string ShownAs { get; }

    /// <summary>What the log calls an ad.</summary>
    protected abstract string Noun { get; }

    /// <summary>Who says in the log that there is no ad.</summary>
    protected virtual string NoAdLog => LogName;

    private string LogName => $"Applovin{Kind}";

    /// <summary>
    /// Ends with the answer or after LONGEST_SHOW, so a show whose end is never told does not stop
    /// loading for good.
    /// </summary>
    private bool IsShowPending => lastShow is { IsPending: true };

    public void Initialize() => ApplovinWrapper.instance.Initialize(() =>
    {
        var network = ApplovinWrapper.instance.network;
        ads = ChooseAds(network);
        adsLoader = new AdsLoader(ApplovinWrapper.TRACKING_NETWORK, adType, this, InitialLoadDelay, canLoadInBackground: true);

        // What is said during a call waits as well, until the caller has noted what it began.
        ads.Happened += happened =>
        {
            // Taken before the event is queued, so the loader gets the time at which it happened
            // and not the time at which the main thread came to it.
            var at = WallClock.UtcNow;
            MainThread.Post(() => Handle(happened, at));
        };
        network.RevenuePaid += ad => MainThread.Post(() =>
        {
            // The revenue only waits on the Showing here; ReportImpression reads it when the ad is
            // hidden. Ads of other kinds have no Showing in this object and are passed over.
            if (FindShow(ad.AdUnitId) is not { } show) return;
            Log.Info($"{LogName} OnAdRevenuePaidEvent {ad.AdUnitId}");
            show.Revenue = ad.Revenue;
        });
    });

    /// <summary>
    /// One ready ad of either unit is enough; only a pair of nulls means no.
    /// </summary>
    public bool IsReady(string placement) => FindReadyAds(AdUnits[placement]) is not (null, null);

    /// <summary>US dollars that the ad loaded last brings, from whichever unit; 0 without one.</summary>
    public double GetRevenue(string placement) => loadedAdInfosByPlacement.GetValueOrDefault(placement)?.Revenue ?? 0;

    /// <summary>Only noted in the log: analytics aren't told.</summary>
    public void TrackNotReady(string placement) => Log.Info($"{LogName} TODO: TrackNotReady {placement}");

    /// <summary>The one whose ad unit this is, or none.</summary>
    public string? GetPlacement(string adUnitId) =>
        AdUnits.FirstOrDefault(unit => adUnitId == unit.Value.BaseAdUnitId || adUnitId == unit.Value.LadderAdUnitId).Key;

    public ApplovinAdUnitBundle? GetBundleByAdId(string adUnitId) => GetPlacement(adUnitId) is { } placement ? AdUnits[placement] : null;

    public void SetApplovinExtraParameter(string adUnitId, string key, string extraParameter) =>
        ads.SetParameter(adUnitId, key, extraParameter);

    public void Show(string placement, Action<bool, string?> callback)
    {
        // Only logged: the new show goes ahead, and the earlier one keeps its own callback in its
        // own Showing.
        if (lastShow is { IsAnswered: false })
        {
            Log.Error(string.Create(
                CultureInfo.InvariantCulture, $"{LogName}: callback still set. last call to Show was {lastShow.Seconds:0.0} seconds ago"));
        }

        var bundle = AdUnits[placement];
        if (ChooseAdToShow(placement, bundle) is not { } ad)
        {
            callback(false, null);
            return;
        }

        var adUnitId = ad.AdUnitId;
        var text = ApplovinWrapper.GetAdInfoDebugString(ad, bundle);
        // The copy holds the ladder step of this very ad. If a base ad loads before the end, the
        // live bundle goes back to step 0, while a show that began at step 2 is still reported
        // with 2.
        var show = lastShow = new Showing(callback, adUnitId, bundle.Clone());
        if (!currentShowingAd.TryGetValue(adUnitId, out var shows)) currentShowingAd[adUnitId] = shows = [];
        // Queued before the network is called, because events find their show only through this
        // queue.
        shows.Enqueue(show);
        // If the watchdog fires, the caller is told of failure but the Showing stays queued, so
        // late events are still matched to it and not to a later show.
        ApplovinWrapper.instance.StartApplicationPauseWatchdog($"Show{ShownAs} {text}", () => show.Answer(false));
        try
        {
            ApplovinWrapper.instance.UpdateVolume();
            adsLoader!.NotifyAdShow(placement, WallClock.UtcNow);
            AdsManager.instance.NotifyAdShow(ShownAs, text);
            Log.Info($"{LogName} Showing {Noun} {text} ({adUnitId} on {placement}");
            ads.Show(adUnitId);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            show.Answer(false);
        }
    }

    /// <summary>
    /// Disabled is looked at here and not in LoadAd, so this has to be asked before a load is
    /// started.
    /// </summary>
    public bool WillLoadAd() => !Disabled && !IsShowPending && AdUnits.Values.Any(bundle => ChooseUnitToLoad(bundle) is not null);

    /// <summary>
    /// Starts at most one load a call, for the first placement that lacks something; the others get
    /// their turn in later calls. Both values are null when nothing was started.
    /// </summary>
    public (string? Placement, string? AdUnitId) LoadAd()
    {
        if (IsShowPending) return default;
        foreach (var (placement, bundle) in AdUnits)
        {
            if (bundle.BaseAdUnitId.Length == 0) Log.Error("pair.Value.BaseAdUnitId is null");
            if (ChooseUnitToLoad(bundle) is not { } adUnitId) continue;
            ApplovinWrapper.instance.UpdateVolume();
            ApplovinWrapper.instance.UpdateUserConsent();
            // The parameters must be set before Load to count for this request. The price is
            // written with ten decimals and a point in any culture: a waiting ad of 0.002 dollars
            // has a CPM of 2, and a multiplier of 1.5 gives "3.0000000000".
            if (adUnitId == bundle.LadderAdUnitId)
            {
                SetApplovinExtraParameter(adUnitId, "disable_auto_retries", "true");
                SetApplovinExtraParameter(adUnitId, "jC7Fp", bundle.LadderAdRequestedCPM.ToString("F10", CultureInfo.InvariantCulture));
            }

            ads.Load(adUnitId);
            return (placement, adUnitId);
        }

        return default;
    }

    protected abstract IFullScreenAds ChooseAds(IAdNetwork network);

    /// <summary>What the player has reached who closes the ad.</summary>
    protected abstract bool Succeeded(bool rewardReceived);

    /// <summary>
    /// The base unit comes first, since the ladder's price is a multiple of what the base ad pays.
    /// The ladder unit gets its turn only while a base ad is waiting and some step is still
    /// untried. Null means that the placement needs nothing now.
    /// </summary>
    private string? ChooseUnitToLoad(ApplovinAdUnitBundle bundle)
    {
        if (bundle.BaseAdUnitId.Length == 0) return null;
        if (!ads.IsReady(bundle.BaseAdUnitId)) return bundle.BaseAdUnitId;
        var wantsBetter = bundle is { HasLadder: true, BaseAd: not null, LadderEnded: false };
        return wantsBetter && !ads.IsReady(bundle.LadderAdUnitId) ? bundle.LadderAdUnitId : null;
    }

    /// <summary>The better paid one of those that are ready.</summary>
    private AdInfo? ChooseAdToShow(string placement, ApplovinAdUnitBundle bundle)
    {
        if (bundle.BaseAdUnitId.Length == 0)
        {
            Log.Info($"{LogName} No ad configured for {placement}");
            return null;
        }

        var (baseAd, ladderAd) = FindReadyAds(bundle);
        if (ladderAd is not null) Log.Info($"{LogName} LadderAdUnitId is ready for {placement}");
        if (baseAd is not null) Log.Info($"{LogName} BaseAdUnitId ad unit is ready for {placement}");
        // A comparison with null is false, so this branch needs both ads. With 0.004 for the base
        // and 0.003 for the ladder the base is shown; at equal revenue, or if only one is ready,
        // the last line decides, and it prefers the ladder.
        if (baseAd?.Revenue > ladderAd?.Revenue)
        {
            Log.Info($"{LogName} BaseAdUnit {baseAd.AdUnitId} has higher revenue than LadderAdUnit {ladderAd.Revenue}, will show base unit");
            return baseAd;
        }

        if (baseAd is null && ladderAd is null) Log.Info($"{NoAdLog} No ad available for {placement}");
        return ladderAd ?? baseAd;
    }

    /// <summary>
    /// A bundle keeps its ads after they were shown, so the network is asked whether each can still
    /// be used. With laddering off, a ladder ad that is already loaded is left out too.
    /// </summary>
    private (AdInfo? Base, AdInfo? Ladder) FindReadyAds(ApplovinAdUnitBundle bundle)
    {
        return (IfReady(bundle.BaseAd), bundle.HasLadder ? IfReady(bundle.LadderAd) : null);

        AdInfo? IfReady(AdInfo? ad) => ad is not null && ads.IsReady(ad.AdUnitId) ? ad : null;
    }

    /// <summary>
    /// Runs on the main thread, after the call that caused the event has returned. Events that fit
    /// no case below, such as a failure for a unit that is not loading, leave only their log line.
    /// </summary>
    private void Handle(AdEvent happened, DateTime at)
    {
        Log.Info($"{LogName} {Describe(happened)}");
        var show = FindShow(happened.AdUnitId);
        if (GetPlacement(happened.AdUnitId) is not { } placement)
        {
            Log.Warning("Cannot find placement for sender!");
            // Of the events without a placement only Hidden goes on, because someone may be
            // waiting for that end.
            if (happened is not AdEvent.Hidden) return;
            Log.Error($"{LogName} failed to find {Noun}");
            show?.Answer(false);
            return;
        }

        var bundle = AdUnits[placement];
        switch (happened)
        {
            case AdEvent.Loaded loaded:
                OnAdLoaded(placement, bundle, loaded.Info, at);
                break;
            case AdEvent.LoadFailed failure when adsLoader!.IsLoading(failure.AdUnitId):
                // No buyer at the ladder's price is an expected outcome: the price goes down a
                // step and the loader is told not to lengthen its interval. With multipliers 3 and
                // 2 and a base CPM of 2 it asks for 6, then 4, and then the ladder ends until the
                // next base ad.
                var wantedTooMuch = failure.NobodyPays && bundle.HasLadder && failure.AdUnitId == bundle.LadderAdUnitId;
                if (wantedTooMuch) bundle.LowerPrice();
                adsLoader.NotifyAdFailedToLoad(placement, at, failure.Message, skipIntervalAccumulation: wantedTooMuch);
                break;
            // The ad on screen belongs to the newest show, so older ones whose end was never told
            // are dropped. With A and B queued, B remains, and the next Hidden answers B.
            case AdEvent.Displayed when show is not null:
                while (currentShowingAd[happened.AdUnitId].Count > 1) currentShowingAd[happened.AdUnitId].Dequeue();
                ApplovinWrapper.instance.StopApplicationPauseWatchdog();
                adsLoader!.NotifyAdOpening(placement, at);
                break;
            case AdEvent.RewardReceived when show is not null:
                // Only remembered; Succeeded weighs it when the ad is closed.
                show.RewardReceived = true;
                break;
            case AdEvent.DisplayFailed failure when show is not null:
                currentShowingAd[failure.AdUnitId].Dequeue();
                adsLoader!.NotifyAdShowFailed(placement, failure.Message);
                show.Answer(false);
                break;
            case AdEvent.Hidden when show is not null:
                // Taken off before the answer, so that a show begun within the callback does not
                // find this one ahead of it. The impression is reported first, whatever the
                // callback does.
                currentShowingAd[happened.AdUnitId].Dequeue();
                ReportImpression(placement, happened.AdUnitId, show, at);
                show.Answer(Succeeded(show.RewardReceived));
                break;
            case AdEvent.Hidden:
                Log.Warning($"{LogName} no ApplovinAdUnitBundle found for this adUnitId: {happened.AdUnitId}");
                break;
        }
    }

    private string Describe(AdEvent happened) => happened switch
    {
        AdEvent.Loaded => $"OnAdLoadedEvent {happened.AdUnitId}",
        AdEvent.LoadFailed failure => $"OnAdFailedToLoadEvent {failure.AdUnitId} '{failure.Message}'",
        AdEvent.DisplayFailed failure => $"On{Kind}AdFailedToDisplayEvent: {failure.Message}",
        _ => $"{happened}",
    };

    /// <summary>
    /// The oldest show of the unit that has not been taken off, answered or not; null when there is
    /// none.
    /// </summary>
    private Showing? FindShow(string adUnitId) =>
        currentShowingAd.TryGetValue(adUnitId, out var shows) && shows.TryPeek(out var show) ? show : null;

    private void OnAdLoaded(string placement, ApplovinAdUnitBundle bundle, AdInfo ad, DateTime at)
    {
        // Must come first: a base ad sets the ladder's price anew here, and the lines below read
        // the bundle. A ladder ad leaves the price that was asked as it is.
        bundle.Keep(ad, at);
        loadedAdInfosByPlacement[placement] = ad;
        Log.Info($"{LogName} OnAdLoadedEvent ad info: {ApplovinWrapper.GetAdInfoDebugString(ad, bundle)}");
        if (bundle.HasLadder && ad.AdUnitId == bundle.LadderAdUnitId)
        {
            var asked = bundle.LadderAdRequestedCPM;
            SharedTracking.instance.TrackLadderedAdLoaded(
                ApplovinWrapper.TRACKING_NETWORK, adType, placement, asked, ad.CPM, ad.CPM >= asked, bundle.CurrentLadderIndex,
                bundle.LadderAdRequestedMul, bundle.BaseAdCPM, (int)LadderedAdBiddingOption);
        }

        adsLoader!.NotifyAdLoaded(placement, ad.AdUnitId, at);
    }

    private void ReportImpression(string placement, string adUnitId, Showing show, DateTime at)
    {
        // Both counts start at 1 and last as long as this object. If units A, B and A are shown in
        // turn, the third report carries 2 for the unit and 3 for the kind.
        var count = adUnitImpressionCounts[adUnitId] = adUnitImpressionCounts.GetValueOrDefault(adUnitId) + 1;
        adsLoader!.NotifyAdImpression(placement, at, show.Revenue, show.LadderIndex, show.LadderMul, count, ++adTypeImpressionCount);
    }
}
