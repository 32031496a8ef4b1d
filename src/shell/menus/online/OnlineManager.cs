/// <summary>Watches the connection for the simulated online mode.</summary>
public sealed class OnlineManager : SingletonBaseView<OnlineManager>
{
    public void CheckConnectionBeforeGame(Action<bool> connectionStatus) => throw new NotImplementedException();

    public void StartCheckingConnectionDuringGame() => throw new NotImplementedException();

    public void StopCheckingConnectionDuringGame() => throw new NotImplementedException();
}
