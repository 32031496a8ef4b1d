namespace Engine;

/// <summary>
/// Bounds what the images of all pictures take together, as an LRU cache: those not drawn for the longest time go first.
/// Their memory is not the garbage collector's, which would let them pile up.
/// </summary>
internal static class ImageMemory
{
    private const long MostBytes = 64 << 20;

    /// <summary>Drawn frames for which an image stays in any case, so that none is made again and again.</summary>
    public const int ShortestStay = 160;

    /// <summary>
    /// Drawn frames for which an image stays unless all take twice as much as they should, as when a camera comes closer to a
    /// wide scenery.
    /// </summary>
    private const int UsualStay = 300;

    private static readonly List<PictureImage> Images = [];
    private static long bytes;

    /// <summary>Number of the frame that is being drawn.</summary>
    public static int Frame { get; private set; }

    public static void Add(PictureImage image)
    {
        Images.Add(image);
        bytes += image.Pixels.Info.BytesSize64;
    }

    public static void Release(PictureImage image)
    {
        Images.Remove(image);
        bytes -= image.Pixels.Info.BytesSize64;
        image.Pixels.Dispose();
    }

    public static void EndFrame()
    {
        Frame++;
        while (bytes > MostBytes && Images.MinBy(static image => image.LastDrawn) is { } oldest)
        {
            if (oldest.LastDrawn >= Frame - (bytes > 2 * MostBytes ? ShortestStay : UsualStay)) return;
            Release(oldest);
        }
    }
}
