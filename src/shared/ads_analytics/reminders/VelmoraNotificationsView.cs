using System.Globalization;
using System.Text.RegularExpressions;

namespace Corvane.Shared;

/// <summary>Takes its reminders from texts named "Notification_" and the hours after which they appear.</summary>
public sealed partial class VelmoraNotificationsView : NotificationsViewBase
{
    public IReadOnlyList<StringaTradotta> notifications { get; set; } = [];

    protected override IEnumerable<NotificationSchedule> notificationSchedules
    {
        get
        {
            foreach (var text in notifications)
            {
                if (HoursInName().Match(text.name) is { Success: true } match)
                {
                    var hours = int.Parse(match.Groups[1].ValueSpan, CultureInfo.InvariantCulture);
                    yield return new NotificationSchedule($"hours_{hours}", hours * 3600, text.GetStringaTradotta());
                }
                else
                {
                    Log.Error($"Invalid notification name: {text.name}");
                }
            }
        }
    }

    [GeneratedRegex(@"^Notification_(\d+)$")]
    private static partial Regex HoursInName();
}
