/// <summary>Counts the errors that are logged until it is disposed of.</summary>
internal sealed class LoggedErrors : IDisposable
{
    public LoggedErrors() => EngineLog.Written += Count;

    public int Number { get; private set; }

    public void Dispose() => EngineLog.Written -= Count;

    private void Count(string message, string stackTrace, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception) Number++;
    }
}
