namespace Corvane.Shared;

/// <summary>Watches whether the program still responds. The desktop does that itself, so there is nothing to start.</summary>
public sealed class ANRWatcher
{
    public static ANRWatcher instance { get; } = new();

    public void Initialize() => Log.Info("ANRWatcher: left to the system");
}
