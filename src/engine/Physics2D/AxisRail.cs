using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>Holds a body with one frozen axis on a line, as firmly as the solver holds anything.</summary>
internal sealed class AxisRail
{
    private readonly Body body;
    private readonly Vector2 direction;
    private readonly WheelJoint joint;

    public AxisRail(Body body, Vector2 direction)
    {
        this.body = body;
        this.direction = direction;
        joint = new WheelJoint(World2D.Ground, body, body.WorldCenter, direction.ToSolver(), true) { Frequency = 0 };
        World2D.Solver.Add(joint);
    }

    /// <summary>Lets the line run through the place where the body stands now.</summary>
    public void Shift() => joint.LocalAnchorA = body.WorldCenter;

    /// <summary>Takes back the hair's breadth by which a step may have pushed the body off.</summary>
    public void Correct()
    {
        var drift = (body.WorldCenter - joint.LocalAnchorA).ToEngine();
        drift -= direction * Vector2.Dot(drift, direction);
        if (drift != default) body.Put(body.Position.ToEngine() - drift, body.Rotation);
    }

    public void Remove()
    {
        if (joint.World is not null) World2D.Solver.Remove(joint);
    }
}
