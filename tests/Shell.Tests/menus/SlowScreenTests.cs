public sealed class SlowScreenTests
{
    private readonly StartedShell shell = new();

    [Theory]
    [InlineData(24)]
    [InlineData(50)]
    public void AnEveningAtASlowScreenLimitsNoOther(int rate)
    {
        var (options, menu) = (OpzioniManager.Instance!, StartedShell.Menus.menuOpzioni);
        shell.Desktop.RefreshRate = rate;
        options.CaricaImpostazioni();
        menu.Entra();
        shell.Play(0.5f);
        menu.sliderFPSmassimi.Value = 30;
        menu.sliderFPSmassimi.Value = rate;
        Assert.Equal($"{rate}", menu.maxFpsText.Text);
        shell.GoBack();

        shell.Desktop.RefreshRate = 60;
        options.CaricaImpostazioni();
        Assert.Equal(60, options.opzioniGrafiche.fpsMassimi);
    }
}
