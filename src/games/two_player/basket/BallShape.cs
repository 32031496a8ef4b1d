namespace Corvane.Lumira.Basket;

internal static class BallShape
{
    private const int Belts = 24;

    /// <summary>Belts of the ball that are seams: the middle one and one to each side.</summary>
    private static readonly int[] Seams = [5, 18];

    public static Mesh Mesh { get; } = Mesh.Join(Body(), Seam(0), Seam(90));

    private static Mesh Body() => MeshShapes.Lathe(
        [.. Enumerable.Range(0, Belts + 1).Select(i => Court.BallRadius * Rotations.Direction(-90 + 180f * i / Belts))],
        [.. Enumerable.Range(0, Belts).Select(i => Seams.Contains(i) ? Palette.Ink : Palette.Tangerine.Base)]);

    /// <summary>A ring around the whole ball.</summary>
    private static Mesh Seam(float angle) => MeshShapes.Ring(Court.BallRadius, 0.13f, Palette.Ink)
        .Moved(Matrix4x4.CreateRotationX(angle * MathF.PI / 180));
}
