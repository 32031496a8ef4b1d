using SkiaSharp;

namespace Engine;

/// <summary>A picture of a certain size in the world.</summary>
public sealed class Sprite
{
    private static readonly Dictionary<(string Name, float PixelsPerUnit, Vector2? Pivot), Sprite> Loaded = [];
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);
    private static readonly SKPaint Paint = new();

    private readonly IPicture picture;
    private readonly float pixelsPerUnit;

    /// <summary>The part of the picture that it shows, in the picture's own pixels from the upper left.</summary>
    private readonly SKRect part;

    private Sprite(IPicture picture, SKRect part, float pixelsPerUnit, Vector2? pivot)
    {
        (this.picture, this.part, this.pixelsPerUnit) = (picture, part, pixelsPerUnit);
        Size = new Vector2(part.Width, part.Height) / pixelsPerUnit;
        Pivot = pivot ?? new Vector2(0.5f, 0.5f);
    }

    /// <summary>Size in world units.</summary>
    public Vector2 Size { get; }

    /// <summary>The point of the picture that stands on the object's position, in shares of its size from the lower left.</summary>
    public Vector2 Pivot { get; }

    /// <summary>
    /// The SVG picture "folder/name" (the last folder of its path and its file name without ending), cached.
    /// </summary>
    /// <param name="pixelsPerUnit">How many of the picture's own pixels make a world unit.</param>
    /// <param name="pivot">The middle when none is given.</param>
    public static Sprite Load(string name, float pixelsPerUnit = 100, Vector2? pivot = null)
    {
        if (Loaded.TryGetValue((name, pixelsPerUnit, pivot), out var sprite)) return sprite;
        var picture = PictureFiles.Get(name);
        sprite = new Sprite(picture, Whole(picture), pixelsPerUnit, pivot);
        Loaded.Add((name, pixelsPerUnit, pivot), sprite);
        return sprite;
    }

    /// <summary>Begins to load pictures on other threads, to have them when a scene needs them.</summary>
    public static void Preload(params ReadOnlySpan<string> names)
    {
        foreach (var name in names) PictureFiles.Get(name);
    }

    /// <summary>A part of a texture, in its pixels.</summary>
    public static Sprite FromTexture(Texture texture, Rect? part = null, float pixelsPerUnit = 100, Vector2? pivot = null) =>
        new Sprite(texture, Whole(texture), pixelsPerUnit, pivot).Slice(part, pivot);

    /// <summary>A picture drawn by code, in its own pixels with y down. It is asked again for other sizes.</summary>
    public static Sprite FromDrawing(float width, float height, Action<SKCanvas> draw, float pixelsPerUnit = 100, Vector2? pivot = null)
    {
        var picture = new VectorPicture(new Vector2(width, height), draw);
        return new Sprite(picture, Whole(picture), pixelsPerUnit, pivot);
    }

    /// <summary>A part of the picture as a sprite of its own, in the picture's own pixels from the lower left.</summary>
    public Sprite Slice(Rect? part, Vector2? pivot = null)
    {
        if (part is not { } area) return this;
        var upperLeft = new SKPoint(this.part.Left + area.X, this.part.Bottom - area.Top);
        return new Sprite(picture, SKRect.Create(upperLeft, new SKSize(area.Width, area.Height)), pixelsPerUnit, pivot);
    }

    /// <summary>Draws it into an area of a canvas with y up.</summary>
    public void Draw(SKCanvas canvas, Rect area, Color tint)
    {
        var toArea = area.Size / new Vector2(part.Width, part.Height);
        var toScreen = canvas.TotalMatrix;
        var image = picture.At(ScaleOf(toScreen, toArea));

        var from = SKRect.Create(image.Origin.X, image.Origin.Y, image.Image.Width / image.Scale.X, image.Image.Height / image.Scale.Y);
        if (!from.IntersectsWithInclusive(part)) return;
        from.Intersect(part);
        var to = SKRect.Create(area.X + (from.Left - part.Left) * toArea.X, -area.Top + (from.Top - part.Top) * toArea.Y, from.Width * toArea.X, from.Height * toArea.Y);
        from.Offset(-image.Origin.X, -image.Origin.Y);
        from = new SKRect(from.Left * image.Scale.X, from.Top * image.Scale.Y, from.Right * image.Scale.X, from.Bottom * image.Scale.Y);

        Paint.ColorF = new SKColorF(1, 1, 1, tint.A);
        Paint.ColorFilter = Tints.Get(tint);
        Paint.IsAntialias = toScreen.SkewX != 0 && toScreen.ScaleX != 0 && (image.HasHardEdge || part != Whole(picture));
        canvas.Save();
        canvas.Scale(1, -1);
        canvas.DrawImage(image.Image, from, to, Smooth, Paint);
        canvas.Restore();
    }

    /// <summary>Fills an area with copies of the picture in its own size, from the lower left.</summary>
    internal void DrawTiled(SKCanvas canvas, Rect area, Color tint)
    {
        canvas.Save();
        canvas.ClipRect(area.ToSkia());
        for (var y = area.Y; y < area.Top; y += Size.Y)
        {
            for (var x = area.X; x < area.Right; x += Size.X) Draw(canvas, new Rect(x, y, Size.X, Size.Y), tint);
        }

        canvas.Restore();
    }

    /// <summary>The rectangle around the pivot that the picture fills at a size.</summary>
    internal Rect Area(Vector2 size) => new(-Pivot.X * size.X, -Pivot.Y * size.Y, size.X, size.Y);

    private static SKRect Whole(IPicture picture) => new(0, 0, picture.Size.X, picture.Size.Y);

    private static float ScaleOf(in SKMatrix toScreen, Vector2 scale) => MathF.Max(
        scale.X * MathF.Sqrt(toScreen.ScaleX * toScreen.ScaleX + toScreen.SkewY * toScreen.SkewY),
        scale.Y * MathF.Sqrt(toScreen.ScaleY * toScreen.ScaleY + toScreen.SkewX * toScreen.SkewX)) / toScreen.Persp2;
}
