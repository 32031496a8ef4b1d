using SkiaSharp;

namespace Corvane.NPlayers.SlotCars;

/// <summary>Paints the road of a track, or a part of it.</summary>
internal static class TrackPainter
{
    /// <summary>From the middle of the road to a slot.</summary>
    public const float LaneOffset = 50 / Tracks.PixelsPerUnit;

    private const float Width = 200;
    private const float SurfaceWidth = 172;
    private const float RailWidth = 26;
    private const float SlotWidth = 8;
    private const int Steps = 240;

    private static readonly Vector2 Size = Tracks.PixelsPerUnit * new Vector2(5.6f, 10.4f);

    /// <param name="curves">Their edges are orange.</param>
    public static Sprite PaintRoad(SplinePath path, IReadOnlyList<RaceTrackCurve> curves, float start = 0, float end = 1) => Paint(canvas =>
    {
        Stroke(canvas, path, start, end, 0, Width, Palette.Shell.Shade);
        foreach (var curve in curves) Stroke(canvas, path, curve.Start, curve.End, 0, Width, Palette.Tangerine.Base);
        Stroke(canvas, path, start, end, 0, SurfaceWidth, Palette.Floors.Shell.Base);
        foreach (var lane in new[] { -LaneOffset, LaneOffset })
        {
            Stroke(canvas, path, start, end, lane, RailWidth, Palette.Steel.Shade.WithAlpha(0.45f));
            Stroke(canvas, path, start, end, lane, SlotWidth, Palette.Ink);
        }
    });

    /// <summary>What hangs below the road, in white.</summary>
    public static Sprite PaintOutline(SplinePath path, float start = 0, float end = 1) =>
        Paint(canvas => Stroke(canvas, path, start, end, 0, Width, Color.White));

    private static Sprite Paint(Action<SKCanvas> draw) => Sprite.FromDrawing(Size.X, Size.Y, draw, Tracks.PixelsPerUnit);

    private static void Stroke(SKCanvas canvas, SplinePath path, float start, float end, float offset, float width, Color color)
    {
        using var line = new SKPathBuilder();
        for (var i = 0; i <= Steps; i++)
        {
            var place = path.Beside(float.Lerp(start, end, (float)i / Steps), offset);
            var pixel = Size / 2 + Tracks.PixelsPerUnit * new Vector2(place.X, -place.Y);
            if (i == 0) line.MoveTo(pixel.X, pixel.Y);
            else line.LineTo(pixel.X, pixel.Y);
        }

        if (end - start >= 1) line.Close();
        using var outline = line.Detach();
        using var paint = new SKPaint
        {
            ColorF = new SKColorF(color.R, color.G, color.B, color.A),
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = width,
            StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(outline, paint);
    }
}
