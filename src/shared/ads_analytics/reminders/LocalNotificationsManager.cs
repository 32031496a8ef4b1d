/*
 * Stands before the platform's service and calls it for each request, but holds back new notes
 * until AskForPermission was called once.
 */
namespace Corvane.Shared;

/// <summary>Passes on to the platform's service, once the player was asked for permission.</summary>
public sealed class LocalNotificationsManager(ILocalNotificationsService localNotificationsService) : ILocalNotificationsService
{
    private bool askedForPermission;

    public static LocalNotificationsManager instance { get; internal set; } = new(new DesktopLocalNotificationsService());

    public bool permissionGranted => localNotificationsService.permissionGranted;

    public void AskForPermission()
    {
        // The service is asked only the first time; later calls change nothing, so callers need
        // not keep count.
        if (askedForPermission) return;
        askedForPermission = true;
        localNotificationsService.AskForPermission();
    }

    public void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds)
    {
        // What counts is having asked, not the answer. A note that comes too early is dropped with
        // a warning, not kept for later.
        if (askedForPermission) localNotificationsService.CreateNotification(notificationDescriptor, title, text, delaySeconds);
        else Log.Warning("Never asked for permission!");
    }

    public NotificationDescriptor? GetNotificationDescriptorOnEnterGame() =>
        localNotificationsService.GetNotificationDescriptorOnEnterGame();

    public void ClearAllNotifications() => localNotificationsService.ClearAllNotifications();

    public void CancelAllNotifications() => localNotificationsService.CancelAllNotifications();
}
