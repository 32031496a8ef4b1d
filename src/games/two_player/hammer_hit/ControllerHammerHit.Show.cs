namespace Corvane.Lumira.HammerHit;

/// <content>What a strike looks and sounds like.</content>
public sealed partial class ControllerHammerHit
{
    private const float PitchVariation = 0.08f;
    private const float PadSquash = 0.7f;
    private const float ZoomOutTime = 0.5f;

    /// <summary>Bends the hammer's way from one striker to the other.</summary>
    private const float TossHeight = 3;

    /// <summary>Pitch of the sound on the hammer's way back.</summary>
    private const float TockPitch = 0.6f;
    private const float TickVolume = 0.7f;

    private float lastLean;

    /// <summary>Size of the camera, unless a strong strike is seen from near.</summary>
    public float defaultCameraSize { get; set; }

    public float changeTurnAnimationLength { get; set; }

    public Curve changeTurnAnimaitionCurve { get; set; } = CurvaAnimazione.Smooth();

    public float scoreIndicatorAnimationLengthNoSlow { get; set; }

    public Curve scoreIndicatorAnimationCurve { get; set; } = CurvaAnimazione.Logaritmica();

    /// <summary>For strikes of 80 and more.</summary>
    public float scoreIndicatorAnimationLengthSlow { get; set; }

    public Curve scoreIndicatorSlowMotionCurve { get; set; } = CurvaAnimazione.Logaritmica();

    public Curve cameraZoomInAnimationCurve { get; set; } = CurvaAnimazione.Smooth();

    public float hammerAnimationLength { get; set; }

    public Curve hammerAnimationCurve { get; set; } = CurvaAnimazione.Esponenziale();

    /// <summary>Seconds for which the triumph of a full strike is seen.</summary>
    public float timeForHundredHitEffect { get; set; }

    public AudioClip tickSound { get; set; } = null!;

    public AudioClip spitSound { get; set; } = null!;

    public AudioClip hammerHitSound { get; set; } = null!;

    public AudioClip pillMovementSoundNoSlow { get; set; } = null!;

    public AudioClip pillMovementSoundSlow { get; set; } = null!;

    public AudioClip bellRingSound { get; set; } = null!;

    public AudioClip passEffectSound { get; set; } = null!;

    public float passEffectSoundPitchIncreaseRatio { get; set; }

    public Color redPillColor { get; set; }

    public Color bluePillColor { get; set; }

    public Camera gameCamera { get; set; } = null!;

    /// <summary>Holds the hammer and its poses; mirrored for blue, who strikes from the other side.</summary>
    public Transform strikingPlace { get; set; } = null!;

    public Transform hammer { get; set; } = null!;

    public Transform hammerHitPos { get; set; } = null!;

    public Transform hammerIdlePos { get; set; } = null!;

    /// <summary>What is struck.</summary>
    public PerSide<SceneObject> pads { get; set; } = null!;

    public Particles hammerHitEffect { get; set; } = null!;

    public Particles spit { get; set; } = null!;

    public PerSide<Figure> strikers { get; set; } = null!;

    public PerSide<Stakes> strikesLeft { get; set; } = null!;

    public Transform scoreIndecatorObject { get; set; } = null!;

    public PerSide<BestMark> bestMarks { get; set; } = null!;

    /// <summary>From the climber's feet to what it points at on the scale.</summary>
    public float markHeight { get; set; }

    /// <summary>Whoever climbs.</summary>
    public Figure climber { get; set; } = null!;

    /// <summary>Takes the colour of the side in turn.</summary>
    public SpriteRenderer pillColorSprite { get; set; } = null!;

    public Transform idlePosScoreIndecator { get; set; } = null!;

    public Transform highestPosScoreIndecator { get; set; } = null!;

    /// <summary>The fine numbers of the scale, to be read from near.</summary>
    public SceneObject smallNumbersParent { get; set; } = null!;

    /// <summary>The large numbers that show otherwise.</summary>
    public SceneObject lastBigNumber { get; set; } = null!;

    public Shaker bell { get; set; } = null!;

    public SceneObject scoreHundredEffect { get; set; } = null!;

    /// <summary>One for each ten of the scale.</summary>
    public Particles[] passEffects { get; set; } = [];

    /// <summary>The ten that the marker passed last.</summary>
    public int passEffectActiveEffectIndex { get; private set; }

    /// <summary>How much of the usual picture is seen from near. It has to hold the bell, and an upright one both marks.</summary>
    private static float NearShare => Display.IsWideForGames ? 0.58f : 0.7f;

    private Figure Striker => strikers[Turn];

    private Figure Rival => strikers[Turn.Other];

    public void FadeSmallNumbers(float alpha, float duration, Curve curve)
    {
        TarselTween.Alpha(smallNumbersParent, alpha, duration).SetCurvaAnimazione(curve);
        TarselTween.Alpha(lastBigNumber, 1 - alpha, duration).SetCurvaAnimazione(curve);
    }

    public void ZoomInCameraEffect(float duration, float targetY)
    {
        Zoom(NearShare * defaultCameraSize, targetY, duration, cameraZoomInAnimationCurve);
        FadeSmallNumbers(1, duration, cameraZoomInAnimationCurve);
    }

    public void ZoomOutCameraEffect(float duration, Curve curve) => Zoom(defaultCameraSize, 0, duration, curve);

    public void ResetHammerPosition()
    {
        hammer.LocalPosition = hammerIdlePos.LocalPosition;
        hammer.LocalAngles = hammerIdlePos.LocalAngles;
    }

    public void ResetScoreIdicatorPosition() =>
        TarselTween.MuoviY(scoreIndecatorObject.Owner, idlePosScoreIndecator.Position.Y, changeTurnAnimationLength)
            .SetCurvaAnimazione(changeTurnAnimaitionCurve);

    /// <summary>Greets each ten that the marker passes on its way to the score.</summary>
    public void StartPassEffect(float score, float length, Curve curve) =>
        TarselTween.Valore(Owner, 0, score, length).SetCurvaAnimazione(curve).SetOnUpdate((float passed) =>
        {
            var ten = (int)passed / 10;
            if (ten < 1 || ten == passEffectActiveEffectIndex) return;
            passEffectActiveEffectIndex = ten;
            PlayPassEffect();
        });

    public void PlayPassEffect()
    {
        if (passEffectActiveEffectIndex > passEffects.Length) return;
        passEffectSound.Play(pitch: 1 + passEffectSoundPitchIncreaseRatio * passEffectActiveEffectIndex, channel: 8);
        passEffects[passEffectActiveEffectIndex - 1].Play();
    }

    /// <summary>The best moment to strike can be heard coming.</summary>
    private void TickWhenUpright()
    {
        var lean = Rotations.Difference(0, pendulum.Transform.Angle);
        if (pendulum.Enabled && lean * lastLean < 0) tickSound.Play(pitch: lean > 0 ? 1 : TockPitch, volume: TickVolume);
        lastLean = lean;
    }

    private void SetUpScene(Side first)
    {
        ShowSide(first, 0);
        FadeSmallNumbers(0, 0, changeTurnAnimaitionCurve);
        strikingPlace.LocalScale = new Vector3(Turn.Forward, 1, 1);
        ResetHammerPosition();
        Rival.Eyes.Mood = Mood.Asleep;
        climber.Eyes.Target = hammer;
    }

    /// <summary>Nobody minds it more than the climber.</summary>
    private void SpitOnGloves()
    {
        spitSound.Play(randomPitch: PitchVariation);
        spit.Play();
        Striker.Squash();
        climber.Squash();
        climber.Eyes.Show(Mood.Ouch, 0.4f);
    }

    /// <summary>The best mark goes along with whoever climbs above it.</summary>
    private void PushMark()
    {
        var (lowest, height, highest) = (idlePosScoreIndecator.Position.Y, scoreIndecatorObject.Position.Y, highestPosScoreIndecator.Position.Y);
        bestMarks[Turn].PushTo(height + markHeight, TopScore * (height - lowest) / (highest - lowest));
    }

    /// <summary>Sky and marker take the colour of the side in turn.</summary>
    private void ShowSide(Side side, float duration)
    {
        BeginTurn(side, duration);
        TarselTween.Colore(pillColorSprite, side == Side.Red ? redPillColor : bluePillColor, duration);
    }

    private void SwingHammer(Action landed)
    {
        Striker.Squash();
        TarselTween.Muovi(hammer.Owner, hammerHitPos.LocalPosition, hammerAnimationLength).SetLocalCoordinate()
            .SetCurvaAnimazione(hammerAnimationCurve);
        TarselTween.Ruota(hammer.Owner, hammerHitPos.LocalAngles, hammerAnimationLength)
            .SetCurvaAnimazione(hammerAnimationCurve).SetOnComplete(landed);
    }

    private void Climb(float score)
    {
        var isSlow = score >= SlowScore;
        var length = isSlow ? scoreIndicatorAnimationLengthSlow : scoreIndicatorAnimationLengthNoSlow;
        var curve = isSlow ? scoreIndicatorSlowMotionCurve : scoreIndicatorAnimationCurve;
        var height = float.Lerp(idlePosScoreIndecator.Position.Y, highestPosScoreIndecator.Position.Y, Math.Clamp(score / TopScore, 0, 1));

        hammerHitSound.Play(randomPitch: PitchVariation, channel: 1);
        hammerHitEffect.Play();
        TarselTween.Punch(pads[Turn], PadSquash);
        gameCamera.Shake(score / TopScore);
        Rival.Eyes.Mood = Mood.Awake;
        climber.Eyes.Target = bell.Transform;
        (isSlow ? pillMovementSoundSlow : pillMovementSoundNoSlow).Play(randomPitch: PitchVariation, channel: 2);
        StartPassEffect(score, 0.9f * length, curve);
        var pause = score < TopScore ? PauseAfterClimb : timeForHundredHitEffect;
        TarselTween.MuoviY(scoreIndecatorObject.Owner, height, length).SetCurvaAnimazione(curve).SetOnUpdate(PushMark).SetOnComplete(() =>
        {
            Arrive(score);
            if (turns == 0) EndGame(pause);
        });
        if (isSlow) ZoomInCameraEffect(length, height);
        TarselTween.DelayedCall(Owner, () => Leave(isSlow), length + pause);
    }

    private void Arrive(float score)
    {
        SetScore();
        ShowScore(score);
        var isAhead = (turns == 0 ? GetPunteggioGiocatore(currentTurn) : score) > GetPunteggioGiocatore(currentTurn.Inverso());
        (isAhead ? Striker : Rival).Eyes.Show(Mood.Hooray);
        (isAhead ? Rival : Striker).Eyes.Show(Mood.Ouch);
        if (score < TopScore) return;
        bell.OneShot(0.5f, 0.15f);
        bellRingSound.Play(randomPitch: PitchVariation, channel: 3);
        climber.Eyes.Show(Mood.Ouch, timeForHundredHitEffect);
        climber.Squash();
        scoreHundredEffect.Active = true;
        TarselTween.DelayedCall(Owner, () => scoreHundredEffect.Active = false, timeForHundredHitEffect);
    }

    /// <summary>On the best mark, if it came along, or else below it.</summary>
    private void ShowScore(float score)
    {
        var mark = bestMarks[Turn];
        var height = scoreIndecatorObject.Position.Y + markHeight;
        if (mark.Transform.Position.Y <= height) TarselTween.Punch(mark.Owner, 1.4f);
        else Effects.FloatingText(new Vector3(mark.Transform.Position.X, height - 0.8f, 0), $"{score}", Turn.Colors);
    }

    private void Leave(bool wasSlow)
    {
        if (wasSlow) ZoomOutCameraEffect(ZoomOutTime, changeTurnAnimaitionCurve);
        ChangeTurn();
    }

    /// <summary>The hammer flies from one striker to the other.</summary>
    private void ChangeStriker(Action ready)
    {
        Rival.Eyes.Mood = Mood.Asleep;
        Striker.Eyes.Mood = Mood.Awake;
        climber.Eyes.Target = hammer;

        // Its place is mirrored: seen from the other side, it is still where it was.
        strikingPlace.LocalScale = new Vector3(Turn.Forward, 1, 1);
        var (from, to, up) = (hammer.LocalPosition with { X = -hammer.LocalPosition.X }, hammerIdlePos.LocalPosition, new Vector3(0, TossHeight, 0));
        hammer.LocalAngle = -hammer.LocalAngle;
        TarselTween.RuotaZ(hammer.Owner, 360 + hammerIdlePos.LocalAngle - hammer.LocalAngle, changeTurnAnimationLength).SetAdditivo();
        TarselTween.Muovi(hammer.Owner, new CurvaBezier(from, from + up, to + up, to), changeTurnAnimationLength).SetLocalCoordinate()
            .SetOnComplete(() =>
            {
                ResetHammerPosition();
                Striker.Squash();
                ready();
            });
    }

    private void Zoom(float size, float y, float duration, Curve curve)
    {
        TarselTween.Valore(gameCamera.Owner, gameCamera.Size, size, duration).SetCurvaAnimazione(curve)
            .SetOnUpdate((float now) => gameCamera.Size = now);
        TarselTween.MuoviY(gameCamera.Owner, y, duration).SetCurvaAnimazione(curve);
    }
}
