using SkiaSharp;

namespace Engine;

/// <summary>The fading way that its object came. It needs a lower order to lie behind the object.</summary>
public sealed class TrailRenderer : Renderer
{
    private static readonly TriangleBatch Batch = new();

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
                min = Vector2.Min(min, new Vector2(step.Place.X, step.Place.Y));
                max = Vector2.Max(max, new Vector2(step.Place.X, step.Place.Y));
            }

            var reach = new Vector2(MathF.Max(StartWidth, EndWidth) / 2);
            return Rect.Between(min - reach, max + reach);
        }
    }

    public void Clear()
    {
        steps.Clear();
        Display.Invalidate();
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
        if (steps.Count > 1) Display.Invalidate();
    }

    protected internal override void Draw(in DrawContext context)
    {
        if (steps.Count < 2) return;
        var projection = new Projection(context);
        Batch.Begin(context.Canvas);
        var last = Look(0, projection);
        for (var i = 1; i < steps.Count; i++)
        {
            var next = Look(i, projection);
            if (steps[i].Joins) DrawPart(last, next);
            last = next;
        }

        DrawRoundEnd(last);
        Batch.Finish();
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
        var before = projection.Project(steps[step > 0 && at.Joins ? step - 1 : step].Place);
        var after = projection.Project(steps[step + 1 < steps.Count && steps[step + 1].Joins ? step + 1 : step].Place);
        var along = new Vector2(after.X - before.X, after.Y - before.Y);
        var across = along == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(new Vector2(-along.Y, along.X));
        var width = float.Lerp(StartWidth, EndWidth, age) * projection.ScaleAt(place.Z);
        var color = Color.Lerp(StartColor, EndColor, age) * Color;
        return new Cut(new Vector2(place.X, place.Y), across, width / 2, Tones.ToSkia(color));
    }

    private static void DrawPart(in Cut from, in Cut to)
    {
        Batch.AddQuad(from.At(1), to.At(1), to.At(-1), from.At(-1));
        Batch.AddQuad(from.At(1), to.At(1), to.Beyond(1), from.Beyond(1));
        Batch.AddQuad(from.At(-1), to.At(-1), to.Beyond(-1), from.Beyond(-1));
    }

    private static void DrawRoundEnd(in Cut end)
    {
        const int corners = 8;
        var along = new Vector2(end.Across.Y, -end.Across.X);
        var last = end.Across;
        for (var i = 1; i <= corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / corners);
            var next = end.Across * cos + along * sin;
            Batch.Add(end.Place, end.Place + last * end.HalfWidth, end.Place + next * end.HalfWidth, end.Color);
            Batch.AddSeam(end.Place + last * end.HalfWidth, end.Place + next * end.HalfWidth, Vector2.Normalize(last + next), end.Color);
            last = next;
        }
    }

    private readonly record struct Step(Vector3 Place, float Time, bool Joins);

    private readonly record struct Cut(Vector2 Place, Vector2 Across, float HalfWidth, SKColor Color)
    {
        /// <summary>The edge on one side, 1, or the other, -1.</summary>
        public TriangleBatch.Tip At(int side) => new(Place + Across * (side * HalfWidth), Color);

        /// <summary>Where that edge has faded out.</summary>
        public TriangleBatch.Tip Beyond(int side) => new(Place + Across * (side * (HalfWidth + Batch.Pixel)), Color.WithAlpha(0));
    }
}
