namespace Corvane.Shared;

/// <summary>Records what the tracking hubs announce. Created once, by type, when tracking starts.</summary>
public interface ITracking
{
    /// <summary>Still wanted when the platform says that the program's sandbox is broken.</summary>
    bool trackIfSandboxBroken { get; }

    /// <summary>Subscribes to the hubs.</summary>
    void Initialize();
}
