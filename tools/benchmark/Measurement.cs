using SkiaSharp;

/// <summary>What the frames of the present scene cost, drawn by the processor alone.</summary>
internal sealed class Measurement
{
    private const int WarmUpFrames = 120;
    private const int Frames = 600;

    private readonly FrameCosts logic = new();
    private readonly FrameCosts drawing = new();

    public static Measurement Take()
    {
        var measurement = new Measurement();
        using var surface = SKSurface.Create(new SKImageInfo((int)Screen.Width, (int)Screen.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (var frame = -WarmUpFrames; frame < Frames; frame++)
        {
            measurement.logic.Run(EngineLoop.PlayFrame, counts: frame >= 0);
            measurement.drawing.Run(() => Display.Draw(surface.Canvas, Screen.Size), counts: frame >= 0);
        }

        return measurement;
    }

    public override string ToString() => $"logic {logic}   drawing {drawing}";
}
