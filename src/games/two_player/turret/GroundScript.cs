namespace Corvane.Lumira.Turret;

/// <summary>
/// The hill: a picture of pixels, white where there is ground, into which bursts cut craters. Below it lies a base of the
/// same form that nothing can cut.
/// </summary>
public sealed class GroundScript : Component
{
    private const int Columns = 2000;
    private const int Rows = 800;

    /// <summary>How many pixels of the picture make a unit, before the object's scale.</summary>
    private const float PixelsPerUnit = 50;

    /// <summary>World units from the ground's surface down to that of its base.</summary>
    private const float BaseDepth = 5;

    private PolygonCollider2D shape = null!;

    /// <summary>Possible forms: from the share of the width to the share of the height that is ground there.</summary>
    public Curve[] groundShapes { get; set; } = [];

    /// <summary>What the base's colour is of the ground's.</summary>
    public Color staticGroundPart { get; set; }

    public Color[] groundColors { get; set; } = [];

    /// <summary>The bullets that belong to each form.</summary>
    public Template[] bulletPrefabForEachGround { get; set; } = [];

    public BulletTurret.BulletTypes[] bulletTypeForEachGround { get; set; } = [];

    public bool randomGroundColor { get; set; }

    /// <summary>The form of this match.</summary>
    public int chosenGround { get; private set; }

    public Texture createdTexture { get; private set; } = null!;

    /// <summary>Draw the ground's outlines, from the back to the front.</summary>
    public PolygonRenderer[] Layers { get; set; } = [];

    /// <summary>Below the ground, in front of it.</summary>
    public SceneObject Base { get; set; } = null!;

    public int WidthPixel => createdTexture.Width;

    public int HeightPixel => createdTexture.Height;

    public float WidthWorld => WidthPixel / PixelsPerUnit * Transform.Scale.X;

    public float HeightWorld => HeightPixel / PixelsPerUnit * Transform.Scale.Y;

    /// <summary>A crater was cut: its middle and its radius in the world.</summary>
    public event Action<Vector2, float>? Cut;

    public void Init()
    {
        chosenGround = Randomness.Range(0, groundShapes.Length);
        createdTexture = Draw(groundShapes[chosenGround]);
        shape = Owner.Add<PolygonCollider2D>(polygon =>
        {
            polygon.IsHollow = true;
            polygon.Trace(WidthPixel, HeightPixel, IsGround, PixelsPerUnit);
        });
        var color = groundColors[randomGroundColor ? Randomness.Range(1, groundColors.Length) : chosenGround];
        Layers[^1].Color = color;
        UpdateTexture();

        Base.Transform.Position = Transform.Position - new Vector3(0, BaseDepth, 0);
        Base.Add<PolygonCollider2D>(polygon => polygon.Outlines = shape.Outlines);
        var skin = Base.Get<PolygonRenderer>()!;
        skin.Outlines = shape.Outlines;
        skin.Color = color * staticGroundPart;
    }

    /// <summary>Cuts a crater of a collider's size where it is.</summary>
    public void MakeAHole(CircleCollider2D col)
    {
        var bounds = col.Bounds;
        var center = World2Pixel(bounds.Center);
        var radius = (int)MathF.Round(bounds.Width / 2 * WidthPixel / WidthWorld);
        for (var i = -radius; i <= radius; i++)
        {
            var height = (int)MathF.Round(MathF.Sqrt(radius * radius - i * i));
            ClearColumn(center.X + i, center.Y - height, center.Y + height);
        }

        shape.Retrace(center - new Vector2Int(radius, radius), center + new Vector2Int(radius, radius));
        UpdateTexture();
        Cut?.Invoke(bounds.Center, bounds.Width / 2);
    }

    /// <summary>Shows what the picture holds now.</summary>
    public void UpdateTexture()
    {
        foreach (var layer in Layers) layer.Outlines = shape.Outlines;
    }

    /// <summary>The pixel under a point of the world.</summary>
    public Vector2Int World2Pixel(Vector2 pos)
    {
        var way = pos - Transform.Position2D;
        return new Vector2Int(
            (int)MathF.Round(WidthPixel * 0.5f + way.X * (WidthPixel / WidthWorld)),
            (int)MathF.Round(HeightPixel * 0.5f + way.Y * (HeightPixel / HeightWorld)));
    }

    /// <summary>The height at which the whole ground ends at a place, in the world.</summary>
    public float SurfaceAt(float x) =>
        Transform.Position.Y + (groundShapes[chosenGround].Evaluate((x - Transform.Position.X) / WidthWorld + 0.5f) - 0.5f) * HeightWorld;

    private static Texture Draw(Curve form)
    {
        var texture = new Texture(Columns, Rows);
        for (var x = 0; x < Columns; x++)
        {
            var height = form.Evaluate((float)x / Columns);
            for (var y = 0; y < Rows && height >= (float)y / Rows; y++) texture[x, y] = Color.White;
        }

        return texture;
    }

    private bool IsGround(int x, int y) => createdTexture[x, y].A > 0;

    /// <summary>From one pixel to another, both included. What lies beyond an edge is that edge.</summary>
    private void ClearColumn(int x, int bottom, int top)
    {
        x = Math.Clamp(x, 0, WidthPixel - 1);
        bottom = Math.Clamp(bottom, 0, HeightPixel - 1);
        top = Math.Clamp(top, 0, HeightPixel - 1);
        for (var y = bottom; y <= top; y++) createdTexture[x, y] = default;
    }
}
