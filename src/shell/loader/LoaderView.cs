using System.Collections;
using Corvane.Shared.Ads.Admob;
using Corvane.Shared.Ads.AdMob;
using Corvane.Shared.Ads.Applovin;

namespace Corvane.Shared.Loader;

/// <summary>
/// Brings the program up, step by step, behind a cover, which it then lends to everyone who needs the screen hidden.
/// Nothing that an outside service does or fails to do can stop it.
/// </summary>
public abstract partial class LoaderView : Component
{
    private const float LongestWaitForCountry = 10;
    private const float LongestWaitForRemoteConfig = 10;
    private const float LongestWaitWithoutNetwork = 5;
    private const float LongestWaitForAdNetwork = 12;
    private const float LongestWaitForAds = 2;

    private static readonly string[] CountriesThatAsk = ["BR", "CA", "CH"];

    private static readonly IABTCFUtil.PurposeConsent[] TargetedAdsPurposes =
    [
        IABTCFUtil.PurposeConsent.SELECT_BASIC_ADS,
        IABTCFUtil.PurposeConsent.CREATE_PERSONALIZED_ADS_PROFILE,
        IABTCFUtil.PurposeConsent.SELECT_PERSONALIZED_ADS,
    ];

    private StartupTimer timer = null!;

    /// <summary>None until the detection has answered; empty when it found nothing.</summary>
    private string? countryCode;
    private double countryAskedAt;

    public static LoaderView instance { get; private set; } = null!;

    public LoaderProgressBar? loaderProgressBar { get; set; }

    public bool shouldUseProgressBar { get; set; } = true;

    public bool canRequestAds { get; private set; }

    public bool trackingAuthorized { get; private set; }

    /// <summary>Why there are no ads: "ram" or "fail".</summary>
    public string? adNoInitReason { get; private set; }

    public void NoteTime(string key, bool storeTime = true) => timer.NoteTime(key, storeTime: storeTime);

    public IReadOnlyDictionary<string, long> GetStartupTimes() => timer.Times;

    public void LogTime(string checkpoint) => Log.Info($"LoaderView: {checkpoint}");

    public void UpdateProgressBar(float progress, string stepDescription = "")
    {
        if (loaderProgressBar is null) return;
        if (shouldUseProgressBar) loaderProgressBar.SetProgress(progress, stepDescription);
        else loaderProgressBar.Owner.Active = false;
    }

    protected virtual void RegisterSingletons(Container container)
    {
    }

    protected virtual IEnumerator InitializeBeforeConsentCo()
    {
        yield break;
    }

    protected abstract IEnumerator OpenAndWaitForConsentPopupCo();

    /// <summary>Asks the person, and leaves the answer in <see cref="User.targetedAds"/>.</summary>
    protected abstract IEnumerator OpenAndWaitForTargetedAdsPopupCo();

    protected abstract void InitializeTracking();

    protected abstract float GetInitialAdsVolume();

    protected abstract void InitializeAdPlacements();

    /// <summary>Waits until the main scene is ready for the person.</summary>
    protected abstract IEnumerator WaitForMainViewCo();

    protected virtual void OnLoadCoComplete()
    {
    }

    /// <summary>The start doesn't wait for the ads.</summary>
    protected virtual bool InitializeAdsInParallel() => false;

    /// <summary>In megabytes; -1 for any.</summary>
    protected virtual int GetMinimumRAMToLoadAds() => -1;

    protected virtual void ApplyLanguage() => CultureInfoUtil.ApplyLanguage(Services.Desktop.Language);

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null!;
    }

    protected override void OnFirstFrame()
    {
        timer = new StartupTimer();
        RegisterSingletons(Container.instance);
        NoteTime("reg_singletons");
        LogTime("Start");
        FirebaseWrapper.instance.EarlyInitializeLog();
        NoteTime("fb_early_init");
        ApplyLanguage();
        NoteTime("start");
        UpdateProgressBar(0);
        Run(LoadCo());
    }

    private static bool Try(Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
            return false;
        }
    }

    private IEnumerator LoadCo()
    {
        while (SceneLoader.instance is null) yield return null;
        UpdateProgressBar(0.1f);
        SceneLoader.instance.Initialize();
        LogTime("SceneLoader initialized");
        NoteTime("scene_loader");
        yield return InitializeBeforeConsentCo();
        NoteTime("init_before_consent");

        UpdateProgressBar(0.15f);
        var isFirstStart = !User.instance.startConsentGiven;
        if (isFirstStart)
        {
            yield return OpenAndWaitForConsentPopupCo();
            UpdateProgressBar(0.3f);
            User.instance.AppInstalled();
        }

        NoteTime("consent_popup", storeTime: false);
        DetectCountry();
        UpdateProgressBar(0.35f);

        Try(InitializeTracking);
        NoteTime("init_tracking");
        if (Try(LocalNotificationsManager.instance.AskForPermission)) LogTime("LocalNotificationsManager asked for permission");
        NoteTime("request_local_notif_permission", storeTime: false);

        yield return InitializeFirebaseCo();
        UpdateProgressBar(0.4f);
        NoteTime("init_firebase");
        ANRWatcher.instance.Initialize();

        yield return ShowCMPIfRequiredCo();
        UpdateProgressBar(0.5f);
        NoteTime("ump_done");
        yield return SettleTargetedAdsCo();
        yield return RequestTrackingAuthorizationCo();

        UpdateProgressBar(0.65f);
        if (isFirstStart) SharedTracking.instance.TrackStartConsent(trackingAuthorized);
        NoteTime("track_start_consent");
        LogTime($"consentNotRequired={UMPManager.instance.consentNotRequired}, targetedAds={User.instance.targetedAds}");
        if (canRequestAds)
        {
            var ads = Run(InitializeAdsCo());
            if (!InitializeAdsInParallel()) yield return ads;
            LogTime("Ads initialization ended");
        }
        else
        {
            Log.Info("User did not consent to showing ads - Ads disabled!");
        }

        NoteTime("init_ads");

        UpdateProgressBar(0.8f);
        SceneLoader.instance.Load();
        UpdateProgressBar(0.9f);
        NoteTime("scene_loader_load");
        while (SceneLoader.instance.isLoading) yield return null;
        UpdateProgressBar(0.95f);
        LogTime("Initial scenes loaded");
        NoteTime("scene_loader_load_wait");
        yield return WaitForMainViewCo();
        LogTime("MainView ready");
        NoteTime("wait_main_view");

        if (loaderProgressBar is not null && shouldUseProgressBar) yield return loaderProgressBar.SetCompleteProgress();
        LogTime("Before Cover FadeOut");
        yield return FadeOutCoverCo(ifAlreadyFadingOutWaitOnThisToComplete: true);
        LogTime("Before LoaderProgressBar disable");
        if (loaderProgressBar is not null) loaderProgressBar.Owner.Active = false;
        LogTime("Before OnLoadCoComplete");
        OnLoadCoComplete();
        LogTime("LoadCo finished");
    }

    private void DetectCountry()
    {
        countryCode = null;
        countryAskedAt = Clock.RealNowExact;
        ApplicationUtil.DetectCountryCode(code => countryCode = code);
        NoteTime("detect_country_code");
    }

    /// <summary>Brings up the service for analytics, crash reports and remote values, and waits for the values.</summary>
    private IEnumerator InitializeFirebaseCo()
    {
        RemoteConfigBase? remoteConfig = null;
        var failed = false;
        FirebaseWrapper.instance.Initialize(ready => failed = !ready || !Try(() =>
        {
            remoteConfig = Container.instance.GetInstance<RemoteConfigBase>();
            remoteConfig.Initialize();
            Run(remoteConfig.TrackInitializationDelay());
        }));
        if (failed)
        {
            LogTime("There are no remote values");
            yield break;
        }

        var patience = Services.Web.HasNetwork ? LongestWaitForRemoteConfig : LongestWaitWithoutNetwork;
        var answer = new WaitUntilWithTimeout(patience, () => failed || remoteConfig is { initialized: true } or { retryingInitialize: true });
        yield return answer;
        LogTime(remoteConfig is { initialized: true } ? "The remote values are there" : $"No remote values, timed out: {answer.timedOut}");
    }

    /// <summary>Shows the consent form where the law wants it.</summary>
    private IEnumerator ShowCMPIfRequiredCo()
    {
        yield return UMPManager.instance.ShowOnStartCo(NoteTime);

        // Who cannot be asked has not agreed.
        canRequestAds = false;
        Try(() => canRequestAds = UMPManager.instance.canRequestAds);
        LogTime($"Consent canRequestAds: {canRequestAds}");
    }

    /// <summary>Decides whether ads may follow the person's interests, unless they decided that already or there are none.</summary>
    private IEnumerator SettleTargetedAdsCo()
    {
        if (!canRequestAds) yield break;
        var user = User.instance;
        if (UMPManager.instance.privacyOptionsConfigureable)
        {
            user.targetedAds = IABTCFUtil.hasConsentsOrNotSet(TargetedAdsPurposes);
            user.Save();
            yield break;
        }

        if (user.targetedAds is not null) yield break;
        while (countryCode is null && Clock.RealNowExact - countryAskedAt < LongestWaitForCountry) yield return null;
        if (CountriesThatAsk.Contains(countryCode))
        {
            yield return OpenAndWaitForTargetedAdsPopupCo();
            if (user.targetedAds is null) Log.Error($"{GetType().Name} does not set User.targetedAds in OpenAndWaitForTargetedAdsPopupCo");
            SharedTracking.instance.TrackTargetedAdsOnInstall(user.targetedAds ?? false);
        }
        else
        {
            user.targetedAds = true;
        }

        user.Save();
        NoteTime("wait_for_country_code");
    }

    private IEnumerator RequestTrackingAuthorizationCo()
    {
        if (User.instance.targetedAds != true)
        {
            LogTime("No consent to targeted ads: ATT is not requested");
            yield break;
        }

        LogTime("Requesting ATT");
        yield return CoroutineUtil.Try(TrackingPrivacy.instance.RequestTrackingAuthorizationCo());
        trackingAuthorized = TrackingPrivacy.instance.trackingAuthorized;
        LogTime($"trackingAuthorized={trackingAuthorized}");
        NoteTime("tracking_auth", storeTime: false);
    }

    private IEnumerator InitializeAdsCo()
    {
        var network = ApplovinWrapper.instance;
        var isInitialized = false;
        adNoInitReason = !Try(Prepare) ? "fail" : !HasMemoryForAds() ? "ram" : !Try(Start) ? "fail" : null;
        if (adNoInitReason is not null)
        {
            LogTime($"No ads: {adNoInitReason}");
            yield break;
        }

        yield return new WaitUntilWithTimeout(LongestWaitForAdNetwork, () => network.ready || network.failed || network.retryingInitialize);
        if (network.ready) yield return new WaitUntilWithTimeout(LongestWaitForAds, () => isInitialized);
        if (!isInitialized) Log.Warning("The ads were not initialized in time");

        void Prepare()
        {
            AdsManager.instance.volume = GetInitialAdsVolume();
            InitializeAdPlacements();
        }

        void Start() => network.Initialize(() =>
        {
            AdsManager.instance.Initialize(AdsManager.Provider.Applovin);
            isInitialized = true;
        });
    }

    private bool HasMemoryForAds() => GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20 >= GetMinimumRAMToLoadAds();
}
