using SkiaSharp;

namespace Engine;

/// <summary>Pictures of the game as it stands now, made without any display.</summary>
public static class FrameImage
{
    public static byte[] ToPng(int width = (int)Screen.Width, int height = (int)Screen.Height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Display.Draw(surface.Canvas, new Vector2(width, height));
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    public static void Save(string path, int width = (int)Screen.Width, int height = (int)Screen.Height) =>
        File.WriteAllBytes(path, ToPng(width, height));
}
