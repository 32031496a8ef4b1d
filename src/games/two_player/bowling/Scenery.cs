namespace Corvane.Lumira.Bowling;

/// <summary>
/// The floor and the lane with its boards, gutters and marks: flat pictures, painted from below to above, over plain solids.
/// </summary>
internal sealed class Scenery(SceneObject root)
{
    /// <summary>For bodies that fell down behind the lane.</summary>
    public const int BehindLaneOrder = -45;

    private const int FloorOrder = -60;
    private const int LaneOrder = -40;

    private static readonly Material2D Wood = new(friction: 0.3f, bounce: 0.1f);

    /// <summary>Places and sizes of the floor's spots.</summary>
    private static readonly Vector3[] Spots =
        [new(-5, 5, 6), new(6, 0.5f, 5), new(-4.5f, -6, 5), new(13, -7, 7), new(-13, -1, 7), new(14, 8, 6), new(-15, 11, 6), new(5, -13, 5), new(3, 14, 6)];

    private int order;

    /// <summary>Gives the marks, which wear the colour of the side in turn.</summary>
    public SceneObject Build()
    {
        BuildSolids();
        PaintFloor();
        PaintLane();
        return PaintMarks();
    }

    private void BuildSolids()
    {
        const float deep = Pista.Pavimento - 1;
        AddSolid(Pista.MezzaLarghezza, Pista.Inizio, Pista.Fine, 0);
        AddSolid(Pista.Bordo, Pista.Inizio, Pista.LineaLancio, 0);
        AddSolid(Pista.Bordo, Pista.Inizio, Pista.Fine, -Pista.ProfonditaCanale);
        AddSolid(60, -60, 60, Pista.Pavimento);
        foreach (var side in (float[])[-1, 1]) AddSolid(0.3f, Pista.Inizio, Pista.Fine, 0.15f, side * (Pista.Bordo + 0.3f));

        void AddSolid(float halfWidth, float from, float to, float top, float x = 0)
        {
            var solid = new SceneObject("Solid", root) { Layer = root.Layer };
            solid.Transform.Position = new Vector3(x, (top + deep) / 2, (from + to) / 2);
            solid.Add<BoxCollider3D>(box =>
            {
                box.Size = new Vector3(2 * halfWidth, top - deep, to - from);
                box.Material = Wood;
            });
        }
    }

    private void PaintFloor()
    {
        order = FloorOrder;
        foreach (var spot in Spots)
        {
            var place = new Vector2(spot.X, spot.Y);
            Line(spot.Z, Palette.Floors.Lilac.Pattern, Pista.Pavimento, place, place + new Vector2(0, 0.01f));
        }
    }

    private void PaintLane()
    {
        order = LaneOrder;
        var side = Pista.Bordo + 0.15f;
        var boards = Palette.Floors.Butter;
        Plate(side, Pista.Inizio, Pista.Fine, 0.6f, Palette.Plum.Shade, Pista.Pavimento);
        Plate(side, Pista.Inizio, Pista.Fine, 0.6f, Palette.Plum.Base);
        Plate(Pista.Bordo, Pista.Inizio + 0.2f, Pista.LineaLancio, 0.5f, boards.Base);
        foreach (var x in (float[])[-1, 1])
        {
            var middle = x * Pista.MezzoCanale;
            Stripe(middle, Pista.LineaLancio + 0.3f, Pista.Fine - 0.55f, Pista.LarghezzaCanale - 0.08f, Palette.Plum.Lip);
            Stripe(middle, Pista.LineaLancio + 0.35f, Pista.Fine - 0.6f, Pista.LarghezzaCanale - 0.35f, Palette.Plum.Shade);
        }

        Plate(Pista.MezzaLarghezza, Pista.Inizio + 0.2f, Pista.Fine - 0.2f, 0.36f, boards.Base);
        foreach (var x in (float[])[-0.9f, -0.3f, 0.3f, 0.9f]) Stripe(x, Pista.LineaLancio + 0.5f, Pista.Fine - 0.6f, 0.05f, boards.Pattern);
    }

    private SceneObject PaintMarks()
    {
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
    }

    private void Stripe(float x, float from, float to, float width, Color color) => Line(width, color, 0, new(x, from), new(x, to));

    private void Line(float width, Color color, float height, params Vector2[] points)
    {
        var item = new SceneObject("Line", root) { Layer = root.Layer };
        item.Transform.Position = new Vector3(0, height, 0);
        item.Transform.Rotation = Rotations.FromAngles(90, 0, 0);
        item.Add<LineRenderer>(line =>
        {
            line.SetPoints([.. points.Select(point => new Vector3(point, 0))]);
            line.UsesWorldSpace = false;
            line.StartWidth = width;
            line.EndWidth = width;
            line.Color = color;
            line.SortingOrder = order++;
        });
    }
}
