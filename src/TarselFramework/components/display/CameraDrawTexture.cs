/// <summary>A canvas on which the camera of its object paints, without ever wiping it.</summary>
public sealed class CameraDrawTexture : Component
{
    /// <summary>The canvas is counted on a copy this many times smaller.</summary>
    private const int Reduction = 8;

    /// <summary>Pixels of the canvas.</summary>
    public int width { get; set; } = 512;

    public int height { get; set; } = 512;

    public Texture canvas { get; private set; } = null!;

    /// <summary>The share of the canvas that has the colour, each channel within the tolerance.</summary>
    public float PercentualeColore(Color colore, float tolleranza, bool compareAlpha = false)
    {
        var copy = canvas.Reduced(Math.Max(canvas.Width / Reduction, 1), Math.Max(canvas.Height / Reduction, 1));
        var count = 0;
        for (var y = 0; y < copy.Height; y++)
        {
            for (var x = 0; x < copy.Width; x++)
            {
                var pixel = copy[x, y];
                if (IsNear(pixel.R, colore.R) && IsNear(pixel.G, colore.G) && IsNear(pixel.B, colore.B)
                    && (!compareAlpha || IsNear(pixel.A, colore.A))) count++;
            }
        }

        return (float)count / (copy.Width * copy.Height);

        bool IsNear(float a, float b) => MathF.Abs(a - b) <= tolleranza;
    }

    protected override void OnCreated()
    {
        canvas = new Texture(width, height);
        if (Get<Camera>() is { } camera)
        {
            camera.Target = canvas;
            camera.ClearsBackground = false;
        }
        else Log.Warning("CAMERA DRAW TEXTURE: non trovo la telecamera");
    }
}
