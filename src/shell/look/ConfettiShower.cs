using SkiaSharp;

/// <summary>Dots, squares and sprinkles that fall over the whole window for ever, in real time.</summary>
public sealed class ConfettiShower : Graphic
{
    private const float WidthPerPiece = 10;
    private const float FadeDistance = 40;

    private static readonly Color[] Colors =
    [
        Palette.Sun.Base, Palette.Lagoon.Base, Palette.Grape.Light, Palette.Tangerine.Base, Palette.Sun.Glint, Color.White,
    ];

    private readonly Piece[] pieces = new Piece[250];
    private float time;

    /// <summary>Where a text stands. Pieces fade before they reach it.</summary>
    public Rect Spared { get; set; }

    /// <summary>What they fall behind.</summary>
    public FieldPicture? Picture { get; set; }

    protected override void OnCreated()
    {
        // A picture must not change what a seeded match draws.
        var chance = new Random(7);
        for (var i = 0; i < pieces.Length; i++)
        {
            pieces[i] = new Piece(
                chance.NextSingle(), chance.NextSingle(), 70 + 90 * chance.NextSingle(), 12 + 10 * chance.NextSingle(),
                360 * chance.NextSingle(), 140 * (chance.NextSingle() - 0.5f), i % 3, Colors[chance.Next(Colors.Length)]);
        }
    }

    protected override void OnEnabled() => time = 0;

    protected override void OnFrame()
    {
        time += Clock.RealDelta;
        Redraw();
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        var window = canvas.LocalClipBounds;
        Picture?.Spare(canvas);
        var height = window.Height + 60;
        foreach (var piece in pieces.AsSpan(0, Math.Min(pieces.Length, (int)(window.Width / WidthPerPiece))))
        {
            var fallen = (piece.Y * height + piece.Speed * time) % height;
            var place = new Vector2(window.Left + piece.X * window.Width, window.Bottom + 30 - fallen);
            var distance = Vector2.Distance(place, Vector2.Clamp(place, Spared.Min, Spared.Max));
            if (distance == 0) continue;
            canvas.Save();
            canvas.Translate(place.X, place.Y);
            canvas.RotateDegrees(piece.Angle + piece.Spin * time);
            DrawPiece(canvas, piece, MathF.Min(1, distance / FadeDistance));
            canvas.Restore();
        }
    }

    protected override Rect GetExtent(Rect rect) => Everywhere;

    private static void DrawPiece(SKCanvas canvas, Piece piece, float opacity)
    {
        var (paint, half) = (Fill(piece.Color.WithAlpha(opacity)), piece.Size / 2);
        switch (piece.Shape)
        {
            case 0:
                canvas.DrawCircle(0, 0, half, paint);
                break;
            case 1:
                canvas.DrawRoundRect(-half, -half, piece.Size, piece.Size, half / 1.6f, half / 1.6f, paint);
                break;
            default:
                canvas.DrawRoundRect(-piece.Size, -5, 2 * piece.Size, 10, 5, 5, paint);
                break;
        }
    }

    /// <param name="X">Place across and along the way down, in shares.</param>
    private readonly record struct Piece(float X, float Y, float Speed, float Size, float Angle, float Spin, int Shape, Color Color);
}
