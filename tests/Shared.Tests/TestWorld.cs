/// <summary>An empty world for one test, with a calendar and services of its own.</summary>
internal sealed class TestWorld
{
    private static readonly List<string> Lines = [];

    static TestWorld() => EngineLog.Written += (message, _, _) => Lines.Add(message);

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
        Lines.Clear();
    }

    public TestCalendar Calendar { get; } = new();

    public TestDesktop Desktop { get; } = new();

    public List<string> LoggedLines => Lines;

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
}
