namespace Corvane.Shared.Ads.Applovin;

/// <summary>Gets a banner the bids that were made for it beforehand. Whatever goes wrong there, the banner comes without.</summary>
public sealed class ApplovinAmazonWrapper(IPreBidService service)
{
    private const float LongestWaitForBids = 10;

    private bool started;

    public static ApplovinAmazonWrapper instance { get; internal set; } = new(new NoPreBidService());

    /// <summary>The key of our account.</summary>
    public static string appId { get; set; } = "";

    public static IReadOnlyDictionary<string, string> slotIdsByPlacement { get; set; } = new Dictionary<string, string>();

    public void Initialize()
    {
        if (appId.Length == 0)
        {
            Log.Info("ApplovinAmazonWrapper: there is no appId, so nobody bids for banners");
            return;
        }

        try
        {
            service.Start(appId);
            started = true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>Attaches the bids to the ad unit, then calls back, once and on the main thread.</summary>
    public void Load(string placement, string adUnitId, Action callback)
    {
        var slotId = slotIdsByPlacement.GetValueOrDefault(placement, "");
        if (!started || slotId.Length == 0)
        {
            Log.Info($"ApplovinAmazonBanner banner placement {placement} not configured");
            callback();
            return;
        }

        var banners = ApplovinWrapper.instance.network.Banners;
        var answered = false;
        ThreadUtil.CallLater(LongestWaitForBids, () => Answer("amazon_ad_error", "There was no answer in time."));
        try
        {
            var (width, height) = banners.IsTablet ? (728, 90) : (320, 50);
            service.RequestBid(slotId, width, height, bid => Answer("amazon_ad_response", bid), error => Answer("amazon_ad_error", error));
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            Answer("amazon_ad_error", exception.Message);
        }

        void Answer(string key, string value) => ThreadUtil.RunOnMainThread(() =>
        {
            if (answered) return;
            answered = true;
            Log.Info($"ApplovinAmazonBanner slot-id {slotId} for {placement} placement: {key}");
            DelegateUtil.Invoke(() => banners.SetParameter(adUnitId, key, value));
            callback();
        });
    }
}
