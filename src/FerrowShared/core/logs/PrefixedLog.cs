namespace Corvane.FerrowShared;

/// <summary>Puts a label in front of every line that it logs.</summary>
public readonly struct PrefixedLog(string prefix)
{
    /// <param name="doInitialLog">A first line would only be for debugging, and isn't written.</param>
    public PrefixedLog(string prefix, bool doInitialLog) : this(prefix)
    {
    }

    /// <inheritdoc cref="PrefixedLog(string, bool)"/>
    public PrefixedLog(string prefix, string initialLog) : this(prefix)
    {
    }

    /// <inheritdoc cref="PrefixedLog(string, bool)"/>
    public PrefixedLog(string prefix, Func<string> getInitialLog) : this(prefix)
    {
    }

    public void Info(string message) => Log.Info($"{prefix} - {message}");

    public void Warning(string message) => Log.Warning($"{prefix} - {message}");

    public void Error(string message) => Log.Error($"{prefix} - {message}");
}
