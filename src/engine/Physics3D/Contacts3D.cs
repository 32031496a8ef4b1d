using System.Runtime.InteropServices;
using Jitter2;
using Jitter2.Dynamics;

namespace Engine;

/// <summary>
/// Knows which 3D colliders touch, and tells them when that changes. What a step brought is all gathered before
/// the first one is told, so that nothing gets lost when a listener moves or destroys things.
/// </summary>
internal sealed class Contacts3D
{
    private readonly Dictionary<Pair, long> touching = [];
    private readonly List<Change> changes = [];
    private readonly List<Collider3D> near = [];
    private readonly List<Component> listeners = [];
    private long step;

    /// <summary>Makes a pair rub as its materials say.</summary>
    public static void Rub(ref ContactData contact)
    {
        if (World3D.Find(contact.Key.Key1) is not { } a || World3D.Find(contact.Key.Key2) is not { } b) return;
        contact.Friction = MathF.Sqrt(a.Surface.Friction * b.Surface.Friction);
    }

    /// <summary>Looks who touches whom after a step.</summary>
    public void Collect(World world, List<Carrier3D> carriers)
    {
        step++;
        foreach (ref var contact in world.RawData.Contacts)
        {
            if (contact.UsageMask == 0) continue;
            if (World3D.Find(contact.Key.Key1) is not { } a || World3D.Find(contact.Key.Key2) is not { } b) continue;
            if (!Meet(new Pair(a, b, false))) continue;
            ref var first = ref FirstOf(ref contact);
            var point = a.Carrier!.Library.Position + first.RelativePosition1;
            var velocity = b.Carrier!.VelocityBeforeStep - a.Carrier.VelocityBeforeStep;
            changes.Add(new Change(ChangeKind.CollisionStarted, new Contact3D(a, b, point.ToEngine(), -first.Normal.ToEngine(), velocity)));
        }

        foreach (var carrier in carriers)
        {
            foreach (var collider in carrier.Colliders)
            {
                if (collider.IsTrigger || (carrier.CanMove && !carrier.IsDynamic)) FindOverlaps(collider);
            }
        }

        foreach (var (pair, seen) in touching)
        {
            if (seen == step) continue;
            touching.Remove(pair);
            var kind = pair.IsTrigger ? ChangeKind.TriggerLeft : ChangeKind.CollisionEnded;
            changes.Add(new Change(kind, new Contact3D(pair.A, pair.B, default, default, default)));
        }
    }

    public void Deliver()
    {
        foreach (var change in changes)
        {
            Tell(change.Kind, change.Contact);
            Tell(change.Kind, change.Contact.Mirrored);
        }

        changes.Clear();
    }

    public void Clear() => touching.Clear();

    /// <summary>Finds what the library does not report: triggers, and solids that only scripts move.</summary>
    private void FindOverlaps(Collider3D collider)
    {
        World3D.FindNear(collider.FindBounds(), near);
        foreach (var other in near)
        {
            var (one, two) = (collider.Carrier!, other.Carrier!);
            var isTrigger = collider.IsTrigger || other.IsTrigger;
            if (one == two || !(one.CanMove || two.CanMove) || (two.IsDynamic && !isTrigger)) continue;
            if (Physics2D.AreLayersIgnored(collider.Owner.Layer, other.Owner.Layer)) continue;
            if (!collider.Meets(other, out var point, out var normal)) continue;

            var isFirst = collider.Shapes[0].ShapeId < other.Shapes[0].ShapeId;
            if (!Meet(isFirst ? new Pair(collider, other, isTrigger) : new Pair(other, collider, isTrigger))) continue;
            var velocity = two.VelocityBeforeStep - one.VelocityBeforeStep;
            var kind = isTrigger ? ChangeKind.TriggerEntered : ChangeKind.CollisionStarted;
            changes.Add(new Change(kind, new Contact3D(collider, other, point, normal, velocity)));
        }
    }

    /// <summary>True when the pair did not touch before.</summary>
    private bool Meet(Pair pair)
    {
        ref var seen = ref CollectionsMarshal.GetValueRefOrAddDefault(touching, pair, out var known);
        seen = step;
        return !known;
    }

    private static ref ContactData.Contact FirstOf(ref ContactData contact)
    {
        // Four bits say which points touch, four more which ones did until the step parted them.
        var used = contact.UsageMask | (contact.UsageMask >> 4);
        if ((used & ContactData.MaskContact0) != 0) return ref contact.Contact0;
        if ((used & ContactData.MaskContact1) != 0) return ref contact.Contact1;
        if ((used & ContactData.MaskContact2) != 0) return ref contact.Contact2;
        return ref contact.Contact3;
    }

    /// <summary>Tells the collider's object, and its body's if that is another one.</summary>
    private void Tell(ChangeKind kind, in Contact3D contact)
    {
        Tell(contact.Own.Owner, kind, contact);
        if (contact.Own.Body is { } body && body.Owner != contact.Own.Owner) Tell(body.Owner, kind, contact);
    }

    private void Tell(SceneObject item, ChangeKind kind, in Contact3D contact)
    {
        listeners.Clear();
        listeners.AddRange(item.Components);
        foreach (var listener in listeners)
        {
            // What a step brought is also told to those that another listener has switched off since.
            if (listener is not { Created: true, Enabled: true, Destroyed: false }) continue;
            try
            {
                Tell(listener, kind, contact);
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception);
            }
        }
    }

    private static void Tell(Component listener, ChangeKind kind, in Contact3D contact)
    {
        switch (kind)
        {
            case ChangeKind.CollisionStarted:
                listener.OnCollisionStarted(contact);
                break;
            case ChangeKind.CollisionEnded:
                listener.OnCollisionEnded(contact);
                break;
            case ChangeKind.TriggerEntered:
                listener.OnTriggerEntered(contact.Other);
                break;
            case ChangeKind.TriggerLeft:
                listener.OnTriggerLeft(contact.Other);
                break;
        }
    }

    private enum ChangeKind
    {
        CollisionStarted,
        CollisionEnded,
        TriggerEntered,
        TriggerLeft,
    }

    private readonly record struct Pair(Collider3D A, Collider3D B, bool IsTrigger);

    private readonly record struct Change(ChangeKind Kind, Contact3D Contact);
}
