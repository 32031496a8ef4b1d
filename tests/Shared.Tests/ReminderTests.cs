public sealed class ReminderTests : IDisposable
{
    private readonly TestWorld world = new();
    private readonly LocalNotificationsManager usual = LocalNotificationsManager.instance;
    private readonly List<string> clicks = [];

    public ReminderTests() => SharedTracking.OnNotificationClick += clicks.Add;

    public void Dispose()
    {
        SharedTracking.OnNotificationClick -= clicks.Add;
        LocalNotificationsManager.instance = usual;
    }

    [Fact]
    public void RemindersComeOnlyAfterALongAbsence()
    {
        LocalNotificationsManager.instance = new LocalNotificationsManager(new DesktopLocalNotificationsService());
        AddReminders();
        world.Play(120);
        world.Calendar.Pass(TimeSpan.FromDays(3));
        Assert.Empty(world.Desktop.Notes);

        LocalNotificationsManager.instance.AskForPermission();
        world.Play(700);
        world.Calendar.Pass(TimeSpan.FromHours(23.8));
        EngineLoop.PauseApp(false);
        world.Play(130);
        world.Calendar.Pass(TimeSpan.FromHours(23.9));
        Assert.Empty(world.Desktop.Notes);

        world.Calendar.Pass(TimeSpan.FromHours(1));
        Assert.Equal(["Wide Awake: a day"], world.Desktop.Notes);
        world.Calendar.Pass(TimeSpan.FromDays(5));
        Assert.Equal(["Wide Awake: a day", "Wide Awake: three days"], world.Desktop.Notes);
        Assert.Contains("Create Notification hours_72", world.LoggedLines);
        Assert.Contains("Invalid notification name: Reminder_24", world.LoggedLines);
    }

    [Fact]
    public void AClickedReminderIsReportedOnce()
    {
        SharedTracking.initialized = true;
        LocalNotificationsManager.instance = new LocalNotificationsManager(new OpenedFromReminder());
        AddReminders();
        world.Play(0.1f);
        EngineLoop.PauseApp(true);
        EngineLoop.PauseApp(false);
        world.Play(0.1f);
        Assert.Equal(["hours_24"], clicks);
    }

    [Theory]
    [InlineData("""{"key":"hours_24","id":3}""", "3/hours_24")]
    [InlineData("""{"key":"hours_24"}""", "0/hours_24")]
    [InlineData("""{"id":3}""", null)]
    [InlineData("""{"key":5}""", null)]
    [InlineData("[1]", null)]
    [InlineData("hours_24", null)]
    [InlineData("", null)]
    public void DescriptorsAreReadFromWhateverOpenedTheProgram(string data, string? expected)
    {
        var descriptor = NotificationDescriptor.FromJsonString(data);
        Assert.Equal(expected, descriptor?.ToString());
        if (descriptor is { id: > 0 }) Assert.Equal(data, descriptor.ToJsonString(includeId: true));
    }

    private static void AddReminders() => new SceneObject("reminders").Add<VelmoraNotificationsView>(view => view.notifications =
    [
        new StringaTradotta("a day") { name = "Notification_24" },
        new StringaTradotta("misnamed") { name = "Reminder_24" },
        new StringaTradotta("three days") { name = "Notification_072" },
    ]);

    private sealed class OpenedFromReminder : ILocalNotificationsService
    {
        public bool permissionGranted => false;

        public void AskForPermission()
        {
        }

        public void CreateNotification(NotificationDescriptor notificationDescriptor, string title, string text, int delaySeconds)
        {
        }

        public NotificationDescriptor GetNotificationDescriptorOnEnterGame() => new("hours_24", 3);

        public void ClearAllNotifications()
        {
        }

        public void CancelAllNotifications()
        {
        }
    }
}
