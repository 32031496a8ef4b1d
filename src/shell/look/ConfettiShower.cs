using SkiaSharp;

/// <summary>Dots, squares and sprinkles that fall over its element for ever, in real time.</summary>
public sealed class ConfettiShower : Graphic
{
    private const int Count = 70;

    private static readonly Color[] Colors =
    [
        Palette.Sun.Base, Palette.Lagoon.Base, Palette.Grape.Light, Palette.Tangerine.Base, Palette.Sun.Glint, Color.White,
    ];

    private readonly Piece[] pieces = new Piece[Count];
    private float time;

    protected override void OnCreated()
    {
        // A picture must not change what a seeded match draws.
        var chance = new Random(7);
        for (var i = 0; i < Count; i++)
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
        Display.Invalidate();
    }

    protected override void Draw(SKCanvas canvas, Rect rect)
    {
        var height = rect.Height + 60;
        foreach (var piece in pieces)
        {
            var fallen = (piece.Y * height + piece.Speed * time) % height;
            canvas.Save();
            canvas.Translate(rect.X + piece.X * rect.Width, rect.Top + 30 - fallen);
            canvas.RotateDegrees(piece.Angle + piece.Spin * time);
            DrawPiece(canvas, piece);
            canvas.Restore();
        }
    }

    private static void DrawPiece(SKCanvas canvas, Piece piece)
    {
        var (paint, half) = (Fill(piece.Color), piece.Size / 2);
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
