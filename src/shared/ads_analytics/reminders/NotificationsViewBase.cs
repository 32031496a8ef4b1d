using System.Collections;

namespace Corvane.Shared;

/// <summary>
/// Keeps reminders to play ahead of the player: every ten minutes of use they are scheduled anew, so that
/// they only appear after a long absence.
/// </summary>
public abstract partial class NotificationsViewBase : Component
{
    private const float SCHEDULE_INTERVAL = 600;
    private const float INITIAL_SCHEDULE_DELAY = 10;
    private const float StepDelay = 0.3f;

    private readonly HashSet<int> trackedIds = [];
    private readonly ValidAppPauseChecker validAppPauseChecker = new();
    private Sequence? scheduler;
    private Sequence? scheduling;
    private Sequence? clickTracking;
    private DateTime nextScheduleAt;
    private int incrementalId;

    protected abstract IEnumerable<NotificationSchedule> notificationSchedules { get; }

    protected override void OnFirstFrame() => EnterGame();

    protected override void OnAppPaused(bool paused)
    {
        if (validAppPauseChecker.IsValidAppPause(paused) && !paused) EnterGame();
    }

    private void EnterGame()
    {
        Log.Info("Notifications: entering the game");
        clickTracking?.Stop();
        clickTracking = Run(TrackClickCo());
        scheduler?.Stop();
        var soon = WallClock.UtcNow.AddSeconds(INITIAL_SCHEDULE_DELAY);
        if (nextScheduleAt < soon) nextScheduleAt = soon;
        scheduler = Run(SchedulerCo());
    }

    private IEnumerator SchedulerCo()
    {
        yield return Wait.Until(() => LocalNotificationsManager.instance.permissionGranted);
        while (true)
        {
            if (WallClock.UtcNow >= nextScheduleAt)
            {
                Log.Info("Scheduling notifications");
                nextScheduleAt = WallClock.UtcNow.AddSeconds(SCHEDULE_INTERVAL);
                scheduling?.Stop();
                scheduling = Run(ScheduleAllCo());
            }

            yield return Wait.Seconds(SCHEDULE_INTERVAL / 10);
        }
    }

    /// <summary>One small step at a time, so that no frame is late.</summary>
    private IEnumerator ScheduleAllCo()
    {
        Log.Info("Get LocalNotificationsManager");
        var manager = LocalNotificationsManager.instance;
        yield return Wait.Seconds(StepDelay);
        Log.Info("Cancel All Notifications");
        manager.CancelAllNotifications();
        yield return Wait.Seconds(StepDelay);
        Log.Info("Clear All Notifications");
        manager.ClearAllNotifications();
        yield return Wait.Seconds(StepDelay);
        foreach (var schedule in notificationSchedules)
        {
            Create(schedule, manager);
            yield return Wait.Seconds(StepDelay);
        }
    }

    private void Create(NotificationSchedule schedule, LocalNotificationsManager manager)
    {
        Log.Info($"Create Notification {schedule.key}");
        try
        {
            manager.CreateNotification(
                new NotificationDescriptor(schedule.key, ++incrementalId), ApplicationUtil.productName, schedule.text, schedule.delay);
        }
        catch (Exception exception)
        {
            Log.Exception(exception);
        }
    }

    private IEnumerator TrackClickCo()
    {
        if (LocalNotificationsManager.instance.GetNotificationDescriptorOnEnterGame() is not { } clicked) yield break;
        if (!trackedIds.Add(clicked.id)) yield break;
        Log.Info($"Clicked on notification {clicked}");
        yield return SharedTracking.WaitForInitializedCo(60);
        if (SharedTracking.initialized) SharedTracking.instance.TrackNotificationClick(clicked.key);
    }
}
