using SkiaSharp;

namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>
/// Three lanes that run to the horizon and bend on their way, as a side sees them. What stands on the road asks it where
/// that is seen.
/// </summary>
public sealed class CrazyTaxiRoad : Renderer
{
    /// <summary>In units of the road, as all lengths below.</summary>
    private const float DashLength = 60;
    private const float DashDistance = 160;

    private const float DashWidth = 0.12f;
    private const float KerbWidth = 0.28f;

    private static readonly Color Patch = Color.Lerp(Palette.Plum.Base, Palette.Plum.Light, 0.16f);
    private static readonly Color Rubber = Color.Lerp(Palette.Plum.Base, Palette.Ink, 0.7f);
    private static readonly SKPaint Paint = new() { IsAntialias = true };

    private readonly SKPathBuilder outline = new();

    public CrazyTaxiSettings settings { get; set; } = null!;

    /// <summary>Its left end at the near edge.</summary>
    public Vector2 roadStart { get; set; }

    /// <summary>How far right it reaches at the near edge, and how high the horizon is.</summary>
    public Vector2 roadEnd { get; set; }

    public List<RoadMark> Marks { get; } = [];

    /// <summary>Pieces of what tyres have left: how far right of the road's middle at the near edge, and where along the road.</summary>
    public List<Vector2[]> TireLines { get; } = [];

    /// <summary>To the right when it is positive.</summary>
    public float roadCurveValue { get; private set; }

    /// <summary>How far the taxi has come.</summary>
    public float accumulatedDistance { get; private set; }

    public override Rect Bounds => Rect.Between(roadStart with { X = 2 * roadStart.X }, roadEnd with { X = 2 * roadEnd.X });

    /// <summary>The middle of a lane at the near edge.</summary>
    public float LaneX(int lane) => float.Lerp(roadStart.X, roadEnd.X, (2 * lane + 1) / 6f);

    /// <summary>How far up to the horizon a height is.</summary>
    public float ShareOf(float yPosition) => Math.Clamp((yPosition - roadStart.Y) / (roadEnd.Y - roadStart.Y), 0, 1);

    /// <summary>Where something stands that is so far ahead of the taxi.</summary>
    public float CalculateYPosition(float distance)
    {
        var view = settings.ViewDistance;
        return float.Lerp(roadStart.Y, roadEnd.Y, settings.obstacleYPosition.Evaluate((view + distance) / (2 * view)));
    }

    /// <summary>Where a line along the road is seen at a height.</summary>
    /// <param name="laneXPosition">Where it begins, at the near edge.</param>
    public float CalculateXPosition(float laneXPosition, float yPosition)
    {
        var (left, right) = GetXRatioInterval(yPosition);
        var width = roadEnd.X - roadStart.X;
        return roadStart.X + width * float.Lerp(left, right, (laneXPosition - roadStart.X) / width);
    }

    /// <summary>Where the line along the road begins on which something is seen.</summary>
    public float LineOf(Vector2 place)
    {
        var (left, right) = GetXRatioInterval(place.Y);
        var width = roadEnd.X - roadStart.X;
        return roadStart.X + width * ((place.X - roadStart.X) / width - left) / (right - left);
    }

    /// <summary>Where its edges are at a height, in shares of its width at the near edge.</summary>
    public (float Left, float Right) GetXRatioInterval(float yPosition)
    {
        var height = ShareOf(yPosition);
        var bend = height * height * roadCurveValue;
        return (height * 0.5f + bend, 1 - height * 0.5f + bend);
    }

    public void Follow(float carPosition, float curveValue)
    {
        if (accumulatedDistance == carPosition && roadCurveValue == curveValue) return;
        (accumulatedDistance, roadCurveValue) = (carPosition, curveValue);
        Redraw();
    }

    protected override void Draw(in DrawContext context)
    {
        context.Enter(Transform.LocalToWorld);
        var canvas = context.Canvas;
        FillStrip(canvas, roadStart.X - 2 * KerbWidth, roadEnd.X + 2 * KerbWidth, Palette.Shell.Shade);
        FillStrip(canvas, roadStart.X - KerbWidth, roadEnd.X + KerbWidth, Palette.Shell.Base);
        FillStrip(canvas, roadStart.X, roadEnd.X, Palette.Plum.Base);
        FillStripes(canvas);
        FillOutlines(canvas, 0, TireLines, Rubber);
        foreach (var mark in Marks)
        {
            if (MathF.Abs(mark.Position - accumulatedDistance) <= settings.ViewDistance) FillOutlines(canvas, mark.Position, mark.Outlines, mark.Color);
        }

        context.Canvas.Restore();
    }

    /// <summary>From the near edge to the horizon. Its edges are parabolas, as the bend grows with the square of the height.</summary>
    private void FillStrip(SKCanvas canvas, float left, float right, Color color)
    {
        var middle = (roadStart.Y + roadEnd.Y) / 2;
        outline.MoveTo(left, roadStart.Y);
        outline.QuadTo(TangentOf(left), middle, CalculateXPosition(left, roadEnd.Y), roadEnd.Y);
        outline.LineTo(CalculateXPosition(right, roadEnd.Y), roadEnd.Y);
        outline.QuadTo(TangentOf(right), middle, right, roadStart.Y);
        Fill(canvas, color);

        // Half of the way that the edge would take without a bend.
        float TangentOf(float x) => (x + (roadStart.X + roadEnd.X) / 2) / 2;
    }

    /// <summary>What shows how fast the road goes by: patches of asphalt, and dashes between the lanes.</summary>
    private void FillStripes(SKCanvas canvas)
    {
        var first = -accumulatedDistance % (2 * DashDistance) - 2 * DashDistance;
        for (var near = first; near < settings.ViewDistance; near += 2 * DashDistance) AddStripe(roadStart.X, roadEnd.X, near, DashDistance);
        Fill(canvas, Patch);
        for (var near = first; near < settings.ViewDistance / 2; near += DashDistance)
        {
            for (var line = 1; line <= 2; line++)
            {
                var x = float.Lerp(roadStart.X, roadEnd.X, line / 3f);
                AddStripe(x - DashWidth, x + DashWidth, near, DashLength);
            }
        }

        Fill(canvas, Palette.Shell.Base);
    }

    private void AddStripe(float left, float right, float near, float length)
    {
        var (low, high) = (CalculateYPosition(near), CalculateYPosition(near + length));
        outline.MoveTo(CalculateXPosition(left, low), low);
        outline.LineTo(CalculateXPosition(left, high), high);
        outline.LineTo(CalculateXPosition(right, high), high);
        outline.LineTo(CalculateXPosition(right, low), low);
    }

    private void FillOutlines(SKCanvas canvas, float position, IEnumerable<Vector2[]> outlines, Color color)
    {
        foreach (var corners in outlines)
        {
            for (var i = 0; i < corners.Length; i++)
            {
                var y = CalculateYPosition(position + corners[i].Y - accumulatedDistance);
                var x = CalculateXPosition(corners[i].X, y);
                if (i == 0) outline.MoveTo(x, y);
                else outline.LineTo(x, y);
            }
        }

        Fill(canvas, color);
    }

    private void Fill(SKCanvas canvas, Color color)
    {
        using var path = outline.Detach();
        Paint.ColorF = new SKColorF(color.R, color.G, color.B, color.A);
        canvas.DrawPath(path, Paint);
    }
}
