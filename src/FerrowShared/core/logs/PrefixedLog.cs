namespace Corvane.FerrowShared;

/// <summary>Puts a label in front of every line that it logs.</summary>
public readonly struct PrefixedLog(string prefix)
{
    public void Info(string message) => Log.Info($"{prefix} - {message}");

    public void Warning(string message) => Log.Warning($"{prefix} - {message}");

    public void Error(string message) => Log.Error($"{prefix} - {message}");
}
