/// <summary>Searches a rival for the simulated online mode.</summary>
public sealed class MenuMatchmaking : Component
{
    public void SetActive(bool valore) => throw new NotImplementedException();

    public void StartMatchmaking(Action completedCallback) => throw new NotImplementedException();

    public void FoundOpponent() => throw new NotImplementedException();

    public void StopMatchmaking() => throw new NotImplementedException();
}
