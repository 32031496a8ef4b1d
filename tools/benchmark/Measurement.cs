using SkiaSharp;

/// <summary>What the frames of a running scene cost, drawn by the processor alone.</summary>
internal sealed class Measurement
{
    private const int WarmUpFrames = 120;
    private const int Frames = 600;

    private readonly FrameCosts logic = new();
    private readonly FrameCosts drawing = new();

    public static string Header =>
        $"{"milliseconds a frame",-24}{"logic: median",16}{"99%",8}{"bytes",8}{"drawing: median",20}{"99%",8}{"all cores",12}{"bytes",8}";

    public static Measurement Take(Action playFrame, Func<bool> isOver)
    {
        var measurement = new Measurement();
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.Width, (int)Screen.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (var frame = -WarmUpFrames; frame < Frames && !isOver(); frame++)
        {
            measurement.logic.Run(playFrame, counts: frame >= 0);
            measurement.drawing.Run(() => Display.Draw(surface.Canvas, Screen.Size), counts: frame >= 0);
        }

        return measurement;
    }

    public override string ToString() => FormattableString.Invariant(
        $"{logic.Median,16:0.00}{logic.Slow,8:0.00}{logic.BytesPerFrame,8}{drawing.Median,20:0.00}{drawing.Slow,8:0.00}{drawing.ProcessorTime,12:0.00}{drawing.BytesPerFrame,8}");
}
