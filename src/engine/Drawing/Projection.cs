namespace Engine;

/// <summary>Where the points of the world appear on a camera's canvas, and how far away they are.</summary>
internal readonly struct Projection
{
    private const float Nearest = 0.01f;

    private readonly Matrix4x4 worldToView;
    private readonly Vector2 center;
    private readonly float focalLength;

    public Projection(Camera camera)
    {
        var pose = camera.Transform;
        worldToView = Matrix4x4.CreateTranslation(-pose.Position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(pose.Rotation));
        IsPerspective = !camera.Orthographic;
        if (IsPerspective)
        {
            var (viewport, height) = (camera.Viewport, camera.Viewport.Height * Screen.Height);
            focalLength = height / 2 / MathF.Tan(camera.FieldOfView * MathF.PI / 360);
            center = new Vector2(viewport.Center.X * Screen.Width, (1 - viewport.Center.Y) * Screen.Height);
        }
        else
        {
            // The canvas is in world units as seen by a camera that looks straight ahead; others tilt the world.
            worldToView *= Matrix4x4.CreateRotationZ(pose.Angle * MathF.PI / 180);
            center = pose.Position2D;
        }
    }

    /// <summary>The canvas has y down, else up.</summary>
    public bool IsPerspective { get; }

    /// <summary>The place on the canvas, and the distance along the view.</summary>
    public Vector3 Project(Vector3 point)
    {
        var seen = Vector3.Transform(point, worldToView);
        if (!IsPerspective) return new Vector3(center.X + seen.X, center.Y + seen.Y, seen.Z);
        var scale = ScaleAt(seen.Z);
        return new Vector3(center.X + seen.X * scale, center.Y - seen.Y * scale, seen.Z);
    }

    /// <summary>How long a unit of the world appears at a distance.</summary>
    public float ScaleAt(float distance) => IsPerspective ? focalLength / MathF.Max(distance, Nearest) : 1;
}
