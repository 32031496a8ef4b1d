/// <summary>
/// Checks the log's appenders and the helpers that bring work to the main thread. Lines from
/// another thread are held until a frame is played, while those of the main thread arrive at once.
/// Delayed calls advance with the frames of TestWorld.
/// </summary>
public sealed class LogTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void LinesOfOtherThreadsWaitForTheMainOneAndABrokenAppenderStopsNobody()
    {
        var lines = new List<(LogLevel, string)>();
        var exceptions = new List<Exception>();
        // The throwing appender is added first, so the second gets its lines only if the failure
        // is contained.
        Log.AddMessageAppender((_, text) => throw new InvalidOperationException($"\"{text}\" cannot be passed on."));
        Log.AddMessageAppender((level, text) => lines.Add((level, text)));
        Log.AddExceptionAppender(exceptions.Add);

        // The braces must survive, since text without arguments is not to be formatted.
        var worker = new Thread(() => Log.Warning("{0} from afar"));
        worker.Start();
        worker.Join();
        Log.Debug("not written");
        Log.Info(null);
        Log.Info("at once");
        // The debug line, the null and the waiting line of the worker are all absent.
        Assert.Equal([(LogLevel.Info, "at once")], lines);

        world.PlayFrames(1);
        Assert.Equal((LogLevel.Warning, "{0} from afar"), lines[^1]);

        ThreadUtil.RunOnMainThread(() => throw new FormatException("logged"));
        Assert.IsType<FormatException>(Assert.Single(exceptions));
    }

    [Fact]
    public void ACallLaterCountsRealTimeAndCanBeStopped()
    {
        var calls = new List<string>();
        Clock.TimeScale = 0;
        ThreadUtil.CallLater(0.5f, () => calls.Add("later"));
        // The last argument is handed the started call, and stops it right away.
        ThreadUtil.CallLater(0.5f, () => calls.Add("stopped"), ThreadUtil.StopCoroutine);
        world.Play(0.4f);
        Assert.Empty(calls);
        world.Play(0.2f);
        Assert.Equal(["later"], calls);
        Assert.Equal("cannot run null!", Assert.Throws<ArgumentException>(() => ThreadUtil.RunOnMainThread(null)).Message);
    }
}
