using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>Lets the body turn about a point, freely or driven by a motor.</summary>
public sealed class HingeJoint2D : Joint2D
{
    private float? startAngle;

    /// <summary>How far it may turn from the pose in which the joint began, in degrees; any way when none are set.</summary>
    public (float Lower, float Upper)? Limits { get; set; }

    /// <summary>Degrees per second, counter-clockwise.</summary>
    public float MotorSpeed { get; set; }

    /// <summary>How strongly the motor can push; 0 switches it off.</summary>
    public float MaxMotorTorque { get; set; }

    private protected override bool HasOneAnchor => true;

    private protected override Joint Create(Body own, Body other, Vector2 ownAnchor, Vector2 otherAnchor)
    {
        startAngle ??= own.Rotation - other.Rotation;
        return new RevoluteJoint(other, own, otherAnchor.ToSolver(), ownAnchor.ToSolver(), true) { ReferenceAngle = startAngle.Value };
    }

    private protected override void Tune(float slowdown)
    {
        var hinge = (RevoluteJoint)Solver!;
        hinge.LimitEnabled = Limits is not null;
        if (Limits is var (lower, upper)) hinge.SetLimits(Planar.ToRadians(lower), Planar.ToRadians(upper));
        hinge.MotorEnabled = MaxMotorTorque > 0;
        hinge.MaxMotorTorque = MaxMotorTorque * slowdown * slowdown;
        hinge.MotorSpeed = Planar.ToRadians(MotorSpeed) * slowdown;
    }
}
