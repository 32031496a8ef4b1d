namespace Corvane.Lumira.Minigolf;

/// <summary>The sails of a mill. They turn evenly, and whirl while the sides change places.</summary>
public sealed class Sails : Component, IMovingObstacle
{
    /// <summary>In degrees a second.</summary>
    private const float Pace = 70;
    private const float WhirlPace = 400;

    /// <summary>A pair of sails looks the same after half a turn.</summary>
    private const float HalfTurn = 180;

    /// <summary>Degrees that are still to be whirled through.</summary>
    private float whirl;

    public Body2D Body { get; set; } = null!;

    public void StartOver() => whirl = (HalfTurn - Body.Angle % HalfTurn) % HalfTurn;

    protected override void OnPhysicsStep()
    {
        var step = MathF.Min(whirl, WhirlPace * Clock.PhysicsStep);
        whirl -= step;
        Body.AngularVelocity = Pace + step / Clock.PhysicsStep;
    }
}
