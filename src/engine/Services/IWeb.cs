namespace Engine;

/// <summary>Asks web servers.</summary>
public interface IWeb
{
    /// <summary>The machine is on a network; a server may still not be reached.</summary>
    bool HasNetwork { get; }

    /// <summary>The answer comes exactly once, on the main thread, whatever happens.</summary>
    void Ask(WebQuestion question, Action<WebAnswer> answered);
}
