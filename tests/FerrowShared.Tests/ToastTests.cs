public sealed class ToastTests
{
    private readonly TestWorld world = new();
    private readonly Component host = new SceneObject("host").Add<Host>();
    private readonly List<string> shown = [];
    private bool refuses;

    [Fact]
    public void TheFirstConfusedTapBringsTheHintAsSoonAsItCanCome()
    {
        var toast = NewToast();
        refuses = true;
        Assert.False(Confuse(toast));
        refuses = false;
        Assert.True(Confuse(toast));
        Assert.Equal((1, 2), (toast.NumShows, toast.NumConfusedThisSession));
        Assert.Equal(["Tap the <color=#DF1B00>ball</color>!"], shown);
    }

    [Fact]
    public void WhoHasSeenItGetsItAtTheSecondConfusedTap()
    {
        Confuse(NewToast());
        world.Restart();
        var again = NewToast();
        Assert.False(Confuse(again));
        Assert.True(Confuse(again));
        Assert.Equal(2, again.NumShows);
    }

    [Fact]
    public void AConfusedTapRightAfterACorrectOneIsNoSign()
    {
        var toast = NewToast();
        toast.OnCorrectEvent();
        Assert.False(Confuse(toast));
        Assert.Equal(0, toast.NumConfusedThisSession);
        world.Play(0.3f);
        Assert.False(Confuse(toast));
        Assert.True(Confuse(toast));
    }

    [Fact]
    public void HigherLevelsAreMorePatient()
    {
        var toast = NewToast();
        for (var taps = 1; taps <= 3; taps++)
        {
            toast.OnConfusedInputEventConsideringLevel(level: 5);
            world.Play(0.2f);
            Assert.Equal(taps == 3 ? 1 : 0, shown.Count);
        }
    }

    [Theory]
    [InlineData(false, 13.5f)]
    [InlineData(true, 16)]
    public void WhoIsStuckGetsItAfterAWhile(bool hasTappedWell, float seconds)
    {
        var toast = NewToast();
        toast.OnLevelStartForStuckConsideration();
        if (hasTappedWell) toast.OnCorrectInputForStuckConsideration();
        Wait(seconds - 0.2f);
        Assert.Empty(shown);
        Wait(0.5f);
        Assert.Single(shown);

        void Wait(float time)
        {
            for (var frames = time * Clock.FramesPerSecond; frames > 0; frames--)
            {
                world.Play(Clock.FrameLength);
                toast.OnTickForStuckConsideration(0);
            }
        }
    }

    [Fact]
    public void ACounterKeepsMessagesApart()
    {
        var answers = Enumerable.Range(1, 15).Where(_ => CustomToastCounter.ShouldShowForKey("share", 2, 3, 1, 2, 60));
        Assert.Equal([3, 10], answers);
    }

    [Theory]
    [InlineData("**a** b **c**", "<color=#DF1B00>a</color> b <color=#DF1B00>c</color>", 0)]
    [InlineData("5 * 3", "5 * 3", 1)]
    [InlineData("**a** and **", "<color=#DF1B00>a</color> and **", 1)]
    public void MarkedWordsStandOut(string message, string text, int complaints)
    {
        Assert.Equal(text, Toast.FormatToastMessage(message));
        Assert.Equal(complaints, world.LoggedLines.Count);
    }

    private SmartToast NewToast() => new(host, new ToastModel("game", Show), "ball", "Tap the **ball**!", duration: 5);

    private bool Show(string key, string message, float duration, ToastOptions options)
    {
        if (!refuses) shown.Add(message);
        return !refuses;
    }

    private bool Confuse(SmartToast toast)
    {
        bool? came = null;
        toast.OnConfusedInputEvent(onChoseToShow: () => came = true, onChoseNotToShow: () => came = false);
        world.Play(0.15f);
        return came!.Value;
    }

    private sealed class Host : Component;
}
