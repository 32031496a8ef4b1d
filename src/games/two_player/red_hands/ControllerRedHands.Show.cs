namespace Corvane.Lumira.RedHands;

/// <content>What a slap looks and sounds like, and whose turn it is.</content>
public sealed partial class ControllerRedHands
{
    private const float TintTime = 0.2f;
    private const float ShadowTilt = 30;

    private readonly PerSide<bool> _isTheArrowUpdated = new(false, false);

    public AudioClip _hitAudio { get; set; } = null!;

    public AudioClip _dodgeAudio { get; set; } = null!;

    public float _redSpotsStartSize { get; set; }

    public float _redSpotsMaxSize { get; set; }

    public float _hitEffectSize { get; set; }

    /// <summary>Less than the points that win.</summary>
    public int _redSpotShowAfterHowManyHits { get; set; }

    public Color _arrowColorWhenDisabled { get; set; }

    public Color _arrowColorWhenTurn { get; set; }

    public Color _arrowColorWhenTurnAndEnabled { get; set; }

    /// <summary>Where the camera stands when blue slaps; for red it is as far below the middle.</summary>
    public Vector2 _attackerPosOffset { get; set; }

    public float _changeTurnAnimationDuration { get; set; } = 0.1f;

    /// <summary>How much larger a hand is in the air.</summary>
    public float _scaleSize { get; set; }

    public Curve _handAttackForwardMoveCurve { get; set; } = null!;

    public Curve _handAttackReturnMoveCurve { get; set; } = null!;

    public Curve _handAttackScaleForwardScaleUpCurve { get; set; } = null!;

    public Curve _handAttackScaleForwardScaleDownCurve { get; set; } = null!;

    public Curve _handAttackScaleReturnScaleUpCurve { get; set; } = null!;

    public Curve _handAttackScaleReturnScaleDownCurve { get; set; } = null!;

    public Curve _shadowRotationForwardCurve { get; set; } = null!;

    public Curve _shadowRotationReturnCurve { get; set; } = null!;

    public Curve _handDodgeCurve { get; set; } = null!;

    public PerSide<SceneObject> _handShadows { get; set; } = null!;

    public PerSide<SceneObject> _handRedSpots { get; set; } = null!;

    public PerSide<Cat> cats { get; set; } = null!;

    public PerSide<SpriteRenderer> _turnIndicators { get; set; } = null!;

    public Camera _gameCamera { get; set; } = null!;

    public Template _hitPrefab { get; set; } = null!;

    public Table table { get; set; } = null!;

    private void ShowAttackView()
    {
        var y = GiacatoreTurn.IsBlu() ? _attackerPosOffset.Y : -_attackerPosOffset.Y;
        var place = new Vector3(_attackerPosOffset.X, y, _gameCamera.Transform.Position.Z);
        TarselTween.Muovi(_gameCamera.Owner, place, _changeTurnAnimationDuration);
    }

    /// <summary>Up and down on the way out, and again on the way back.</summary>
    private void PulseHand(SceneObject hand)
    {
        var quarter = _hitAnimationLength / 4;
        TarselTween.Scala(hand, _scaleSize, quarter).SetCurvaAnimazione(_handAttackScaleForwardScaleUpCurve);
        TarselTween.Scala(hand, 1, quarter).SetDelay(quarter).SetCurvaAnimazione(_handAttackScaleForwardScaleDownCurve);
        TarselTween.Scala(hand, _scaleSize, quarter).SetDelay(2 * quarter).SetCurvaAnimazione(_handAttackScaleReturnScaleUpCurve);
        TarselTween.Scala(hand, 1, quarter).SetDelay(3 * quarter).SetCurvaAnimazione(_handAttackScaleReturnScaleDownCurve);
    }

    private void TiltShadow(SceneObject shadow, float angle)
    {
        var half = _hitAnimationLength / 2;
        TarselTween.RuotaZ(shadow, angle, half).SetCurvaAnimazione(_shadowRotationForwardCurve);
        TarselTween.RuotaZ(shadow, angle, half).SetDelay(half).SetCurvaAnimazione(_shadowRotationReturnCurve)
            .SetOnComplete(() => shadow.Transform.LocalAngle = 0);
    }

    private void ShowMiss()
    {
        _dodgeAudio.Play(randomPitch: 0.04f);
        cats[_turn].Miss();
        cats[_counterTurn].Mock();
        table.Jump(0.5f);
        Effects.Dust(_handPoses[_counterTurn], Palette.Floors.Butter.Lip, 1.6f, order: 3);
    }

    private void ShowHit(Vector3 place)
    {
        _hitAudio.Play(randomPitch: 0.04f);
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, place, Color.Black, _hitEffectSize * 0.1f, 100);
        var stars = _hitPrefab.Instantiate(place);
        TarselTween.DelayedCall(stars, stars.Destroy, 1);
        _gameCamera.Push(0.7f * Vector2.UnitX);
        table.Jump(1);
        cats[_turn].Gloat();
        cats[_counterTurn].Suffer(_timesGotHit[_counterTurn]);
    }

    private void UpdateRedSpot()
    {
        if (_timesGotHit[_counterTurn] < _redSpotShowAfterHowManyHits) return;
        var spot = _handRedSpots[_counterTurn];
        spot.Active = true;
        var growth = (_redSpotsMaxSize - _redSpotsStartSize) / (_finishScore - _redSpotShowAfterHowManyHits);
        spot.Transform.LocalScale += new Vector3(growth, growth, 0);
    }

    private void UpdateArrows()
    {
        if (!_isTheArrowUpdated[_turn])
        {
            _isTheArrowUpdated[_turn] = true;
            Tint(_turn, Clock.Now > _lastTimeHit && !_turnChanging ? _arrowColorWhenTurnAndEnabled : _arrowColorWhenTurn);
        }

        if (_isTheArrowUpdated[_counterTurn]) return;
        _isTheArrowUpdated[_counterTurn] = true;
        Tint(_counterTurn, _arrowColorWhenDisabled);
    }

    private void Tint(Side side, Color color) => TarselTween.Colore(_turnIndicators[side], color, TintTime).SetCancellaTweenSimili();
}
