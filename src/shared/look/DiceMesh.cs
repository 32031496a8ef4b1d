/// <summary>The look of a <see cref="Die"/>. Opposite sides make seven.</summary>
internal static class DiceMesh
{
    private const int PipCorners = 24;

    /// <summary>The nine places of a face that have a pip, by its value, row by row from the top.</summary>
    private static readonly string[] Pips = ["", "....o....", "o.......o", "o...o...o", "o.o...o.o", "o.o.o.o.o", "o.oo.oo.o"];

    /// <summary>Unturned it shows a six, with a three above and a five to the right of it.</summary>
    public static Mesh Create(float size)
    {
        var values = new Queue<int>([6, 1, 3, 4, 5, 2]);
        return MeshShapes.Box(new Vector3(size), Palette.Shell.Base, size * 0.16f, (builder, side) => AddPips(builder, side, values.Dequeue()));
    }

    private static void AddPips(MeshBuilder builder, BoxSide side, int value)
    {
        if (value == 1)
        {
            AddPlace(builder, side, Vector2.Zero, 1, 0.4f, Palette.Tangerine.Base);
            return;
        }

        for (var i = 0; i < 9; i++)
        {
            var center = new Vector2(i % 3 - 1, 1 - i / 3) * 2 / 3;
            AddPlace(builder, side, center, 1 / 3f, Pips[value][i] == 'o' ? 0.31f : 0, i == 4 ? Palette.Tangerine.Base : Palette.Ink);
        }
    }

    /// <summary>Adds a square part of the side's flat middle, which reaches from -1 to 1, with a pip in it.</summary>
    private static void AddPlace(MeshBuilder builder, BoxSide side, Vector2 center, float half, float radius, Color pip)
    {
        var color = Palette.Shell.Base;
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
}
