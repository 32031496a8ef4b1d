using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;

namespace Engine;

/// <summary>
/// Lets a collider that scripts turn or move on its own body, such as a leg, hit what it meets. To the solver it is
/// just suddenly there.
/// </summary>
internal static class Swing2D
{
    /// <summary>Gives the two bodies of a contact the speed at which their colliders push each other apart.</summary>
    public static void Push(Contact contact, Collider2D a, Collider2D b)
    {
        if (!a.IsSwinging && !b.IsSwinging) return;
        contact.GetWorldManifold(out var solverNormal, out var points);
        var (normal, point) = (solverNormal.ToEngine(), points[0].ToEngine());
        var (first, second) = (a.Carrier!.Solid, b.Carrier!.Solid);
        var wanted = Vector2.Dot(a.SwingAt(point) - b.SwingAt(point), normal) * World2D.Slowdown;
        var missing = wanted - Vector2.Dot((second.GetLinearVelocityFromWorldPoint(points[0]) - first.GetLinearVelocityFromWorldPoint(points[0])).ToEngine(), normal);
        var yielding = YieldingOf(first, point, normal) + YieldingOf(second, point, normal);
        if (wanted <= 0 || missing <= 0 || yielding == 0) return;
        var impulse = normal * (missing * (1 + contact.Restitution) / yielding);
        first.ApplyLinearImpulse((-impulse).ToSolver(), points[0]);
        second.ApplyLinearImpulse(impulse.ToSolver(), points[0]);
    }

    /// <summary>How much speed along a direction an impulse of 1 gives the body at a point.</summary>
    private static float YieldingOf(Body body, Vector2 point, Vector2 direction)
    {
        if (body.BodyType != BodyType.Dynamic || float.IsInfinity(body.Mass)) return 0;
        var arm = Vector2.Cross(point - body.WorldCenter.ToEngine(), direction);
        var inertia = body.Inertia - body.Mass * body.LocalCenter.LengthSquared();
        return 1 / body.Mass + (body.FixedRotation || inertia <= 0 ? 0 : arm * arm / inertia);
    }
}
