using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>The physics library's world. It exists as long as the scene has colliders or bodies for it.</summary>
internal static class World3D
{
    private const int MostParts = 16;

    private static readonly List<Carrier3D> Carriers = [];
    private static readonly Dictionary<ulong, Collider3D> ByShape = [];
    private static readonly List<IDynamicTreeProxy> Found = [];
    private static readonly Contacts3D Contacts = new();
    private static World? world;

    /// <summary>Moves the bodies on and tells who touched whom. Costs nothing while there is no body.</summary>
    public static void Step(float seconds)
    {
        if (world is null || !Carriers.Exists(static carrier => carrier.Body is not null)) return;
        ReadScene();
        world.Gravity = Physics3D.Gravity.ToLibrary();
        var parts = 1;
        foreach (var carrier in Carriers)
        {
            carrier.BeginStep(seconds);
            parts = Math.Max(parts, carrier.PartsNeeded(seconds));
        }

        parts = Math.Min(parts, MostParts);
        for (var part = 0; part < parts; part++)
        {
            foreach (var carrier in Carriers) carrier.BeginPart(seconds / parts);
            foreach (ref var contact in world.RawData.Contacts) Contacts3D.Rub(ref contact);
            world.Step(seconds / parts, multiThread: false);
            Contacts.Collect(world, Carriers);
        }

        foreach (var carrier in Carriers) carrier.EndStep();
        Contacts.Deliver();
    }

    /// <summary>Shows every moving object this share of a step behind its exact pose, so that it glides.</summary>
    public static void Show(float share)
    {
        foreach (var carrier in Carriers) carrier.Show(share);
    }

    /// <summary>Follows what scripts moved since the last step.</summary>
    public static void ReadScene()
    {
        foreach (var carrier in Carriers) carrier.ReadScene();
    }

    public static Carrier3D Open(Body3D body) => Open(body.Transform, body);

    /// <summary>Gives a body that was just switched on the colliders on its object and below it.</summary>
    public static void TakeColliders(Body3D body)
    {
        foreach (var collider in body.Owner.GetAllInChildren<Collider3D>())
        {
            if (collider.Carrier is null || FindBody(collider) != body) continue;
            Remove(collider);
            Add(collider);
        }
    }

    public static void Add(Collider3D collider)
    {
        collider.Body = FindBody(collider);
        var carrier = collider.Body?.Carrier ?? Open(collider.Transform, null);
        collider.BuildShapes();
        collider.Carrier = carrier;
        carrier.Add(collider);
        foreach (var shape in collider.Shapes) ByShape.Add(shape.ShapeId, collider);
    }

    public static void Remove(Collider3D collider)
    {
        if (collider.Carrier is not { } carrier) return;
        foreach (var shape in collider.Shapes) ByShape.Remove(shape.ShapeId);
        carrier.Remove(collider);
        collider.Carrier = null;
        if (carrier.Body is null) Close(carrier);
    }

    /// <summary>Takes a body out of the world. Colliders that stay without it stand on their own.</summary>
    public static void Close(Carrier3D carrier)
    {
        while (carrier.Colliders.Count > 0)
        {
            var collider = carrier.Colliders[^1];
            Remove(collider);
            if (collider.Owner.ActiveInHierarchy) Add(collider);
        }

        Carriers.Remove(carrier);
        world!.Remove(carrier.Library);
        if (Carriers.Count > 0) return;
        Contacts.Clear();
        world.Dispose();
        world = null;
    }

    public static Collider3D? Find(ulong shapeId) => ByShape.GetValueOrDefault(shapeId);

    /// <summary>The colliders whose boxes may touch this one, each once.</summary>
    public static void FindNear(Bounds bounds, List<Collider3D> found)
    {
        Found.Clear();
        world?.DynamicTree.Query(Found, new JBoundingBox(bounds.Min.ToLibrary(), bounds.Max.ToLibrary()));
        TakeFound(found);
    }

    /// <summary>The colliders whose boxes a ray may meet, each once.</summary>
    public static void FindNear(Ray ray, List<Collider3D> found)
    {
        Found.Clear();
        world?.DynamicTree.Query(Found, ray.Origin.ToLibrary(), ray.Direction.ToLibrary());
        TakeFound(found);
    }

    private static void TakeFound(List<Collider3D> found)
    {
        found.Clear();
        foreach (var proxy in Found)
        {
            if (proxy is RigidBodyShape shape && Find(shape.ShapeId) is { } collider && !found.Contains(collider)) found.Add(collider);
        }
    }

    private static Carrier3D Open(Transform transform, Body3D? body)
    {
        world ??= new World { SolveMode = SolveMode.Deterministic, BroadPhaseFilter = new LayerFilter() };
        var carrier = new Carrier3D(world, transform, body);
        Carriers.Add(carrier);
        return carrier;
    }

    /// <summary>The nearest running body on the collider's object or above it.</summary>
    private static Body3D? FindBody(Collider3D collider)
    {
        for (var at = collider.Transform; at is not null; at = at.Parent)
        {
            if (at.Owner.Get<Body3D>() is { Carrier: not null } body) return body;
        }

        return null;
    }

    /// <summary>Triggers push nothing, and neither do layers that ignore each other.</summary>
    private sealed class LayerFilter : IBroadPhaseFilter
    {
        public bool Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB) =>
            proxyA is RigidBodyShape a && proxyB is RigidBodyShape b
            && Find(a.ShapeId) is { IsTrigger: false } one && Find(b.ShapeId) is { IsTrigger: false } other
            && !Physics2D.AreLayersIgnored(one.Owner.Layer, other.Owner.Layer);
    }
}
