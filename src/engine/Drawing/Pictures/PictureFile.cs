using SkiaSharp;

namespace Engine;

/// <summary>A picture that is opened when it is needed.</summary>
internal sealed class PictureFile(Func<IPicture> open) : IPicture
{
    private IPicture? picture;

    public Vector2 Size => Picture.Size;

    private IPicture Picture => picture ??= open();

    /// <summary>Opens it anew when it is needed again.</summary>
    public void Close() => picture = null;

    public PictureImage At(float scale, bool turned) => Picture.At(scale, turned);

    public PictureImage? Find(float scale, bool turned) => Picture.Find(scale, turned);

    public void Draw(SKCanvas canvas) => Picture.Draw(canvas);
}
