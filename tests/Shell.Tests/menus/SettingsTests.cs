public sealed class SettingsTests
{
    private readonly StartedShell shell = new();
    private readonly MenuOpzioni menu = StartedShell.Menus.menuOpzioni;

    public SettingsTests()
    {
        menu.Entra();
        shell.Play(0.5f);
    }

    [Fact]
    public void SlidersActAtOnceAndAreKeptWhenTheScreenCloses()
    {
        menu.sliderVolume.Value = 0.456f;
        menu.sliderRisoluzione.Value = 0.755f;
        menu.sliderFPSmassimi.Value = 59.9f;
        Assert.Equal(("45", "75%", "59"), (menu.volumeText.Text, menu.resolutionText.Text, menu.maxFpsText.Text));
        Assert.Equal((0.456f, 0.755f, 59), (Sound.Volume, Display.RenderScale, Display.MaxFrameRate));

        Assert.Null(OpzioniManager.LoadAudio());
        shell.GoBack();
        Assert.Equal(0.456f, OpzioniManager.LoadAudio()!.volume);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AProgramThatEndsMeanwhileKeepsThemToo(bool inTheListOfCountries)
    {
        menu.sliderVolume.Value = 0.3f;
        if (inTheListOfCountries) StartedShell.Menus.ApriMenuCountrySelection();
        shell.Play(0.5f);
        EngineLoop.PauseApp(true);
        EngineLoop.PauseApp(false);
        Assert.Equal(0.3f, OpzioniManager.LoadAudio()!.volume);
    }

    [Fact]
    public void TheFirstArrowLeadsToASettingNotOutOfTheScreen()
    {
        UserInterface.Press(MenuKey.Down);
        shell.Play(0.1f);
        Assert.Equal(menu.sliderVolume, UserInterface.ChosenByKeys);
    }

    [Fact]
    public void OnlySwitchesThatDoSomethingAreThere()
    {
        Assert.Equal((true, false), (menu.hapticWrapper.Active, menu.targetedAdsWrapper.Active));
        shell.GoBack();
        shell.Desktop.CanVibrate = false;
        menu.Entra();
        Assert.False(menu.hapticWrapper.Active);
    }

    [Theory]
    [InlineData(7, false)]
    [InlineData(8, true)]
    public void EightQuickTapsOnTheVersionOpenTheDiagnostics(int taps, bool opens)
    {
        for (var i = 0; i < taps; i++)
        {
            menu.VersionPressed();
            shell.Play(0.1f);
        }

        Assert.Equal(opens, StartedShell.Menus.menuLastShownAds.Owner.Active);
    }
}
