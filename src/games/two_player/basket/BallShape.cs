namespace Corvane.Lumira.Basket;

internal static class BallShape
{
    private const int Belts = 30;
    private const int Slices = 60;

    /// <summary>Belts that are seams: two in the middle and one to each side.</summary>
    private static readonly int[] Seams = [7, 14, 15, 22];

    public static Mesh Mesh { get; } = AddLongSeam(MeshShapes.Lathe(
        [.. Enumerable.Range(0, Belts + 1).Select(belt => Court.BallRadius * Rotations.Direction(180f * belt / Belts - 90))],
        [.. Enumerable.Range(0, Belts).Select(belt => ColorOf(Seams.Contains(belt)))],
        slices: Slices));

    private static Color ColorOf(bool isSeam) => isSeam ? Palette.Ink : Palette.Tangerine.Base;

    /// <summary>One goes around the ball from pole to pole.</summary>
    private static Mesh AddLongSeam(Mesh ball) => new(ball.Vertices, ball.Triangles, [.. ball.TriangleColors.Select((color, triangle) =>
    {
        var middle = (VertexOf(0) + VertexOf(1) + VertexOf(2)) / 3;
        return ColorOf(color == Palette.Ink || MathF.Abs(middle.X) < MathF.Abs(middle.Z) * MathF.Tan(MathF.Tau / Slices));

        Vector3 VertexOf(int corner) => ball.Vertices[ball.Triangles[3 * triangle + corner]];
    })]);
}
