namespace Corvane.Shared.Ads.Applovin;

/// <summary>Collects bids for a banner before the network sells it.</summary>
public interface IPreBidService
{
    void Start(string appId);

    /// <summary>Answers on any thread: with the bid, or with why there is none.</summary>
    void RequestBid(string slotId, int width, int height, Action<string> bid, Action<string> failed);
}
