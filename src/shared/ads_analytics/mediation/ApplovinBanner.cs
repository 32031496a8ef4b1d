/*
 * Creates a banner for each configured placement and keeps its visibility, height and earnings in
 * an AdHolder. Initialize hooks up the revenue events and starts a polling coroutine. The first
 * poll that finds banners allowed requests bids for each ad unit, and Create adds the holder when
 * that request has ended. Until then Show, Hide and the listener methods do nothing for the
 * placement. Later polls pass on height changes of active banners and hide the inactive ones
 * again.
 */
using System.Collections;

namespace Corvane.Shared.Ads.Applovin;

/// <summary>
/// The banners at the bottom of the screen. Each is created as soon as banners are allowed, and hidden until it is
/// shown. Whoever needs to make room for one hears when its height changes.
/// </summary>
public sealed partial class ApplovinBanner : IBanner
{
    private const float FirstPollDelay = 2;
    private const float PollInterval = 0.5f;
    private const int PollsBetweenHides = 10;

    /// <summary>
    /// Filled only by Create, so a placement found here has its banner; ReadyToShow rests on that.
    /// </summary>
    private readonly Dictionary<string, AdHolder> adHoldersByPlacement = [];
    private IBannerAds banners = null!;
    private bool bannersCreated;
    private int pollCounter;

    public static IReadOnlyDictionary<string, string> adUnitsByPlacement { get; set; } = new Dictionary<string, string>();

    public bool blocksLoading => false;

    public void Initialize() => ApplovinWrapper.instance.Initialize(() =>
    {
        var network = ApplovinWrapper.instance.network;
        banners = network.Banners;
        // The network reports other kinds of ads here too; an ad unit that is not among the
        // banners gives no placement and is not counted.
        network.RevenuePaid += ad => MainThread.Post(() =>
        {
            if (GetPlacement(ad.AdUnitId) is { } placement) GetAdHolder(placement)?.Count(ad.Revenue);
        });
        ThreadUtil.StartCoroutine(PollCo());
    });

    public bool ReadyToShow(string placement) => adHoldersByPlacement.ContainsKey(placement);

    public bool IsActive(string placement) => GetAdHolder(placement) is { active: true };

    public void Show(string placement)
    {
        if (GetAdHolder(placement) is not { } holder) return;
        ApplovinWrapper.instance.UpdateUserConsent();
        banners.Show(holder.adUnitId);
        holder.active = holder.shownAtLeastOnce = true;
        // Sends the height measured last, which is 0 before the first measurement; the next poll
        // corrects it if the banner has another.
        holder.FireHeight();
    }

    /// <summary>The listeners keep the last height.</summary>
    public void Hide(string placement)
    {
        if (GetAdHolder(placement) is not { } holder) return;
        banners.Hide(holder.adUnitId);
        holder.active = false;
    }

    /// <summary>Tells the listener at once as well. Without a banner it is not kept.</summary>
    public void AddHeightListener(string placement, Action<float> listener)
    {
        if (GetAdHolder(placement) is not { } holder) return;
        holder.heightListeners += listener;
        holder.FireHeight();
    }

    public void RemoveHeightListener(string placement, Action<float> listener)
    {
        if (GetAdHolder(placement) is { } holder) holder.heightListeners -= listener;
    }

    public float GetHeight(string placement) => GetAdHolder(placement)?.GetHeight() ?? 0;

    /// <summary>None before the banner was created.</summary>
    public AdHolder? GetAdHolder(string placement) => adHoldersByPlacement.GetValueOrDefault(placement);

    /// <summary>The one whose ad unit this is, or none.</summary>
    public string? GetPlacement(string adUnitId) => adUnitsByPlacement.FirstOrDefault(unit => unit.Value == adUnitId).Key;

    /// <summary>Reports what was earned since the last time.</summary>
    public void TrackImpressions()
    {
        Log.Info("ApplovinBanner TrackImpressions");
        // Holders without impressions send nothing. The figures are cleared after the report, so
        // each call covers only what came since the one before.
        foreach (var (placement, holder) in adHoldersByPlacement)
        {
            Log.Info($"ApplovinBanner TrackImpressions {placement}: {holder.impressions}");
            if (holder.impressions > 0)
            {
                SharedTracking.instance.TrackBannerAdImpressions(
                    ApplovinWrapper.TRACKING_NETWORK, placement, holder.impressions, holder.revenue);
            }

            holder.ResetRevenues();
        }
    }

    private IEnumerator PollCo()
    {
        yield return Wait.RealSeconds(FirstPollDelay);
        // Runs for as long as the coroutine does, because banners may be allowed later and heights
        // can change at any time.
        while (true)
        {
            DelegateUtil.Invoke(Poll);
            yield return Wait.RealSeconds(PollInterval);
        }
    }

    private void Poll()
    {
        pollCounter++;
        if (!bannersCreated && !AdsManager.instance.disableBannersAndInterstitials)
        {
            // Set before the requests, so they go out once only; banners that are forbidden
            // afterwards are not removed here.
            bannersCreated = true;
            foreach (var (placement, adUnitId) in adUnitsByPlacement)
            {
                if (adUnitId.Length == 0) Log.Info($"ApplovinBanner no ad configured for {placement}");
                else ApplovinAmazonBanner.Load(placement, adUnitId, () => Create(placement, adUnitId));
            }
        }

        foreach (var holder in adHoldersByPlacement.Values)
        {
            // An inactive banner is hidden again at every tenth poll, about every 5 seconds at
            // half a second each.
            if (holder.active) holder.FireHeightIfChanged();
            else if (pollCounter % PollsBetweenHides == 0) banners.Hide(holder.adUnitId);
        }
    }

    private void Create(string placement, string adUnitId)
    {
        // The banner must exist before its holder does, since the holder is what lets Show and
        // Poll reach it. The new holder reads its saved figures, so earnings not yet reported are
        // carried on.
        banners.Create(adUnitId, adaptive: true, width: banners.IsTablet ? 728 : 320, background: Color.Clear);
        adHoldersByPlacement[placement] = new AdHolder(adUnitId, banners);
    }
}
