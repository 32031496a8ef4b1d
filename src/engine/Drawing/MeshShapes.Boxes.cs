namespace Engine;

public static partial class MeshShapes
{
    private const int BendSteps = 4;
    private const int PipCorners = 24;

    private static readonly Color Shell = Color.Hex("#FFF0DA");
    private static readonly Color Ink = Color.Hex("#2A1E4B");
    private static readonly Color Tangerine = Color.Hex("#FF8336");

    /// <summary>The nine places of a face that have a pip, by its value, row by row from the top.</summary>
    private static readonly string[] Pips = ["", "....o....", "o.......o", "o...o...o", "o.o...o.o", "o.o.o.o.o", "o.oo.oo.o"];

    /// <param name="rounding">Radius of its edges.</param>
    public static Mesh Box(Vector3 size, Color color, float rounding = 0)
    {
        var builder = new MeshBuilder();
        foreach (var side in Sides(size, rounding)) AddSide(builder, side, color, 0);
        return builder.Build();
    }

    /// <summary>A die. Opposite sides make seven.</summary>
    /// <param name="front">The value that the viewer of an unturned die sees, with <paramref name="top"/> above and
    /// <paramref name="right"/> to the right of it.</param>
    public static Mesh Die(float size = 1, int front = 6, int top = 3, int right = 5)
    {
        var builder = new MeshBuilder();
        ReadOnlySpan<int> values = [front, 7 - front, top, 7 - top, right, 7 - right];
        var next = 0;
        foreach (var side in Sides(new Vector3(size), size * 0.16f)) AddSide(builder, side, Shell, values[next++]);
        return builder.Build();
    }

    /// <summary>Front, back, top, bottom, right and left.</summary>
    private static IEnumerable<BoxSide> Sides(Vector3 size, float rounding)
    {
        var (x, y, z) = (Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ);
        foreach (var (outward, up) in new[] { (-z, y), (z, y), (y, z), (-y, -z), (x, y), (-x, y) })
        {
            var across = Vector3.Cross(outward, up);
            yield return new BoxSide(across, up, outward, size / 2, rounding);
        }
    }

    private static void AddSide(MeshBuilder builder, BoxSide side, Color color, int pips)
    {
        var lines = side.Rounding == 0 ? 0 : BendSteps;
        for (var row = -lines; row <= lines; row++)
        {
            for (var column = -lines; column <= lines; column++)
            {
                if (row == 0 && column == 0 && pips > 0) AddPips(builder, side, color, pips);
                else builder.Add(color, side.At(column, row), side.At(column, row + 1), side.At(column + 1, row + 1), side.At(column + 1, row));
            }
        }
    }

    private static void AddPips(MeshBuilder builder, BoxSide side, Color color, int value)
    {
        if (value == 1)
        {
            AddPlace(builder, side, Vector2.Zero, 1, color, 0.4f, Tangerine);
            return;
        }

        for (var i = 0; i < 9; i++)
        {
            var center = new Vector2(i % 3 - 1, 1 - i / 3) * 2 / 3;
            AddPlace(builder, side, center, 1 / 3f, color, Pips[value][i] == 'o' ? 0.31f : 0, i == 4 ? Tangerine : Ink);
        }
    }

    /// <summary>Adds a square part of the side's flat middle, which reaches from -1 to 1, with a pip in it.</summary>
    private static void AddPlace(MeshBuilder builder, BoxSide side, Vector2 center, float half, Color color, float radius, Color pip)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        for (var i = 0; i < 4; i++) corners[i] = side.AtMiddle(center + half * MathF.Sqrt(2) * Rotations.Direction(225 - 90 * i));
        if (radius == 0)
        {
            builder.Add(color, corners);
            return;
        }

        Span<Vector3> circle = stackalloc Vector3[PipCorners];
        for (var i = 0; i < PipCorners; i++) circle[i] = side.AtMiddle(center + radius * Rotations.Direction(225 - i * 360f / PipCorners));
        builder.Add(pip, circle);
        const int quarter = PipCorners / 4;
        for (var i = 0; i < PipCorners; i++)
        {
            var corner = (i + quarter / 2) / quarter % 4;
            builder.Add(color, corners[corner], circle[(i + 1) % PipCorners], circle[i]);
            if (i % quarter == quarter / 2) builder.Add(color, corners[(corner + 3) % 4], corners[corner], circle[i]);
        }
    }

    /// <summary>One side of a box, with its part of the round edges.</summary>
    private readonly record struct BoxSide(Vector3 Across, Vector3 Up, Vector3 Outward, Vector3 HalfSize, float Rounding)
    {
        /// <summary>A crossing of the lines on it: 0 and 1 bound the flat middle, the others lie on the round edges.</summary>
        public Vector3 At(int column, int row)
        {
            var (x, y) = (Bend(column), Bend(row));
            var middle = AtMiddle(new Vector2(column > 0 ? 1 : -1, row > 0 ? 1 : -1));
            return middle + Rounding * (Vector3.Normalize(Across * x + Up * y + Outward) - Outward);
        }

        /// <summary>A point of the flat middle, which reaches from -1 to 1.</summary>
        public Vector3 AtMiddle(Vector2 place)
        {
            var inner = HalfSize - new Vector3(Rounding);
            return Across * Vector3.Dot(Vector3.Abs(Across), inner) * place.X
                + Up * Vector3.Dot(Vector3.Abs(Up), inner) * place.Y
                + Outward * Vector3.Dot(Vector3.Abs(Outward), HalfSize);
        }

        /// <summary>How far a line leans outwards: up to 45 degrees, where the next side goes on.</summary>
        private static float Bend(int line)
        {
            var steps = line > 0 ? line - 1 : line;
            return MathF.Tan(steps * MathF.PI / 4 / BendSteps);
        }
    }
}
