/// <summary>
/// Writes to the engine's log and to the registered appenders, always on the main thread. It never throws.
/// </summary>
public static class Log
{
    private const LogLevel Lowest = LogLevel.Info;

    private static readonly List<Action<LogLevel, string>> MessageAppenders = [];
    private static readonly List<Action<Exception>> ExceptionAppenders = [];

    /// <summary>A line from here is going to the engine's log. Its listeners can skip it, as appenders get it from here.</summary>
    [field: ThreadStatic]
    public static bool IsWriting { get; private set; }

    public static void AddMessageAppender(Action<LogLevel, string> appender) => MessageAppenders.Add(appender);

    public static void RemoveMessageAppender(Action<LogLevel, string> appender) => MessageAppenders.Remove(appender);

    public static void AddExceptionAppender(Action<Exception> appender) => ExceptionAppenders.Add(appender);

    public static void RemoveExceptionAppender(Action<Exception> appender) => ExceptionAppenders.Remove(appender);

    public static void Debug(string? message) => Write(LogLevel.Debug, message);

    public static void Info(string? message) => Write(LogLevel.Info, message);

    public static void Warning(string? message) => Write(LogLevel.Warning, message);

    public static void Error(string? message) => Write(LogLevel.Error, message);

    public static void Exception(Exception? exception)
    {
        if (exception is null) return;
        ThreadUtil.RunOnMainThread(() =>
        {
            Try(() => EngineLog.Exception(exception));
            foreach (var appender in ExceptionAppenders) Try(() => appender(exception));
        });
    }

    private static void Write(LogLevel level, string? message)
    {
        if (level < Lowest || message is null) return;
        ThreadUtil.RunOnMainThread(() =>
        {
            Try(() => WriteToEngine(level, message));
            foreach (var appender in MessageAppenders) Try(() => appender(level, message));
        });
    }

    private static void WriteToEngine(LogLevel level, string message)
    {
        switch (level)
        {
            case LogLevel.Error:
                EngineLog.Error(message);
                break;
            case LogLevel.Warning:
                EngineLog.Warning(message);
                break;
            default:
                EngineLog.Info(message);
                break;
        }
    }

    private static void Try(Action write)
    {
        try
        {
            IsWriting = true;
            write();
        }
        catch (Exception exception)
        {
            TryToReport(exception);
        }
        finally
        {
            IsWriting = false;
        }
    }

    private static void TryToReport(Exception exception)
    {
        try
        {
            EngineLog.Exception(exception);
        }
        catch
        {
            // The engine's log itself fails: there is no one left to tell.
        }
    }
}
