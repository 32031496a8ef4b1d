/*
 * Drives the Applovin ads against a scripted network: start, loading, showing, prices and banners.
 * The constructor connects the scripted cloud and network and sets the static ad units. A test
 * then starts the network, lets seconds pass in TestWorld, and speaks for the network through
 * Fill, Refuse, Say and Pay. Results of shows gather in answers, reported ones in impressions.
 * Reports are handled as the world plays on, so a test plays a little between saying something and
 * checking it.
 */
using Corvane.Shared.Ads.Applovin;
using static Corvane.Shared.Ads.Applovin.AdEvent;

/// <summary>The ads of a network, from the first load to the player's way back into the game.</summary>
public sealed class AdNetworkTests : IDisposable
{
    private readonly TestWorld world = new();
    private readonly ScriptedNetwork network = new();
    private readonly ScriptedCloud cloud = new();
    private readonly AdsManager ads = new();
    private readonly List<bool> answers = [];
    private readonly List<string> impressions = [];

    public AdNetworkTests()
    {
        Services.Web = new TestWeb();
        AdsManager.instance = ads;
        new OutsideServices { Cloud = cloud, Ads = network }.Connect();
        // The first unit is loaded first; the second is then asked for at prices above what the
        // first one brings.
        ApplovinInterstitial.adUnitsByPlacement = new Dictionary<string, ApplovinAdUnitBundle> { ["GameFinished"] = new("any", "better") };
        ApplovinRewardedAd.adUnitsByPlacement = new Dictionary<string, ApplovinAdUnitBundle> { ["PremiumGame"] = new("reward") };
        ApplovinBanner.adUnitsByPlacement = new Dictionary<string, string> { ["InGame"] = "banner" };
        ApplovinAdBase.LadderRateMultipliers = [1.35, 1.26, 1.16, 1.09];
        SharedTracking.OnAdImpression += NoteImpression;
    }

    /// <summary>
    /// The event and these settings are static, so they would reach into the next test if they
    /// stayed.
    /// </summary>
    public void Dispose()
    {
        SharedTracking.OnAdImpression -= NoteImpression;
        (ApplovinAmazonWrapper.appId, ApplovinAmazonBanner.slotIdsByPlacement) = ("", new Dictionary<string, string>());
        (ApplovinAdBase.LadderRateMultipliers, ApplovinAdBase.LadderingDisabled) = ([], null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheNetworkStartsOnceWhetherOrNotThereAreAnalytics(bool connected)
    {
        world.Play(0.1f);
        var calls = 0;
        ads.volume = 0.05f;
        ApplovinWrapper.instance.Initialize(() => throw new InvalidOperationException("a unit's fault"));
        ApplovinWrapper.instance.Initialize(() => calls++);
        cloud.Connected!(connected);
        Assert.Equal(["banner", "any", "better", "reward"], network.AdUnitIds);
        // Started comes from another thread. The callbacks wait until the world plays, so calls is
        // still 0.
        ScriptedNetwork.RunElsewhere(() => network.Started!(network));
        Assert.Equal(0, calls);

        world.Play(0.1f);
        network.Started!(null);
        // Once the wrapper is ready a callback runs at once, with no frame between. That makes 2:
        // the one that waited, although the callback before it threw, and this one.
        ApplovinWrapper.instance.Initialize(() => calls++);
        Assert.Equal((2, true, true), (calls, ApplovinWrapper.instance.ready, network.Muted));
        Assert.Equal([false], network.Consents);

        network.Pay("any", 0.5);
        Assert.Equal(connected ? ["ad_impression: AppLovin, Buyer, any, INTER, 0.5, USD"] : [], cloud.Events);
    }

    [Fact]
    public void ANetworkThatCannotBeMutedLoadsAds()
    {
        (ads.volume, network.CanBeMuted) = (0, false);
        StartNetwork();
        world.Play(7);
        Assert.Equal(["any"], network.Interstitials.Loads);
        Assert.Equal("true", network.Parameters["lock_current_orientation"]);
    }

    /// <summary>What the network says after an interstitial or a rewarded ad was asked for, and how long the game still waits.</summary>
    public static TheoryData<string, AdEvent[], float, bool> Shows => new()
    {
        { "any", [new Displayed("any"), new Hidden("any")], 0, true },
        { "any", [new Hidden("any"), new Hidden("any"), new DisplayFailed("any", "late")], 0, true },
        { "any", [new DisplayFailed("any", "no picture")], 0, false },
        { "any", [], 4.8f, false },
        { "any", [new Displayed("any")], 179.8f, false },
        { "reward", [new Displayed("reward"), new RewardReceived("reward"), new Hidden("reward")], 0, true },
        { "reward", [new Displayed("reward"), new Hidden("reward")], 0, false },
    };

    /// <summary>
    /// The seconds are what the game must still wait after the 0.2 played below. With no word, 0.2
    /// + 4.8 reaches the limit of 5 for an ad to appear; after Displayed, 0.2 + 179.8 reaches 180.
    /// A rewarded ad succeeds only with RewardReceived before Hidden, whereas an interstitial needs
    /// just Hidden.
    /// </summary>
    [Theory]
    [MemberData(nameof(Shows))]
    public void WhateverTheNetworkSaysThePlayerGetsBackAndTheNextAdComes(string adUnit, AdEvent[] said, float seconds, bool success)
    {
        StartNetwork();
        var units = adUnit == "any" ? network.Interstitials : network.RewardedAds;
        for (var round = 1; round <= 2; round++)
        {
            world.Play(7);
            Assert.Equal(round, units.Loads.Count(load => load == adUnit));
            units.Fill(adUnit);
            world.Play(0.1f);

            if (adUnit == "any") ads.ShowInterstitial("GameFinished", Note);
            else ads.ShowRewardedAd("PremiumGame", Note);
            world.Play(0.2f);
            Assert.Equal(round, units.Shown.Count);
            foreach (var happened in said) units.Say(happened);

            // Up to the end of this wait the game stands still. Even after Hidden the answer comes
            // only when the world plays on, since Play(0) brings none.
            world.Play(seconds);
            Assert.Equal((round - 1, 0), (answers.Count, Clock.TimeScale));
            world.Play(0.3f);
            Assert.Equal(Enumerable.Repeat(success, round), answers);
            Assert.Equal((false, 1), (Sound.Paused, Clock.TimeScale));
        }

        // An impression is reported on Hidden, once a show, even when Hidden is said twice.
        Assert.Equal(said.Any(happened => happened is Hidden) ? 2 : 0, impressions.Count);
    }

    [Fact]
    public void WhoLeavesForAMomentDoesNotWaitForAnAdThatNeverComes()
    {
        StartNetwork();
        AskForReward();
        // Leaving and coming back must not pass for an ad: 4.2 seconds after the request nothing
        // is answered, and by 6.2 the 5-second limit has answered false.
        SharedTracking.instance.TrackApplicationPause(true);
        SharedTracking.instance.TrackApplicationPause(false);
        world.Play(4);
        Assert.Empty(answers);
        world.Play(2);
        Assert.Equal([false], answers);
    }

    [Fact]
    public void TheLateEndOfAnAbandonedAdDoesNotEndTheNext()
    {
        StartNetwork();
        AskForReward();
        world.Play(6);
        AskForReward();
        // These belong to the abandoned ad, as the second hasn't been Displayed yet. They must
        // neither answer the second request nor earn it a reward.
        network.RewardedAds.Say(new RewardReceived("reward"));
        network.RewardedAds.Say(new Hidden("reward"));
        world.Play(1);
        Assert.Equal([false], answers);
        Assert.Contains(
            "ApplovinWrapper rescued application pause for ShowRewardedAd  id:  dsp: age:0s did not happen after 5.0s", world.LoggedLines);
        Assert.Contains("ApplovinAdBase callback already fired!", world.LoggedLines);

        // The second ad ends without a reward of its own, so its answer is false: the late
        // RewardReceived wasn't kept for it.
        network.RewardedAds.Say(new Displayed("reward"));
        network.RewardedAds.Say(new Hidden("reward"));
        world.Play(1);
        Assert.Equal([false, false], answers);
    }

    [Fact]
    public void EachFailureDoublesTheWaitAndSilenceIsAFailure()
    {
        ApplovinInterstitial.adUnitsByPlacement = new Dictionary<string, ApplovinAdUnitBundle> { ["GameFinished"] = new("any") };
        StartNetwork();
        var units = network.Interstitials;
        // The first 5 is the wait after the start. Then come 10, 20, 40 and so on, measured about
        // a second longer, up to a limit of 300.
        Assert.Equal([5, 11, 21, 41, 81, 161, 301, 301], Enumerable.Range(0, 8).Select(_ =>
        {
            var seconds = WaitForLoad();
            units.Refuse("any");
            return seconds;
        }));

        WaitForLoad();
        units.Fill("any");
        world.Play(1);
        ads.ShowInterstitial("GameFinished", Note);
        world.Play(0.2f);
        units.Say(new Hidden("any"));
        // A shown ad sets the wait back to the start. This load gets no reply, and the next must
        // come 121 to 135 seconds later, so silence ends as a refusal does.
        Assert.InRange(WaitForLoad(), 5, 7);
        Assert.InRange(WaitForLoad(), 121, 135);

        int WaitForLoad()
        {
            var (loads, start) = (units.Loads.Count, Clock.RealNow);
            while (units.Loads.Count == loads) world.Play(0.1f);
            return (int)MathF.Round(Clock.RealNow - start);
        }
    }

    [Fact]
    public void WhileAnAdWaitsABetterOneIsLookedForAtEverLowerPrices()
    {
        StartNetwork();
        var units = network.Interstitials;
        world.Play(7);
        // 0.002 for one ad is 2 for a thousand, and the steps follow from it: 2 x 1.35 = 2.7, then
        // 2.52, 2.32 and 2.18. The 0.003 further down starts again at 3 x 1.35 = 4.05.
        units.Fill("any", 0.002);
        foreach (var _ in Enumerable.Range(0, 6))
        {
            world.Play(7);
            // A refusal because nobody pays leads to the next lower step without the doubling
            // waits. Six rounds bring just four loads, as the ladder has four steps.
            units.Refuse("better", nobodyPays: true);
        }

        Assert.Equal(["any", "better 2.7", "better 2.52", "better 2.32", "better 2.18"], units.Loads);
        ShowAndClose("any");
        world.Play(7);
        units.Fill("any", 0.003);
        world.Play(7);
        Assert.Equal(["any", "better 4.05"], units.Loads[5..]);
        units.Fill("better", 0.0041);
        world.Play(1);
        ShowAndClose("better");
        Assert.Equal(0.0041, ads.interstitial!.GetRevenue("GameFinished"));
        ShowAndClose("any");
        // The first unit reports step -1 and factor 0, the better one step 0 and 1.35. The revenue
        // is the 0.001 that was paid, not the price at loading.
        Assert.Equal(["0.001 -1 0", "0.001 0 1.35", "0.001 -1 0"], impressions);
    }

    [Theory]
    [InlineData("remotely")]
    [InlineData("by a call")]
    [InlineData("without steps")]
    public void WithoutLadderingOnlyTheFirstUnitIsUsed(string switchedOff)
    {
        // The value must be there before the remote config is initialised.
        if (switchedOff == "remotely") cloud.Values = new() { ["adsLadderDisabled"] = "true" };
        Container.instance.GetInstance<RemoteConfigBase>().Initialize();
        if (switchedOff == "by a call") ApplovinAdBase.DisableLaddering();
        if (switchedOff == "without steps") ApplovinAdBase.LadderRateMultipliers = [];
        StartNetwork();
        world.Play(7);
        network.Interstitials.Fill("any", 0.002);
        network.Interstitials.Fill("better", 0.003);
        world.Play(20);
        Assert.Equal(["any"], network.Interstitials.Loads);
        ShowAndClose("any");
    }

    [Fact]
    public void ABannerWaitsForPermissionCountsWhatItEarnsAndTellsItsHeight()
    {
        ads.disableBannersAndInterstitials = true;
        StartNetwork();
        world.Play(10);
        Assert.Empty(network.Banners);
        Assert.Empty(network.Interstitials.Loads);

        ads.disableBannersAndInterstitials = false;
        world.Play(1);
        List<float> heights = [];
        ads.AddBannerHeightListener("InGame", heights.Add);
        ads.ShowBanner("InGame");
        foreach (var height in new[] { 100, 100, 120 })
        {
            network.BannerHeight = height;
            world.Play(1);
        }

        ads.HideBanner("InGame");
        // Two zeros come before the banner has a height; the repeated 100 is told once, and hiding
        // adds nothing.
        Assert.Equal([0, 0, 100, 120], heights);
        Assert.False(network.Banners["banner"]);

        network.Pay("banner", 0.001);
        network.Pay("banner", 0.002);
        world.Play(0.1f);
        // The totals are read after a restart, so they must have been saved: 0.001 + 0.002 in two
        // impressions.
        world.Restart();
        Assert.Equal((2, "0.003"), (Preferences.GetInt("ApplovinBanner.AdHolder.banner.impressions"), Preferences.GetString("ApplovinBanner.AdHolder.banner.revenue")));
    }

    /// <summary>
    /// In each case one banner must load with one parameter, the bid or the error. With "twice" the
    /// first reply counts; "silent" never replies, so the 13 seconds must outlast the wait for it.
    /// </summary>
    [Theory]
    [InlineData("bid", "amazon_ad_response")]
    [InlineData("twice", "amazon_ad_response")]
    [InlineData("none", "amazon_ad_error")]
    [InlineData("throws", "amazon_ad_error")]
    [InlineData("silent", "amazon_ad_error")]
    public void ABannerComesWhateverTheBiddersDo(string behaviour, string parameter)
    {
        ApplovinAmazonWrapper.appId = "key";
        ApplovinAmazonBanner.slotIdsByPlacement = new Dictionary<string, string> { ["InGame"] = "slot" };
        new OutsideServices { Cloud = cloud, Ads = network, PreBid = new ScriptedBidders(behaviour) }.Connect();
        StartNetwork();
        world.Play(13);
        Assert.Equal(["banner"], network.Banners.Keys);
        Assert.Equal([$"banner {parameter}"], network.Parameters.Keys.Where(key => key.StartsWith("banner", StringComparison.Ordinal)));
    }

    /// <summary>
    /// The ads are set up inside the callback, so that happens only once the network has started
    /// and the world plays. The cloud reports no connection, which doesn't stop the start.
    /// </summary>
    private void StartNetwork()
    {
        ApplovinWrapper.instance.Initialize(() => ads.Initialize(AdsManager.Provider.Applovin));
        cloud.Connected!(false);
        network.Started!(network);
    }

    /// <summary>
    /// Seven seconds cover the first wait of about five. It returns 0.2 seconds after the request,
    /// which count towards the limits in the tests.
    /// </summary>
    private void AskForReward()
    {
        world.Play(7);
        network.RewardedAds.Fill("reward");
        world.Play(0.1f);
        ads.ShowRewardedAd("PremiumGame", Note);
        world.Play(0.2f);
    }

    private void ShowAndClose(string expected)
    {
        ads.ShowInterstitial("GameFinished", Note);
        world.Play(0.2f);
        Assert.Equal(expected, network.Interstitials.Shown[^1]);
        // Paid before Hidden, as the impression reported then carries this revenue.
        network.Pay(expected, 0.001);
        network.Interstitials.Say(new Hidden(expected));
        world.Play(0.2f);
    }

    private void Note(bool success, string? info) => answers.Add(success);

    private void NoteImpression(
        string network, string adType, string placement, double revenue, string showReason,
        int ladderIndex, double ladderMul, int adUnitImpressionCount, int adTypeImpressionCount) =>
        impressions.Add(FormattableString.Invariant($"{revenue} {ladderIndex} {ladderMul}"));

    private sealed class ScriptedBidders(string behaviour) : IPreBidService
    {
        public void Start(string appId)
        {
        }

        /// <summary>
        /// "silent" matches no branch and gives no reply; "bid" replies from another thread.
        /// </summary>
        public void RequestBid(string slotId, int width, int height, Action<string> bid, Action<string> failed)
        {
            if (behaviour == "throws") throw new InvalidOperationException("no bidders");
            if (behaviour == "none") failed("nobody");
            if (behaviour == "bid") ScriptedNetwork.RunElsewhere(() => bid("much"));
            if (behaviour != "twice") return;
            bid("much");
            failed("late");
        }
    }
}
