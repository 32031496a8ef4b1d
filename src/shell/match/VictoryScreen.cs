namespace Corvane.Lumira.Screens;

/// <summary>
/// Says who won. The match controller shows it for a moment and closes it by itself; whoever wants the buttons gives
/// them their events.
/// </summary>
public sealed class VictoryScreen : Component
{
    private const float SecondsBetweenClicks = 1;

    private Action? _onContinuePlayingEvent;
    private Action? _onStopPlayingEvent;
    private bool _triggeredButtonAction;
    private string _nextLevelText = "";

    public SceneObject _victoryScreenRed { get; set; } = null!;
    public SceneObject _victoryScreenBlue { get; set; } = null!;
    public SceneObject _victoryScreenSingleplayer { get; set; } = null!;
    public VictoryScreenOnline _victoryScreenOnline { get; set; } = null!;
    public SceneObject _tieScreen { get; set; } = null!;
    public Button _buttonHome { get; set; } = null!;
    public Button _buttonPlayAgain { get; set; } = null!;
    public Button _buttonPlayNextLevel { get; set; } = null!;
    public Label _buttonPlayNextLevelText { get; set; } = null!;

    protected override void OnFirstFrame() => _nextLevelText = _buttonPlayNextLevelText.Text;

    /// <summary>Without a side it was a tie.</summary>
    public void Activate(Giocatore? giocatore)
    {
        _victoryScreenRed.Active = giocatore == Giocatore.ROSSO;
        _victoryScreenBlue.Active = giocatore == Giocatore.BLU;
        if (giocatore is null) _tieScreen.Active = true;
    }

    public void ActivateForOnlineMode(Giocatore? giocatore)
    {
        _victoryScreenOnline.Owner.Active = true;
        _victoryScreenOnline.ConfigureForPlayer(giocatore);
    }

    public void ActivateForSingleMode() => _victoryScreenSingleplayer.Active = true;

    public void Deactivate()
    {
        _tieScreen.Active = false;
        _victoryScreenRed.Active = false;
        _victoryScreenBlue.Active = false;
        _victoryScreenOnline.Owner.Active = false;
        _victoryScreenSingleplayer.Active = false;
        _buttonHome.Owner.Active = false;
        _buttonPlayAgain.Owner.Active = false;
        _buttonPlayNextLevel.Owner.Active = false;
        if (_nextLevelText != "") _buttonPlayNextLevelText.Text = _nextLevelText;
        _onContinuePlayingEvent = _onStopPlayingEvent = null;
    }

    public void ContinuePlayingEvent(Action action) => _onContinuePlayingEvent = action;

    public void StopPlayingEvent(Action action) => _onStopPlayingEvent = action;

    public void ConfigurePlayNextLevelButton(string gameID)
    {
        var level = GameUser.FindOrInitialize(gameID).levelNumber;
        _buttonPlayNextLevelText.Text = level > 0 ? Texts.NextLevelNumber.Fill(level) : _nextLevelText;
    }

    public void OnPlayAgainClicked() => Trigger(_onContinuePlayingEvent);

    public void OnPlayLevelClicked() => Trigger(_onContinuePlayingEvent);

    public void OnReturnToMainMenuClicked() => Trigger(_onStopPlayingEvent);

    private void Trigger(Action? action)
    {
        if (_triggeredButtonAction) return;
        _triggeredButtonAction = true;
        action?.Invoke();
        ThreadUtil.CallLater(SecondsBetweenClicks, () => _triggeredButtonAction = false);
    }
}
