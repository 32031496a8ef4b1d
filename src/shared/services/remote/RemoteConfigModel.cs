namespace Corvane.Shared;

/// <summary>The remote values that only this collection has.</summary>
public sealed class RemoteConfigModel : RemoteConfigBase
{
    public static RemoteConfigModel instance => Container.instance.GetInstance<RemoteConfigModel>();

    /// <summary>Every game is open without watching an ad.</summary>
    public bool premiumForFree => GetBool(nameof(premiumForFree));

    /// <summary>Seconds; 0 or less leaves it to the match controller.</summary>
    public int adsInterstitialsInterval => GetInt(nameof(adsInterstitialsInterval), 0);

    /// <summary>A third game takes its turn in the house ad.</summary>
    public bool crossPromoStillmark => GetBool(nameof(crossPromoStillmark));

    public string applovinRewardedAdId => GetText(nameof(applovinRewardedAdId));

    public string applovinInterstitialId => GetText(nameof(applovinInterstitialId));

    public string applovinBannerId => GetText(nameof(applovinBannerId));

    public string applovinAmazonBannerId => GetText(nameof(applovinAmazonBannerId));
}
