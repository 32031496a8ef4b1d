using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>Pulls a point of the body, its <see cref="Joint2D.Anchor"/>, to a moving point of the world: a finger that drags it.</summary>
public sealed class TargetJoint2D : Joint2D
{
    public Vector2 Target { get; set; }

    /// <summary>Swings a second; higher follows faster.</summary>
    public float Frequency { get; set; } = 5;

    /// <summary>0 swings on for ever, 1 not at all.</summary>
    public float Damping { get; set; } = 1;

    /// <summary>Stronger than this it never pulls.</summary>
    public float MaxForce { get; set; } = 10000;

    private protected override bool HasOneAnchor => true;

    private protected override Joint Create(Body own, Body other, Vector2 ownAnchor, Vector2 otherAnchor) =>
        new FixedMouseJoint(own, ownAnchor.ToSolver());

    private protected override void Tune(float pace)
    {
        var pull = (FixedMouseJoint)Solver!;
        if (pull.WorldAnchorB.ToEngine() != Target) pull.WorldAnchorB = Target.ToSolver();
        pull.Frequency = Frequency * pace;
        pull.DampingRatio = Damping;
        pull.MaxForce = MaxForce * pace * pace;
    }
}
