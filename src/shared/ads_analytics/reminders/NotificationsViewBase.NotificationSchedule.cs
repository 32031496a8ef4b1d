namespace Corvane.Shared;

public abstract partial class NotificationsViewBase
{
    /// <summary>A reminder to come.</summary>
    /// <param name="key">Its name in analytics.</param>
    /// <param name="delay">Seconds from now.</param>
    public sealed record NotificationSchedule(string key, int delay, string text);
}
