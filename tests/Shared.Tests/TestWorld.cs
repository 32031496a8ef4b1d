/// <summary>An empty world for one test, with a calendar and services of its own.</summary>
internal sealed class TestWorld : IDisposable
{
    public TestWorld()
    {
        EngineLoop.Reset();
        WallClock.Source = Calendar;
        Services.Desktop = Desktop;
        Container.instance = new Container();
        Container.instance.RegisterSingleton<User, LumiraUser>();
        Container.instance.RegisterSingleton<RateApp, LumiraRateApp>();
        Container.instance.RegisterSingleton<RemoteConfigBase, RemoteConfigModel>();
        Container.instance.RegisterSingleton<RemoteConfigModel, RemoteConfigModel>();
        EngineLog.Written += Note;
    }

    public TestCalendar Calendar { get; } = new();

    public TestDesktop Desktop { get; } = new();

    public List<string> LoggedLines { get; } = [];

    /// <summary>What was written is read from the disk again.</summary>
    public void Restart() => UserData.Reload();

    /// <summary>The calendar goes on with the frames.</summary>
    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds * Clock.FramesPerSecond); frames > 0; frames--)
        {
            Calendar.Pass(TimeSpan.FromSeconds(Clock.FrameLength));
            EngineLoop.PlayFrame();
        }
    }

    public void Dispose()
    {
        EngineLog.Written -= Note;
        EngineLoop.Reset();
        WallClock.Source = TimeProvider.System;
        Services.Desktop = new NoDesktop();
    }

    private void Note(string message, string stackTrace, LogKind kind) => LoggedLines.Add(message);
}
