using Timer = Corvane.FerrowShared.Timer;

public sealed class TimerTests : IDisposable
{
    private readonly TestWorld world = new();

    public void Dispose() => SessionTracking.instance = null;

    [Fact]
    public void TimeSpentPausedDoesNotCount()
    {
        new SessionTracking().Initialize();
        world.Play(1);
        var timer = new TimerExcludingAppPauses();
        world.Play(2);
        SessionTracking.instance!.OnApplicationPause(true);
        world.Play(30);
        SessionTracking.instance.OnApplicationPause(false);
        world.Play(1);
        Assert.Equal(3, timer.Seconds, 0.001);
    }

    [Fact]
    public void ATimerThatWasNeverStartedSaysSo()
    {
        world.Play(1);
        var timer = new TimerExAppPauses();
        Assert.Equal((true, true, false, "null"),
            (timer.IsNull, timer.IsNotStartedOrTimeSince(99), timer.IsStartedAndTimeSinceLessThan(99), timer.ToString()));
        Assert.Equal(99999, timer.GetSecondsAndReset());
        world.Play(0.5f);
        Assert.True(timer.IsStartedAndTimeSinceGreaterThan(0.4f) && timer.IsStartedAndTimeSinceLessThan(0.6f));

        var nullable = new NullableTimerExAppPauses { Seconds = 3 };
        Assert.Equal((true, 0, 5, "null"), (nullable.IsNull, nullable.GetMs(), nullable.GetSeconds(5), nullable.ToString()));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, -6)]
    public void TimeCanBeTakenOff(bool dontGoBelowZero, float left)
    {
        var timer = new TimerExcludingAppPausesS("");
        world.Play(4);
        timer.Subtract(10, dontGoBelowZero);
        Assert.Equal(left, timer.Seconds, 0.001);
    }

    [Fact]
    public void APausedTimerStandsStill()
    {
        var timer = new PausableTimerExcludingAppPauses();
        world.Play(1);
        timer.Pause();
        world.Play(2);
        Assert.Equal(1, timer.TimePassedInSeconds, 0.001);
        timer.Unpause();
        world.Play(1);
        Assert.Equal(2, timer.TimePassedInSeconds, 0.001);
        timer.Unpause();
        Assert.Equal(2 - 3, timer.TimePassedInSeconds, 0.001);
        Assert.Single(world.LoggedLines);
    }

    [Theory]
    [InlineData(999, false, "0s")]
    [InlineData(999, true, "0.999s")]
    [InlineData(65_000, false, "1m05s")]
    [InlineData(3_723_004, true, "1h02m03.004s")]
    [InlineData(216_000_000, false, "60h00m00s")]
    public void TimesRead(long ms, bool withMs, string text) => Assert.Equal(text, Timer.MsToStringHMS(ms, withMs));

    [Fact]
    public void TheCounterRemembersTheLastSixteenEvents()
    {
        var events = new EventCounter();
        Assert.Equal(long.MaxValue, events.LastTimeMsOrMax);
        for (var i = 0; i < 20; i++)
        {
            events.AddEvent();
            world.Calendar.Pass(TimeSpan.FromMilliseconds(100));
        }

        Assert.Equal((20, 100, 500, 1600, long.MaxValue),
            (events.Count, events.LastTimeMsOrMax, events.TimeMsOrMaxForNBack(4), events.TimeMsOrMaxForNBack(15), events.TimeMsOrMaxForNBack(16)));
    }

    [Fact]
    public void AWaitInGameTimeStandsStillWithTheGame()
    {
        var wait = new WaitUntilWithTimeScaledTimeout(1, () => false);
        var over = false;
        new SceneObject("host").Add<Host>().Run(Steps());
        Clock.TimeScale = 0;
        world.Play(5);
        Assert.False(over);
        Clock.TimeScale = 1;
        world.Play(1.1f);
        Assert.True(over && wait.timedOut);

        System.Collections.IEnumerator Steps()
        {
            yield return wait;
            over = true;
        }
    }

    [Theory]
    [InlineData(150, -1, -1)]
    [InlineData(250, -1, -1, "load - Function took too long! - time taken:250ms")]
    [InlineData(650, -1, -1, "load - Function took way too long! - time taken:650ms")]
    [InlineData(650, 1000, -1, "load - Function took too long! - time taken:650ms")]
    [InlineData(250, -1, 300)]
    public void SlowWorkIsReportedOnce(int ms, int limitForError, int limitForWarning, params string[] lines)
    {
        using (var timer = new PrefixedLogWithTimer("load", limitForError: limitForError, limitForWarning: limitForWarning))
        {
            world.Calendar.Pass(TimeSpan.FromMilliseconds(ms));
            timer.CheckElapsedTime();
        }

        using (var timer = new DisposableTimer("load", limitForError, limitForWarning))
        {
            world.Calendar.Pass(TimeSpan.FromMilliseconds(ms));
            timer.CheckElapsedTime();
        }

        Assert.Equal([.. lines, .. lines], world.LoggedLines);
    }

    [Fact]
    public void ALockHoldsUntilEachHolderIsGone()
    {
        var theLock = new LockMulti();
        using (theLock.GetScopedLock(5))
        {
            theLock.AddLock(64);
            Assert.Equal((true, true, 2), (theLock.IsIndexLocked(5), theLock.IsIndexLocked(0), theLock.Count));
            theLock.Locked = false;
            Assert.True(theLock.Locked);
        }

        Assert.False(theLock.Locked);
    }

    private sealed class Host : Component;
}
