using System.Collections;

namespace Corvane.Lumira.RedHands;

/// <summary>
/// One side slaps, the other pulls its hand away. A slap that lands scores, and so does a defender who flinches at
/// nothing; after a miss the sides change roles.
/// </summary>
public sealed partial class ControllerRedHands : ControllerLivello
{
    /// <summary>Slaps follow each other after this part of their length.</summary>
    private const float AttackLock = 1.1f;

    private const float KnockedBackTime = 0.1f;

    private float _lastTimeHit;
    private float _lastTimeDodge;
    private float reviewActionTime;
    private Tween? _dodgeTween;
    private bool _initalized;
    private bool _isHitStarted;
    private bool _isDodging;
    private bool _turnChanging;
    private bool _actionStarted;
    private bool _wrongDodge;
    private bool _hit;
    private bool _miss;

    /// <summary>Who slaps.</summary>
    public Giocatore GiacatoreTurn { get; private set; }

    public Giocatore GiacatoreCounterTurn => GiacatoreTurn.Inverso();

    private Side _turn => GiacatoreTurn.Side;

    private Side _counterTurn => _turn.Other;

    /// <summary>Seconds of a whole slap, out and back.</summary>
    public float _hitAnimationLength { get; set; }

    public float _dodgeAnimationLength { get; set; }

    /// <summary>Must be longer than a dodge, or a defender who never stops is never judged.</summary>
    public float _disableInputAfterDodgeForSeconds { get; set; }

    /// <summary>Between a miss and the change of roles.</summary>
    public float _waitForSecondsAfterSuccessfulDodge { get; set; }

    public float _inputEnableDelayAfterChangeTurn { get; set; }

    /// <summary>How far from its place a hand must be to escape.</summary>
    public float _xDistanceRequiredForDodging { get; set; }

    public int _finishScore { get => punteggioPerVincere; set => punteggioPerVincere = value; }

    /// <summary>Where a hand rests.</summary>
    public PerSide<Vector3> _handPoses { get; set; } = null!;

    /// <summary>Where a hand is safe.</summary>
    public PerSide<Vector3> _handOutsideScreenPoses { get; set; } = null!;

    public PerSide<SceneObject> _hands { get; set; } = null!;

    /// <summary>Holds the touch areas.</summary>
    public SceneObject _touchCanvas { get; set; } = null!;

    public PerSide<int> _timesGotHit { get; } = new(0, 0);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        foreach (var spot in _handRedSpots) spot.Active = false;
        SetAttacker(ChooseWhoBegins(computerToo: true).Giocatore);
        Tint(_turn, _arrowColorWhenTurn);
        Tint(_counterTurn, _arrowColorWhenDisabled);
    }

    protected override void Inizializza()
    {
        base.Inizializza();
        Init();
    }

    protected override void OnFrame()
    {
        if (!_initalized || vinto) return;
        if (_actionStarted && Clock.Now >= reviewActionTime) ReviewAction();
        FlinchWhenDue();
        UpdateArrows();
    }

    /// <summary>A side touches its area.</summary>
    public void Hit(Side player) => GameAction(player);

    /// <summary>Slaps or dodges, whichever is the side's role.</summary>
    public void GameAction(Side player)
    {
        if (vinto) return;
        if (player == _turn)
        {
            if (Clock.Now <= _lastTimeHit + AttackLock * _hitAnimationLength) return;
            StartHit();
            if (GiacatoreTurn.Side.Other.IsComputer) DodgeByChance();
        }
        else if (Clock.Now > _lastTimeDodge + _disableInputAfterDodgeForSeconds)
        {
            StartDodge(player);
        }
    }

    private void Init()
    {
        ShowAttackView();
        if (Side.Blue.IsComputer)
        {
            _dodgeSuccessPercentage = 100 * PrendiIntervalloDifficolta().X;
            if (GiacatoreTurn.IsBlu()) TarselTween.DelayedCall(Owner, HitCpu, _changeTurnAnimationDuration);
        }

        _initalized = true;
    }

    private void SetAttacker(Giocatore attacker)
    {
        GiacatoreTurn = attacker;
        _isTheArrowUpdated[Side.Red] = _isTheArrowUpdated[Side.Blue] = false;
        _hands[_turn].Get<SortingGroup>()!.SortingOrder = 2;
        _hands[_counterTurn].Get<SortingGroup>()!.SortingOrder = 1;
        cats[_turn].Paw.Attacks = true;
        cats[_counterTurn].Paw.Attacks = false;
        foreach (var eyes in Owner.GetAllInChildren<Eyes>()) eyes.Target = _hands[_turn].Transform;
    }

    private void StartHit()
    {
        _isTheArrowUpdated[_turn] = false;
        if (Side.Blue.IsComputer) SetPaceOfComputer();
        var half = _hitAnimationLength / 2;
        OpenAction(_hitAnimationLength);
        _lastTimeHit = Clock.Now;
        _isHitStarted = true;
        Effects.EndAnnouncement();
        cats[_turn].Slap();

        var attacker = _turn;
        var hand = _hands[attacker];
        TarselTween.Muovi(hand, _handPoses[_counterTurn], half).SetCurvaAnimazione(_handAttackForwardMoveCurve).SetOnComplete(() =>
        {
            CheckHit();
            TarselTween.Muovi(hand, _handPoses[attacker], half).SetCurvaAnimazione(_handAttackReturnMoveCurve).SetOnComplete(() =>
            {
                _isHitStarted = false;
                _isTheArrowUpdated[attacker] = false;
            });
        });
        PulseHand(hand);
        TiltShadow(_handShadows[attacker], GiacatoreTurn.IsRosso() ? -ShadowTilt : ShadowTilt);
    }

    private void StartDodge(Side playerNum)
    {
        OpenAction(_dodgeAnimationLength);
        _lastTimeDodge = Clock.Now;
        _isDodging = true;
        _wrongDodge |= !_isHitStarted;
        cats[playerNum].Dodge();

        var hand = _hands[playerNum];
        var half = _dodgeAnimationLength / 2;
        _dodgeTween = TarselTween.Muovi(hand, _handOutsideScreenPoses[playerNum], half).SetCurvaAnimazione(_handDodgeCurve).SetOnComplete(() =>
            _dodgeTween = TarselTween.Muovi(hand, _handPoses[playerNum], half).SetOnComplete(() => _isDodging = false));
    }

    /// <summary>Whatever begins before the last action is judged belongs to it.</summary>
    private void OpenAction(float length)
    {
        if (!_actionStarted) (_actionStarted, _wrongDodge, _hit, _miss) = (true, false, false, false);
        reviewActionTime = MathF.Max(reviewActionTime, Clock.Now + length);
    }

    /// <summary>The slap arrives. Only where the other hand is now counts.</summary>
    private void CheckHit()
    {
        var hand = _hands[_counterTurn];
        var distance = Vector2.Distance(hand.Transform.Position2D, _handPoses[_counterTurn].ToVector2());
        if (distance >= _xDistanceRequiredForDodging)
        {
            _miss = true;
            _lastTimeHit += _waitForSecondsAfterSuccessfulDodge;
            ShowMiss();
            return;
        }

        if (_isDodging)
        {
            TarselTween.Cancella(_dodgeTween);
            TarselTween.Muovi(hand, _handPoses[_counterTurn], KnockedBackTime);
            _isDodging = false;
        }

        _hit = true;
        _lastTimeDodge = Clock.Now;
        _timesGotHit[_counterTurn]++;
        UpdateRedSpot();
        ShowHit(hand.Transform.Position);
        if (GiacatoreTurn.Side.IsComputer) HitCpu();
    }

    /// <summary>All is still: a miss changes the roles, a slap or a flinch scores.</summary>
    private void ReviewAction()
    {
        _actionStarted = false;
        if (_miss)
        {
            Run(ChangeTurn());
            return;
        }

        if (!_hit && !_wrongDodge) return;
        if (!_hit) cats[_counterTurn].Flinch();
        if (!AddPoints(GiacatoreTurn.Side)) return;
        _touchCanvas.Active = false;
        cats[_turn].Win();
        cats[_counterTurn].Lose();
        EndMatch(1);
    }

    private IEnumerator ChangeTurn()
    {
        _turnChanging = true;
        _touchCanvas.Active = false;
        yield return Wait.Seconds(_waitForSecondsAfterSuccessfulDodge);
        SetAttacker(GiacatoreCounterTurn);
        ShowAttackView();
        if (GiacatoreTurn.Side.IsComputer) HitCpu();
        else if (Side.Blue.IsComputer) SetRandomDodgeTimer();

        yield return Wait.Seconds(_changeTurnAnimationDuration + _inputEnableDelayAfterChangeTurn);
        _touchCanvas.Active = true;
        _turnChanging = false;
        _isTheArrowUpdated[Side.Red] = _isTheArrowUpdated[Side.Blue] = false;
    }
}
