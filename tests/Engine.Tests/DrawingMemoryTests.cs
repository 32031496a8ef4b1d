using SkiaSharp;

public sealed class DrawingMemoryTests
{
    private const long Most = 130L << 20;

    public DrawingMemoryTests() => new SceneObject("camera").Add<Camera>();

    [Fact]
    public void MeshesLeaveNothingBehind()
    {
        new SceneObject("ball").Add<MeshRenderer>(ball => ball.Mesh = MeshShapes.Sphere(2, Color.Black));
        Assert.InRange(GrowthOver(10_000, static _ => { }), 0, Most);
    }

    [Fact]
    public void PicturesThatAreNoLongerDrawnLetTheirImagesGoAndComeBack()
    {
        var renderer = new SceneObject("picture").Add<SpriteRenderer>();
        var pictures = Enumerable.Range(0, 60).Select(_ => Sprite.FromDrawing(1000, 1000, canvas => canvas.Clear(SKColors.Red), pixelsPerUnit: 128)).ToList();
        Assert.InRange(GrowthOver(60 * 20, frame => renderer.Sprite = pictures[frame / 20]), 0, Most);

        renderer.Sprite = pictures[0];
        using var again = new DrawnFrame();
        Assert.Equal("#FF0000", again.At(360, 640));
    }

    /// <summary>The most bytes that the program took more than before, while frames were drawn.</summary>
    private static long GrowthOver(int frames, Action<int> change)
    {
        using var canvas = new SKNoDrawCanvas((int)Screen.Width, (int)Screen.Height);
        var (before, most) = (Environment.WorkingSet, 0L);
        for (var frame = 0; frame < frames; frame++)
        {
            change(frame);
            Display.Draw(canvas, Screen.Size);
            if (frame % 20 == 0) most = Math.Max(most, Environment.WorkingSet - before);
        }

        return most;
    }
}
