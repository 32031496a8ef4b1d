using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <summary>Drawing the bow, and steering the aim like a stick: the further the drag, the faster it moves.</summary>
public sealed partial class ControllerArchery2
{
    /// <summary>The pace for which the speeds below are meant, however many pictures are drawn.</summary>
    private const float StepsPerSecond = 60;

    private static readonly Vector2 BesideArrow = new(-2.2f, 1.3f);

    private Vector3 _bowPosition;
    private Tocco? _currentTouch;
    private float _moveDampingElapsedTime;

    public Touchable _touchArea { get; set; } = null!;

    /// <summary>Shows everybody once how to drag.</summary>
    public PerSide<DragHint> _touchAreaGraphic { get; set; } = null!;

    /// <summary>The share of a drag that the aim does not move in every step, on top of its usual speed, while a drag begins.</summary>
    public float _initialMoveDamping { get; set; } = 0.9f;

    public float _initialMoveDampingTime { get; set; } = 0.5f;

    /// <summary>How far the aim goes when a finger drags over a pixel of the playfield.</summary>
    public float _aimDistanceMultiplier { get; set; } = 1;

    /// <summary>How far from the middle of the target one can aim.</summary>
    public float _aimMaxRadius { get; set; } = 1;

    /// <summary>How far from the middle the aim begins, in the target's own measure.</summary>
    public Vector2 _initialAimOffsetMinMax { get; set; } = new(0.2f, 1.2f);

    /// <summary>Where the bow aims now; none while it is not drawn.</summary>
    public Vector2? AimPosition { get; private set; }

    /// <summary>The way in which the aim is steered.</summary>
    public Vector2? TouchDirection { get; set; }

    private DragHint Hint => _touchAreaGraphic[Turn];

    /// <summary>An eight that lies on its side, more or less.</summary>
    public static Vector2 LissajousCurve(float time, float a, float b) => new(MathF.Sin(time), a * MathF.Sin(time * b * MathF.PI));

    public void OnBeginDragTouchArea(Tocco touch)
    {
        if (!canTap || _currentTouch is not null) return;
        _currentTouch = touch;
        PullArrow();
    }

    public void OnEndDragTouchArea(Tocco touch)
    {
        if (canTap && touch == _currentTouch) ReleaseArrow(isMeant: !touch.wasTakenAway);
    }

    public void PullArrow()
    {
        var away = Rotations.Direction(Randomness.Range(0f, 360f)) * Randomness.Range(_initialAimOffsetMinMax);
        SetAimPosition(AimPosition ?? GetTargetPoint(away));
        Hint.Owner.Active = false;
        Aim.SetPlayer(CurrentPlayer);
        Aim.SetActive(true);
        _bow.PlayPullAnimation();
    }

    /// <summary>Shoots, or puts a bow down that was hardly drawn or that nobody meant to let go.</summary>
    public void ReleaseArrow(bool isMeant = true)
    {
        if (!isMeant) _bow.ResetAnimation();
        else if (Aim.IsDelayCompleted) Run(DoShootArrow());
        else PutDown();
        _currentTouch = null;
        TouchDirection = null;
        _moveDampingElapsedTime = 0;
        Aim.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (_currentTouch is { } touch) TouchDirection = touch.direzioneSwipeScreen * Screen.Size * _aimDistanceMultiplier;
        if (TouchDirection is { } direction && AimPosition is { } aim) SetAimPosition(aim + direction * NextStep() * StepsPerSecond * Clock.Delta);
        if (!Aim.IsTimeOver) return;
        _touchArea.CancellaTocco(_currentTouch);
        ReleaseArrow();
    }

    private void PutDown()
    {
        _bow.ResetAnimation();
        Turn.AskToHold(_bow.Transform.Position2D + BesideArrow);
    }

    private float NextStep()
    {
        var step = CurrentDifficultySettings.AimSpeed;
        if (_moveDampingElapsedTime > _initialMoveDampingTime) return step;
        _moveDampingElapsedTime += Clock.Delta;
        return step + 1 - _initialMoveDamping;
    }

    private void SetAimPosition(Vector2 aim)
    {
        var middle = Target.Transform.Position2D;
        var away = aim - middle;
        AimPosition = middle + away * MathF.Min(1, _aimMaxRadius / MathF.Max(away.Length(), 0.001f));
        Aim.Transform.Position = AimPosition.Value.ToVector3();
        _bow.LookAt(Aim.Transform.Position);
    }
}
