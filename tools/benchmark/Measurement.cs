using SkiaSharp;

/// <summary>
/// What the frames of a running scene cost in a window of the size at hand. The processor draws them alone, and only when
/// something changed, as in the program.
/// </summary>
internal sealed class Measurement(string name)
{
    private const int WarmUpFrames = 120;
    private const int Frames = 600;

    private readonly Vector2 window = Display.WindowSize;
    private readonly FrameCosts logic = new();
    private readonly FrameCosts drawing = new();

    public static string Header =>
        $"{"milliseconds a frame",-24}{"window",-11}{"logic: median",14}{"99%",8}{"bytes",8}{"pictures: median",18}{"99%",8}{"all cores",11}{"bytes",8}{"drawn",8}{"load of a core",16}";

    public bool IsComplete => logic.Frames >= Frames;

    /// <summary>Share of one core that all of them together spend while the scene runs.</summary>
    private double Load => (logic.ProcessorTime + drawing.ProcessorTime * drawing.Frames / logic.Frames) / (1000 * Clock.FrameLength);

    /// <summary>Measures until it is complete or the scene is over.</summary>
    public void Take(Action playFrame, Func<bool> isOver)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)window.X, (int)window.Y));
        for (var frame = -WarmUpFrames; !IsComplete && !isOver(); frame++)
        {
            logic.Run(playFrame, counts: frame >= 0);
            if (Display.Changed) drawing.Run(() => Display.Draw(surface.Canvas, window), counts: frame >= 0);
        }
    }

    public override string ToString() => FormattableString.Invariant(
        $"{name,-24}{$"{window.X}x{window.Y}",-11}{logic.Median,14:0.00}{logic.Slow,8:0.00}{logic.BytesPerFrame,8}{drawing.Median,18:0.00}{drawing.Slow,8:0.00}{drawing.ProcessorTime,11:0.00}{drawing.BytesPerFrame,8}{(double)drawing.Frames / logic.Frames,8:0%}{Load,16:0.0%}");
}
