namespace Corvane.NPlayers.CrazyTaxi;

/// <content>Lane changes and jumps. Each can begin while the other one ends.</content>
public partial class CrazyTaxiEntity
{
    /// <summary>From 0 to 1; none while it keeps its lane.</summary>
    private float? changingLaneTimeCount;

    private float? jumpTimeCount;
    private float startX;
    private int tilt;

    public bool isChangingLane => changingLaneTimeCount is not null;

    public bool isJumping => jumpTimeCount is not null;

    /// <summary>Height of its wheels above the road, on the screen.</summary>
    public float height { get; private set; }

    private bool isJumpBlocked => changingLaneTimeCount < carSettings.unblockingJumpOnLaneChangeRatio;

    private bool isLaneChangingBlocked => jumpTimeCount < (controller.GetHorizontalSwipeSequence(Side) < 2
        ? carSettings.unblockingLaneChangeOnJumpRatio
        : carSettings.unblockingLaneChangeOnJumpRatioInSequences);

    public virtual void ChangeLane(bool isMovingLeft)
    {
        if (changingLaneTimeCount < carSettings.changeLaneBufferingRatio || isLaneChangingBlocked) return;
        var nextLane = currentLane + (isMovingLeft ? -1 : 1);
        if (nextLane is < 0 or > 2)
        {
            if (isChangingLane) FinishLaneChange();
            return;
        }

        (currentLane, startX, tilt) = (nextLane, Transform.Position.X, isMovingLeft ? 1 : -1);
        changingLaneTimeCount = 0;
        controller.onLaneChangeSound.Play(volume: 0.5f, randomPitch: 0.04f);
    }

    public virtual void Jump()
    {
        if (isJumping || isJumpBlocked) return;
        jumpTimeCount = 0;
        controller.onJumpSound.Play(volume: 0.6f, randomPitch: 0.04f);
    }

    private static float EaseInOutSine(float x) => (1 - MathF.Cos(MathF.PI * x)) / 2;

    private void StepLaneChange()
    {
        var target = LanePlace;
        if (changingLaneTimeCount is not { } progress)
        {
            MoveTo(float.Lerp(Transform.Position.X, target, Grip));
            return;
        }

        if (progress >= 1)
        {
            FinishLaneChange();
            return;
        }

        Look.Tilt = carSettings.changeLaneCurve.Evaluate(progress) * carSettings.maxRotationAngle * tilt;
        MoveTo(float.Lerp(startX, target, EaseInOutSine(progress)));
        changingLaneTimeCount = progress + Clock.Delta / carSettings.changeLaneDuration;
    }

    private void FinishLaneChange()
    {
        changingLaneTimeCount = null;
        Look.Tilt = 0;
        MoveTo(LanePlace);
    }

    private void StepJump()
    {
        if (jumpTimeCount is not { } progress) return;
        height = MathF.Sin(MathF.PI * MathF.Min(progress, 1)) * controller.difficultySetting.Pick(carSettings.jumpHeightEMH);
        jumpTimeCount = progress < 1 ? progress + Clock.Delta / carSettings.jumpDuration : null;
        if (isJumping) return;
        height = 0;
        Look.Land();
    }

    private void MoveTo(float x) => Transform.Position = Transform.Position with { X = x };
}
