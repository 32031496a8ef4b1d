/// <summary>Watches the connection for the simulated online mode.</summary>
public sealed class OnlineManager : SingletonBaseView<OnlineManager>
{
    public void StopCheckingConnectionDuringGame() => throw new NotImplementedException();
}
