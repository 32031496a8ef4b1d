/*
 * Asks the bidding service for a bid for one banner slot and hands the bid, or the error, to the
 * banner's ad unit as a parameter. The bid, a failure and a timer all end in Answer, where the
 * first to arrive wins and the rest are ignored. Without a started service or a slot the callback
 * runs at once, so the banner is created in any case.
 */
namespace Corvane.Shared.Ads.Applovin;

/// <summary>Gets a banner the bids that were made for it beforehand.</summary>
public static class ApplovinAmazonBanner
{
    private const float LongestWaitForBids = 10;

    public static IReadOnlyDictionary<string, string> slotIdsByPlacement { get; set; } = new Dictionary<string, string>();

    /// <summary>Attaches the bids to the ad unit, then calls back, once and on the main thread.</summary>
    public static void Load(string placement, string adUnitId, Action callback)
    {
        var slotId = slotIdsByPlacement.GetValueOrDefault(placement, "");
        if (ApplovinAmazonWrapper.instance.Bidders is not { } bidders || slotId.Length == 0)
        {
            Log.Info($"ApplovinAmazonBanner banner placement {placement} not configured");
            callback();
            return;
        }

        var banners = ApplovinWrapper.instance.network.Banners;
        // Read and written only inside Answer's main-thread action, so it needs no lock even if
        // the bid arrives on another thread.
        var answered = false;
        Log.Info($"ApplovinAmazonBanner loading slot-id {slotId} for {placement} placement");
        // Started before the request, so that a service that never answers delays the banner by no
        // more than this.
        ThreadUtil.CallLater(LongestWaitForBids, () => Fail("There was no answer in time."));
        try
        {
            var (width, height) = banners.IsTablet ? (728, 90) : (320, 50);
            bidders.RequestBid(slotId, width, height, bid => Answer("loaded", "amazon_ad_response", bid), Fail);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            Fail(exception.Message);
        }

        void Fail(string error) => Answer("failed loading", "amazon_ad_error", error);

        void Answer(string outcome, string key, string value) => ThreadUtil.RunOnMainThread(() =>
        {
            if (answered) return;
            answered = true;
            Log.Info($"ApplovinAmazonBanner {outcome} slot-id {slotId} for {placement} placement");
            // The parameter has to be in place before the callback, which creates the banner.
            DelegateUtil.Invoke(() => banners.SetParameter(adUnitId, key, value));
            callback();
        });
    }
}
