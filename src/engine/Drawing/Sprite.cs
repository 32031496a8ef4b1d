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

    /// <summary>None when it shows all of the picture.</summary>
    private readonly SKRect? slice;

    private Sprite(IPicture picture, SKRect? slice, float pixelsPerUnit, Vector2? pivot)
    {
        this.picture = picture;
        this.slice = slice;
        this.pixelsPerUnit = pixelsPerUnit;
        Pivot = pivot ?? new Vector2(0.5f, 0.5f);
    }

    /// <summary>As it was loaded; empty for a part of another, and for what code draws.</summary>
    public string Name { get; private init; } = "";

    /// <summary>Size in world units.</summary>
    public Vector2 Size => new Vector2(Part.Width, Part.Height) / pixelsPerUnit;

    /// <summary>The point of the picture that stands on the object's position, in shares of its size from the lower left.</summary>
    public Vector2 Pivot { get; }

    /// <summary>Grows whenever a camera has painted on what it shows.</summary>
    internal int Changes => picture is Texture texture ? texture.ChangesIn(Part) : 0;

    /// <summary>The part of the picture that it shows, in the picture's own pixels from the upper left.</summary>
    private SKRect Part => slice ?? SKRect.Create(picture.Size.X, picture.Size.Y);

    /// <summary>
    /// The SVG picture "folder/name" (the last folder of its path and its file name without ending), cached.
    /// </summary>
    /// <param name="pixelsPerUnit">How many of the picture's own pixels make a world unit.</param>
    /// <param name="pivot">The middle when none is given.</param>
    public static Sprite Load(string name, float pixelsPerUnit = 100, Vector2? pivot = null)
    {
        if (Loaded.TryGetValue((name, pixelsPerUnit, pivot), out var sprite)) return sprite;
        var picture = PictureFiles.Find(name);
        sprite = new Sprite(picture ?? PictureFiles.Miss(name), slice: null, pixelsPerUnit, pivot) { Name = name };

        // A missing picture isn't remembered, so that every request for it is logged.
        if (picture is not null) Loaded.Add((name, pixelsPerUnit, pivot), sprite);
        return sprite;
    }

    /// <summary>A part of a texture, in its pixels.</summary>
    public static Sprite FromTexture(Texture texture, Rect part, float pixelsPerUnit) =>
        new Sprite(texture, slice: null, pixelsPerUnit, pivot: null).Slice(part);

    /// <summary>A picture drawn by code, in its own pixels with y down. It is asked again for other sizes.</summary>
    public static Sprite FromDrawing(float width, float height, Action<SKCanvas> draw, float pixelsPerUnit = 100, Vector2? pivot = null)
    {
        return new Sprite(new VectorPicture(new Vector2(width, height), draw), slice: null, pixelsPerUnit, pivot);
    }

    /// <summary>A part of the picture as a sprite of its own, in the picture's own pixels from the lower left.</summary>
    public Sprite Slice(Rect area, Vector2? pivot = null)
    {
        var part = Part;
        var upperLeft = new SKPoint(part.Left + area.X, part.Bottom - area.Top);
        return new Sprite(picture, SKRect.Create(upperLeft, new SKSize(area.Width, area.Height)), pixelsPerUnit, pivot);
    }

    /// <summary>Draws it into an area of a canvas with y up.</summary>
    /// <param name="mayMiss">Rather draws nothing than wait until another thread has made the image.</param>
    public void Draw(SKCanvas canvas, Rect area, Color tint, bool greyed = false, bool mayMiss = false)
    {
        if (FilmCamera.Runs)
        {
            DrawItself(canvas, area, tint, greyed);
            return;
        }

        var part = Part;
        var toArea = area.Size / new Vector2(part.Width, part.Height);
        var toScreen = canvas.TotalMatrix;
        var (scale, turned) = (ScaleOf(toScreen, toArea), toScreen.IsQuarterTurn());
        if (scale == 0 || (mayMiss ? picture.Find(scale, turned) : picture.At(scale, turned)) is not { } image) return;
        var shown = SKRect.Intersect(image.Area, part);
        if (shown.IsEmpty) return;
        var filter = Tints.Get(tint, greyed);
        if (filter is not null && image.In(filter) is { } tinted) (image, filter) = (tinted, null);

        // The canvas is put into the image's pixels, y down.
        var fromPicture = new SKMatrix(toArea.X, 0, area.X - part.Left * toArea.X, 0, -toArea.Y, area.Top + part.Top * toArea.Y, 0, 0, 1);
        var fromPixels = toScreen.PreConcat(fromPicture).PreConcat(image.ToPicture).Straightened();
        var pixels = image.PixelsOf(shown);
        Paint.ColorF = new SKColorF(1, 1, 1, tint.A);
        Paint.ColorFilter = filter;
        Paint.IsAntialias = fromPixels.SkewX != 0 && (image.HasHardEdge || slice is not null);
        var isExact = image.IsLarge && TryFitPixels(ref fromPixels, pixels);
        canvas.Save();
        canvas.SetMatrix(fromPixels);
        canvas.DrawImage(image.Pixels, pixels, pixels, isExact ? SKSamplingOptions.Default : Smooth, Paint);
        canvas.Restore();
    }

    /// <summary>Draws it on a strip of triangles, which may have any form.</summary>
    /// <param name="shares">The point of the picture at each corner, in shares of its size from the lower left.</param>
    internal void DrawStrip(SKCanvas canvas, SKPoint[] corners, SKPoint[] shares, Color tint)
    {
        var part = Part;
        var image = picture.At(ScaleOf(canvas.TotalMatrix, new Vector2(1 / pixelsPerUnit)), turned: false);
        var pixels = image.PixelsOf(part);
        var toShares = new SKMatrix(
            1 / pixels.Width, 0, -pixels.Left / pixels.Width, 0, -1 / pixels.Height, 1 + pixels.Top / pixels.Height, 0, 0, 1);
        using var shader = image.Pixels.ToShader(SKShaderTileMode.Decal, SKShaderTileMode.Decal, Smooth, toShares);
        using var strip = SKVertices.CreateCopy(SKVertexMode.TriangleStrip, corners, shares, null);
        (Paint.ColorF, Paint.ColorFilter, Paint.Shader) = (new SKColorF(1, 1, 1, tint.A), Tints.Get(tint, greyed: false), shader);
        canvas.DrawVertices(strip, SKBlendMode.Modulate, Paint);
        Paint.Shader = null;
    }

    /// <summary>Fills an area with copies of the picture in its own size, from the lower left.</summary>
    internal void DrawTiled(SKCanvas canvas, Rect area, Color tint, bool greyed)
    {
        canvas.Save();
        canvas.ClipRect(area.ToSkia());
        for (var y = area.Y; y < area.Top; y += Size.Y)
        {
            for (var x = area.X; x < area.Right; x += Size.X) Draw(canvas, new Rect(x, y, Size.X, Size.Y), tint, greyed);
        }

        canvas.Restore();
    }

    /// <summary>The rectangle around the pivot that the picture fills at a size.</summary>
    internal Rect Area(Vector2 size) => new(-Pivot.X * size.X, -Pivot.Y * size.Y, size.X, size.Y);

    /// <summary>Draws the picture, not an image of it.</summary>
    private void DrawItself(SKCanvas canvas, Rect area, Color tint, bool greyed)
    {
        var part = Part;
        var saved = canvas.Save();
        canvas.Translate(area.X, area.Top);
        canvas.Scale(area.Width / part.Width, -area.Height / part.Height);
        canvas.Translate(-part.Left, -part.Top);
        if (slice is not null) canvas.ClipRect(part);
        if (tint != Color.White || greyed)
        {
            using var paint = new SKPaint { ColorF = new SKColorF(1, 1, 1, tint.A), ColorFilter = Tints.Get(tint, greyed) };
            canvas.SaveLayer(part, paint);
        }

        picture.Draw(canvas);
        canvas.RestoreToCount(saved);
    }

    /// <summary>Lets an image that has the size at which it appears, but for a part of a pixel, appear pixel for pixel.</summary>
    private static bool TryFitPixels(ref SKMatrix fromPixels, SKRect pixels)
    {
        if (fromPixels is not { SkewX: 0, SkewY: 0, Persp2: 1 }) return false;
        var (right, down) = (MathF.Sign(fromPixels.ScaleX), MathF.Sign(fromPixels.ScaleY));
        var (wider, higher) = (fromPixels.ScaleX - right, fromPixels.ScaleY - down);
        if (MathF.Abs(wider) * pixels.Width >= 1 || MathF.Abs(higher) * pixels.Height >= 1) return false;
        (fromPixels.ScaleX, fromPixels.ScaleY) = (right, down);
        fromPixels.TransX += wider * pixels.MidX;
        fromPixels.TransY += higher * pixels.MidY;
        return true;
    }

    private static float ScaleOf(in SKMatrix toScreen, Vector2 scale) => MathF.Max(
        scale.X * MathF.Sqrt(toScreen.ScaleX * toScreen.ScaleX + toScreen.SkewY * toScreen.SkewY),
        scale.Y * MathF.Sqrt(toScreen.ScaleY * toScreen.ScaleY + toScreen.SkewX * toScreen.SkewX)) / toScreen.Persp2;
}
