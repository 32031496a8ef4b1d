using Corvane.Shared.Ads.Applovin;

namespace Corvane.Shared.Ads;

/// <summary>
/// Where the program asks for advertising. A show stops the program around it and always ends in exactly
/// one call of the callback: success, and a text when something went wrong.
/// </summary>
public sealed class AdsManager
{
    public const float PRE_AD_DELAY = 0.1f;
    public const float POST_AD_DELAY = 0.1f;

    /// <summary>Seconds after which an ad has failed that never said it was closed.</summary>
    public const float LONGEST_SHOW = 180;

    public static readonly TimeSpan REQUIRED_NO_ANR_TIMESPAN = TimeSpan.FromHours(24);

    private readonly SortedDictionary<string, string> lastShownAdsByType = new(StringComparer.Ordinal);

    public enum Provider
    {
        AdMob = 0,
        Applovin = 1,
        EngineAds = 2,
    }

    public static AdsManager instance { get; internal set; } = new();

    /// <summary>While set, no interstitial is loaded and no banner created.</summary>
    public bool disableBannersAndInterstitials { get; set; }

    /// <summary>While set, no rewarded ad is loaded. The first question for one clears it.</summary>
    public bool disableRewardedAds { get; set; }

    /// <summary>Nothing counts as ready while a unit blocks loading.</summary>
    public bool preventIsReadyWhileLoading { get; set; }

    /// <summary>The player's sound volume; ads keep quiet below 0.1.</summary>
    public float volume { get; set; } = 1;

    public string? lastInterstitialShowReason { get; set; }

    public IBanner? banner { get; private set; }

    public IInterstitial? interstitial { get; private set; }

    public IRewardedAd? rewardedAd { get; private set; }

    /// <summary>The program stands still for an ad.</summary>
    public bool graphicsDisabled { get; private set; }

    public string? rewardedAdInterstitialFallbackPlacement { get; private set; }

    /// <summary>Somebody else's ads can be shown.</summary>
    public bool hasProvider => banner is not null || interstitial is not null || rewardedAd is not null;

    public bool loadingBlocked =>
        interstitial is { blocksLoading: true } || rewardedAd is { blocksLoading: true } || banner is { blocksLoading: true };

    public bool showing => interstitial is { showing: true } || rewardedAd is { showing: true };

    /// <summary>Whether an ad has room in memory; also true when nobody knows how much is free.</summary>
    public bool enoughFreeRam =>
        MemoryInfo.freeMemoryMB < 0 || MemoryInfo.freeMemoryMB >= Container.instance.GetInstance<RemoteConfigBase>().adsMinFreeRam;

    public bool lastANRIsFine => WallClock.UtcNow > User.instance.lastANRAt + REQUIRED_NO_ANR_TIMESPAN;

    /// <summary>Brings up a provider's units. Only one is known.</summary>
    public void Initialize(Provider provider)
    {
        if (provider == Provider.Applovin) UseUnits(new ApplovinBanner(), new ApplovinInterstitial(), new ApplovinRewardedAd());
        else Log.Error($"Unsupported ad provider: {provider}");
    }

    public void ShowInterstitial(string placement, Action<bool, string?> callback) =>
        ShowInterstitialHelper(placement, "default", callback);

    public void ShowInterstitialHelper(string placement, string showReason, Action<bool, string?> callback) =>
        AnswerOnce(callback, answer =>
        {
            if (interstitial is not { } unit || !IsInterstitialReady(placement))
            {
                lastInterstitialShowReason = null;
                answer(false, "Interstital not available");
                return;
            }

            lastInterstitialShowReason = showReason;
            Log.Info("AdsManager: Showing interstitial");
            StopAppAndShow(
                finished => unit.Show(placement, (success, info) =>
                {
                    Log.Info("AdsManager: Interstitial finished");
                    finished(success, info);
                }),
                answer);
        });

    public void ShowRewardedAd(string placement, Action<bool, string?> callback) =>
        AnswerOnce(callback, answer =>
        {
            var fallback = rewardedAdInterstitialFallbackPlacement ?? "";
            var fallbackReady = fallback.Length > 0 && IsInterstitialReady(fallback);
            if (rewardedAd is { } unit && unit.IsReady(placement))
            {
                if (fallbackReady && unit.GetRevenue(placement) < interstitial!.GetRevenue(fallback))
                {
                    Log.Info("AdsManager: Triggering rewarded ad interstitial fallback because of higher revenue");
                    ShowInterstitialHelper(fallback, "rewarded_fallback_higher_revenue", answer);
                    return;
                }

                Log.Info("AdsManager: Showing rewarded ad");
                StopAppAndShow(
                    finished => unit.Show(placement, (success, info) =>
                    {
                        Log.Info($"AdsManager: Rewarded ad finished: {success}");
                        finished(success, info);
                    }),
                    answer);
            }
            else if (fallbackReady)
            {
                Log.Info("AdsManager: Triggering rewarded ad interstitial fallback");
                ShowInterstitialHelper(fallback, "rewarded_fallback", answer);
                SharedTracking.instance.TrackAdShowingRewardedAdInterstitialFallback(placement);
            }
            else
            {
                answer(false, fallback.Length > 0 ? "Neither Rewarded Ad nor Interstitial Fallback available" : "Rewarded Ad not available");
            }
        });

    public bool IsInterstitialReady(string placement) => MayBeReady && interstitial is { } unit && unit.IsReady(placement);

    /// <summary>An interstitial may stand in.</summary>
    public bool IsRewardedAdReady(string placement)
    {
        disableRewardedAds = false;
        if (!MayBeReady) return false;
        if (rewardedAd is { } unit && unit.IsReady(placement)) return true;
        return rewardedAdInterstitialFallbackPlacement is { Length: > 0 } fallback && IsInterstitialReady(fallback);
    }

    public void TrackInterstitialNotReady(string placement) => interstitial?.TrackNotReady(placement);

    /// <summary>The placement whose interstitial may stand in for a rewarded ad.</summary>
    public void SetRewardedAdInterstitialFallbackPlacement(string? placement) =>
        rewardedAdInterstitialFallbackPlacement = placement;

    public bool ReadyToShowBanner(string placement) => banner is { } unit && unit.ReadyToShow(placement);

    public void ShowBanner(string placement)
    {
        if (banner is null) Log.Warning($"AdsManager.ShowBanner({placement}) - not showing, as banner null!");
        else banner.Show(placement);
    }

    public void HideBanner(string placement) => banner?.Hide(placement);

    public bool IsBannerActive(string placement) => banner is { } unit && unit.IsActive(placement);

    public void AddBannerHeightListener(string placement, Action<float> listener)
    {
        if (banner is null) Log.Warning($"AdsManager.AddBannerHeightListener({placement}) - doing nothing, as banner null!");
        else banner.AddHeightListener(placement, listener);
    }

    public void RemoveBannerHeightListener(string placement, Action<float> listener) =>
        banner?.RemoveHeightListener(placement, listener);

    /// <summary>In screen pixels.</summary>
    public float GetBannerHeight(string placement) => banner?.GetHeight(placement) ?? 0;

    /// <summary>A height in screen pixels as the canvas measures it.</summary>
    public float ComputeLocalBannerHeight(Canvas? canvas, float height)
    {
        if (canvas is null) throw new ArgumentException("canvas is null!");
        if (canvas.Space == CanvasSpace.Screen || Camera.Main is not { } camera) return height / canvas.ScaleFactor;
        var bottom = canvas.Transform.ToLocal(camera.ScreenToWorld(Vector2.Zero));
        var top = canvas.Transform.ToLocal(camera.ScreenToWorld(new Vector2(0, height)));
        return Math.Abs(top.Y - bottom.Y);
    }

    public void TrackBannerImpressions() => banner?.TrackImpressions();

    /// <summary>Notes what the last ad of a type was, to look into complaints.</summary>
    public void NotifyAdShow(string adType, string adInfo) => lastShownAdsByType[adType] = adInfo;

    public IReadOnlyDictionary<string, string> GetLastShownAds() => lastShownAdsByType;

    public string DumpLastShownAds() =>
        string.Join("\n\n", lastShownAdsByType.Select(ad => $"{ad.Key}: {ad.Value}").Prepend("Last shown ads:"));

    internal void UseUnits(IBanner? bannerUnit, IInterstitial? interstitialUnit, IRewardedAd? rewardedUnit)
    {
        banner = bannerUnit;
        interstitial = interstitialUnit;
        rewardedAd = rewardedUnit;
        try
        {
            banner?.Initialize();
            interstitial?.Initialize();
            rewardedAd?.Initialize();
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    private bool MayBeReady => !preventIsReadyWhileLoading || !loadingBlocked;

    /// <summary>Runs a show whose answer reaches the callback once, also when an exception ends it.</summary>
    private static void AnswerOnce(Action<bool, string?> callback, Action<Action<bool, string?>> show)
    {
        var answered = false;
        try
        {
            show(Answer);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            Answer(false, exception.Message);
        }

        void Answer(bool success, string? info)
        {
            if (answered) return;
            answered = true;
            try
            {
                callback(success, info);
            }
            catch (Exception exception)
            {
                Log.Exception(exception);
            }
        }
    }

    private void StopAppAndShow(Action<Action<bool, string?>> show, Action<bool, string?> callback)
    {
        if (graphicsDisabled) throw new InvalidOperationException("AdsManager graphics already disabled!");
        graphicsDisabled = true;
        var stopped = new StoppedApp();
        ThreadUtil.CallLater(PRE_AD_DELAY, () => AnswerOnce(RestoreAndAnswer, answer =>
        {
            ThreadUtil.CallLater(LONGEST_SHOW, () => answer(false, "The ad never ended"));
            show(answer);
        }));

        void RestoreAndAnswer(bool success, string? info) => ThreadUtil.CallLater(POST_AD_DELAY, () =>
        {
            graphicsDisabled = false;
            stopped.Restore();
            callback(success, info);
        });
    }
}
