namespace Corvane.Lumira.Bowling;

/// <summary>The bodies of the game.</summary>
internal static class Toys
{
    public const float BallRadius = 0.3f;

    private const int DiscCorners = 12;

    /// <summary>How far the face leans back, to be seen from above.</summary>
    private const float FaceTilt = 0.6f;

    /// <summary>Radius and height, from the foot to the top.</summary>
    private static readonly Vector2[] PinProfile =
    [
        new(0, 0), new(0.16f, 0), new(0.215f, 0.13f), new(0.25f, 0.3f), new(0.25f, 0.45f), new(0.215f, 0.6f),
        new(0.155f, 0.76f), new(0.155f, 0.84f), new(0.19f, 0.98f), new(0.185f, 1.12f), new(0.12f, 1.22f), new(0, 1.25f),
    ];

    private static readonly Matrix4x4 FacePlace =
        Matrix4x4.CreateTranslation(0, 0, -0.215f) * Matrix4x4.CreateRotationX(FaceTilt) * Matrix4x4.CreateTranslation(0, 1.04f, 0);

    public static Mesh PinWithoutEyes { get; } = MeshShapes.Lathe(
        PinProfile,
        [.. PinProfile.Skip(1).Select(point => point.Y is > 0.6f and < 0.85f ? Palette.Lagoon.Base : Palette.Shell.Base)],
        slices: 20);

    public static Mesh Pin { get; } = Mesh.Join(PinWithoutEyes, Pair(Disc(new Vector2(0.092f, 0.108f), Color.White)));

    /// <summary>What moves in a pin's face.</summary>
    public static Mesh Pupils { get; } = Mesh.Join(
        Beak(),
        Pair(Disc(new Vector2(0.056f, 0.064f), Palette.Ink).Moved(0, 0, -0.014f)),
        Pair(Disc(new Vector2(0.019f, 0.019f), Color.White).Moved(-0.02f, 0.026f, -0.021f)));

    /// <summary>Squeezed shut: > &lt;</summary>
    public static Mesh ClosedEyes { get; } = Mesh.Join(
        Beak(),
        Squeezed().Moved(-EyeDistance, 0, -0.01f).Moved(FacePlace),
        Squeezed().Moved(Matrix4x4.CreateRotationZ(MathF.PI)).Moved(EyeDistance, 0, -0.01f).Moved(FacePlace));

    /// <summary>Corners of the pin's solid, which has no dents.</summary>
    public static IReadOnlyList<Vector3> PinHull { get; } =
        [.. PinProfile.SelectMany(point => Enumerable.Range(0, 12).Select(i => Turn(point, i * 30))).Distinct()];

    public static Mesh Ball { get; } = MeshShapes.Sphere(BallRadius, Color.White);

    /// <summary>Three holes around the top.</summary>
    public static Mesh BallHoles { get; } = Mesh.Join([.. Enumerable.Range(0, 3).Select(Hole)]);

    private const float EyeDistance = 0.094f;

    /// <summary>A way over the pin's face.</summary>
    public static Vector3 OnFace(Vector2 way) => new(way.X, way.Y * MathF.Cos(FaceTilt), way.Y * MathF.Sin(FaceTilt));

    private static Vector3 Turn(Vector2 point, float angle)
    {
        var direction = Rotations.Direction(angle);
        return new Vector3(point.X * direction.X, point.Y, point.X * direction.Y);
    }

    private static Mesh Hole(int number) => Disc(new Vector2(0.042f), Palette.Ink)
        .Moved(0, 0, -BallRadius - 0.008f)
        .Moved(Matrix4x4.CreateRotationX(0.35f) * Matrix4x4.CreateRotationZ(number * MathF.Tau / 3) * Matrix4x4.CreateRotationX(MathF.PI / 2));

    private static Mesh Pair(Mesh eye) =>
        Mesh.Join(eye.Moved(-EyeDistance, 0, 0), eye.Moved(EyeDistance, 0, 0)).Moved(FacePlace);

    private static Mesh Beak()
    {
        Vector3 tip = new(0, 0.95f, -0.42f), left = new(-0.09f, 1, -0.17f), right = new(0.09f, 1, -0.17f);
        Vector3 top = new(0, 1.06f, -0.2f), bottom = new(0, 0.9f, -0.16f);
        return new Mesh(
            [tip, left, top, right, bottom], [1, 2, 0, 2, 3, 0, 3, 4, 0, 4, 1, 0], [.. Enumerable.Repeat(Palette.Tangerine.Base, 4)]);
    }

    private static Mesh Squeezed() => Mesh.Join(
        Bar(new Vector2(-0.06f, 0.06f), new Vector2(0.06f, 0)), Bar(new Vector2(0.06f, 0), new Vector2(-0.06f, -0.06f)));

    private static Mesh Bar(Vector2 from, Vector2 to)
    {
        var along = Vector2.Normalize(to - from) * 0.02f;
        var across = new Vector2(-along.Y, along.X);
        return Flat([from - along + across, to + along + across, to + along - across, from - along - across], Palette.Ink);
    }

    private static Mesh Disc(Vector2 radius, Color color) =>
        Flat([.. Enumerable.Range(0, DiscCorners).Select(i => radius * Rotations.Direction(-i * 360f / DiscCorners))], color);

    /// <summary>An upright sheet that is seen from the front only; its outline runs clockwise.</summary>
    private static Mesh Flat(Vector2[] outline, Color color) => new(
        [.. outline.Select(corner => new Vector3(corner, 0))],
        [.. Enumerable.Range(2, outline.Length - 2).SelectMany(i => (int[])[0, i - 1, i])],
        [.. Enumerable.Repeat(color, outline.Length - 2)]);
}
