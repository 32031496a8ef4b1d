using Corvane.Lumira.Loader;
using Corvane.Shared.Ads.Applovin;
using static Corvane.Shared.Loader.LoaderView.CoverState;

/// <summary>The program as people start it, with its real scenes.</summary>
public sealed class ProgramStartTests : IDisposable
{
    /// <summary>Seconds until impatient hands stop, once they could see the catalogue.</summary>
    private const float TimeToReact = 0.3f;

    private readonly TestWorld world = new();
    private readonly List<string> errors = [];

    public ProgramStartTests()
    {
        EngineLog.Written += NoteError;
        Start();
        world.Play(0.6f);
    }

    public void Dispose() => EngineLog.Written -= NoteError;

    [Fact]
    public void TheFirstStartAsksAndLaterOnesGoStraightToTheCatalogue()
    {
        var question = LumiraLoaderView.instance.menuStart.Owner;
        Fingers.PressBack();
        world.Play(0.5f);
        Assert.True(question.ActiveInHierarchy);
        Assert.False(Controller.IsCreato);

        Press("Let’s play");
        world.Play(1.5f);
        AssertAnswers();

        Start();
        world.Play(1);
        AssertAnswers();
    }

    [Fact]
    public void TheTermsAreShippedUnlessTheyHaveAnAddress()
    {
        var loader = LumiraLoaderView.instance;
        loader.OpenMenuWebViewTerms();
        world.Play(0.5f);
        Assert.True(loader.menuWebView.Owner.ActiveInHierarchy);
        Assert.Contains("You may", loader.menuWebView.contentText.Text, StringComparison.Ordinal);
        Fingers.PressBack();
        world.Play(0.5f);
        Assert.False(loader.menuWebView.Owner.Active);

        ServiceAddresses.Terms = "https://terms.test/";
        loader.OpenMenuWebViewTerms();
        Assert.Equal(["https://terms.test/"], world.Desktop.Opened);
        Assert.False(loader.menuWebView.Owner.Active);
    }

    [Fact]
    public void KeysOpenWhatTheFirstPageLinksTo()
    {
        var page = LumiraLoaderView.instance.menuWebView;
        Assert.Equal("Terms of use", Open(MenuKey.Down));
        Assert.Equal("Your privacy", Open(MenuKey.Right));
        UserInterface.Press(MenuKey.Up);
        UserInterface.Press(MenuKey.Confirm);
        world.Play(1.5f);
        AssertAnswers();

        string Open(MenuKey arrow)
        {
            UserInterface.Press(arrow);
            UserInterface.Press(MenuKey.Confirm);
            world.Play(0.5f);
            Assert.True(page.Owner.ActiveInHierarchy);
            Fingers.PressBack();
            world.Play(0.5f);
            return page.titleText.Text;
        }
    }

    [Fact]
    public void WhoeverIsImpatientAtTheTitleOpensNoGame()
    {
        // The catalogue has games beside the playfield, too.
        Display.WindowSize = new Vector2(1280, 720);
        Press("Let’s play");
        for (var seen = 0f; seen < TimeToReact; seen += LumiraLoaderView.instance.GetCoverState() == Hidden ? Clock.FrameLength : 0)
        {
            UserInterface.Press(MenuKey.Confirm);
            world.Play(Clock.FrameLength);
        }

        world.Play(1);
        AssertAnswers();
        Assert.Null(ControllerMenu.Instance!.menuAperto);
    }

    [Fact]
    public void AnExpiredVersionOnlyPointsToTheNewOne()
    {
        new OutsideServices { Cloud = new TestCloud(new() { ["expiredVersions"] = ApplicationUtil.version }) }.Connect();
        Press("Let’s play");
        world.Play(1);
        Assert.Equal(Hidden, LumiraLoaderView.instance.GetCoverState());
        Fingers.PressBack();
        world.Play(0.5f);
        Assert.True(ControllerMenu.Instance!.menuUpdateRequired.Owner.ActiveInHierarchy);
        Assert.Equal([$"App version expired: {ApplicationUtil.versionWithBuildNumber}"], errors);
    }

    [Fact]
    public void TheServicesThatTheProgramIsGivenAreUsedAndHoldItUpOnlyForAWhile()
    {
        var mediation = new SilentMediation();
        ForgetTracking();
        new OutsideServices
        {
            Ads = mediation,
            Consent = new TestConsentService(answers: true),
            Cloud = new TestCloud(new()
            {
                ["applovinInterstitialId"] = "between", ["applovinRewardedAdId"] = "reward", ["applovinBannerId"] = "banner",
            }),
            Analytics = [typeof(CountedStarts)],
        }.Connect();
        Start();
        world.Play(0.6f);
        Assert.Contains(Scenes.FindAll<Label>(), label => label.Text.Contains("We count", StringComparison.Ordinal));

        Press("Let’s play");
        world.Play(13);
        AssertAnswers();
        Assert.Equal(["banner", "between", "reward"], mediation.AdUnitIds);
        Assert.Equal(1, CountedStarts.Count);
    }

    [Fact]
    public void WhatIsMeasuredGoesToTheAddressThatWasGiven()
    {
        var web = new TestWeb(200);
        (Services.Web, ServiceAddresses.Metrics) = (web, "https://metrics.test");
        ForgetTracking();
        Press("Let’s play");
        world.Play(1);
        Assert.NotEmpty(web.Asked);
        Assert.All(web.Asked, question => Assert.Equal("https://metrics.test/lumira", question.Address));
    }

    [Fact]
    public void WhoLeavesTheProgramMinimisedForADayIsRemindedOfIt()
    {
        Press("Let’s play");
        world.Play(75);
        EngineLoop.PauseApp(true);
        world.Calendar.Pass(TimeSpan.FromHours(23));
        Assert.Empty(world.Desktop.Notes);
        world.Calendar.Pass(TimeSpan.FromHours(2));
        Assert.Single(world.Desktop.Notes);
        Assert.Empty(errors);
    }

    [Theory]
    [InlineData(200, true)]
    [InlineData(500, false)]
    public void OnlyASuggestionThatArrivedGetsThanks(int status, bool thanked)
    {
        var web = new TestWeb(status);
        (Services.Web, ServiceAddresses.Suggestions) = (web, "https://suggestions.test/");
        Press("Let’s play");
        world.Play(1);
        var menu = ControllerMenu.Instance!.menuSuggerimenti;
        menu.Entra();
        world.Play(0.5f);
        menu.inputField.Text = "ab";
        Press("Send");
        Assert.Empty(web.Asked);

        menu.inputField.Text = "abc";
        Press("Send");
        world.Play(0.5f);
        Assert.Single(web.Asked);
        Assert.Equal((false, thanked), (menu.Owner.Active, menu.ringraziamento.Active));
    }

    /// <summary>Begins anew, with what was saved.</summary>
    private void Start()
    {
        EngineLoop.Reset();
        world.Restart();
        Container.instance = new Container();
        TrackingPrivacy.instance = new TrackingPrivacy();
        Scenes.Load(LumiraSceneLoader.GAME_ALL_SCENES[0]);
    }

    /// <summary>There is one tracking a process, and another test may have started it.</summary>
    private static void ForgetTracking()
    {
        if (SessionTracking.instance is { } former) SharedTracking.OnApplicationPause -= former.OnApplicationPause;
        SessionTracking.instance = null;
        SharedTracking.initialized = false;
    }

    private void AssertAnswers()
    {
        Assert.Empty(errors);
        Assert.Equal(Hidden, LumiraLoaderView.instance.GetCoverState());
        Assert.True(ControllerMenu.Instance!.interazioneAttiva);
    }

    private void Press(string text)
    {
        var button = Scenes.FindAll<Button>().Single(button => button.GetInChildren<Label>()?.Text == text);
        var center = button.Rect().ToWorld(new Vector3(button.Rect().Rect.Center, 0));
        Fingers.Press(Fingers.Mouse, center.ToVector2());
        world.Play(0.1f);
        Fingers.Release(Fingers.Mouse);
        world.Play(0.1f);
    }

    private void NoteError(string message, string stackTrace, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception) errors.Add(message);
    }

    private sealed class CountedStarts : ITracking
    {
        public static int Count { get; private set; }

        public bool trackIfSandboxBroken => true;

        public void Initialize() => SharedTracking.OnStartConsent += _ => Count++;
    }

    private sealed class SilentMediation : IMediationService
    {
        public IReadOnlyList<string> AdUnitIds { get; private set; } = [];

        public void SetDataProcessingOptions(ApplovinMediationAdapter adapter, IReadOnlyList<string> options)
        {
        }

        public void Start(IReadOnlyList<string> adUnitIds, Action<IAdNetwork?> started) => AdUnitIds = adUnitIds;
    }
}
