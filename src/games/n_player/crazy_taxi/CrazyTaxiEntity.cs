namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>A side's taxi: how fast it is, how far it has come, and in which lane.</summary>
public partial class CrazyTaxiEntity : Component
{
    /// <summary>The share of the way to its lane that it makes up for in a frame, where the road bends under it.</summary>
    private const float Grip = 0.5f;

    private float stunCooldownCount;
    private float crashEffectsCooldownCounter;
    private int lastMilestoneID = int.MaxValue;
    private (float From, float To, float Progress)? braking;

    public Side Side { get; set; }

    public CrazyTaxiController controller { get; set; } = null!;

    public CrazyTaxiRoad myRoad { get; set; } = null!;

    public TaxiLook Look { get; set; } = null!;

    /// <summary>How far it has come.</summary>
    public float position { get; private set; }

    /// <summary>Units of the road a second.</summary>
    public float velocity { get; private set; }

    public float currentMaxVelocity { get; private set; }

    /// <summary>From 0 at the left to 2. A taxi belongs to the next one as soon as it turns there.</summary>
    public int currentLane { get; private set; } = 1;

    /// <summary>It was hit: it doesn't speed up yet, and can't be hit again.</summary>
    public bool isStunned => stunCooldownCount > 0;

    /// <summary>Its tyres leave lines on the road: it changes lanes, or brakes to a stop.</summary>
    public bool IsSkidding =>
        velocity >= settings.minumumVelocityForSkidMark && !isJumping && !isStunned && (isChangingLane || braking is { To: 0 });

    /// <summary>Height of its wheels on the screen when they are on the road.</summary>
    public float ScreenHeight => Transform.Position.Y;

    /// <summary>Where its lane's middle is seen beside it.</summary>
    public float LanePlace => myRoad.CalculateXPosition(myRoad.LaneX(currentLane), ScreenHeight);

    protected CrazyTaxiSettings settings => controller.settings;

    protected CarSettings carSettings => controller.settings.carSettings;

    /// <summary>Hits a car of the traffic. It stops dead unless it only clips the car. The winner just rolls on behind it.</summary>
    public virtual void Crash(float obstacleYPosition)
    {
        if (isStunned) return;
        if (braking is { To: > 0 and var pace })
        {
            velocity = MathF.Min(velocity, pace);
            return;
        }

        velocity = controller.Traffic.currentVelocity * CrashMultiplier(obstacleYPosition);
        stunCooldownCount = carSettings.stunDuration;
        controller.onCarCrashSound.Play(randomPitch: 0.04f);
        if (crashEffectsCooldownCounter > 0) return;
        crashEffectsCooldownCounter = carSettings.crashEffectsCooldownTime;
        Look.Crash();
    }

    /// <summary>Passes a sign. True for the first one of a pair.</summary>
    public bool PassMilestone(int number)
    {
        if (number >= lastMilestoneID) return false;
        lastMilestoneID = number;
        Look.PassMilestone();
        return true;
    }

    /// <summary>The race is decided: the loser stops, the winner rolls on with the traffic.</summary>
    public void StartBreakRoutine(bool breakCompletly)
    {
        braking = (velocity, breakCompletly ? 0 : controller.Traffic.currentVelocity, 0);
        Look.Brakes = breakCompletly;
    }

    protected override void OnFirstFrame()
    {
        currentMaxVelocity = carSettings.maxVelocity;
        Transform.Position = Transform.Position with { X = LanePlace };
    }

    protected override void OnFrame()
    {
        if (!controller.inited) return;
        Brake();
        if (isStunned) stunCooldownCount -= Clock.Delta;
        else velocity = MathF.Min(currentMaxVelocity, velocity + carSettings.acceleration * Clock.Delta);
        crashEffectsCooldownCounter -= Clock.Delta;
        position += velocity * Clock.Delta;
        StepLaneChange();
        StepJump();
        Look.Motor.Speed = velocity;
    }

    private float CrashMultiplier(float obstacleYPosition)
    {
        if (isJumping) return MathF.Abs(ScreenHeight + height - obstacleYPosition) < 1 ? carSettings.hardCrashMultiplier : carSettings.softCrashMultiplier;
        return isChangingLane ? carSettings.onChangingLaneCrashMultiplier : 0;
    }

    private void Brake()
    {
        if (braking is not { } brake) return;
        currentMaxVelocity = float.Lerp(brake.From, brake.To, MathF.Min(1, brake.Progress));
        braking = brake with { Progress = brake.Progress + Clock.Delta / carSettings.breakDuration };
    }
}
