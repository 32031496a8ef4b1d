using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Engine;

/// <summary>Ties the body of its object, or the nearest one above, to another body or to the world.</summary>
public abstract class Joint2D : Component
{
    private Joint? joint;
    private Body? ownBody;
    private Body? otherBody;

    /// <summary>The world when there is none.</summary>
    public Body2D? ConnectedBody { get; set; }

    /// <summary>Where the joint holds the body, in the space of the joint's object.</summary>
    public Vector2 Anchor
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>
    /// Where it holds the other body, in that one's space, or a point of the world. Unless it is set, hinges and
    /// wheels take the point where <see cref="Anchor"/> lies when they begin, others the body's own position.
    /// </summary>
    public Vector2? ConnectedAnchor
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Whether the two bodies also touch each other.</summary>
    public bool CollideConnected
    {
        get;
        set => Change(ref field, value);
    }

    private protected Joint? Solver => joint;

    /// <summary>Whether it holds both bodies at the same point.</summary>
    private protected abstract bool HasOneAnchor { get; }

    /// <summary>Hangs the joint on its bodies as they are now, before a step.</summary>
    internal void Refresh(float slowdown)
    {
        var own = FindBody(Owner.GetInParents<Body2D>());
        var other = ConnectedBody is null ? World2D.Ground : FindBody(ConnectedBody);
        if (own != ownBody || other != otherBody || joint is null)
        {
            Release();
            ownBody = own;
            otherBody = other;
            if (own is not null && other is not null) Begin(own, other);
        }

        if (joint is not null) Tune(slowdown);
    }

    /// <summary>Takes the joint off its bodies until the next step.</summary>
    internal void Release()
    {
        if (joint?.World is not null)
        {
            World2D.Solver.Remove(joint);
            ownBody!.Awake = otherBody!.Awake = true;
        }

        joint = null;
    }

    protected internal sealed override void OnEnabled() => World2D.Add(this);

    protected internal sealed override void OnDisabled()
    {
        Release();
        World2D.Remove(this);
    }

    private protected abstract Joint Create(Body own, Body other, Vector2 ownAnchor, Vector2 otherAnchor);

    /// <summary>Hands over what may change at any time, in the solver's time.</summary>
    private protected abstract void Tune(float slowdown);

    /// <summary>Sets something that the solver's joint must be made anew for.</summary>
    private protected void Change<T>(ref T field, T value)
    {
        field = value;
        Release();
    }

    private static Body? FindBody(Body2D? body) => body is { Running: true, Simulated: true } ? body.Solver!.Solid : null;

    private void Begin(Body own, Body other)
    {
        var ownAnchor = new Vector3(Transform.ToWorld(new Vector3(Anchor, 0)).AsVector2(), 0);
        var space = ConnectedBody?.Transform;
        ConnectedAnchor ??= HasOneAnchor ? (space?.ToLocal(ownAnchor) ?? ownAnchor).AsVector2() : Vector2.Zero;
        var otherAnchor = new Vector3(ConnectedAnchor.Value, 0);
        otherAnchor = space?.ToWorld(otherAnchor) ?? otherAnchor;
        joint = Create(own, other, ownAnchor.AsVector2(), otherAnchor.AsVector2());
        joint.CollideConnected = CollideConnected;
        World2D.Solver.Add(joint);
        own.Awake = other.Awake = true;
    }
}
