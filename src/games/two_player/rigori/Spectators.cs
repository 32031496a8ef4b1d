using SkiaSharp;

namespace Corvane.Lumira.Rigori;

/// <summary>A row of the stands: nothing but eyes in the dark, all on the ball.</summary>
public sealed class Spectators : Renderer
{
    private const float Gap = 0.36f;
    private const float HopHeight = 0.2f;
    private const float HopTime = 0.4f;

    /// <summary>Seconds that the wave takes for a unit.</summary>
    private const float WavePace = 0.09f;

    private const float PupilReach = 0.03f;

    /// <summary>Length of the steps in which they follow the ball, so that a crowd costs little.</summary>
    private const float Step = 0.45f;

    private const float SleepersShare = 0.07f;

    private readonly List<(Vector2 Place, float Size, bool IsAsleep)> seats = [];
    private float? waveStart;

    public float Width { get; set; }

    public Transform Ball { get; set; } = null!;

    public Sprite Whites { get; set; } = null!;

    public Sprite Pupils { get; set; } = null!;

    public Sprite Asleep { get; set; } = null!;

    public Sprite Joy { get; set; } = null!;

    public override Rect Bounds => Rect.Around(Transform.Position2D + new Vector2(0, HopHeight / 2), new Vector2(Width + 1, 0.4f + HopHeight));

    private Vector2 Seen { get; set => Set(ref field, value); }

    /// <summary>They jump up one after the other, from the middle to both ends.</summary>
    public void Wave() => waveStart = Clock.Now;

    protected override void OnCreated()
    {
        for (var x = -Width / 2; x < Width / 2; x += Gap * Randomness.Range(0.85f, 1.3f))
        {
            var size = Randomness.Range(0, 3) switch { 0 => 0.8f, 1 => 0.92f, _ => 1.08f };
            seats.Add((new Vector2(x, Randomness.Range(-0.04f, 0.04f)), size, IsAsleep: Randomness.Value < SleepersShare));
        }
    }

    protected override void OnLateFrame()
    {
        var place = Ball.Position2D / Step;
        Seen = Step * new Vector2(MathF.Round(place.X), MathF.Round(place.Y));
        if (waveStart is not { } start) return;
        Redraw();
        if (Clock.Now - start > HopTime + WavePace * Width / 2) waveStart = null;
    }

    protected override void Draw(in DrawContext context)
    {
        context.Enter(Transform.LocalToWorld);
        foreach (var (place, size, isAsleep) in seats)
        {
            // Mostly a small part of the stands is drawn anew.
            if (context.Canvas.QuickReject(new SKRect(place.X - Gap, place.Y - Gap, place.X + Gap, place.Y + Gap))) continue;
            var hop = waveStart is { } start ? (Clock.Now - start - WavePace * MathF.Abs(place.X)) / HopTime : 0;
            if (hop is > 0 and < 1)
            {
                DrawEyes(context, Joy, place + new Vector2(0, HopHeight * MathF.Sin(hop * MathF.PI)), size);
                continue;
            }

            DrawEyes(context, isAsleep ? Asleep : Whites, place, size);
            if (isAsleep) continue;
            var way = Seen - Transform.Position2D - place;
            DrawEyes(context, Pupils, place + PupilReach * way / MathF.Max(1, way.Length()), size);
        }

        context.Canvas.Restore();
    }

    private static void DrawEyes(in DrawContext context, Sprite picture, Vector2 place, float size) =>
        picture.Draw(context.Canvas, Rect.Around(place, size * picture.Size), Color.White);
}
