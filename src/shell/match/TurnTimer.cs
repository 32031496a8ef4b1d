using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira;

/// <summary>A bar that shrinks during a timed turn, and ticks faster and faster in its last seconds.</summary>
public sealed class TurnTimer : Component
{
    private Action? _onStartWarning;
    private Sequence? _turnTimerRoutine;
    private Color _turnTimerColor;
    private Color _turnTimerColorGradient;
    private float _turnTimer;
    private float _turnDuration;
    private bool _startedWarning;
    private int _tickCount;

    public SceneObject _turnTimerPlayer1 { get; set; } = null!;
    public SceneObject _turnTimerPlayer2 { get; set; } = null!;
    public Image _turnTimerImage { get; set; } = null!;
    public AudioSource _turnTimerTick { get; set; } = null!;
    public Color _turnTimerColorRed { get; set; } = Palette.Red.Base;
    public Color _turnTimerColorRedGradient { get; set; } = Palette.Red.Glint;
    public Color _turnTimerColorBlue { get; set; } = Palette.Blue.Base;
    public Color _turnTimerColorBlueGradient { get; set; } = Palette.Blue.Glint;
    public Color _turnTimerColorDefault { get; set; } = Palette.Sun.Base;
    public float _timeRemainingToStartWarning { get; set; } = 5;
    public float _tickRateAtWarningStart { get; set; } = 0.5f;
    public float _tickRateAtWarningFinished { get; set; } = 0.15f;

    public void StartTurnTimer(Player player, float turnDuration, Action? onCompleted, Action? onStartWarning)
    {
        _turnTimerRoutine?.Stop();
        _turnTimer = 0;
        _turnDuration = turnDuration;
        _onStartWarning = onStartWarning;
        var isRed = player == Player.RED;
        _turnTimerPlayer1.Active = isRed;
        _turnTimerPlayer2.Active = player == Player.BLUE;
        _turnTimerColor = isRed ? _turnTimerColorRed : _turnTimerColorBlue;
        _turnTimerColorGradient = isRed ? _turnTimerColorRedGradient : _turnTimerColorBlueGradient;
        _turnTimerImage.Color = _turnTimerColor;
        _turnTimerImage.FillOrigin = isRed ? 0 : 1;
        _turnTimerRoutine = Run(CountDown(onCompleted));
    }

    /// <summary>Ends the turn's time without its callback.</summary>
    public void StopTurnTimer()
    {
        _turnTimerRoutine?.Stop();
        _turnTimerRoutine = null;
        StopWarning();
    }

    /// <summary>Full and neutral, before the first turn.</summary>
    public void PrepareTurnTimer()
    {
        _turnTimerPlayer1.Active = _turnTimerPlayer2.Active = true;
        _turnTimerImage.Color = _turnTimerColorDefault;
        _turnTimerImage.FillAmount = 1;
    }

    private IEnumerator CountDown(Action? onCompleted)
    {
        while (_turnTimer < _turnDuration)
        {
            _turnTimer += Clock.Delta;
            _turnTimerImage.FillAmount = 1 - _turnTimer / _turnDuration;
            if (!_startedWarning && _turnDuration <= _turnTimer + _timeRemainingToStartWarning) StartWarning();
            yield return null;
        }

        StopWarning();
        onCompleted?.Invoke();
    }

    private void StartWarning()
    {
        _startedWarning = true;
        _onStartWarning?.Invoke();
        Tick();
    }

    private void Tick()
    {
        var remaining = _turnDuration - _turnTimer;
        var progress = _timeRemainingToStartWarning > 0 ? Math.Clamp(1 - remaining / _timeRemainingToStartWarning, 0, 1) : 0;
        var seconds = _tickRateAtWarningStart + progress * (_tickRateAtWarningFinished - _tickRateAtWarningStart);
        var target = _tickCount % 2 == 0 ? _turnTimerColorGradient : _turnTimerColor;
        TarselTween.Colore(_turnTimerImage, target, seconds).SetOnComplete(Tick);
        _tickCount++;
        _turnTimerTick.Play();
    }

    private void StopWarning()
    {
        if (!_startedWarning) return;
        _startedWarning = false;
        _tickCount = 0;
        _turnTimerTick.Stop();
        TarselTween.Cancella(_turnTimerImage.Owner);
    }
}
