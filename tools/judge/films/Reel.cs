using SkiaSharp;

/// <summary>The frames of a match so far, of which the last few seconds are shown, without the pauses.</summary>
internal sealed class Reel
{
    private const float Length = 5;

    // What leads to a touch and what comes of it stays.
    private const float BeforeTouch = 0.4f;
    private const float AfterTouch = 0.9f;

    private readonly List<(float Time, SKData Content)> frames = [];
    private readonly List<float> touches = [];

    public void Add(float time, SKData frame, bool isTouched)
    {
        frames.Add((time, frame));
        if (isTouched) touches.Add(time);
    }

    /// <param name="from">From then on everything is shown: what a point looks like.</param>
    public List<SKData> Cut(float from) => [.. frames
        .Where(frame => frame.Time >= from || touches.Exists(touch => frame.Time > touch - BeforeTouch && frame.Time < touch + AfterTouch))
        .Select(frame => frame.Content)
        .TakeLast((int)(Length * FilmFile.FramesPerSecond))];
}
