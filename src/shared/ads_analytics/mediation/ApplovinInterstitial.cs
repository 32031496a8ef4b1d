/*
 * Gives ApplovinAdBase what sets interstitials apart: ad units by placement, a switch to disable
 * them, names for the base to use and the network's Interstitials to work with.
 */
namespace Corvane.Shared.Ads.Applovin;

/// <summary>The ads between matches.</summary>
public sealed class ApplovinInterstitial() : ApplovinAdBase("interstitial"), IInterstitial
{
    public static IReadOnlyDictionary<string, ApplovinAdUnitBundle> adUnitsByPlacement { get; set; } =
        new Dictionary<string, ApplovinAdUnitBundle>();

    protected override IReadOnlyDictionary<string, ApplovinAdUnitBundle> AdUnits => adUnitsByPlacement;

    protected override bool Disabled => AdsManager.instance.disableBannersAndInterstitials;

    protected override string Kind => "Interstitial";

    protected override string ShownAs => "Interstitial";

    protected override string Noun => "interstitial";

    protected override IFullScreenAds ChooseAds(IAdNetwork network) => network.Interstitials;

    /// <summary>
    /// An interstitial promises no reward, so rewardReceived makes no difference.
    /// </summary>
    protected override bool Succeeded(bool rewardReceived) => true;
}
