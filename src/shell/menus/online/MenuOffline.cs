using System.Collections;

/// <summary>
/// Tells that there is no connection: before a match, where one can try again, or in the middle of one, which then stands
/// still until it is closed.
/// </summary>
public sealed class MenuOffline : MenuInterfaccia
{
    private const float SecondsBeforeFreeze = 0.5f;

    public SceneObject _cannotConnectText { get; set; } = null!;
    public SceneObject _lostConnectionText { get; set; } = null!;
    public SceneObject _backButton { get; set; } = null!;
    public SceneObject _connectButton { get; set; } = null!;
    public SceneObject _closeGameButton { get; set; } = null!;

    /// <summary>Closes the running match.</summary>
    public Action? onCloseGameAction { get; set; }

    /// <summary>The answer may come when its search was given up long ago, and a match runs.</summary>
    public void ConnectionStatusBeforeGame(bool connected)
    {
        if (connected || !Controller.Instance.IsMenuView()) return;
        SetForm(inGame: false);
        Entra();
    }

    public void ConnectionStatusDuringGame(bool connected)
    {
        if (connected) return;
        SetForm(inGame: true);
        Entra();
        Run(PauseGame());
    }

    /// <summary>Does what the only way out does.</summary>
    public override void Chiudi()
    {
        if (_closeGameButton.Active) CloseMenuDuringGame();
        else CloseMenuBeforeGame();
    }

    public void CloseMenuBeforeGame() => Esci();

    public void CloseMenuDuringGame()
    {
        Withdraw();
        onCloseGameAction?.Invoke();
    }

    /// <summary>The match needs no connection any more.</summary>
    internal void Withdraw()
    {
        if (!Owner.Active) return;
        StopSequences();
        Clock.StandsStill = false;
        Esci();
    }

    private void SetForm(bool inGame)
    {
        _lostConnectionText.Active = _closeGameButton.Active = inGame;
        _cannotConnectText.Active = _backButton.Active = _connectButton.Active = !inGame;
    }

    private IEnumerator PauseGame()
    {
        yield return Wait.Seconds(SecondsBeforeFreeze);
        Clock.StandsStill = true;
    }
}
