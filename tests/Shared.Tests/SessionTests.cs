public sealed class SessionTests : IDisposable
{
    private readonly TestWorld world = new();
    private readonly List<SessionTracking> trackers = [];
    private int sessionStarts;

    public SessionTests() => SharedTracking.OnStartSession += CountStart;

    public void Dispose()
    {
        SharedTracking.OnStartSession -= CountStart;
        foreach (var tracker in trackers) SharedTracking.OnApplicationPause -= tracker.OnApplicationPause;
        SessionTracking.instance = null;
    }

    [Theory]
    [InlineData(299, 1, 1)]
    [InlineData(300, 2, 1)]
    [InlineData(11 * 3600, 2, 2)]
    public void OnlyALongAbsenceStartsASession(int secondsAway, int sessions, int days)
    {
        var tracker = StartProgram();
        var startedAt = tracker.sessionStartedAt;
        Pass(60);
        SharedTracking.instance.TrackApplicationPause(true);
        Pass(secondsAway);
        SharedTracking.instance.TrackApplicationPause(false);
        SharedTracking.instance.TrackApplicationPause(false);

        Assert.Equal((sessions, days, sessions), (tracker.sessionsCount, tracker.totalDaysActive, sessionStarts));
        Assert.Equal(startedAt.AddSeconds(secondsAway + (sessions - 1) * 60), tracker.sessionStartedAt);
        Assert.Equal(sessions == 1 ? 60 : 0, tracker.sessionLength);
        Assert.Equal(secondsAway, tracker.pausedSecondsSinceStartup, 1);
        Assert.Equal(60, tracker.activeSecondsSinceStartup, 1);
    }

    [Fact]
    public void ASessionOutlivesTheProgramThatWasPausedFirst()
    {
        var tracker = StartProgram();
        SharedTracking.instance.TrackApplicationPause(true);
        Pass(100);
        Assert.Equal(1, StartProgram().sessionsCount);
        Assert.Equal(2, StartProgram().sessionsCount);
    }

    [Fact]
    public void DaysInARowEndWithADayOff()
    {
        StartProgram();
        var counts = new List<(int, int, int)>();
        foreach (var hoursLater in (int[])[1, 24, 24, 48])
        {
            world.Calendar.Utc += TimeSpan.FromHours(hoursLater);
            var tracker = StartProgram();
            counts.Add((tracker.daysSinceLastSession, tracker.activeDaysInARow, tracker.totalDaysActive));
        }

        Assert.Equal([(0, 1, 1), (1, 2, 2), (1, 3, 3), (2, 1, 4)], counts);
    }

    [Fact]
    public void TheRatingQuestionComesAtTheSecondGoodMomentOfTheSecondSession()
    {
        StartProgram().ActivateNoAdsInSession();
        Assert.True(SessionTracking.instance!.noAdsInSession);
        var rate = RateApp.instance;
        AdsManager.instance.disableBannersAndInterstitials = true;
        Assert.Equal([false, false, false], Ask(3));
        Assert.True(AdsManager.instance.disableBannersAndInterstitials);
        StartProgram();
        Assert.False(SessionTracking.instance.noAdsInSession);
        Assert.Equal([false, true, false], Ask(3));
        Assert.False(AdsManager.instance.disableBannersAndInterstitials);
        StartProgram();
        Assert.Equal([false, false, false], Ask(3));

        bool[] Ask(int times) => [.. Enumerable.Range(0, times).Select(_ => rate.Trigger())];
    }

    /// <summary>A new run of the program, after the former one ended.</summary>
    private SessionTracking StartProgram()
    {
        foreach (var former in trackers) SharedTracking.OnApplicationPause -= former.OnApplicationPause;
        SessionTracking.instance = null;
        world.Restart();
        var tracker = new SessionTracking();
        trackers.Add(tracker);
        tracker.Initialize();
        return tracker;
    }

    /// <summary>The frames of whole hours are not worth playing.</summary>
    private void Pass(int seconds)
    {
        var end = world.Calendar.Utc.AddSeconds(seconds);
        world.Play(seconds % 3600);
        world.Calendar.Pass(end - world.Calendar.Utc);
    }

    private void CountStart() => sessionStarts++;
}
