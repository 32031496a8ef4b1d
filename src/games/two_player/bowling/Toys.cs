namespace Corvane.Lumira.Bowling;

/// <summary>The bodies of the game, made of few triangles.</summary>
internal static class Toys
{
    public const float BallRadius = 0.3f;
    public const float PinHeight = 1.25f;

    private const int DiscCorners = 12;

    /// <summary>From the foot to the top.</summary>
    private static readonly Vector2[] PinProfile =
    [
        new(0, 0), new(0.15f, 0), new(0.15f, 0), new(0.26f, 0.36f), new(0.21f, 0.62f), new(0.145f, 0.79f), new(0.195f, 1.02f), new(0, PinHeight),
    ];

    private static readonly Matrix4x4 FacePlace =
        Matrix4x4.CreateRotationX(0.5f) * Matrix4x4.CreateTranslation(0, 1.03f, -0.2f);

    public static Mesh PlainPin { get; } = MeshShapes.Lathe(
        PinProfile,
        [Palette.Shell.Base, Palette.Shell.Base, Palette.Shell.Base, Palette.Shell.Base, Palette.Lagoon.Base, Palette.Shell.Base],
        steps: 2);

    /// <summary>With the whites of its eyes.</summary>
    public static Mesh Pin { get; } = Mesh.Join(PlainPin, Eyes(0.09f, 0.104f, Color.White, 0));

    public static Mesh Pupils { get; } = Mesh.Join(
        Eyes(0.054f, 0.061f, Palette.Ink, 0.014f), Eyes(0.018f, 0.018f, Color.White, 0.021f, new Vector2(-0.018f, 0.025f)));

    /// <summary>Corners of the pin's solid, which has no dents.</summary>
    public static IReadOnlyList<Vector3> PinHull { get; } =
        [.. PinProfile.Distinct().SelectMany(point => point.X == 0 ? [new Vector3(0, point.Y, 0)] : Enumerable.Range(0, 12).Select(i => Turn(point, i * 30f)))];

    public static Mesh Ball { get; } = MeshShapes.Sphere(BallRadius, Color.White);

    public static Mesh BallHoles { get; } = Mesh.Join([.. Enumerable.Range(0, 3).Select(i => Disc(new Vector2(0.04f), Palette.Ink)
        .Moved(Matrix4x4.CreateTranslation(0, 0, -BallRadius - 0.01f) * Matrix4x4.CreateRotationX(0.35f) * Matrix4x4.CreateRotationZ(i * MathF.Tau / 3)
            * Matrix4x4.CreateRotationX(MathF.PI / 2)))]);

    private static Vector3 Turn(Vector2 point, float angle)
    {
        var direction = Rotations.Direction(angle);
        return new Vector3(point.X * direction.X, point.Y, point.X * direction.Y);
    }

    private static Mesh Eyes(float width, float height, Color color, float layer, Vector2 offset = default)
    {
        const float apart = 0.092f;
        var eye = Disc(new Vector2(width, height), color);
        return Mesh.Join(eye.Moved(offset.X - apart, offset.Y, -layer), eye.Moved(offset.X + apart, offset.Y, -layer)).Moved(FacePlace);
    }

    /// <summary>An upright disc that is seen from the front only.</summary>
    private static Mesh Disc(Vector2 radius, Color color)
    {
        var corners = Enumerable.Range(0, DiscCorners).Select(i => new Vector3(radius * Rotations.Direction(-i * 360f / DiscCorners), 0)).ToArray();
        var triangles = Enumerable.Range(2, DiscCorners - 2).SelectMany(i => (int[])[0, i - 1, i]).ToArray();
        return new Mesh(corners, triangles, [.. Enumerable.Repeat(color, DiscCorners - 2)]);
    }
}
