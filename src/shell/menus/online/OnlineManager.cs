using System.Collections;

/// <summary>Watches the connection for the simulated online mode.</summary>
public sealed class OnlineManager : SingletonBaseView<OnlineManager>
{
    private const float _checkInternetIntervalDuringGame = 2;

    private bool _connectionIsActiveDuringGame;

    public event Action<bool>? OnConnectionStatusBeforeGame;

    public event Action<bool>? OnConnectionStatusDuringGame;

    /// <summary>Says whether there is a connection.</summary>
    public void CheckConnectionBeforeGame(Action<bool> connectionStatus) => ApplicationUtil.CheckInternetConnection(connected =>
    {
        Log.Info(connected ? "ONLINE: Matchmaking available" : "OFFLINE: Can't start matchmaking");
        connectionStatus(connected);
        OnConnectionStatusBeforeGame?.Invoke(connected);
    });

    /// <summary>Every match begins as a connected one, so that the first loss is noticed, too.</summary>
    public void StartCheckingConnectionDuringGame()
    {
        EngineLog.Info("Start checking internet connection on game");
        StopSequences();
        _connectionIsActiveDuringGame = true;
        Run(CheckConnectionDuringGameRoutine());
    }

    public void StopCheckingConnectionDuringGame()
    {
        EngineLog.Info("Stop checking internet connection on game");
        StopSequences();
    }

    private IEnumerator CheckConnectionDuringGameRoutine()
    {
        // While the match is being opened, nobody could close it.
        while (Controller.Instance.gameScene is null) yield return null;
        while (true)
        {
            var connected = Services.Web.HasNetwork;
            EngineLog.Info($"Checking internet connection on game {connected}");
            if (connected != _connectionIsActiveDuringGame)
            {
                _connectionIsActiveDuringGame = connected;
                OnConnectionStatusDuringGame?.Invoke(connected);
            }

            yield return Wait.Seconds(_checkInternetIntervalDuringGame);
        }
    }
}
