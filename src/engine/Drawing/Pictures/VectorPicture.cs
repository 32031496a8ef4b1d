using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture without pixels of its own. It keeps images of the sizes at which it appeared, and draws a new one
/// only when none of them is near enough.
/// </summary>
/// <param name="isFile">It can be drawn on any thread, as the game's own code cannot.</param>
internal sealed class VectorPicture(Vector2 size, Action<SKCanvas> draw, bool isFile = false) : IPicture
{
    private const float LargestSide = 4096;

    /// <summary>An image has at most so many times the window's pixels. A camera that comes close sees it a little softer.</summary>
    private const float MostWindows = 3.6f;

    /// <summary>Smaller ones are not worth an image of their own.</summary>
    private const float SmallestSide = 32;

    /// <summary>Enough for one that comes from far away, again and again.</summary>
    private const int MostImages = 16;

    /// <summary>An image may be this much larger than it appears.</summary>
    private const float Reserve = 1.5f;

    /// <summary>How much larger than needed a growing picture is drawn, to last for a while.</summary>
    private const float Growth = 1.3f;

    /// <summary>Frames for which a large picture has to keep its size before it gets an image of just that.</summary>
    private const int SettlingTime = 30;

    private readonly List<(float Scale, PictureImage Image)> images = [];
    private (float Scale, int Since) appearance;
    private bool isBeingDrawn;

    /// <summary>Some picture was wanted whose image is still being made. Whoever needs to know clears it before.</summary>
    public static bool HasMissed { get; set; }

    public Vector2 Size => size;

    public PictureImage At(float scale, bool turned)
    {
        var near = FindNear(ref scale, turned, out var isGoodEnough);
        if (near is not null && (isGoodEnough || TryDrawBeside(scale, turned))) return near;
        var drawn = PictureImage.Draw(size, scale, turned, draw);
        Keep(scale, drawn);
        return drawn;
    }

    public PictureImage? Find(float scale, bool turned)
    {
        if (!isFile) return At(scale, turned);
        if (FindNear(ref scale, turned, out _) is { } near) return near;
        HasMissed = true;
        TryDrawBeside(scale, turned);
        return images.Count > 0 ? images[^1].Image : null;
    }

    public void Draw(SKCanvas canvas) => draw(canvas);

    /// <summary>Has the image made without holding up a window; false when there is none, or another thread cannot do it.</summary>
    private bool TryDrawBeside(float scale, bool turned)
    {
        if (!isFile || Display.WaitsForImages) return false;
        if (isBeingDrawn) return true;
        isBeingDrawn = true;
        Task.Run(() =>
        {
            try
            {
                var drawn = PictureImage.Draw(size, scale, turned, draw);
                MainThread.Post(() =>
                {
                    Keep(scale, drawn);
                    Display.Invalidate();
                });
            }
            catch (Exception exception)
            {
                EngineLog.Exception(exception);
            }
            finally
            {
                MainThread.Post(() => isBeingDrawn = false);
            }
        });
        return true;
    }

    private void Keep(float scale, PictureImage image)
    {
        if (images.Count == MostImages)
        {
            ImageMemory.Release(images[0].Image);
            images.RemoveAt(0);
        }

        image.LastDrawn = ImageMemory.Frame;
        images.Add((scale, image));
        ImageMemory.Add(image);
    }

    /// <summary>Without one that is near and good enough, the scale becomes that of the image to be drawn.</summary>
    private PictureImage? FindNear(ref float scale, bool turned, out bool isGoodEnough)
    {
        var side = MathF.Max(size.X, size.Y);
        var largest = MathF.Min(LargestSide / side, MathF.Sqrt(MostWindows * Display.WindowSize.X * Display.WindowSize.Y / (size.X * size.Y)));
        scale = Math.Clamp(scale, SmallestSide / side, MathF.Max(largest, SmallestSide / side));
        images.RemoveAll(static entry => entry.Image.IsReleased);
        PictureImage? nearest = null;
        var (nearestScale, isGrowing) = (float.PositiveInfinity, false);
        foreach (var (has, image) in images)
        {
            if (image.IsTurned != turned) continue;
            if (has < scale * 0.99f) isGrowing |= has > scale / Reserve;
            else if (has <= scale * Reserve && MathF.Abs(has - scale) < MathF.Abs(nearestScale - scale)) (nearest, nearestScale) = (image, has);
        }

        if (nearest is not null) nearest.LastDrawn = ImageMemory.Frame;
        else if (isGrowing) scale *= Growth;
        isGoodEnough = !isFile || nearest is { IsLarge: false } || IsSame(nearestScale, scale) || !HasSettled(scale);
        return nearest;
    }

    private bool HasSettled(float scale)
    {
        if (!IsSame(appearance.Scale, scale)) appearance = (scale, ImageMemory.Frame);
        return ImageMemory.Frame - appearance.Since >= SettlingTime;
    }

    private static bool IsSame(float a, float b) => MathF.Abs(a - b) < 1e-4f * b;
}
