using Corvane.Shared.Loader;

public sealed class LoaderTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void OnlyTheFirstStartAsksForConsent()
    {
        var loader = TestLoader.Start(world);
        world.Play(1);
        Assert.Equal(["consent", "main view", "done"], loader.Steps);
        Assert.Equal(ApplicationUtil.version, User.instance.firstVersion);

        loader = TestLoader.Start(world);
        world.Play(0.5f);
        Assert.Equal(["main view", "done"], loader.Steps);
        Assert.Equal(LoaderView.CoverState.Hidden, loader.GetCoverState());
    }

    [Theory]
    [InlineData("CA", "targeted ads", false)]
    [InlineData("IT", "ads", true)]
    [InlineData("", "ads", true)]
    [InlineData(null, "ads", true)]
    public void SomeCountriesAskWhetherAdsMayFollowThePerson(string? country, string stepAfterConsent, bool targetedAds)
    {
        ServiceAddresses.Country = "https://country.test/";
        Services.Web = country is null ? new SilentWeb() : new TestWeb(200, country);
        new OutsideServices { Consent = new TestConsentService(answers: true) }.Connect();
        var loader = TestLoader.Start(world);
        world.Play(11);
        Assert.Equal((stepAfterConsent, "done"), (loader.Steps[1], loader.Steps[^1]));
        Assert.Equal(targetedAds, User.instance.targetedAds);
    }

    [Fact]
    public void NobodyAgreesToAdsThatCannotCome()
    {
        TestLoader.Start(world);
        world.Play(1);
        Assert.Null(User.instance.targetedAds);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoCannotBeAskedGetsNoAds(bool serviceAnswers)
    {
        new OutsideServices { Consent = new TestConsentService(serviceAnswers) }.Connect();
        var loader = TestLoader.Start(world);
        world.Play(1);
        Assert.Equal(serviceAnswers, loader.canRequestAds);
        Assert.Equal(serviceAnswers, loader.Steps.Contains("ads"));
        Assert.Equal("done", loader.Steps[^1]);
    }

    [Theory]
    [InlineData(1, null)]
    [InlineData(int.MaxValue, "ram")]
    public void AdsNeedMemory(int megabytes, string? reason)
    {
        new OutsideServices { Consent = new TestConsentService(answers: true) }.Connect();
        var loader = TestLoader.Start(world);
        loader.MemoryForAds = megabytes;
        world.Play(1);
        Assert.Equal((reason, "done"), (loader.adNoInitReason, loader.Steps[^1]));
    }

    [Fact]
    public void ScenesComeOnceAndCanGoAgain()
    {
        var loader = TestLoader.Start(world);
        world.Play(1);
        var scenes = SceneLoader.instance!;
        loader.Run(scenes.LoadSceneCo(TestLoader.SceneName));
        world.Play(0.1f);
        Assert.Single(Scenes.FindAll<ActivateOnStart>());
        loader.Run(scenes.UnloadSceneCo(TestLoader.SceneName));
        Assert.Empty(Scenes.FindAll<ActivateOnStart>());
        loader.Run(scenes.LoadSceneCo(TestLoader.SceneName));
        world.Play(0.1f);
        Assert.Single(Scenes.FindAll<ActivateOnStart>());
    }

    [Fact]
    public void TheProgressNeverGoesBack()
    {
        var bar = UiObject.Create("Bar");
        var slider = bar.Add<Slider>();
        var progress = bar.Add<LoaderProgressBar>(item => item.progressSlider = slider);
        foreach (var (value, shown) in new[] { (0.5f, 0.5f), (0.4f, 0.5f), (1.2f, 1) })
        {
            progress.SetProgress(value);
            Assert.Equal(shown, slider.Value);
        }
    }

    private sealed class SilentWeb : IWeb
    {
        public bool HasNetwork => true;

        public void Ask(WebQuestion question, Action<WebAnswer> answered)
        {
        }
    }
}
