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
        network.RevenuePaid += ad => MainThread.Post(() =>
            adHoldersByPlacement.Values.FirstOrDefault(holder => holder.adUnitId == ad.AdUnitId)?.Count(ad.Revenue));
        ThreadUtil.StartCoroutine(PollCo());
    });

    public bool ReadyToShow(string placement) => adHoldersByPlacement.ContainsKey(placement);

    public bool IsActive(string placement) => Find(placement) is { active: true };

    public void Show(string placement)
    {
        if (Find(placement) is not { } holder) return;
        ApplovinWrapper.instance.UpdateUserConsent();
        banners.Show(holder.adUnitId);
        holder.active = true;
        holder.FireHeight();
    }

    /// <summary>The listeners keep the last height.</summary>
    public void Hide(string placement)
    {
        if (Find(placement) is not { } holder) return;
        banners.Hide(holder.adUnitId);
        holder.active = false;
    }

    /// <summary>Tells the listener at once as well. Without a banner it is not kept.</summary>
    public void AddHeightListener(string placement, Action<float> listener)
    {
        if (Find(placement) is not { } holder) return;
        holder.heightListeners += listener;
        holder.FireHeight();
    }

    public void RemoveHeightListener(string placement, Action<float> listener)
    {
        if (Find(placement) is { } holder) holder.heightListeners -= listener;
    }

    public float GetHeight(string placement) => Find(placement) is { } holder ? MeasureHeight(holder) : 0;

    /// <summary>Reports what was earned since the last time.</summary>
    public void TrackImpressions()
    {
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

    private AdHolder? Find(string placement) => adHoldersByPlacement.GetValueOrDefault(placement);

    private IEnumerator PollCo()
    {
        yield return Wait.RealSeconds(FirstPollDelay);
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
            bannersCreated = true;
            foreach (var (placement, adUnitId) in adUnitsByPlacement)
            {
                if (adUnitId.Length == 0) Log.Info($"ApplovinBanner no ad configured for {placement}");
                else ApplovinAmazonWrapper.instance.Load(placement, adUnitId, () => Create(placement, adUnitId));
            }
        }

        foreach (var holder in adHoldersByPlacement.Values)
        {
            if (holder.active) holder.FireHeightIfChanged(MeasureHeight(holder));
            else if (pollCounter % PollsBetweenHides == 0) banners.Hide(holder.adUnitId);
        }
    }

    private void Create(string placement, string adUnitId)
    {
        banners.Create(adUnitId, width: banners.IsTablet ? 728 : 320, background: Color.Clear);
        adHoldersByPlacement[placement] = new AdHolder(adUnitId);
    }

    private float MeasureHeight(AdHolder holder) => banners.GetHeight(holder.adUnitId) + ScreenUtil.safeArea.Y;
}
