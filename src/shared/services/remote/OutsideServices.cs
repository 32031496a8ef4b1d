using Corvane.Shared.Ads.AdMob;
using Corvane.Shared.Ads.Applovin;

namespace Corvane.Shared;

/// <summary>
/// The networks and services that the program is started with. One that is left out asks, shows and sends nothing; one
/// that is given belongs into the privacy notes.
/// </summary>
public sealed class OutsideServices
{
    public static OutsideServices Connected { get; private set; } = new();

    /// <summary>Takes reports and gives remote values, among them the ad units.</summary>
    public ICloudService Cloud { get; init; } = new NoCloudService();

    /// <summary>Says whether ads may be requested. Without it, none are.</summary>
    public IConsentService Consent { get; init; } = new NoConsentService();

    public IMediationService Ads { get; init; } = new NoMediationService();

    /// <summary>Bids for banners beforehand.</summary>
    public IPreBidService PreBid { get; init; } = new NoPreBidService();

    /// <summary>Types of <see cref="ITracking"/>, created once the player has agreed to the terms.</summary>
    public IReadOnlyList<Type> Analytics { get; init; } = [];

    /// <summary>Something of what is played leaves this computer.</summary>
    public bool Listen =>
        ServiceAddresses.Metrics.Length > 0 || Analytics.Count > 0 || Cloud is not NoCloudService || Ads is not NoMediationService;

    /// <summary>Before the loader begins.</summary>
    public void Connect()
    {
        Connected = this;
        FirebaseWrapper.instance = new FirebaseWrapper(Cloud);
        UMPManager.instance = new UMPManager(Consent);
        ApplovinWrapper.instance = new ApplovinWrapper(Ads);
        ApplovinAmazonWrapper.instance = new ApplovinAmazonWrapper(PreBid);
    }
}
