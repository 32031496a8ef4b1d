using SkiaSharp;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>Paints all ladders and the bodies of all snakes into one picture, which lies on the carpet.</summary>
internal static class BoardPainter
{
    private const float PixelsPerUnit = SnakeLaddersTemplate.PatchSize;
    private const float Thickness = 42;
    private const float SpotDistance = 36;
    private const float HalfLadder = 26;
    private const float RungDistance = 40;

    // The share of a snake's length that gets thinner towards the tip.
    private const float TailShare = 0.5f;

    private static readonly Vector2 Size = PixelsPerUnit * new Vector2(SnakeLaddersBoard.Columns + 0.5f, SnakeLaddersBoard.Rows + 0.5f);

    public static Sprite Paint(IReadOnlyList<BoardItem> items) => Sprite.FromDrawing(
        Size.X,
        Size.Y,
        canvas =>
        {
            foreach (var item in items.OrderBy(item => item.Type == BoardItemType.Snake))
            {
                if (item.Type == BoardItemType.Snake) PaintSnake(canvas, item.Path);
                else PaintLadder(canvas, item.Path);
            }
        },
        PixelsPerUnit);

    private static void PaintSnake(SKCanvas canvas, SplinePath path)
    {
        var colors = Palette.Leaf;
        Layer(new Vector2(10, 15), Thickness, Palette.Ink.WithAlpha(0.16f));
        Layer(new Vector2(0, 8), Thickness, colors.Lip);
        Layer(Vector2.Zero, Thickness, colors.Shade);
        Layer(new Vector2(-3, -4), Thickness * 0.76f, colors.Base);

        using var paint = PaintOf(colors.Glint);
        var length = path.Length * PixelsPerUnit;
        for (var way = 0.3f * length; way < length - SpotDistance; way += SpotDistance)
        {
            var place = PixelOf(path.PointAlong(way / length)) + new Vector2(-3, -4);
            canvas.DrawCircle(place.X, place.Y, 0.14f * Thickness, paint);
        }

        void Layer(Vector2 offset, float thickness, Color color)
        {
            using var paint = PaintOf(color);
            using var outline = new SKPathBuilder();
            const int steps = 60;
            for (var i = 0; i <= 2 * steps + 1; i++)
            {
                var isBack = i > steps;
                var share = (isBack ? 2f * steps + 1 - i : i) / steps;
                var half = thickness / 2 * MathF.Sqrt(MathF.Sin(MathF.PI / 2 * MathF.Min(1, share / TailShare)));
                var edge = PixelOf(path.Beside(share, (isBack ? -1 : 1) * half / PixelsPerUnit)) + offset;
                if (i == 0) outline.MoveTo(edge.X, edge.Y);
                else outline.LineTo(edge.X, edge.Y);
            }

            using var body = outline.Detach();
            canvas.DrawPath(body, paint);
        }
    }

    private static void PaintLadder(SKCanvas canvas, SplinePath path)
    {
        var (foot, top) = (PixelOf(path.Point(0)), PixelOf(path.Point(1)));
        var way = top - foot;
        var length = way.Length();
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        canvas.RotateRadians(MathF.Atan2(way.X, -way.Y));
        Rails(9, 14, 16, Palette.Ink.WithAlpha(0.16f));
        Rails(0, 6, 14, Palette.Sun.Lip);
        var rungs = (int)(length / RungDistance);
        for (var i = 0; i <= rungs; i++)
        {
            var y = -length * i / rungs;
            Line(-HalfLadder, y + 5, HalfLadder, y + 5, 12, Palette.Sun.Lip);
            Line(-HalfLadder, y, HalfLadder, y, 12, Palette.Sun.Light);
        }

        Rails(0, 0, 14, Palette.Sun.Shade);
        Rails(-2, 0, 10, Palette.Sun.Base);
        canvas.Restore();

        void Rails(float x, float y, float width, Color color)
        {
            Line(x - HalfLadder, y + 16, x - HalfLadder, y - length - 16, width, color);
            Line(x + HalfLadder, y + 16, x + HalfLadder, y - length - 16, width, color);
        }

        void Line(float fromX, float fromY, float toX, float toY, float width, Color color)
        {
            using var paint = PaintOf(color);
            (paint.IsStroke, paint.StrokeWidth, paint.StrokeCap) = (true, width, SKStrokeCap.Round);
            canvas.DrawLine(fromX, fromY, toX, toY, paint);
        }
    }

    private static Vector2 PixelOf(Vector3 place) => Size / 2 + PixelsPerUnit * new Vector2(place.X, -place.Y);

    private static SKPaint PaintOf(Color color) => new() { ColorF = new SKColorF(color.R, color.G, color.B, color.A), IsAntialias = true };
}
