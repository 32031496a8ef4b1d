namespace Corvane.Lumira.Bowling;

/// <summary>What lies flat: the floor and the lane with its boards, gutters and marks, painted from below to above.</summary>
internal sealed class Scenery(SceneObject root)
{
    private int order = -60;

    /// <summary>Gives the marks that wear the colour of the side in turn.</summary>
    public SceneObject Build()
    {
        var floor = Palette.Floors.Lilac;
        foreach (var (x, z, size) in ((float, float, float)[])[(-5, 5, 6), (6, 0.5f, 5), (-4.5f, -6, 5), (13, -7, 7), (-13, -1, 7), (14, 8, 6), (-15, 11, 6), (5, -13, 5), (3, 14, 6)])
        {
            Line(size, floor.Pattern, Pista.Pavimento, new Vector2(x, z), new Vector2(x, z + 0.01f));
        }

        order = -40;
        var side = Pista.Bordo + 0.2f;
        Plate(side, Pista.Inizio, Pista.Fine, 0.6f, Palette.Plum.Shade, Pista.Pavimento);
        Plate(side, Pista.Inizio, Pista.Fine, 0.6f, Palette.Plum.Base);
        Plate(Pista.Bordo, Pista.Inizio + 0.2f, Pista.LineaLancio, 0.5f, Palette.Floors.Butter.Base);
        foreach (var x in (float[])[-1, 1])
        {
            var middle = x * (Pista.Bordo - Pista.LarghezzaCanale / 2);
            Stripe(middle, Pista.LineaLancio + 0.3f, Pista.Fine - 0.55f, Pista.LarghezzaCanale - 0.08f, Palette.Plum.Lip);
            Stripe(middle, Pista.LineaLancio + 0.35f, Pista.Fine - 0.6f, Pista.LarghezzaCanale - 0.35f, Palette.Plum.Shade);
        }

        Plate(Pista.MezzaLarghezza, Pista.Inizio + 0.2f, Pista.Fine - 0.2f, 0.36f, Palette.Floors.Butter.Base);
        foreach (var x in (float[])[-0.9f, -0.3f, 0.3f, 0.9f]) Stripe(x, Pista.LineaLancio + 0.5f, Pista.Fine - 0.6f, 0.05f, Palette.Floors.Butter.Pattern);

        var marks = new SceneObject("Marks", root) { Layer = root.Layer };
        root = marks;
        Line(0.2f, Color.White, 0, new Vector2(0.1f - Pista.Bordo, Pista.LineaLancio), new Vector2(Pista.Bordo - 0.1f, Pista.LineaLancio));
        for (var i = -2; i <= 2; i++)
        {
            var tip = new Vector2(i * 0.6f, -1.2f - 0.45f * MathF.Abs(i));
            Line(0.12f, Color.White, 0, tip + new Vector2(-0.14f, -0.2f), tip, tip + new Vector2(0.14f, -0.2f));
        }

        return marks;
    }

    /// <summary>A rectangle with round corners, out of one line around it and one through its middle.</summary>
    private void Plate(float side, float from, float to, float radius, Color color, float height = 0)
    {
        var (x, start, end) = (side - radius, from + radius, to - radius);
        Line(2 * radius, color, height, new(-x, start), new(-x, end), new(x, end), new(x, start), new(-x, start));
        if (to - from > 2 * side) Line(2 * x, color, height, new(0, from + side), new(0, to - side));
        order--;
    }

    private void Stripe(float x, float from, float to, float width, Color color) => Line(width, color, 0, new(x, from), new(x, to));

    private void Line(float width, Color color, float height, params ReadOnlySpan<Vector2> points)
    {
        var item = new SceneObject("Line", root) { Layer = root.Layer };
        item.Transform.Position = new Vector3(0, height, 0);
        item.Transform.Rotation = Rotations.FromAngles(90, 0, 0);
        var corners = points.ToArray();
        item.Add<LineRenderer>(line =>
        {
            line.SetPoints([.. corners.Select(point => new Vector3(point, 0))]);
            (line.UsesWorldSpace, line.StartWidth, line.EndWidth) = (false, width, width);
            (line.Color, line.SortingOrder) = (color, order++);
        });
    }
}
