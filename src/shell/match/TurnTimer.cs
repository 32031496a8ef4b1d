using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira;

/// <summary>Lets a side's lamps go out with the time of its turn. The last ones blink, and it ticks faster and faster.</summary>
public sealed class TurnTimer : Component
{
    private Action? _onStartWarning;
    private Sequence? _turnTimerRoutine;
    private TurnLamps? lamps;
    private float _turnTimer;
    private float _turnDuration;
    private bool _startedWarning;

    public TurnLamps _turnTimerPlayer1 { get; set; } = null!;
    public TurnLamps _turnTimerPlayer2 { get; set; } = null!;
    public AudioSource _turnTimerTick { get; set; } = null!;
    public float _timeRemainingToStartWarning { get; set; } = 5;
    public float _tickRateAtWarningStart { get; set; } = 0.5f;
    public float _tickRateAtWarningFinished { get; set; } = 0.15f;

    public void StartTurnTimer(Player player, float turnDuration, Action? onCompleted, Action? onStartWarning)
    {
        _turnTimerRoutine?.Stop();
        PrepareTurnTimer();
        _turnTimer = 0;
        _turnDuration = turnDuration;
        _onStartWarning = onStartWarning;
        lamps = player == Player.RED ? _turnTimerPlayer1 : _turnTimerPlayer2;
        _turnTimerRoutine = Run(CountDown(onCompleted));
    }

    /// <summary>Ends the turn's time without its callback.</summary>
    public void StopTurnTimer()
    {
        _turnTimerRoutine?.Stop();
        _turnTimerRoutine = null;
        StopWarning();
    }

    /// <summary>All lamps shine.</summary>
    public void PrepareTurnTimer() => _turnTimerPlayer1.TimeLeft = _turnTimerPlayer2.TimeLeft = 1;

    private IEnumerator CountDown(Action? onCompleted)
    {
        while (_turnTimer < _turnDuration)
        {
            _turnTimer += Clock.Delta;
            lamps!.TimeLeft = Math.Clamp(1 - _turnTimer / _turnDuration, 0, 1);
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
        lamps!.Blinks = !lamps.Blinks;
        TarselTween.DelayedCall(Owner, Tick, seconds);
        _turnTimerTick.Play();
    }

    private void StopWarning()
    {
        if (!_startedWarning) return;
        _startedWarning = false;
        lamps!.Blinks = false;
        _turnTimerTick.Stop();
        TarselTween.Cancella(Owner);
    }
}
