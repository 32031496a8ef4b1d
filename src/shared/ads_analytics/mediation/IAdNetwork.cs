namespace Corvane.Shared.Ads.Applovin;

/// <summary>A started network that sells the space for ads.</summary>
public interface IAdNetwork
{
    /// <summary>An ad of any format was seen. Raised on any thread.</summary>
    event Action<AdInfo>? RevenuePaid;

    IFullScreenAds Interstitials { get; }

    IFullScreenAds RewardedAds { get; }

    IBannerAds Banners { get; }

    bool Muted { get; set; }

    /// <summary>Whether ads may follow the player's interests.</summary>
    void SetConsent(bool given);

    void SetParameter(string key, string value);
}
