namespace Engine;

/// <summary>The engine's log. Everything that is written reaches <see cref="Written"/>, the engine's own errors, too.</summary>
public static class EngineLog
{
    /// <summary>Message, stack trace (empty for information and warnings) and kind.</summary>
    public static event Action<string, string, LogKind>? Written;

    public static void Info(string message) => Write(message, "", LogKind.Info);

    public static void Warning(string message) => Write(message, "", LogKind.Warning);

    public static void Error(string message) => Write(message, Environment.StackTrace, LogKind.Error);

    public static void Exception(Exception exception) =>
        Write($"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "", LogKind.Exception);

    private static void Write(string message, string stackTrace, LogKind kind)
    {
        var line = kind == LogKind.Info ? message : $"{kind}: {message}";
        Print(kind is LogKind.Error or LogKind.Exception ? $"{line}\n{stackTrace}" : line);
        try
        {
            Written?.Invoke(message, stackTrace, kind);
        }
        catch (Exception exception)
        {
            Print($"Who reads the log failed: {exception}");
        }
    }

    private static void Print(string text)
    {
        try
        {
            Console.Error.WriteLine(text);
        }
        catch (IOException)
        {
            // The terminal was closed. The game goes on, to save at least.
        }
    }
}
