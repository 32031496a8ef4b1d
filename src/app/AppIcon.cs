using SkiaSharp;

/// <summary>The program's sign.</summary>
internal static class AppIcon
{
    private const int Side = 128;

    public static SKBitmap Draw()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Translate(0, Side);
        surface.Canvas.Scale(1, -1);
        Sprite.Load("pictures/logo").Draw(surface.Canvas, new Rect(0, 0, Side, Side), Color.White);
        using var image = surface.Snapshot();
        var bitmap = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        image.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes);
        return bitmap;
    }
}
