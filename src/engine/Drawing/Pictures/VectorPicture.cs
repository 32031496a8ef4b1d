using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture without pixels of its own. It keeps images of the sizes at which it appeared, and draws a new one
/// only when none of them is near enough.
/// </summary>
internal sealed class VectorPicture(Vector2 size, Action<SKCanvas> draw) : IPicture
{
    private const float LargestSide = 4096;

    /// <summary>Smaller ones are not worth an image of their own.</summary>
    private const float SmallestSide = 32;

    private const int MostImages = 8;

    /// <summary>An image may be this much larger than it appears.</summary>
    private const float Reserve = 1.5f;

    /// <summary>How much larger than needed a growing picture is drawn, to last for a while.</summary>
    private const float Growth = 1.3f;

    private readonly List<(float Scale, PictureImage Image)> images = [];

    public Vector2 Size => size;

    public PictureImage At(float scale)
    {
        var side = MathF.Max(size.X, size.Y);
        scale = Math.Clamp(scale, SmallestSide / side, LargestSide / side);
        images.RemoveAll(static entry => entry.Image.IsReleased);
        PictureImage? nearest = null;
        var (nearestScale, isGrowing) = (float.PositiveInfinity, false);
        foreach (var (has, image) in images)
        {
            if (has < scale * 0.99f) isGrowing |= has > scale / Reserve;
            else if (has <= scale * Reserve && has < nearestScale) (nearest, nearestScale) = (image, has);
        }

        nearest ??= DrawAt(isGrowing ? scale * Growth : scale);
        nearest.LastDrawn = ImageMemory.Frame;
        return nearest;
    }

    private PictureImage DrawAt(float scale)
    {
        if (images.Count == MostImages)
        {
            ImageMemory.Release(images[0].Image);
            images.RemoveAt(0);
        }

        var image = PictureImage.Draw(size, scale, draw);
        images.Add((scale, image));
        ImageMemory.Add(image);
        return image;
    }
}
