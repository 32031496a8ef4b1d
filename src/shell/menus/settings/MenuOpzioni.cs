using Corvane.Shared.Ads.AdMob;

/// <summary>The settings. What a slider says holds at once; it is written down when the screen closes.</summary>
public sealed class MenuOpzioni : MenuInterfaccia
{
    private readonly MultiClickHandler versionClickedHandler = new(8, 0.5f);
    private bool appliedSliderValues;

    public Slider sliderVolume { get; set; } = null!;

    public Slider sliderRisoluzione { get; set; } = null!;

    public Slider sliderFPSmassimi { get; set; } = null!;

    public Label volumeText { get; set; } = null!;

    public Label resolutionText { get; set; } = null!;

    public Label maxFpsText { get; set; } = null!;

    public Label versionAndUserIdText { get; set; } = null!;

    /// <summary>Shown where the consent service asks; elsewhere there is a plain switch.</summary>
    public SceneObject umpButtonWrapper { get; set; } = null!;

    public SceneObject targetedAdsWrapper { get; set; } = null!;

    public SceneObject hapticWrapper { get; set; } = null!;

    /// <summary>The heroes, who stand where no switch is needed.</summary>
    public SceneObject heroes { get; set; } = null!;

    private static OpzioniManager opzioni => OpzioniManager.Instance!;

    public override void Entra(Action? callback = null)
    {
        base.Entra(callback);
        if (!appliedSliderValues) ApplySliderValues();
        appliedSliderValues = true;
        versionAndUserIdText.Text = $"{ApplicationUtil.versionWithBuildNumber} {User.instance.id}";
        umpButtonWrapper.Active = UMPManager.instance.umpApplies;
        targetedAdsWrapper.Active = !UMPManager.instance.umpApplies && AdsManager.instance.hasProvider;
        hapticWrapper.Active = Services.Desktop.CanVibrate;
        heroes.Active = !umpButtonWrapper.Active && !targetedAdsWrapper.Active && !hapticWrapper.Active;
    }

    public override void Chiudi() => Esci();

    public void SetVolume(float volume)
    {
        opzioni.SetVolumeGlobale(volume);
        Apply();
    }

    public void SetRenderScale(float renderScale)
    {
        opzioni.SetRenderScale(renderScale);
        Apply();
    }

    /// <summary>Whoever wants all that this screen shows wants all of a faster one, too.</summary>
    public void SetFps(float fps)
    {
        opzioni.SetFpsMassimi(fps < sliderFPSmassimi.Max ? fps : Clock.FramesPerSecond);
        Apply();
    }

    public void ChangePrivacyOptions() => UMPManager.instance.ChangePrivacyOptions();

    public void VersionPressed()
    {
        if (versionClickedHandler.TriggersOnClick()) controllerMenu!.menuLastShownAds.Open();
    }

    /// <summary>It closes, or another screen covers it.</summary>
    protected override void OnDisabled()
    {
        if (OpzioniManager.IsCreato) opzioni.SalvaImpostazioni();
    }

    /// <summary>Nobody has to close the screen before the program.</summary>
    protected override void OnAppPaused(bool paused)
    {
        if (paused) opzioni.SalvaImpostazioni();
    }

    private void ApplySliderValues()
    {
        // A screen that is faster than the game moves shows no more, and a slow one leaves no choice.
        sliderFPSmassimi.Max = Math.Min(ScreenUtil.refreshRate, Clock.FramesPerSecond);
        sliderFPSmassimi.Min = MathF.Min(sliderFPSmassimi.Min, sliderFPSmassimi.Max);
        sliderFPSmassimi.Interactable = sliderFPSmassimi.Min < sliderFPSmassimi.Max;
        sliderFPSmassimi.SetQuietly(opzioni.opzioniGrafiche.fpsMassimi);
        sliderRisoluzione.SetQuietly(opzioni.opzioniGrafiche.renderScale);
        sliderVolume.SetQuietly(opzioni.opzioniAudio.volume);
        ShowValues();
    }

    private void Apply()
    {
        opzioni.ApplicaImpostazioni();
        ShowValues();
    }

    private void ShowValues()
    {
        maxFpsText.Text = $"{(int)sliderFPSmassimi.Value}";
        resolutionText.Text = $"{(int)(opzioni.opzioniGrafiche.renderScale * 100)}%";
        volumeText.Text = $"{(int)(opzioni.opzioniAudio.volume * 100)}";
    }
}
