namespace Corvane.Shared.Ads.Applovin;

/// <summary>The network's interstitials, or its rewarded ads. Each ad unit holds one ad at a time.</summary>
public interface IFullScreenAds
{
    /// <summary>Raised on any thread.</summary>
    event Action<AdEvent>? Happened;

    void SetParameter(string adUnitId, string key, string value);

    void Load(string adUnitId);

    bool IsReady(string adUnitId);

    void Show(string adUnitId);
}
