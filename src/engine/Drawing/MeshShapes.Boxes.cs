namespace Engine;

public static partial class MeshShapes
{
    /// <summary>Steps in which a round edge bends from one side to the next.</summary>
    internal const int BendSteps = 4;

    /// <param name="rounding">Radius of its edges.</param>
    /// <param name="addMiddle">
    /// Makes the flat middle of each side in place of a plain one: front, back, top, bottom, right and left.
    /// </param>
    public static Mesh Box(Vector3 size, Color color, float rounding = 0, Action<MeshBuilder, BoxSide>? addMiddle = null)
    {
        var builder = new MeshBuilder();
        var (x, y, z) = (Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ);
        foreach (var (outward, up) in new[] { (-z, y), (z, y), (y, z), (-y, -z), (x, y), (-x, y) })
        {
            AddSide(builder, new BoxSide(Vector3.Cross(outward, up), up, outward, size / 2, rounding), color, addMiddle);
        }

        return builder.Build();
    }

    private static void AddSide(MeshBuilder builder, BoxSide side, Color color, Action<MeshBuilder, BoxSide>? addMiddle)
    {
        var lines = side.Rounding == 0 ? 0 : BendSteps;
        for (var row = -lines; row <= lines; row++)
        {
            for (var column = -lines; column <= lines; column++)
            {
                if (row == 0 && column == 0 && addMiddle is not null) addMiddle(builder, side);
                else builder.Add(color, side.At(column, row), side.At(column, row + 1), side.At(column + 1, row + 1), side.At(column + 1, row));
            }
        }
    }
}
