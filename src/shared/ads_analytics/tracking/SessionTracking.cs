using System.Globalization;

namespace Corvane.Shared;

/// <summary>
/// Counts sessions, active days and the time spent paused. Who leaves for less than five minutes comes back
/// to the same session, even when the program ended in between.
/// </summary>
public sealed class SessionTracking : ModelBase, ITracking
{
    private const double LongestPauseInSession = 300;

    // Spelled as in the files of every version so far.
    private const string SESSION_ENDED_AT_PREF = "sessionEndeddAt";

    private readonly ValidAppPauseChecker validAppPauseChecker = new();
    private DateTime sessionEndedAt;
    private double playedDuringPauses;
    private (long Time, double Played)? pausedAt;
    private int? noAdsInSessionNumber;

    public static SessionTracking? instance { get; internal set; }

    /// <summary>UTC; moved on by every pause that the session survived.</summary>
    public DateTime sessionStartedAt { get; private set; }

    public int sessionsCount { get; private set; }

    /// <summary>Days in a row with a session, up to this one.</summary>
    public int activeDaysInARow { get; private set; }

    public int totalDaysActive { get; private set; }

    public int daysSinceLastSession { get; private set; }

    public float pausedSecondsSinceStartup { get; private set; }

    /// <summary>Without the pauses, whether or not frames are played in them.</summary>
    public float activeSecondsSinceStartup => (float)(Clock.RealNowExact - playedDuringPauses);

    /// <summary>Whole seconds.</summary>
    public int sessionLength => (int)(WallClock.UtcNow - sessionStartedAt).TotalSeconds;

    /// <summary>No ads until the next session.</summary>
    public bool noAdsInSession => noAdsInSessionNumber == sessionsCount;

    bool ITracking.trackIfSandboxBroken => true;

    public void Initialize()
    {
        if (instance is not null) throw new InvalidOperationException("Cannot have more than 1 instance!");
        instance = this;
        Load();
        SharedTracking.OnApplicationPause += OnApplicationPause;
        OnApplicationPause(false);
    }

    public void ActivateNoAdsInSession() => noAdsInSessionNumber = sessionsCount;

    public void OnApplicationPause(bool pause)
    {
        Log.Info($"SessionTracking: TrackApplicationPause: {pause}");
        if (!validAppPauseChecker.IsValidAppPause(pause)) return;
        if (pause) Pause();
        else Resume();
        Save();
    }

    /// <summary>Counts a new session, and the day if it is the first of that day.</summary>
    public void HandleSessionStart()
    {
        sessionsCount++;
        daysSinceLastSession = (WallClock.Today - WallClock.ToLocalDate(sessionStartedAt)).Days;
        if (daysSinceLastSession >= 1)
        {
            totalDaysActive++;
            activeDaysInARow = daysSinceLastSession == 1 ? activeDaysInARow + 1 : 1;
        }

        sessionStartedAt = WallClock.UtcNow;
        SharedTracking.instance.TrackStartSession();
    }

    public override void Load()
    {
        activeDaysInARow = GetPrefInt(nameof(activeDaysInARow));
        sessionEndedAt = GetPrefDateTime(SESSION_ENDED_AT_PREF);
        sessionStartedAt = GetPrefDateTime(nameof(sessionStartedAt));
        totalDaysActive = GetPrefInt(nameof(totalDaysActive));
        sessionsCount = GetPrefInt(nameof(sessionsCount));
    }

    public override void Save()
    {
        SetPrefInt(nameof(activeDaysInARow), activeDaysInARow);
        SetPrefDateTime(SESSION_ENDED_AT_PREF, sessionEndedAt);
        SetPrefDateTime(nameof(sessionStartedAt), sessionStartedAt);
        SetPrefInt(nameof(totalDaysActive), totalDaysActive);
        SetPrefInt(nameof(sessionsCount), sessionsCount);
        base.Save();
    }

    private void Pause()
    {
        Log.Info($"SessionTracking: Session length [s]: {sessionLength}");
        sessionEndedAt = WallClock.UtcNow;
        pausedAt = (WallClock.Source.GetTimestamp(), Clock.RealNowExact);
    }

    private void Resume()
    {
        if (pausedAt is { } since)
        {
            var paused = (float)WallClock.Source.GetElapsedTime(since.Time).TotalSeconds;
            pausedSecondsSinceStartup += paused;
            playedDuringPauses += Clock.RealNowExact - since.Played;
            pausedAt = null;
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"SessionTracking: Paused for [s]: {paused:F2}"));
        }

        if (sessionEndedAt == default)
        {
            Log.Info("SessionTracking: Starting first session after install.");
            HandleSessionStart();
            return;
        }

        var gap = WallClock.UtcNow - sessionEndedAt;
        sessionEndedAt = default;
        if (gap.TotalSeconds < LongestPauseInSession)
        {
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"SessionTracking: Resuming session with pause of [s]: {gap.TotalSeconds}"));
            sessionStartedAt += gap;
        }
        else
        {
            Log.Info("SessionTracking: Starting new session after abscence.");
            HandleSessionStart();
        }
    }
}
