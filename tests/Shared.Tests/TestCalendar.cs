/// <summary>A date and time that tests set, in a zone two hours ahead of UTC.</summary>
internal sealed class TestCalendar : TimeProvider
{
    private readonly List<Timer> timers = [];

    public DateTime Utc { get; set; } = new(2024, 5, 10, 12, 0, 0, DateTimeKind.Utc);

    public override TimeZoneInfo LocalTimeZone { get; } =
        TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(2), "test", "test");

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => new(Utc);

    public override long GetTimestamp() => Utc.Ticks;

    public void Pass(TimeSpan time)
    {
        Utc += time;
        foreach (var timer in timers.Where(timer => timer.Due <= Utc).ToList()) timer.Fire();
    }

    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period)
    {
        var timer = new Timer(timers, Utc + dueTime, () => callback(state));
        timers.Add(timer);
        return timer;
    }

    private sealed class Timer(List<Timer> timers, DateTime due, Action callback) : ITimer
    {
        public DateTime Due => due;

        public void Fire()
        {
            Dispose();
            callback();
        }

        public bool Change(TimeSpan dueTime, TimeSpan period) => throw new NotSupportedException();

        public void Dispose() => timers.Remove(this);

        public ValueTask DisposeAsync()
        {
            Dispose();
            return ValueTask.CompletedTask;
        }
    }
}
