namespace Corvane.Lumira.Bowling;

/// <summary>
/// The floor and the lane with its boards, gutters, pit and marks: flat pictures, painted from below to above, over plain solids.
/// </summary>
internal sealed class Scenery(SceneObject root)
{
    private const int FloorOrder = -60;
    private const int LaneOrder = -40;

    /// <summary>Where the unseen fence begins that keeps flying pins over the lane.</summary>
    private const float FenceStart = 0.5f;

    private const float FenceHeight = 4;

    private static readonly Material2D Wood = new(friction: 0.3f, bounce: 0.1f);
    private static readonly Material2D Cushion = new(friction: 0.2f, bounce: 0.5f);

    /// <summary>Places and sizes of the floor's spots.</summary>
    private static readonly Vector3[] Spots =
    [
        new(-5, 5, 6),
        new(6, 0.5f, 5),
        new(-4.5f, -6, 5),
        new(13, -7, 7),
        new(-13, -1, 7),
        new(14, 8, 6),
        new(-15, 11, 6),
        new(5, -13, 5),
        new(3, 14, 6),
    ];

    private int order;

    /// <summary>Gives the marks, which wear the colour of the side in turn.</summary>
    public SceneObject Build()
    {
        BuildSolids();
        BuildFence();
        PaintFloor();
        PaintReturn();
        PaintLane();
        PaintPit();
        return PaintMarks();
    }

    private void BuildSolids()
    {
        AddSolid(0, Lane.HalfBoards, Lane.Start, Lane.PitStart, top: 0, Wood);
        AddSolid(0, Lane.HalfWidth, Lane.Start, Lane.FoulLine, top: 0, Wood);
        AddSolid(0, Lane.HalfWidth, Lane.Start, Lane.End, -Lane.GutterDepth, Wood);
        AddSolid(0, 60, -60, 60, Lane.FloorHeight, Wood);
        foreach (var side in (float[])[-1, 1]) AddSolid(side * (Lane.HalfWidth + 0.3f), 0.3f, Lane.Start, Lane.End, top: 0.15f, Wood);
    }

    private void BuildFence()
    {
        AddSolid(0, Lane.HalfWidth + 1, Lane.End, Lane.End + 1, FenceHeight, Cushion);
        foreach (var side in (float[])[-1, 1]) AddSolid(side * (Lane.HalfWidth + 0.5f), 0.5f, FenceStart, Lane.End, FenceHeight, Cushion);
    }

    private void AddSolid(float x, float halfWidth, float from, float to, float top, Material2D material)
    {
        const float bottom = Lane.FloorHeight - 1;
        var solid = new SceneObject("Solid", root) { Layer = root.Layer };
        solid.Transform.Position = new Vector3(x, (top + bottom) / 2, (from + to) / 2);
        solid.Add<BoxCollider3D>(box =>
        {
            box.Size = new Vector3(2 * halfWidth, top - bottom, to - from);
            box.Material = material;
        });
    }

    private void PaintFloor()
    {
        order = FloorOrder;
        foreach (var spot in Spots)
        {
            var place = spot.ToVector2();
            Line(spot.Z, Color.White.WithAlpha(0.28f), Lane.FloorHeight, place, place + new Vector2(0, 0.01f));
        }
    }

    /// <summary>The track on which balls come back, from beyond the picture.</summary>
    private void PaintReturn()
    {
        var from = Lane.Start - 12;
        var to = Lane.Start + 1;
        Stripe(0, from, to, 2 * Lane.HalfReturn, Palette.Plum.Shade, Lane.FloorHeight);
        Stripe(0, from, to, 2 * Lane.HalfReturn, Palette.Plum.Base);
        Stripe(0, from, to, 2 * Lane.HalfReturn - 0.4f, Palette.Plum.Lip);
    }

    private void PaintLane()
    {
        order = LaneOrder;
        var side = Lane.HalfWidth + 0.15f;
        var boards = Palette.Floors.Butter;
        Plate(side, Lane.Start, Lane.End + 0.15f, 0.6f, Palette.Plum.Shade, Lane.FloorHeight);
        Plate(side, Lane.Start, Lane.End + 0.15f, 0.6f, Palette.Plum.Base);
        Plate(Lane.HalfWidth, Lane.Start + 0.2f, Lane.FoulLine, 0.5f, boards.Base);
        foreach (var x in (float[])[-1, 1])
        {
            var middle = x * Lane.GutterMiddle;
            Stripe(middle, Lane.FoulLine + 0.3f, Lane.End - 0.5f, Lane.GutterWidth - 0.08f, Palette.Plum.Lip);
            Stripe(middle, Lane.FoulLine + 0.35f, Lane.End - 0.55f, Lane.GutterWidth - 0.35f, Palette.Plum.Shade);
        }
    }

    /// <summary>Its far half is the hole that swallows the ball.</summary>
    private void PaintPit()
    {
        var boards = Palette.Floors.Butter;
        Plate(Lane.HalfWidth - 0.04f, Lane.End - 1.65f, Lane.End - 0.05f, 0.4f, Palette.Plum.Lip);
        Plate(Lane.HalfBoards, Lane.FoulLine, Lane.PitStart, 0.36f, boards.Lip, height: -0.12f);
        Plate(Lane.HalfBoards, Lane.FoulLine - 0.5f, Lane.PitStart, 0.36f, boards.Base);
        foreach (var x in (float[])[-0.9f, -0.3f, 0.3f, 0.9f]) Stripe(x, Lane.FoulLine + 0.5f, Lane.PitStart - 0.3f, 0.05f, boards.Pattern);
    }

    private SceneObject PaintMarks()
    {
        var marks = new SceneObject("Marks", root) { Layer = root.Layer };
        root = marks;
        Line(0.2f, Color.White, 0, new Vector2(0.1f - Lane.HalfWidth, Lane.FoulLine), new Vector2(Lane.HalfWidth - 0.1f, Lane.FoulLine));
        for (var i = -2; i <= 2; i++)
        {
            var tip = new Vector2(i * 0.6f, -1.2f - 0.45f * MathF.Abs(i));
            var arrow = Line(0.12f, Color.White, 0, tip + new Vector2(-0.14f, -0.2f), tip, tip + new Vector2(0.14f, -0.2f));
            arrow.Add<Muovi>(beckoning => beckoning.vettoreMovimento = new Vector3(0, 0, 0.25f));
        }

        return marks;
    }

    /// <summary>A rectangle with round corners, out of one line around it and one through its middle.</summary>
    private void Plate(float side, float from, float to, float radius, Color color, float height = 0)
    {
        var x = side - radius;
        var start = from + radius;
        var end = to - radius;
        Line(2 * radius, color, height, new(-x, start), new(-x, end), new(x, end), new(x, start), new(-x, start));
        if (to - from > 2 * side) Line(2 * x, color, height, new(0, from + side), new(0, to - side));
    }

    private void Stripe(float x, float from, float to, float width, Color color, float height = 0) =>
        Line(width, color, height, new(x, from), new(x, to));

    private SceneObject Line(float width, Color color, float height, params Vector2[] points)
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
        return item;
    }
}
