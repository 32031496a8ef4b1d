using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>Pulls and pushes two points towards a distance.</summary>
public sealed class SpringJoint2D : Joint2D
{
    /// <summary>The distance when the joint begins, until it is set.</summary>
    public float? Distance
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>In hertz; higher is stiffer.</summary>
    public float Frequency { get; set; } = 1;

    /// <summary>0 swings on for ever, 1 not at all.</summary>
    public float Damping { get; set; }

    private protected override bool HasOneAnchor => false;

    private protected override Joint Create(Body own, Body other, Vector2 ownAnchor, Vector2 otherAnchor)
    {
        Distance ??= Vector2.Distance(ownAnchor, otherAnchor);
        return new DistanceJoint(other, own, otherAnchor.ToSolver(), ownAnchor.ToSolver(), true) { Length = Distance.Value };
    }

    private protected override void Tune(float slowdown)
    {
        var spring = (DistanceJoint)Solver!;
        spring.Frequency = MathF.Max(Frequency, 0.001f) * slowdown;
        spring.DampingRatio = Damping;
    }
}
