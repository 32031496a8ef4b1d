namespace Corvane.Lumira.WaterGame;

/// <summary>
/// A ball in a tank. Both pumps of its side stir it, each the harder the nearer it is to them. An invisible weight hangs on it
/// that grows with its speed: so the water slows what is fast, and lets it sink in loops.
/// </summary>
public sealed class BallWaterGame : Component
{
    /// <summary>Within this distance of a pump a ball is pushed harder.</summary>
    private const float PumpReach = 2;

    private const float LeastPush = 0.5f;

    /// <summary>Within this distance of its magnet the computer's ball is slowed down.</summary>
    private const float MagnetReach = 1.5f;

    private const float MostDrag = 0.5f;

    private Body2D body = null!;
    private Body2D weight = null!;

    public Side Side { get; set; }

    /// <summary>The least time between two moves of the weight.</summary>
    public float delayBetweenEachReset { get; set; }

    public float timeLeftToReset { get; private set; }

    public DistanceJoint2D gravitionalObject { get; private set; } = null!;

    public WaterContainer Tank { get; set; } = null!;

    /// <summary>The computer plays its side.</summary>
    public bool CPU { get; set; }

    public Curve speedToGravitationalWeightCurve { get; set; } = null!;

    public float maxWeightGravitationalObject { get; set; }

    public float maxSpeedGravitationalObject { get; set; }

    public float waterFlowIncreaseRatio { get; set; }

    public float waterFlowDecreaseRatio { get; set; }

    /// <summary>How strongly the left pump stirs it now.</summary>
    public float leftFlowMultiplier { get; private set; }

    public float rightFlowMultiplier { get; private set; }

    /// <summary>Ties the ball to its weight.</summary>
    public void Tether(DistanceJoint2D joint)
    {
        gravitionalObject = joint;
        joint.ConnectedBody = body;
        weight = joint.Get<Body2D>()!;
    }

    public void Stir(bool left)
    {
        if (left) leftFlowMultiplier += waterFlowIncreaseRatio;
        else rightFlowMultiplier += waterFlowIncreaseRatio;
    }

    /// <summary>Moves the weight, unless that has just been done.</summary>
    public void ResetGravitionalPoint(Vector3 pos)
    {
        if (delayBetweenEachReset == 0) EngineLog.Error("set delay in the water ball object!");
        if (timeLeftToReset > 0) return;
        gravitionalObject.Transform.Position = pos;
        timeLeftToReset = delayBetweenEachReset;
    }

    protected override void OnCreated() => body = Get<Body2D>()!;

    protected override void OnPhysicsStep()
    {
        if (timeLeftToReset > 0) timeLeftToReset -= Clock.Delta;
        var speed = Math.Clamp(body.Velocity.Length() / maxSpeedGravitationalObject, 0, 1);
        weight.Mass = speedToGravitationalWeightCurve.Evaluate(speed) * maxWeightGravitationalObject;

        var kept = 1 - Math.Clamp(waterFlowDecreaseRatio, 0, 1);
        leftFlowMultiplier *= kept;
        rightFlowMultiplier *= kept;
        Swirl();
        if (!CPU) return;
        var distance = Vector2.Distance(Transform.Position2D, Tank.Magnet.Transform.Position2D);
        body.Drag = distance < MagnetReach ? Math.Clamp(MagnetReach - distance, 0, MostDrag) : 0;
    }

    private void Swirl()
    {
        var left = Transform.Position2D - Tank.leftCenterPos.Position2D;
        var right = Transform.Position2D - Tank.rightCenterPos.Position2D;
        Push(new Vector2(left.Y, -left.X), leftFlowMultiplier, Tank.leftPumpPos);
        Push(new Vector2(-right.Y, right.X), rightFlowMultiplier, Tank.rightPumpPos);
    }

    private void Push(Vector2 direction, float flow, Transform pump)
    {
        direction.Y = Math.Clamp(direction.Y, -1, 1);
        var nearness = MathF.Max(PumpReach - Vector2.Distance(Transform.Position2D, pump.Position2D), LeastPush);
        body.AddForce(direction * Clock.Delta * flow * nearness);
    }
}
