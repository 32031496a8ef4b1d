/// <summary>
/// Checks how AdsManager wraps a show: it switches off camera and canvas, pauses sound and time,
/// hands over to the ad unit, then brings everything back and answers the caller once. ScriptedAd
/// plays both kinds of unit, with OnShow deciding how a show ends and Revenue whether one is ready.
/// A show runs its course as the world plays on, and AssertRunning then compares the state with the
/// one set up before it.
/// </summary>
public sealed class AdsTests
{
    private readonly TestWorld world = new();
    private readonly AdsManager ads = new();
    private readonly ScriptedAd interstitial = new();
    private readonly ScriptedAd rewarded = new();
    private readonly List<(bool Success, string? Info)> answers = [];
    private readonly Camera camera = new SceneObject("camera").Add<Camera>();
    private readonly Canvas canvas = UiObject.Create("canvas").Add<Canvas>();
    /// <summary>
    /// Off before the show, so it must still be off afterwards; switching on all canvases would
    /// fail AssertRunning.
    /// </summary>
    private readonly Canvas hiddenCanvas = UiObject.Create("hidden").Add<Canvas>(item => item.Enabled = false);

    public AdsTests()
    {
        ads.UseUnits(null, interstitial, rewarded);
        // Not 1, so that a return to the speed before the ad can be told from a reset to normal
        // speed.
        Clock.TimeScale = 0.5f;
    }

    public static TheoryData<Action<Action<bool, string?>>, (bool, string?)> Shows => new()
    {
        { answer => answer(true, null), (true, null) },
        { answer => answer(false, "no picture"), (false, "no picture") },
        { _ => throw new InvalidOperationException("unknown placement"), (false, "unknown placement") },
        {
            answer =>
            {
                // The first answer counts: neither the late one nor the exception after it reaches
                // the caller.
                answer(true, null);
                answer(false, "late");
                throw new InvalidOperationException("and broken");
            },
            (true, null)
        },
        { answer => Task.Run(() => answer(true, null)).Wait(), (true, null) },
    };

    [Theory]
    [MemberData(nameof(Shows))]
    public void EveryShowBringsTheProgramBackAndAnswersOnce(Action<Action<bool, string?>> show, (bool, string?) expected)
    {
        interstitial.OnShow = answer =>
        {
            Assert.Equal((false, false, true, 0), (camera.Enabled, canvas.Enabled, Sound.Paused, Clock.TimeScale));
            show(answer);
        };

        // The second round would fail if the first left the manager believing that an ad is still
        // open.
        for (var round = 1; round <= 2; round++)
        {
            ads.ShowInterstitial("GameFinished", Note);
            world.Play(1);
            Assert.Equal(Enumerable.Repeat(expected, round), answers);
            AssertRunning();
        }
    }

    [Fact]
    public void AThrowingCallbackAndADestroyedCameraStopNothing()
    {
        interstitial.OnShow = answer =>
        {
            // The camera is gone when the rest is switched on again. Neither that nor the throwing
            // callback may keep the program from going on.
            camera.Owner.Destroy();
            answer(true, null);
        };
        ads.ShowInterstitial("GameFinished", (_, _) => throw new InvalidOperationException("the caller's own fault"));
        world.Play(1);
        AssertRunning();
        Assert.Contains("InvalidOperationException: the caller's own fault", world.LoggedLines);
    }

    [Fact]
    public void ASecondShowFailsAndLeavesTheFirstAlone()
    {
        Action<bool, string?>? close = null;
        interstitial.OnShow = answer => close = answer;
        ads.ShowInterstitial("GameFinished", Note);
        world.Play(1);
        // Refused at once, with no frame played, while the first ad stays open and the canvas off.
        ads.ShowRewardedAd("PremiumGame", Note);
        Assert.Equal([(false, "AdsManager graphics already disabled!")], answers);
        Assert.False(canvas.Enabled);

        close!(true, null);
        // The first ad is closed but the world hasn't played on, so graphics still count as
        // disabled. This show is refused, and the first one's answer comes after that.
        ads.ShowInterstitial("GameFinished", Note);
        world.Play(1);
        Assert.Equal([(false, "AdsManager graphics already disabled!"), (true, null)], answers[1..]);
        AssertRunning();
    }

    /// <summary>
    /// At equal revenue the rewarded ad is shown, at 1 against 2 the interstitial. Without a
    /// fallback placement a loaded interstitial is no help.
    /// </summary>
    [Theory]
    [InlineData(1, 1, true, "rewarded")]
    [InlineData(1, 2, true, "rewarded_fallback_higher_revenue")]
    [InlineData(-1, 1, true, "rewarded_fallback")]
    [InlineData(-1, -1, true, "Neither Rewarded Ad nor Interstitial Fallback available")]
    [InlineData(-1, 1, false, "Rewarded Ad not available")]
    public void AnInterstitialStandsInForARewardedAd(double rewardedRevenue, double interstitialRevenue, bool hasFallback, string expected)
    {
        (rewarded.Revenue, interstitial.Revenue) = (rewardedRevenue, interstitialRevenue);
        if (hasFallback) ads.SetRewardedAdInterstitialFallbackPlacement("GameFinished");
        rewarded.OnShow = answer => answer(true, "rewarded");
        interstitial.OnShow = answer => answer(true, ads.lastInterstitialShowReason);
        ads.disableRewardedAds = true;
        // Asking clears disableRewardedAds, so the show below goes ahead. Its success must match
        // the readiness told here, which includes a loaded fallback.
        var ready = ads.IsRewardedAdReady("PremiumGame");
        Assert.False(ads.disableRewardedAds);

        ads.ShowRewardedAd("PremiumGame", Note);
        world.Play(1);
        Assert.Equal([(ready, expected)], answers);
    }

    [Theory]
    [InlineData(CanvasSpace.Screen, 128)]
    [InlineData(CanvasSpace.World, 50)]
    public void ABannerIsAsHighOnTheCanvasAsOnTheScreen(CanvasSpace space, float expected)
    {
        camera.Size = 5;
        canvas.Space = space;
        // A camera of size 5 sees 10 units, a tenth of that is 1, and 1 / 0.02 = 50 on the canvas.
        if (space == CanvasSpace.World) canvas.Transform.LocalScale = Vector3.One * 0.02f;
        Assert.Equal(expected, ads.ComputeLocalBannerHeight(canvas, Screen.Height / 10), 2);
    }

    [Fact]
    public void WithoutAProviderNothingIsReadyAndNothingFails()
    {
        var none = new AdsManager();
        // This provider is only logged as unsupported, and the shows below answer false without a
        // frame played.
        none.Initialize(AdsManager.Provider.AdMob);
        none.ShowBanner("InGame");
        none.ShowInterstitial("GameFinished", Note);
        none.ShowRewardedAd("PremiumGame", Note);
        Assert.Equal([(false, "Interstital not available"), (false, "Rewarded Ad not available")], answers);
        Assert.Contains("Unsupported ad provider: AdMob", world.LoggedLines);
        Assert.True(none.enoughFreeRam && none.lastANRIsFine);
        AssertRunning();
    }

    private void Note(bool success, string? info) => answers.Add((success, info));

    private void AssertRunning()
    {
        Assert.Equal((true, false, false, 0.5f), (canvas.Enabled, hiddenCanvas.Enabled, Sound.Paused, Clock.TimeScale));
        Assert.True(camera.Destroyed || camera.Enabled);
    }

    private sealed class ScriptedAd : IInterstitial, IRewardedAd
    {
        public Action<Action<bool, string?>> OnShow { get; set; } = answer => answer(true, null);

        /// <summary>Negative: nothing is loaded.</summary>
        public double Revenue { get; set; }

        public bool blocksLoading => false;

        public bool showing => false;

        public void Initialize()
        {
        }

        public void Show(string placement, Action<bool, string?> callback) => OnShow(callback);

        /// <summary>
        /// Revenue is 0 unless a test sets it, so a unit is ready by default.
        /// </summary>
        public bool IsReady(string placement) => Revenue >= 0;

        public double GetRevenue(string placement) => Revenue;

        public void TrackNotReady(string placement)
        {
        }
    }
}
