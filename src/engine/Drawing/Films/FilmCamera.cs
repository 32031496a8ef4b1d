using SkiaSharp;

namespace Engine;

/// <summary>
/// Takes frames of what is to be seen, for a <see cref="FilmFile"/>: as drawings, which are lighter than pixels and sharp in
/// any window, and which need none of the program's pictures and fonts.
/// </summary>
public static class FilmCamera
{
    /// <summary>What is drawn now goes into a frame.</summary>
    internal static bool Runs { get; private set; }

    /// <summary>What a window of that size would show.</summary>
    public static SKPicture Take(Vector2 windowSize)
    {
        using var recorder = new SKPictureRecorder();
        Runs = true;
        try
        {
            SceneRenderer.Draw(recorder.BeginRecording(SKRect.Create(windowSize.X, windowSize.Y)), windowSize);
        }
        finally
        {
            Runs = false;
        }

        return recorder.EndRecording();
    }
}
