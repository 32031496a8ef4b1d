namespace Corvane.Shared;

/// <summary>
/// Shows notes beside the desktop's clock while the program is minimised; when it ends, those to come end
/// with it. The desktop asks nobody for permission and does not say which note was clicked.
/// </summary>
public sealed class DesktopLocalNotificationsService : ILocalNotificationsService
{
    private readonly List<ITimer> scheduled = [];

    public bool permissionGranted { get; private set; }

    public void AskForPermission() => permissionGranted = Services.Desktop.CanNotify;

    public void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds) =>
        scheduled.Add(WallClock.Source.CreateTimer(
            _ => Services.Desktop.Notify(title, text), null, TimeSpan.FromSeconds(delaySeconds), Timeout.InfiniteTimeSpan));

    public NotificationDescriptor? GetNotificationDescriptorOnEnterGame() => null;

    /// <summary>Notes that are shown go by themselves.</summary>
    public void ClearAllNotifications()
    {
    }

    public void CancelAllNotifications()
    {
        foreach (var timer in scheduled) timer.Dispose();
        scheduled.Clear();
    }
}
