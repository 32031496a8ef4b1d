namespace Engine;

/// <summary>
/// The world of 2D bodies: its settings and questions to it. Questions without a mask skip the layer
/// <see cref="Layers.IgnoreRaycast"/>; all of them see triggers, unless told otherwise, and colliders they start
/// in, at the distance 0. Lists come nearest first; give one in <c>into</c> to have it filled instead of a new one.
/// </summary>
public static class Physics2D
{
    public const ulong DefaultMask = ~(1ul << Layers.IgnoreRaycast);
    public static readonly Vector2 DefaultGravity = new(0, -9.81f);

    private const float DefaultBounceThreshold = 1;

    private static readonly ulong[] IgnoredLayers = new ulong[Layers.Count];
    private static readonly List<Hit2D> Hits = [];

    public static Vector2 Gravity { get; set; } = DefaultGravity;

    /// <summary>Hits slower than this do not bounce. At least 0.0001.</summary>
    public static float BounceThreshold
    {
        get;
        set
        {
            if (field == value) return;
            field = MathF.Max(value, 0.0001f);
            World2D.ForgetImpulses();
        }
    }
    = DefaultBounceThreshold;

    /// <summary>Off: the world moves only when <see cref="Step"/> is called.</summary>
    public static bool StepsByItself { get; set; } = true;

    /// <summary>Lets the whole world go on by this time, at once.</summary>
    public static void Step(float seconds) => World2D.Step(seconds, smooth: false);

    public static void IgnoreLayers(int a, int b)
    {
        if (AreLayersIgnored(a, b)) return;
        IgnoredLayers[a] |= 1ul << b;
        IgnoredLayers[b] |= 1ul << a;
        World2D.Refilter();
    }

    public static bool AreLayersIgnored(int a, int b) => Layers.Contains(IgnoredLayers[a], b);

    /// <summary>Lets two colliders pass through each other, also after they were switched off and on.</summary>
    public static void IgnorePair(Collider2D a, Collider2D b, bool ignore = true)
    {
        a.Ignore(b, ignore);
        b.Ignore(a, ignore);
    }

    /// <summary>The nearest hit.</summary>
    public static Hit2D? Raycast(
        Vector2 origin, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true) =>
        CircleCast(origin, 0, direction, distance, mask, triggers);

    public static List<Hit2D> RaycastAll(
        Vector2 origin, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true, List<Hit2D>? into = null) =>
        CircleCastAll(origin, 0, direction, distance, mask, triggers, into);

    public static Hit2D? CircleCast(
        Vector2 origin, float radius, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true) =>
        CircleCastAll(origin, radius, direction, distance, mask, triggers, Hits) is [var nearest, ..] ? nearest : null;

    public static List<Hit2D> CircleCastAll(
        Vector2 origin, float radius, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true, List<Hit2D>? into = null) =>
        Queries2D.Cast(new Hull2D([origin], radius), direction, distance, mask, triggers, into ?? []);

    /// <summary>What a collider would meet on its way, apart from its own body.</summary>
    public static List<Hit2D> CastCollider(
        Collider2D collider, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true, List<Hit2D>? into = null) =>
        Queries2D.Cast(collider, direction, distance, mask, triggers, into ?? []);

    public static Collider2D? OverlapPoint(Vector2 point, ulong mask = DefaultMask, bool triggers = true) => OverlapCircle(point, 0, mask, triggers);

    public static List<Collider2D> OverlapPointAll(Vector2 point, ulong mask = DefaultMask, bool triggers = true, List<Collider2D>? into = null) =>
        OverlapCircleAll(point, 0, mask, triggers, into);

    public static Collider2D? OverlapCircle(Vector2 center, float radius, ulong mask = DefaultMask, bool triggers = true) =>
        CircleCast(center, radius, Vector2.Zero, 0, mask, triggers)?.Collider;

    public static List<Collider2D> OverlapCircleAll(
        Vector2 center, float radius, ulong mask = DefaultMask, bool triggers = true, List<Collider2D>? into = null) =>
        TakeColliders(CircleCastAll(center, radius, Vector2.Zero, 0, mask, triggers, Hits), into);

    public static List<Collider2D> OverlapBoxAll(
        Vector2 center, Vector2 size, float angle = 0, ulong mask = DefaultMask, bool triggers = true, List<Collider2D>? into = null)
    {
        var (right, up) = (Rotations.Direction(angle) * (size.X / 2), Rotations.Direction(angle + 90) * (size.Y / 2));
        var box = new Hull2D([center - right - up, center + right - up, center + right + up, center - right + up], 0);
        return TakeColliders(Queries2D.Cast(box, Vector2.Zero, 0, mask, triggers, Hits), into);
    }

    /// <summary>Back to the default gravity, thresholds and layer matrix.</summary>
    public static void RestoreDefaults()
    {
        Gravity = DefaultGravity;
        BounceThreshold = DefaultBounceThreshold;
        StepsByItself = true;
        Array.Clear(IgnoredLayers);
        World2D.Refilter();
    }

    /// <summary>
    /// How much of a physics step a force lasts that a script adds now: that hook's own step, or its frame, which is
    /// shorter.
    /// </summary>
    internal static float ForceShare => Clock.InPhysicsStep || !StepsByItself ? 1 : Clock.FrameLength * Clock.TimeScale / Clock.PhysicsStep;

    /// <summary>After scripts acted in frames: what they moved, they moved in that time.</summary>
    internal static void EndFrame() => World2D.Refresh();

    /// <summary>Before scripts act in a physics step: they see exact poses.</summary>
    internal static void BeginStep() => World2D.Show(0);

    internal static void RunStep()
    {
        if (StepsByItself) World2D.Step(Clock.PhysicsStep, smooth: true);
    }

    /// <summary>Before scripts act in a frame: they see what is drawn.</summary>
    internal static void BeginFrame() => World2D.Show(StepsByItself ? 1 - Clock.PhysicsProgress : 0);

    private static List<Collider2D> TakeColliders(List<Hit2D> hits, List<Collider2D>? into)
    {
        into ??= [];
        into.Clear();
        foreach (var hit in hits) into.Add(hit.Collider);
        return into;
    }
}
