namespace Corvane.Shared;

/// <summary>Shows notes of the program while it may be closed.</summary>
public interface ILocalNotificationsService
{
    bool permissionGranted { get; }

    void AskForPermission();

    void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds);

    /// <summary>The notification from which the program was opened, or none.</summary>
    NotificationDescriptor? GetNotificationDescriptorOnEnterGame();

    /// <summary>Takes away those that are shown.</summary>
    void ClearAllNotifications();

    /// <summary>Drops those that are still to come.</summary>
    void CancelAllNotifications();
}
