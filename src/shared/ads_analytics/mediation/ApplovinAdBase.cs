using System.Globalization;

namespace Corvane.Shared.Ads.Applovin;

/// <summary>Loads and shows one kind of full-screen ad, and answers each show once, whatever the network says.</summary>
public abstract partial class ApplovinAdBase(string adType) : IAdsLoaderWorker
{
    private const float InitialLoadDelay = 5;

    /// <summary>By ad unit. An ad whose end was never told stays before the next one: what comes late is said of it.</summary>
    private readonly Dictionary<string, Queue<Showing>> currentShowingAd = [];
    private readonly Dictionary<string, int> adUnitImpressionCounts = [];
    private int adTypeImpressionCount;
    private IFullScreenAds ads = null!;
    private AdsLoader? adsLoader;

    public bool initialized => adsLoader is not null;

    public bool blocksLoading => adsLoader is { blocksLoading: true };

    public bool showing => currentShowingAd.Values.Any(shows => shows.Any(show => show.IsPending));

    protected abstract IReadOnlyDictionary<string, ApplovinAdUnitBundle> AdUnits { get; }

    /// <summary>Nothing is to be loaded now.</summary>
    protected abstract bool Disabled { get; }

    /// <summary>The name under which shown ads are remembered.</summary>
    protected abstract string ShownAs { get; }

    public void Initialize() => ApplovinWrapper.instance.Initialize(() =>
    {
        var network = ApplovinWrapper.instance.network;
        ads = ChooseAds(network);
        adsLoader = new AdsLoader(ApplovinWrapper.TRACKING_NETWORK, adType, this, InitialLoadDelay, canLoadInBackground: true);

        // What is said during a call waits as well, until the caller has noted what it began.
        ads.Happened += happened =>
        {
            var at = WallClock.UtcNow;
            MainThread.Post(() => Handle(happened, at));
        };
        network.RevenuePaid += ad => MainThread.Post(() =>
        {
            if (FindShow(ad.AdUnitId) is { } show) show.Revenue = ad.Revenue;
        });
    });

    public bool IsReady(string placement) => FindAdToShow(placement) is not null;

    /// <summary>US dollars that the ad which is ready brings; 0 without one.</summary>
    public double GetRevenue(string placement) => FindAdToShow(placement)?.Info.Revenue ?? 0;

    public void TrackNotReady(string placement) =>
        SharedTracking.instance.TrackAdNotReady(ApplovinWrapper.TRACKING_NETWORK, adType, placement);

    public void Show(string placement, Action<bool, string?> callback)
    {
        if (FindAdToShow(placement) is not { } ad)
        {
            Log.Info($"{ShownAs}: No ad available for {placement}");
            callback(false, null);
            return;
        }

        var bundle = AdUnits[placement];
        var adUnitId = ad.Info.AdUnitId;
        var show = adUnitId == bundle.LadderAdUnitId
            ? new Showing(callback, bundle.CurrentLadderIndex, bundle.LadderMultiplier)
            : new Showing(callback, ladderIndex: -1, ladderMul: 0);
        if (!currentShowingAd.TryGetValue(adUnitId, out var shows)) currentShowingAd[adUnitId] = shows = [];
        shows.Enqueue(show);
        ApplovinWrapper.instance.StartApplicationPauseWatchdog($"{ShownAs} {ad}", () => show.Answer(false));
        try
        {
            ApplovinWrapper.instance.UpdateVolume();
            adsLoader!.NotifyAdShow(placement, WallClock.UtcNow);
            AdsManager.instance.NotifyAdShow(ShownAs, ad.ToString());
            Log.Info($"{ShownAs}: Showing {ad} ({adUnitId} on {placement})");
            ads.Show(adUnitId);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            show.Answer(false);
        }
    }

    bool IAdsLoaderWorker.WillLoadAd() => !Disabled && !showing && AdUnits.Values.Any(bundle => ChooseUnitToLoad(bundle) is not null);

    (string? Placement, string? AdUnitId) IAdsLoaderWorker.LoadAd()
    {
        if (showing) return default;
        foreach (var (placement, bundle) in AdUnits)
        {
            if (ChooseUnitToLoad(bundle) is not { } adUnitId) continue;
            ApplovinWrapper.instance.UpdateVolume();
            ApplovinWrapper.instance.UpdateUserConsent();
            if (adUnitId == bundle.LadderAdUnitId)
            {
                ads.SetParameter(adUnitId, "disable_auto_retries", "true");
                ads.SetParameter(adUnitId, "jC7Fp", bundle.LadderAdRequestedCPM.ToString("F10", CultureInfo.InvariantCulture));
            }

            ads.Load(adUnitId);
            return (placement, adUnitId);
        }

        return default;
    }

    protected abstract IFullScreenAds ChooseAds(IAdNetwork network);

    /// <summary>What the player has reached who closes the ad.</summary>
    protected abstract bool Succeeded(bool rewardReceived);

    private string? ChooseUnitToLoad(ApplovinAdUnitBundle bundle)
    {
        if (bundle.BaseAdUnitId.Length == 0) return null;
        if (!ads.IsReady(bundle.BaseAdUnitId)) return bundle.BaseAdUnitId;
        var wantsBetter = bundle is { LadderAdUnitId.Length: > 0, BaseAd: not null, LadderEnded: false };
        return wantsBetter && !ads.IsReady(bundle.LadderAdUnitId) ? bundle.LadderAdUnitId : null;
    }

    /// <summary>The better paid one of those that are ready.</summary>
    private LoadedAd? FindAdToShow(string placement)
    {
        var bundle = AdUnits[placement];
        var (baseAd, ladderAd) = (IfReady(bundle.BaseAd), IfReady(bundle.LadderAd));
        return ladderAd is null || baseAd?.CPM > ladderAd.CPM ? baseAd : ladderAd;

        LoadedAd? IfReady(LoadedAd? ad) => ad is not null && ads.IsReady(ad.Info.AdUnitId) ? ad : null;
    }

    private void Handle(AdEvent happened, DateTime at)
    {
        Log.Info($"{ShownAs}: {happened}");
        var (placement, bundle) = AdUnits.FirstOrDefault(unit => unit.Value.AdUnitIds.Contains(happened.AdUnitId));
        var show = FindShow(happened.AdUnitId);
        switch (happened)
        {
            case var _ when placement is null:
                Log.Warning($"Cannot find placement for {happened.AdUnitId}");
                break;
            case AdEvent.Loaded loaded:
                OnAdLoaded(placement, bundle, new LoadedAd(loaded.Info, at));
                break;
            case AdEvent.LoadFailed failure when adsLoader!.IsLoading(failure.AdUnitId):
                var wantedTooMuch = failure.NobodyPays && failure.AdUnitId == bundle.LadderAdUnitId;
                if (wantedTooMuch) bundle.LowerPrice();
                adsLoader.NotifyAdFailedToLoad(placement, at, failure.Message, skipIntervalAccumulation: wantedTooMuch);
                break;
            case AdEvent.Displayed when show is not null:
                while (currentShowingAd[happened.AdUnitId].Count > 1) currentShowingAd[happened.AdUnitId].Dequeue();
                ApplovinWrapper.instance.StopApplicationPauseWatchdog();
                adsLoader!.NotifyAdOpening(placement, at);
                break;
            case AdEvent.RewardReceived when show is not null:
                show.RewardReceived = true;
                break;
            case AdEvent.DisplayFailed failure when show is not null:
                currentShowingAd[failure.AdUnitId].Dequeue();
                adsLoader!.NotifyAdShowFailed(placement, failure.Message);
                show.Answer(false);
                break;
            case AdEvent.Hidden when show is not null:
                currentShowingAd[happened.AdUnitId].Dequeue();
                ReportImpression(placement, happened.AdUnitId, show, at);
                show.Answer(Succeeded(show.RewardReceived));
                break;
        }
    }

    private Showing? FindShow(string adUnitId) =>
        currentShowingAd.TryGetValue(adUnitId, out var shows) && shows.TryPeek(out var show) ? show : null;

    private void OnAdLoaded(string placement, ApplovinAdUnitBundle bundle, LoadedAd ad)
    {
        bundle.Keep(ad);
        if (ad == bundle.LadderAd)
        {
            var asked = bundle.LadderAdRequestedCPM;
            SharedTracking.instance.TrackLadderedAdLoaded(
                ApplovinWrapper.TRACKING_NETWORK, adType, placement, asked, ad.CPM, ad.CPM >= asked, bundle.CurrentLadderIndex,
                bundle.LadderMultiplier, bundle.BaseAd?.CPM ?? 0, (int)LadderedBiddingOption.Variation0);
        }

        adsLoader!.NotifyAdLoaded(placement, ad.Info.AdUnitId, ad.LoadedAt);
    }

    private void ReportImpression(string placement, string adUnitId, Showing show, DateTime at)
    {
        var count = adUnitImpressionCounts[adUnitId] = adUnitImpressionCounts.GetValueOrDefault(adUnitId) + 1;
        adsLoader!.NotifyAdImpression(placement, at, show.Revenue, show.LadderIndex, show.LadderMul, count, ++adTypeImpressionCount);
    }
}
