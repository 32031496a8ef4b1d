using System.Collections;
using Corvane.Lumira.Ads;
using Corvane.Shared.Ads.Applovin;
using Corvane.Shared.Loader;

namespace Corvane.Lumira.Loader;

/// <summary>The start of this collection.</summary>
public sealed class LumiraLoaderView : LoaderView
{
    public static new LumiraLoaderView instance => (LumiraLoaderView)LoaderView.instance;

    public MenuStart menuStart { get; set; } = null!;

    public MenuTargetedAds menuTargetedAds { get; set; } = null!;

    public MenuWebView menuWebView { get; set; } = null!;

    public void OpenMenuWebViewTerms()
    {
        menuWebView.InitializeTerms();
        menuWebView.ShowWebView();
    }

    public void OpenMenuWebViewPrivacyPolicy()
    {
        menuWebView.InitializePrivacyPolicy();
        menuWebView.ShowWebView();
    }

    /// <summary>What the menus and every match ask for, also one that is opened without the loader.</summary>
    internal static void RegisterModels(Container container)
    {
        container.RegisterSingleton<User, LumiraUser>();
        container.RegisterSingleton<RateApp, LumiraRateApp>();
        container.RegisterSingleton<RemoteConfigBase, RemoteConfigModel>();
        container.RegisterSingleton<RemoteConfigModel, RemoteConfigModel>();
        container.RegisterSingleton<FavoriteGames, FavoriteGames>();
    }

    protected override void RegisterSingletons(Container container) => RegisterModels(container);

    protected override IEnumerator InitializeBeforeConsentCo()
    {
        while (PopupManager.instance is null) yield return null;
        PopupManager.instance.Initialize();
    }

    protected override IEnumerator OpenAndWaitForConsentPopupCo()
    {
        menuStart.Open();
        while (menuStart.Owner.ActiveInHierarchy) yield return null;
    }

    protected override IEnumerator OpenAndWaitForTargetedAdsPopupCo()
    {
        menuTargetedAds.Open();
        while (menuTargetedAds.Owner.ActiveInHierarchy) yield return null;
    }

    protected override void InitializeTracking() =>
        SharedTracking.Initialize([typeof(LumiraLogstashTracking), typeof(SessionTracking), .. OutsideServices.Connected.Analytics]);

    protected override float GetInitialAdsVolume() => OpzioniManager.LoadAudio()?.volume ?? 1;

    protected override void InitializeAdPlacements()
    {
        var ads = AdsManager.instance;
        var config = RemoteConfigModel.instance;
        ads.disableBannersAndInterstitials = RateApp.instance.askedCount == 0;
        ads.disableRewardedAds = config.premiumForFree;
        ads.SetRewardedAdInterstitialFallbackPlacement(nameof(InterstitialPlacement.GameFinished));

        ApplovinRewardedAd.adUnitsByPlacement = new Dictionary<string, ApplovinAdUnitBundle>
        {
            [nameof(RewardedAdPlacement.PremiumGame)] = new(config.applovinRewardedAdId, AdAccount.RewardedLadder),
        };
        ApplovinInterstitial.adUnitsByPlacement = new Dictionary<string, ApplovinAdUnitBundle>
        {
            [nameof(InterstitialPlacement.GameFinished)] = new(config.applovinInterstitialId, AdAccount.InterstitialLadder),
        };
        ApplovinBanner.adUnitsByPlacement = new Dictionary<string, string> { [nameof(BannerPlacement.InGame)] = config.applovinBannerId };
        ApplovinAmazonWrapper.appId = AdAccount.PreBidKey;
        ApplovinAmazonBanner.slotIdsByPlacement = new Dictionary<string, string>
        {
            [nameof(BannerPlacement.InGame)] = config.applovinAmazonBannerId,
        };
        ApplovinAdBase.LadderRateMultipliers = [1.35, 1.26, 1.16, 1.09];
    }

    protected override IEnumerator WaitForMainViewCo()
    {
        while (!Controller.IsCreato) yield return null;
        yield return Controller.Instance.InitializeCo();
    }
}
