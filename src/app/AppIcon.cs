using SkiaSharp;
using Svg.Skia;

/// <summary>The program's sign.</summary>
internal static class AppIcon
{
    private const int Side = 128;

    /// <summary>Takes a while, and may run beside the game.</summary>
    public static SKBitmap Draw()
    {
        using var svg = new SKSvg();
        using var file = typeof(AppIcon).Assembly.GetManifestResourceStream("icon.svg");
        var picture = svg.Load(file!)!;
        using var image = SKImage.FromPicture(picture, new SKSizeI(Side, Side), SKMatrix.CreateScale(Side / picture.CullRect.Width, Side / picture.CullRect.Height));
        var bitmap = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        image.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes);
        return bitmap;
    }
}
