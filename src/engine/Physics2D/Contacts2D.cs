using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using SolverVector = nkast.Aether.Physics2D.Common.Vector2;
using Vector2 = System.Numerics.Vector2;

namespace Engine;

/// <summary>
/// Keeps book of who touches whom and tells both sides after the step, when all that happened in it is settled:
/// first what ended, then what began or went on, each in the order in which it began.
/// </summary>
internal static class Contacts2D
{
    private enum Moment
    {
        Started,
        Stayed,
        Ended,
    }

    private static readonly Dictionary<(Collider2D, Collider2D), Touch2D> Open = [];
    private static readonly List<Touch2D> Touches = [];
    private static readonly List<(Touch2D Touch, Moment Moment)> News = [];
    private static readonly List<Component> Listeners = [];
    private static readonly List<Hit2D> Passed = [];
    private static ContactManager manager = null!;

    /// <summary>Number of the steps whose contacts were collected.</summary>
    public static long Step { get; private set; }

    public static void Reset(ContactManager contactManager)
    {
        manager = contactManager;
        manager.PreSolve = Prepare;
        manager.BeginContact = static contact =>
        {
            Note(contact, World2D.Slowdown);
            return true;
        };
        Open.Clear();
        Touches.Clear();
    }

    /// <summary>Ends all contacts of a collider that was switched off.</summary>
    public static void Cut(Collider2D collider)
    {
        foreach (var touch in Touches)
        {
            if (touch.Older == collider || touch.Younger == collider) touch.IsCut = true;
        }
    }

    /// <summary>Finds out what the step changed, while bodies still have the velocities of the step.</summary>
    public static void Collect()
    {
        for (var contact = manager.ContactList.Next; contact != manager.ContactList; contact = contact.Next)
        {
            if (contact.IsTouching) Note(contact, 1);
        }

        World2D.RetraceFastOnes();
        News.Clear();
        var kept = 0;
        for (var i = 0; i < Touches.Count; i++)
        {
            var touch = Touches[i];
            if (touch.Step == Step && !touch.IsCut)
            {
                Touches[kept++] = touch;
                continue;
            }

            if (touch.IsTold) News.Add((touch, Moment.Ended));
            if (Open[touch.Pair] == touch) Open.Remove(touch.Pair);
        }

        Touches.RemoveRange(kept, Touches.Count - kept);
        foreach (var touch in Touches) News.Add((touch, touch.IsTold ? Moment.Stayed : Moment.Started));
        Step++;
    }

    /// <summary>
    /// Calls the hooks. An object that one of them destroys touches nothing more; only the other side of the same
    /// contact still hears of it.
    /// </summary>
    public static void Tell()
    {
        foreach (var (touch, moment) in News)
        {
            if (moment != Moment.Ended)
            {
                if (touch.Older.Destroyed || touch.Younger.Destroyed) continue;
                touch.IsTold = true;
            }

            Tell(touch.ForOlder, touch.IsTrigger, moment);
            Tell(touch.ForYounger, touch.IsTrigger, moment);
        }
    }

    /// <summary>Continuous collision detection for triggers and whoever else stops nobody: the solver does it for the others.</summary>
    public static void Retrace(Collider2D collider)
    {
        foreach (var hit in Queries2D.Retrace(collider, Passed))
        {
            var other = hit.Collider;
            var passes = collider.IsTrigger || other.IsTrigger || (collider.Carrier!.IsDriven && other.Carrier!.IsDriven);
            if (passes && Meet(collider, other) is { } touch) touch.See(new Contact2D(collider, other, hit.Point, hit.Normal, VelocityBetween(collider, other)));
        }
    }

    private static void Note(Contact contact, float slowdown)
    {
        var (own, other) = ((Collider2D)contact.FixtureA.Tag, (Collider2D)contact.FixtureB.Tag);
        if (Meet(own, other) is not { } touch) return;
        var (normal, points) = (default(SolverVector), default(FixedArray2<SolverVector>));
        if (!touch.IsTrigger) contact.GetWorldManifold(out normal, out points);
        touch.See(new Contact2D(own, other, points[0].ToEngine(), -normal.ToEngine(), VelocityBetween(own, other) / slowdown));
    }

    /// <summary>The touch of two colliders, when this step has not brought it yet.</summary>
    private static Touch2D? Meet(Collider2D a, Collider2D b)
    {
        var pair = a.Age < b.Age ? (a, b) : (b, a);
        if (!Open.TryGetValue(pair, out var touch) || touch.IsCut)
        {
            if (AreCarriedTogether(a, b)) return null;
            touch = new Touch2D(pair.Item1, pair.Item2);
            Open[pair] = touch;
            Touches.Add(touch);
        }
        else if (touch.Step == Step)
        {
            return null;
        }

        touch.Step = Step;
        return touch;
    }

    private static Vector2 VelocityBetween(Collider2D own, Collider2D other) =>
        (other.Carrier!.Solid.LinearVelocity - own.Carrier!.Solid.LinearVelocity).ToEngine();

    /// <summary>Colliders without bodies that only their common parent moves do not meet each other.</summary>
    private static bool AreCarriedTogether(Collider2D a, Collider2D b) =>
        a.Carrier!.Owner is null && b.Carrier!.Owner is null && !SolverBody.MoveApart(a.Carrier, b.Carrier);

    /// <summary>Gives a contact its surface as it is now; things that scripts move pass through each other.</summary>
    private static void Prepare(Contact contact, ref Manifold oldManifold)
    {
        var (a, b) = ((Collider2D)contact.FixtureA.Tag, (Collider2D)contact.FixtureB.Tag);
        var (first, second) = (a.Surface, b.Surface);
        contact.Friction = MathF.Sqrt(first.Friction * second.Friction);
        contact.Restitution = MathF.Max(first.Bounce, second.Bounce);
        if (a.Carrier!.IsDriven && b.Carrier!.IsDriven) contact.Enabled = false;
        else Swing2D.Push(contact, a, b);
    }

    private static void Tell(in Contact2D contact, bool isTrigger, Moment moment)
    {
        var (item, bodyItem) = (contact.Own.Owner, contact.Own.Body?.Owner);
        Tell(item, contact, isTrigger, moment);
        if (bodyItem is not null && bodyItem != item) Tell(bodyItem, contact, isTrigger, moment);
    }

    private static void Tell(SceneObject item, in Contact2D contact, bool isTrigger, Moment moment)
    {
        Listeners.Clear();
        Listeners.AddRange(item.Components);
        foreach (var listener in Listeners)
        {
            // What a step brought is also told to those that another hook has switched off since.
            var isAwaited = moment == Moment.Ended ? listener.Running : listener is { Created: true, Enabled: true, Destroyed: false };
            if (!isAwaited) continue;
            try
            {
                Call(listener, contact, isTrigger, moment);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception);
            }
        }
    }

    private static void Call(Component listener, in Contact2D contact, bool isTrigger, Moment moment)
    {
        switch (moment)
        {
            case Moment.Started when isTrigger:
                listener.OnTriggerEntered(contact.Other);
                break;
            case Moment.Started:
                listener.OnCollisionStarted(contact);
                break;
            case Moment.Stayed when isTrigger:
                listener.OnTriggerStayed(contact.Other);
                break;
            case Moment.Stayed:
                listener.OnCollisionStayed(contact);
                break;
            case Moment.Ended when isTrigger:
                listener.OnTriggerLeft(contact.Other);
                break;
            default:
                listener.OnCollisionEnded(contact);
                break;
        }
    }
}
