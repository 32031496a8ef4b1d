using System.Collections;
using Corvane.Lumira.Ads;
using Corvane.Shared.Loader;

/// <content>Ads between matches and for premium games. Without an ad provider the collection's own house ad stands in.</content>
public sealed partial class Controller
{
    private const float HOUSE_AD_INTERSTITIAL_INTERVAL = 300;
    private const float HOUSE_AD_INTERSTITIAL_DELAY_AFTER_START = 120;
    private const float DefaultInterstitialInterval = 90;

    private double lastInterstitialAt;
    private double lastInterstitialHouseAdAt;
    private int previousSessionCountOnEnterGame;
    private bool wasShowingAd;
    private bool showingInGameInterstitialAd;

    /// <summary>Seconds since the program started, also those for which it was paused.</summary>
    private static double Now => ActiveSeconds + (SessionTracking.instance?.pausedSecondsSinceStartup ?? 0);

    private static float InterstitialInterval =>
        RemoteConfigModel.instance.adsInterstitialsInterval is > 0 and var seconds ? seconds : DefaultInterstitialInterval;

    protected override void OnAppPaused(bool paused)
    {
        try
        {
            SharedTracking.instance.TrackApplicationPause(paused);
            if (paused) return;
            OnEnterGame();
            if (!wasShowingAd) return;
            Log.Info("OnApplicationPause returning to game after ad.");
            wasShowingAd = false;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    /// <summary>Shows an ad during a game when one is due, then calls back.</summary>
    public void ShowInGameInterstitialAd(Action callback)
    {
        if (showingInGameInterstitialAd)
        {
            Log.Error("Already showing in-game interstitial ad!");
            return;
        }

        showingInGameInterstitialAd = true;
        Run(ShowCo());

        IEnumerator ShowCo()
        {
            yield return ShowAdsAfterGameCo(loaderCoverAlreadyVisible: false);
            showingInGameInterstitialAd = false;
            callback();
        }
    }

    public bool IsRewardedAdReady() => AdsManager.instance.IsRewardedAdReady(nameof(RewardedAdPlacement.PremiumGame));

    /// <summary>Calls back once: whether an ad was watched, and why not. The house ad counts as watched.</summary>
    public void ShowRewardedAd(Action<bool, string?> callback)
    {
        HideBannerAd();
        if (IsRewardedAdReady()) AdsManager.instance.ShowRewardedAd(nameof(RewardedAdPlacement.PremiumGame), Answer);
        else OpenHouseAd(10, () => Answer(true, null));

        void Answer(bool success, string? info)
        {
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

    /// <param name="countdown">Seconds until it can be closed.</param>
    public void OpenHouseAd(int countdown, Action callback) => controllerMenu.menuHouseAd.Open(countdown, callback);

    private void WatchPremiumGameAd() => ShowRewardedAd((success, _) =>
    {
        if (success) controllerMenu.menuPremiumGame.TriggerWatchedAdsOperation();
        else controllerMenu.menuPremiumGame.TriggerFailedOperation();
    });

    private IEnumerator ShowAdsAfterGameCo(bool loaderCoverAlreadyVisible)
    {
        var adsAllowed = RateApp.instance.askedCount != 0
            && Now - lastInterstitialAt >= InterstitialInterval
            && !IsPremium(giocoSelezionato)
            && SessionTracking.instance is not { noAdsInSession: true };
        if (!adsAllowed) yield break;

        var placement = nameof(InterstitialPlacement.GameFinished);
        if (AdsManager.instance.IsInterstitialReady(placement))
        {
            yield return ShowInterstitialCo(placement, loaderCoverAlreadyVisible);
            yield break;
        }

        AdsManager.instance.TrackInterstitialNotReady(placement);
        if (Now - lastInterstitialHouseAdAt > HOUSE_AD_INTERSTITIAL_INTERVAL) yield return ShowHouseAdCo(loaderCoverAlreadyVisible);
    }

    private IEnumerator ShowInterstitialCo(string placement, bool loaderCoverAlreadyVisible)
    {
        if (!loaderCoverAlreadyVisible) yield return LoaderView.instance.FadeInCoverCo();
        wasShowingAd = true;
        var answered = false;
        AdsManager.instance.ShowInterstitial(placement, (shown, _) =>
        {
            answered = true;
            if (shown) lastInterstitialAt = Now;
        });
        while (!answered) yield return null;
        if (!loaderCoverAlreadyVisible) yield return LoaderView.instance.FadeOutCoverCo();
    }

    private IEnumerator ShowHouseAdCo(bool loaderCoverAlreadyVisible)
    {
        if (loaderCoverAlreadyVisible) Run(DeactivateLoaderCo());
        lastInterstitialHouseAdAt = Now;
        var closed = false;
        OpenHouseAd(5, () => closed = true);
        while (!closed) yield return null;
        if (!loaderCoverAlreadyVisible) yield break;
        LoaderView.instance.ShowCover(true);

        // The close of the match ends every movement, and the ad is still on its way out.
        while (controllerMenu.menuHouseAd.Owner.Active) yield return null;
        controllerMenu.SetInterazioneAttiva(false);
    }

    /// <summary>A new session may show its first ads sooner.</summary>
    private void OnEnterGame()
    {
        if (SessionTracking.instance is not { } session)
        {
            Log.Warning("OnEnterGame: SessionTracking not ready, yet");
            return;
        }

        if (session.sessionsCount == previousSessionCountOnEnterGame) return;
        previousSessionCountOnEnterGame = session.sessionsCount;
        lastInterstitialHouseAdAt = Now - HOUSE_AD_INTERSTITIAL_INTERVAL + HOUSE_AD_INTERSTITIAL_DELAY_AFTER_START;
        if (session.sessionsCount >= 2) lastInterstitialAt = Now - InterstitialInterval;
    }
}
