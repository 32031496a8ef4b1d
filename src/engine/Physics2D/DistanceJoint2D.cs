using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>Keeps two points at a distance, like a rod, or lets them come nearer, like a rope.</summary>
public sealed class DistanceJoint2D : Joint2D
{
    /// <summary>The distance when the joint begins, until it is set.</summary>
    public float? Distance
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>On: a rope.</summary>
    public bool MaxDistanceOnly
    {
        get;
        set => Change(ref field, value);
    }

    private protected override bool HasOneAnchor => false;

    private protected override Joint Create(Body own, Body other, Vector2 ownAnchor, Vector2 otherAnchor)
    {
        Distance ??= Vector2.Distance(ownAnchor, otherAnchor);

        // The solver finds no direction between points that lie in one place.
        if (ownAnchor == otherAnchor) ownAnchor.X += 0.01f;
        if (!MaxDistanceOnly) return new DistanceJoint(other, own, otherAnchor.ToSolver(), ownAnchor.ToSolver(), true) { Length = Distance.Value };
        return new RopeJoint(other, own, otherAnchor.ToSolver(), ownAnchor.ToSolver(), true) { MaxLength = Distance.Value };
    }

    private protected override void Tune(float slowdown)
    {
    }
}
