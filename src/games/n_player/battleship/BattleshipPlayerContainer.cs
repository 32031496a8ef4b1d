namespace Corvane.NPlayers.Battleship;

/// <summary>
/// What one side needs to hide its toys: places where they wait, buttons, and the time that is left. The other side sleeps
/// beside it. It lies where the other bath will be.
/// </summary>
public sealed class BattleshipPlayerContainer : Component
{
    private Action? _1stMessageCallback;

    public Transform[] ShipSlots { get; set; } = [];

    public Figure Sleeper { get; set; } = null!;

    public TextRenderer _timerText { get; set; } = null!;

    /// <summary>The ring around the seconds that are left.</summary>
    public Gauge TimeLeft { get; set; } = null!;

    /// <summary>Asks the other side to close its eyes.</summary>
    public SceneObject _1stPlayerMessage { get; set; } = null!;

    /// <summary>Says that the computer hides its toys.</summary>
    public SceneObject _botMessage { get; set; } = null!;

    public Bottone _1stPlayerMessageSkipButton { get; set; } = null!;

    /// <summary>All that helps a person to hide toys.</summary>
    public SceneObject Controls { get; set; } = null!;

    public Bottone _okButton { get; set; } = null!;

    public Bottone _randomButton { get; set; } = null!;

    public Bottone _clearButton { get; set; } = null!;

    /// <summary>The buttons that can be pressed now.</summary>
    public IEnumerable<SceneObject> Buttons =>
        new[] { _1stPlayerMessageSkipButton, _okButton, _randomButton, _clearButton }.Select(button => button.Owner).Where(button => button.ActiveInHierarchy);

    /// <summary>It stays until somebody presses its button.</summary>
    public void Show1stPlayerMessage(Action callback)
    {
        _1stMessageCallback = callback;
        _1stPlayerMessage.Active = true;
    }

    public void SkipButtonClicked1()
    {
        _1stPlayerMessage.Active = false;
        _1stMessageCallback?.Invoke();
    }

    public void SetOkButtonEnabled(bool enabled)
    {
        if (enabled && !_okButton.Owner.Active) TarselTween.Punch(_okButton.Owner, 1.15f);
        _okButton.Owner.Active = enabled;
    }

    public void StartTimer(float time, Action completed)
    {
        TimeLeft.Owner.Active = true;
        TimeLeft.RunOut(time, completed);
        TarselTween.Valore(_timerText.Owner, time, 0, time).SetOnUpdate((float left) => _timerText.Text = $"{left:00}s");
    }

    public void StopTimer() => TimeLeft.Stop();
}
