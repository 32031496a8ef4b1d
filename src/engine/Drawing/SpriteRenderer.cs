namespace Engine;

public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    public bool FlipX { get; set; }

    public bool FlipY { get; set; }

    /// <summary>Draws the picture at this size instead of its own, in local units.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Repeats the picture over <see cref="Size"/> instead of stretching it.</summary>
    public bool Tiled { get; set; }

    public MaskInteraction MaskInteraction { get; set; }

    public override Rect Bounds => throw new NotImplementedException();

    protected internal override void Draw(in DrawContext context) => throw new NotImplementedException();
}
