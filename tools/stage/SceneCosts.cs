using SkiaSharp;

/// <summary>What the frames of a running scene cost, drawn by the processor alone.</summary>
internal sealed class SceneCosts : IDisposable
{
    private readonly FrameCosts logic = new();
    private readonly FrameCosts drawing = new();
    private SKSurface? window;
    private bool holdsLast;

    public int Frames => logic.Frames;

    public static string Header =>
        $"{"logic: median",14}{"99%",8}{"bytes",8}{"drawing: median",18}{"99%",8}{"all cores",12}{"bytes",8}{"drawn",8}";

    /// <param name="counts">False for what is no part of the running scene, such as the first calls of every method.</param>
    public void Run(Action playFrame, bool counts)
    {
        window ??= SKSurface.Create(
            new SKImageInfo((int)Display.WindowSize.X, (int)Display.WindowSize.Y, SKColorType.Bgra8888, SKAlphaType.Opaque));
        logic.Run(playFrame, counts);
        if (!Display.Changed) return;
        drawing.Run(() => Display.Draw(window.Canvas, Display.WindowSize, holdsLast), counts);
        holdsLast = true;
    }

    public void Dispose() => window?.Dispose();

    /// <summary>A line below the <see cref="Header"/>, in milliseconds.</summary>
    public override string ToString() => FormattableString.Invariant(
        $"{logic.Median,14:0.00}{logic.Slow,8:0.00}{logic.BytesPerFrame,8}{drawing.Median,18:0.00}{drawing.Slow,8:0.00}{drawing.ProcessorTime,12:0.00}{drawing.BytesPerFrame,8}{(float)drawing.Frames / Math.Max(1, Frames),8:0%}");
}
