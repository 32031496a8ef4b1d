using System.Collections;

/// <summary>Raises an event a moment after the main scene is up, for what ads have to prepare there.</summary>
public sealed class AdManager : Singleton<AdManager>
{
    public Action? eventoPreInizializzazione { get; set; }

    /// <summary>Seconds of game time.</summary>
    public float delayInizializzazione { get; set; } = 0.1f;

    public IEnumerator InitializeCo()
    {
        yield return Wait.Seconds(delayInizializzazione);
        eventoPreInizializzazione?.Invoke();
    }

    public void OnEngineAdsDidError(string message) => EngineLog.Warning($"ENGINE ADS: {message}");
}
