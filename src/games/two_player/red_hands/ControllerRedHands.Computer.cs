namespace Corvane.Lumira.RedHands;

/// <summary>The computer's hand. A difficulty's interval holds its chance to dodge, and a fifth of the seconds that a slap takes.</summary>
public sealed partial class ControllerRedHands
{
    private const float SlapSecondsShare = 5;

    /// <summary>When it pulls away, as a part of the slap.</summary>
    private const float DodgeMoment = 0.25f;

    private float _dodgeSuccessPercentage = 50;
    private float _randomDodgeTime;
    private bool _cpuHasDodgeCharged;

    /// <summary>Seconds before each of its slaps.</summary>
    public Vector2 _attackAttemptDelay { get; set; }

    /// <summary>Seconds after which it flinches, by difficulty.</summary>
    public Vector2[] _randomDodgeTimeRange { get; set; } = [];

    private void SetPaceOfComputer()
    {
        _hitAnimationLength = SlapSecondsShare * PrendiIntervalloDifficolta().Y;
        _dodgeAnimationLength = _hitAnimationLength / 2;
    }

    private void DodgeByChance()
    {
        if (_dodgeSuccessPercentage <= Randomness.Range(0, 101) || _isDodging) return;
        TarselTween.DelayedCall(Owner, () => GameAction(Side.Blue), DodgeMoment * _hitAnimationLength);
    }

    private void HitCpu() => TarselTween.DelayedCall(Owner, Attack, Randomness.Range(_attackAttemptDelay));

    /// <summary>Tries again later when it may not slap yet.</summary>
    private void Attack()
    {
        if (vinto || GiacatoreTurn.IsRosso()) return;
        var last = _lastTimeHit;
        GameAction(Side.Blue);
        if (_lastTimeHit == last) HitCpu();
    }

    private void SetRandomDodgeTimer()
    {
        var range = _randomDodgeTimeRange[impostazioneDifficolta.Pick(0, 1, 2)];
        _randomDodgeTime = Clock.Now + Randomness.Range(range);
        _cpuHasDodgeCharged = true;
    }

    /// <summary>Never at the beginning, and never for the winning point.</summary>
    private void FlinchWhenDue()
    {
        if (!_cpuHasDodgeCharged || Clock.Now <= _randomDodgeTime || _isHitStarted || _turnChanging) return;
        if (GiacatoreTurn.IsBlu() || punteggioRosso < 1 || punteggioRosso >= _finishScore - 1) return;
        _cpuHasDodgeCharged = false;
        GameAction(Side.Blue);
    }
}
