using SkiaSharp;

namespace Engine;

/// <summary>A picture of rubber: pulled upwards, it gets longer and thinner in its middle, while its ends keep their form.</summary>
public sealed class RubberRenderer : Renderer
{
    private const int Rows = 64;

    private static readonly SKPoint[] Corners = new SKPoint[2 * Rows];
    private static readonly SKPoint[] Shares = new SKPoint[2 * Rows];

    public Sprite? Sprite { get; set => Set(ref field, value); }

    /// <summary>How long it is, as a share of the picture's height.</summary>
    public float Stretch { get; set => Set(ref field, value); } = 1;

    /// <summary>The share of the height that keeps its form at each end.</summary>
    public float FirmEnd { get; set => Set(ref field, value); } = 0.25f;

    public override Rect Bounds => Transform.LocalToWorld.Around(Area);

    private Rect Area => Sprite is { } sprite ? sprite.Area(sprite.Size * new Vector2(1, Stretch)) : default;

    /// <summary>How many times longer its middle is.</summary>
    private float MiddleStretch => (Stretch - 2 * FirmEnd) / (1 - 2 * FirmEnd);

    /// <summary>How high a point of the picture is now, in the object's own units.</summary>
    /// <param name="share">Its height in the picture, from 0 to 1.</param>
    public float HeightOf(float share)
    {
        var middle = Math.Clamp(share, FirmEnd, 1 - FirmEnd) - FirmEnd;
        return Area.Y + (share + (MiddleStretch - 1) * middle) * (Sprite?.Size.Y ?? 0);
    }

    protected internal override void Draw(in DrawContext context)
    {
        if (Sprite is not { } sprite) return;
        var area = Area;
        for (var row = 0; row < Rows; row++)
        {
            // The first and the last rows are the ends of the picture; the others share its middle.
            var along = (row - 1) / (Rows - 3f);
            var share = row switch { 0 => 0, Rows - 1 => 1, _ => float.Lerp(FirmEnd, 1 - FirmEnd, along) };
            var waist = MathF.Pow(MathF.Sin(MathF.PI * Math.Clamp(along, 0, 1)), 2);
            var width = area.Width * float.Lerp(1, 1 / MathF.Sqrt(MiddleStretch), waist);
            var (left, height) = (area.X + (area.Width - width) / 2, HeightOf(share));
            (Corners[2 * row], Shares[2 * row]) = (new SKPoint(left, height), new SKPoint(0, share));
            (Corners[2 * row + 1], Shares[2 * row + 1]) = (new SKPoint(left + width, height), new SKPoint(1, share));
        }

        context.Enter(Transform.LocalToWorld);
        sprite.DrawStrip(context.Canvas, Corners, Shares, Color);
        context.Canvas.Restore();
    }
}
