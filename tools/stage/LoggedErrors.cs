/// <summary>Counts the errors that are logged until it is disposed of, but for complaints that the machine is slow.</summary>
internal sealed class LoggedErrors : IDisposable
{
    private const string SlowMachine = " took more than ";

    public LoggedErrors() => EngineLog.Written += Count;

    public int Number { get; private set; }

    public void Dispose() => EngineLog.Written -= Count;

    private void Count(string message, string stackTrace, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception && !message.Contains(SlowMachine, StringComparison.Ordinal)) Number++;
    }
}
