using SkiaSharp;

namespace Engine;

/// <summary>The fading way that its object came. It needs a lower order to lie behind the object.</summary>
public sealed class TrailRenderer : Renderer
{
    /// <summary>Cosine of the turn from which the trail goes round a corner instead of bending.</summary>
    private const float SharpTurn = 0.85f;

    private const int RoundCorners = 12;

    private static readonly TriangleBatch Batch = new();
    private static readonly int[] Sides = [1, -1];

    /// <summary>From the oldest to the newest; the object itself is one more.</summary>
    private readonly List<Step> steps = [];
    private bool joins;

    /// <summary>Seconds after which a point is gone.</summary>
    public float Lifetime { get; set; } = 0.5f;

    public float StartWidth { get; set; } = 0.3f;

    public float EndWidth { get; set; }

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.Clear;

    /// <summary>Off: no new points are added; the old ones fade.</summary>
    public bool Emitting { get; set; } = true;

    public override Rect Bounds
    {
        get
        {
            var (min, max) = (Transform.Position2D, Transform.Position2D);
            foreach (var step in steps)
            {
                min = Vector2.Min(min, step.Place.AsVector2());
                max = Vector2.Max(max, step.Place.AsVector2());
            }

            var reach = new Vector2(MathF.Max(StartWidth, EndWidth) / 2);
            return Rect.Between(min - reach, max + reach);
        }
    }

    protected internal override bool IsStill => steps.Count < 2;

    public void Clear()
    {
        steps.Clear();
        Redraw();
    }

    protected internal override void OnDisabled() => Clear();

    protected internal override void OnLateFrame()
    {
        var place = Transform.Position;
        var rests = joins && steps.Count > 0 && steps[^1].Place == place;
        if (Emitting && rests) steps[^1] = steps[^1] with { Time = Clock.Now };
        else if (Emitting) steps.Add(new Step(place, Clock.Now, joins));
        joins = Emitting;

        // The last one that is too old stays, so that the trail does not end in jerks.
        var oldest = Clock.Now - Lifetime;
        while (steps.Count > 0 && (steps.Count == 1 ? steps[0] : steps[1]).Time <= oldest) steps.RemoveAt(0);
        if (steps.Count > 1) Redraw();
    }

    protected internal override void Draw(in DrawContext context)
    {
        if (steps.Count < 2) return;
        var projection = new Projection(context);
        // In a layer of its own, newer parts take the place of older ones, so that none shines through another.
        if (context.Camera.SeesPlane) context.Canvas.SaveLayer(Bounds.Grown(StartWidth).ToSkia(), null);
        else context.Canvas.SaveLayer();
        Batch.Begin(context.Canvas);
        DrawAll(projection, Soften, SoftenRound);
        Batch.Finish();
        Batch.Begin(context.Canvas, SKBlendMode.Src);
        DrawAll(projection, Fill, FillRound);
        Batch.Finish();
        context.Canvas.Restore();
    }

    private void DrawAll(in Projection projection, Action<Cut, Cut> part, Action<Cut> round)
    {
        var last = Look(0, projection);
        for (var i = 1; i < steps.Count; i++)
        {
            var next = Look(i, projection);
            if (steps[i].Joins)
            {
                part(last, next);
                if (next.IsCorner || i == steps.Count - 1) round(next);
            }

            last = next;
        }
    }

    /// <summary>Where a step appears, with half its width to the side and its colour.</summary>
    private Cut Look(int step, in Projection projection)
    {
        var (at, age) = (steps[step], (Clock.Now - steps[step].Time) / Lifetime);
        if (age > 1 && step + 1 < steps.Count)
        {
            var next = steps[step + 1];
            var late = (age - 1) * Lifetime / (next.Time - at.Time);
            (at, age) = (at with { Place = Vector3.Lerp(at.Place, next.Place, late) }, 1);
        }

        var place = projection.Project(at.Place);
        var arriving = step > 0 && at.Joins ? Direction(projection.Project(steps[step - 1].Place), place) : Vector2.Zero;
        var leaving = step + 1 < steps.Count && steps[step + 1].Joins ? Direction(place, projection.Project(steps[step + 1].Place)) : Vector2.Zero;
        var isCorner = arriving != Vector2.Zero && leaving != Vector2.Zero && Vector2.Dot(arriving, leaving) < SharpTurn;
        if (!isCorner) arriving = leaving = Direction(Vector3.Zero, new Vector3(arriving + leaving, 0));
        var width = float.Lerp(StartWidth, EndWidth, age) * projection.ScaleAt(place.Z);
        var color = Color.Lerp(StartColor, EndColor, age) * Color;
        return new Cut(place.AsVector2(), Across(arriving), Across(leaving), isCorner, width / 2, Tones.ToSkia(color));
    }

    private static Vector2 Direction(Vector3 from, Vector3 to)
    {
        var way = (to - from).AsVector2();
        return way == Vector2.Zero ? way : Vector2.Normalize(way);
    }

    private static Vector2 Across(Vector2 along) => new(-along.Y, along.X);

    private static void Fill(Cut from, Cut to) => Batch.AddQuad(from.Leaving(1), to.Arriving(1), to.Arriving(-1), from.Leaving(-1));

    private static void Soften(Cut from, Cut to)
    {
        foreach (var side in Sides)
        {
            var (start, end, width) = (from.Leaving(side), to.Arriving(side), side * Batch.Pixel);
            Batch.AddQuad(start, end, end.Faded(to.Before * width), start.Faded(from.After * width));
        }
    }

    private static void FillRound(Cut end)
    {
        for (var i = 0; i < RoundCorners; i++) Batch.Add(end.Place, end.Rim(i), end.Rim(i + 1), end.Color);
    }

    private static void SoftenRound(Cut end)
    {
        if (end.HalfWidth == 0) return;
        for (var i = 0; i < RoundCorners; i++)
        {
            var (start, next) = (end.Rim(i), end.Rim(i + 1));
            Batch.AddSeam(start, next, Vector2.Normalize(start + next - 2 * end.Place), end.Color);
        }
    }

    private readonly record struct Step(Vector3 Place, float Time, bool Joins);

    /// <param name="Before">To the left of the way that leads there.</param>
    /// <param name="After">To the left of the way that leads on.</param>
    private readonly record struct Cut(Vector2 Place, Vector2 Before, Vector2 After, bool IsCorner, float HalfWidth, SKColor Color)
    {
        /// <summary>The edge on one side, 1, or the other, -1, where a part ends.</summary>
        public TriangleBatch.Tip Arriving(int side) => new(Place + Before * (side * HalfWidth), Color);

        /// <summary>The edge on one side, 1, or the other, -1, where the next part begins.</summary>
        public TriangleBatch.Tip Leaving(int side) => new(Place + After * (side * HalfWidth), Color);

        /// <summary>A corner of the half disc that ends a part.</summary>
        public Vector2 Rim(int corner)
        {
            var (sin, cos) = MathF.SinCos(corner * MathF.PI / RoundCorners);
            return Place + (Before * cos + new Vector2(Before.Y, -Before.X) * sin) * HalfWidth;
        }
    }
}
