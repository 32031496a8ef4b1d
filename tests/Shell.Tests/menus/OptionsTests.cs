public sealed class OptionsTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void SavedOptionsHoldFromTheNextStartOn()
    {
        var options = new SceneObject("Options").Add<OpzioniManager>();
        world.Play(0.1f);
        Assert.Equal((60, 1f, 1f), (Display.MaxFrameRate, Display.RenderScale, Sound.Volume));
        options.SetFpsMassimi(29.7f);
        options.SetRenderScale(0.5f);
        options.SetVolumeGlobale(0);
        options.SalvaImpostazioni();

        EngineLoop.Reset();
        new SceneObject("Options").Add<OpzioniManager>();
        world.Play(0.1f);
        Assert.Equal((29, 0.5f, 0f), (Display.MaxFrameRate, Display.RenderScale, Sound.Volume));
        Assert.Equal(0, AdsManager.instance.volume);
    }
}
