using SkiaSharp;

namespace Engine;

/// <summary>What a sprite shows. Its own pixels count from the upper left.</summary>
internal interface IPicture
{
    Vector2 Size { get; }

    /// <summary>The picture as an image to be drawn at that size: pixels of the screen for each of its own.</summary>
    /// <param name="turned">It appears turned by a quarter, clockwise; the image may be ready for that.</param>
    PictureImage At(float scale, bool turned);

    /// <summary>The image without waiting for it: none, or one of another size, while it is still being drawn.</summary>
    PictureImage? Find(float scale, bool turned) => At(scale, turned);

    /// <summary>Draws it in its own pixels, y down, and keeps no image.</summary>
    void Draw(SKCanvas canvas);
}
