using SkiaSharp;

namespace Engine;

/// <summary>The signs of keys that no letter names: they mean the same in every language.</summary>
internal static class KeySigns
{
    private static readonly SKPath Arrow = SKPath.ParseSvgPathData("M0 10V-9M-9-1L0-10L9-1");

    private static readonly Dictionary<Key, SKPath> Signs = new()
    {
        [Key.Up] = Arrow,
        [Key.Left] = Turned(270),
        [Key.Down] = Turned(180),
        [Key.Right] = Turned(90),
        [Key.Space] = SKPath.ParseSvgPathData("M-25-5V2Q-25 7-20 7H20Q25 7 25 2V-5"),
        [Key.Enter] = SKPath.ParseSvgPathData("M19-10V-2Q19 4 13 4H-17M-8-6L-17 4L-8 13"),
    };

    private static readonly SKPaint Line = new()
    {
        IsAntialias = true,
        IsStroke = true,
        StrokeWidth = 6.5f,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    public static bool Has(Key key) => Signs.ContainsKey(key);

    /// <summary>Draws it around a place of a canvas with y up.</summary>
    public static void Draw(SKCanvas canvas, Key key, Vector2 place, Color color)
    {
        Line.ColorF = color.ToSkia();
        canvas.Save();
        canvas.Translate(place.X, place.Y);
        canvas.Scale(1, -1);
        canvas.DrawPath(Signs[key], Line);
        canvas.Restore();
    }

    private static SKPath Turned(float angle)
    {
        var turned = new SKPath(Arrow);
        turned.Transform(SKMatrix.CreateRotationDegrees(angle));
        return turned;
    }
}
