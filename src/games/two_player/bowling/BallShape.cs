namespace Corvane.Lumira.Bowling;

internal static class BallShape
{
    public const float Radius = 0.34f;

    public static Mesh Body { get; } = MeshShapes.Sphere(Radius, Color.White);

    /// <summary>Three around the top.</summary>
    public static Mesh Holes { get; } = Mesh.Join([.. Enumerable.Range(0, 3).Select(Hole)]);

    private static Mesh Hole(int number) => GooseShape.Disc(new Vector2(0.05f), Palette.Ink)
        .Moved(0, 0, -Radius - 0.03f)
        .Moved(Matrix4x4.CreateRotationX(0.35f) * Matrix4x4.CreateRotationZ(number * MathF.Tau / 3) * Matrix4x4.CreateRotationX(MathF.PI / 2));
}
