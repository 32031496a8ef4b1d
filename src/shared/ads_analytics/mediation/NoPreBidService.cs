/*
 * Turns down each request at once, before RequestBid returns, by calling failed; bid is never
 * called.
 */
namespace Corvane.Shared.Ads.Applovin;

/// <summary>Nobody bids.</summary>
internal sealed class NoPreBidService : IPreBidService
{
    public void Start(string appId)
    {
    }

    public void RequestBid(string slotId, int width, int height, Action<string> bid, Action<string> failed) =>
        failed("There is no service for bids.");
}
