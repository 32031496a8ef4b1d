namespace Engine;

/// <summary>Where the points of the world appear on a canvas, and how far away they are.</summary>
internal readonly struct Projection(in DrawContext context)
{
    /// <summary>What is nearer to a perspective camera cannot be seen.</summary>
    public const float Nearest = 0.01f;

    private readonly bool isPerspective = !context.Camera.Orthographic;
    private readonly float unit = context.Camera.SeesPlane ? 1 : context.Camera.PixelsPerUnit;
    private readonly Matrix4x4 worldToCanvas = context.Camera.SeesPlane
        ? Matrix4x4.Identity
        : context.Camera.WorldToScreenMatrix * context.YDown;

    /// <summary>The canvas has y down, else up.</summary>
    public bool IsDownward { get; } = !context.Camera.SeesPlane;

    /// <summary>The place on the canvas, and the distance along the view.</summary>
    public Vector3 Project(Vector3 point)
    {
        var seen = See(point);
        return new Vector3(Flatten(seen), seen.Z);
    }

    /// <summary>The place still to be flattened, and the distance along the view.</summary>
    public Vector4 See(Vector3 point)
    {
        var seen = Vector4.Transform(point, worldToCanvas);
        return isPerspective ? seen with { Z = seen.W } : seen;
    }

    public static Vector2 Flatten(Vector4 seen) => seen.AsVector2() / MathF.Max(seen.W, Nearest);

    /// <summary>How long a unit of the world appears at a distance.</summary>
    public float ScaleAt(float distance) => isPerspective ? unit / MathF.Max(distance, Nearest) : unit;
}
