namespace Engine;

/// <summary>
/// The world of 2D bodies: its settings and questions to it. Questions without a mask skip the layer
/// <see cref="Layers.IgnoreRaycast"/>; all of them see triggers, unless told otherwise, and colliders they start in.
/// </summary>
public static class Physics2D
{
    public const ulong DefaultMask = ~(1ul << 2);
    public static readonly Vector2 DefaultGravity = new(0, -9.81f);

    public static Vector2 Gravity { get; set; } = DefaultGravity;

    /// <summary>Hits slower than this do not bounce.</summary>
    public static float BounceThreshold { get; set; } = 1;

    /// <summary>Off: the world moves only when <see cref="Step"/> is called.</summary>
    public static bool StepsByItself { get; set; } = true;

    public static void Step(float seconds) => throw new NotImplementedException();

    public static void IgnoreLayers(int a, int b, bool ignore = true) => throw new NotImplementedException();

    public static bool AreLayersIgnored(int a, int b) => throw new NotImplementedException();

    public static void IgnorePair(Collider2D a, Collider2D b, bool ignore = true) => throw new NotImplementedException();

    /// <summary>The nearest hit.</summary>
    public static Hit2D? Raycast(Vector2 origin, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true) => throw new NotImplementedException();

    /// <summary>Every hit, nearest first.</summary>
    public static List<Hit2D> RaycastAll(Vector2 origin, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true) => throw new NotImplementedException();

    public static Hit2D? CircleCast(Vector2 origin, float radius, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true) => throw new NotImplementedException();

    public static List<Hit2D> CircleCastAll(Vector2 origin, float radius, Vector2 direction, float distance = float.PositiveInfinity, ulong mask = DefaultMask, bool triggers = true) => throw new NotImplementedException();

    public static Collider2D? OverlapPoint(Vector2 point, ulong mask = DefaultMask) => throw new NotImplementedException();

    public static List<Collider2D> OverlapPointAll(Vector2 point, ulong mask = DefaultMask) => throw new NotImplementedException();

    public static Collider2D? OverlapCircle(Vector2 center, float radius, ulong mask = DefaultMask) => throw new NotImplementedException();

    public static List<Collider2D> OverlapCircleAll(Vector2 center, float radius, ulong mask = DefaultMask) => throw new NotImplementedException();

    public static List<Collider2D> OverlapBoxAll(Vector2 center, Vector2 size, float angle = 0, ulong mask = DefaultMask) => throw new NotImplementedException();

    /// <summary>Every collider that touches this one now.</summary>
    public static List<Collider2D> Touching(Collider2D collider, ulong mask = DefaultMask) => throw new NotImplementedException();

    /// <summary>Back to the default gravity, thresholds and layer matrix.</summary>
    public static void RestoreDefaults() => throw new NotImplementedException();
}
