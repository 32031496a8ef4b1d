/*
 * Gives ApplovinAdBase what sets rewarded ads apart: their own ad units and switch, the network's
 * RewardedAds, and a success that hangs on the reward.
 */
namespace Corvane.Shared.Ads.Applovin;

/// <summary>The ads that earn the player something, if they watch to the end.</summary>
public sealed class ApplovinRewardedAd() : ApplovinAdBase("rewarded"), IRewardedAd
{
    /// <summary>
    /// ApplovinWrapper reads these when it starts the network; units assigned later are missing
    /// from the ids it starts with.
    /// </summary>
    public static IReadOnlyDictionary<string, ApplovinAdUnitBundle> adUnitsByPlacement { get; set; } =
        new Dictionary<string, ApplovinAdUnitBundle>();

    protected override IReadOnlyDictionary<string, ApplovinAdUnitBundle> AdUnits => adUnitsByPlacement;

    protected override bool Disabled => AdsManager.instance.disableRewardedAds;

    protected override string Kind => "Rewarded";

    protected override string ShownAs => "RewardedAd";

    protected override string Noun => "Rewarded";

    protected override string NoAdLog => "ApplovinRewarded ApplovinRewarded";

    protected override IFullScreenAds ChooseAds(IAdNetwork network) => network.RewardedAds;

    protected override bool Succeeded(bool rewardReceived) => rewardReceived;
}
