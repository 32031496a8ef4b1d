/// <summary>A canvas on which the camera of its object paints, without ever wiping it.</summary>
public sealed class CameraDrawTexture : Component
{
    /// <summary>One pixel in a square of that size is counted, and stands for the others.</summary>
    private const int Sample = 8;

    /// <summary>Pixels along the side of a piece in which the canvas is shown.</summary>
    private const int Piece = 64;

    /// <summary>Pixels of the canvas.</summary>
    public int width { get; set; } = 512;

    public int height { get; set; } = 512;

    /// <summary>Where the canvas is seen among the pictures of the world, in the place that the camera sees; nowhere without.</summary>
    public int? SortingOrder { get; set; }

    public Texture canvas { get; private set; } = null!;

    /// <summary>The share of the canvas that has the colour, each channel within the tolerance.</summary>
    public float PercentualeColore(Color colore, float tolleranza, bool compareAlpha = false)
    {
        var (count, all) = (0, 0);
        for (var y = Sample / 2; y < height; y += Sample)
        {
            for (var x = Sample / 2; x < width; x += Sample)
            {
                all++;
                var pixel = canvas[x, y];
                if (IsNear(pixel.R, colore.R) && IsNear(pixel.G, colore.G) && IsNear(pixel.B, colore.B)
                    && (!compareAlpha || IsNear(pixel.A, colore.A))) count++;
            }
        }

        return (float)count / all;

        bool IsNear(float a, float b) => MathF.Abs(a - b) <= tolleranza;
    }

    /// <summary>What the canvas has there; nothing beyond its edge.</summary>
    public Color ColorAt(Vector2 place)
    {
        var pixel = Get<Camera>()!.WorldToScreen(place.ToVector3());
        return pixel.X >= 0 && pixel.Y >= 0 && pixel.X < width && pixel.Y < height ? canvas[(int)pixel.X, (int)pixel.Y] : default;
    }

    protected override void OnCreated()
    {
        canvas = new Texture(width, height);
        if (Get<Camera>() is { } camera)
        {
            camera.Target = canvas;
            camera.ClearsBackground = false;
            if (SortingOrder is { } order) Show(camera, order);
        }
        else Log.Warning("CAMERA DRAW TEXTURE: non trovo la telecamera");
    }

    /// <summary>In pieces, of which only those that are painted on are drawn again.</summary>
    private void Show(Camera camera, int order)
    {
        var pixelsPerUnit = height / (2 * camera.Size);
        for (var y = 0; y < height; y += Piece)
        {
            for (var x = 0; x < width; x += Piece)
            {
                // They overlap, so that no gap shines through.
                var part = Rect.Between(new Vector2(x, y), Vector2.Min(new Vector2(x + Piece + 1, y + Piece + 1), new Vector2(width, height)));
                var piece = new SceneObject("Piece", Owner);
                piece.Transform.Position = camera.ScreenToWorld(part.Center);
                piece.AddSprite(Sprite.FromTexture(canvas, part, pixelsPerUnit), order);
            }
        }
    }
}
