public sealed class RemoteConfigTests
{
    private readonly TestWorld world = new();
    private readonly ScriptedCloud cloud = new();

    public RemoteConfigTests() => new OutsideServices { Cloud = cloud }.Connect();

    [Fact]
    public void ValuesKeepTheirDefaultsUntilAFetchSucceeds()
    {
        var config = RemoteConfigModel.instance;
        Assert.Same(config, Container.instance.GetInstance<RemoteConfigBase>());
        config.Initialize();
        Assert.Equal((128, false, true), (config.adsMinFreeRam, config.initialized, config.retryingInitialize));

        cloud.Values = new() { ["adsMinFreeRam"] = "512", ["premiumForFree"] = "true", ["trackingsLogstashSamplings"] = """{"*":50}""" };
        config.Initialize();
        world.Play(11);
        Assert.Equal((512, true, false), (config.adsMinFreeRam, config.initialized, config.retryingInitialize));
        Assert.True(config.premiumForFree);
        Assert.Contains("Initialize already started!", world.LoggedLines);

        world.Restart();
        Assert.Equal(50, new RemoteConfigModel().trackingsLogstashSampling);
    }

    [Theory]
    [InlineData("""{"*":50,"1.0.0":5}""", 5)]
    [InlineData("""{"*":50,"0.9.0":5}""", 50)]
    [InlineData("""{"0.9.0":5}""", 1)]
    [InlineData("", 1)]
    [InlineData("null", 1)]
    [InlineData("lots", 1)]
    public void SamplingGoesByVersionAndADamagedListHoldsUpNothing(string samplings, int expected)
    {
        cloud.Values = new() { ["trackingsLogstashSamplings"] = samplings };
        RemoteConfigModel.instance.Initialize();
        Assert.Equal((true, expected), (RemoteConfigModel.instance.initialized, RemoteConfigModel.instance.trackingsLogstashSampling));
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("1.0.0", true)]
    [InlineData("0.9.0, =1.0.0", true)]
    [InlineData("<1.0.0", false)]
    [InlineData("<1.0.10", true)]
    [InlineData("new,<<2.0.0,1.0", false)]
    public void ListedVersionsAreExpired(string versions, bool expected)
    {
        cloud.Values = new() { ["expiredVersions"] = versions };
        RemoteConfigModel.instance.Initialize();
        Assert.Equal(expected, RemoteConfigModel.instance.isAppVersionExpired);
    }

    [Fact]
    public void FeaturedGamesAtTheTopComeFirst()
    {
        cloud.Values = new()
        {
            ["featuredGamesJson"] = """[null,{"gameId":"c","position":1},{"gameId":"b","position":2},{"gameId":"a","position":1,"active":false}]""",
        };
        var list = new SceneObject("list");
        var buttons = new List<GameButton>();
        foreach (var id in (string[])["a", "b", "c", "d"]) buttons.Add(new SceneObject(id, list).Add<GameButton>(item => item.Position = buttons.Count));

        FeaturedGameConfig.UpdateFeaturedButtons(buttons);
        Assert.Equal("abcd", string.Concat(buttons.Select(button => button.Owner.Name)));
        RemoteConfigModel.instance.Initialize();
        FeaturedGameConfig.UpdateFeaturedButtons(buttons);
        Assert.Equal("cabd", string.Concat(buttons.Select(button => button.Owner.Name)));
        Assert.Equal("cabd", string.Concat(GameObjectUtil.GetChildren(list).Select(child => child.Name)));
        Assert.Equal([1, -1, 2, -1], buttons.Select(button => button.Featured));
    }

    [Fact]
    public void EveryLineIsReportedOnceTheEnginesOwnToo()
    {
        FirebaseWrapper.instance.EarlyInitializeLog();
        world.Restart();
        FirebaseWrapper.instance.EarlyInitializeLog();
        FirebaseWrapper.instance.Initialize(_ => { });
        cloud.Connected!(true);
        cloud.Reports.Clear();
        Log.Error("ours");
        Log.Exception(new InvalidOperationException("thrown"));
        EngineLog.Warning("the engine's");
        world.Play(0.1f);
        Assert.Equal(["ours", "thrown", "Warning: the engine's"], cloud.Reports);
    }

    [Fact]
    public void WhoAsksForTheServiceIsAnsweredOnceItIsKnown()
    {
        var answers = new List<bool>();
        FirebaseWrapper.instance.Initialize(answers.Add);
        FirebaseWrapper.instance.Initialize(answers.Add);
        Assert.Empty(answers);
        cloud.Connected!(true);
        FirebaseWrapper.instance.Initialize(answers.Add);
        Assert.Equal([true, true, true], answers);

        new OutsideServices().Connect();
        FirebaseWrapper.instance.Initialize(answers.Add);
        Assert.False(answers[^1]);
    }

    private sealed class GameButton : Component, IFeaturedGame
    {
        public int Position { get; set; }

        public int Featured { get; private set; }

        public string GetGameId() => Owner.Name;

        public int GetOriginalPosition() => Position;

        public void SetFeaturedTopPosition(int position) => Featured = position;
    }
}
