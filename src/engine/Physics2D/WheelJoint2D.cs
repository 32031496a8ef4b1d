using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>Lets the body turn like a wheel below the connected one, which it carries on a spring.</summary>
public sealed class WheelJoint2D : Joint2D
{
    /// <summary>Direction of the spring, in the world when the joint begins.</summary>
    public Vector2 Axis
    {
        get;
        set => Change(ref field, value);
    }
    = Vector2.UnitY;

    /// <summary>In hertz; higher is stiffer.</summary>
    public float Frequency { get; set; } = 4;

    /// <summary>0 swings on for ever, 1 not at all.</summary>
    public float Damping { get; set; } = 0.7f;

    private protected override bool HasOneAnchor => true;

    private protected override Joint Create(Body own, Body other, Vector2 ownAnchor, Vector2 otherAnchor) =>
        new WheelJoint(other, own, ownAnchor.ToSolver(), Axis.ToSolver(), true);

    private protected override void Tune(float slowdown)
    {
        var wheel = (WheelJoint)Solver!;
        wheel.Frequency = Frequency * slowdown;
        wheel.DampingRatio = Damping;
    }
}
