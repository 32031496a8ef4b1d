namespace Engine;

public sealed class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set => Set(ref field, value); }

    public bool FlipX { get; set => Set(ref field, value); }

    public bool FlipY { get; set => Set(ref field, value); }

    /// <summary>Draws the picture at this size instead of its own, in local units.</summary>
    public Vector2? Size { get; set => Set(ref field, value); }

    /// <summary>Repeats the picture over <see cref="Size"/> instead of stretching it.</summary>
    public bool Tiled { get; set => Set(ref field, value); }

    /// <summary>Shows the picture without its colours.</summary>
    public bool Greyed { get; set => Set(ref field, value); }

    /// <summary>The picture's rectangle in the object's own units, before it is flipped.</summary>
    public Rect SpriteBounds => Sprite is { } sprite ? sprite.Area(Size ?? sprite.Size) : default;

    public override Rect Bounds => LocalToWorld.Around(SpriteBounds);

    private protected override int PictureChanges => Sprite?.Changes ?? 0;

    private Matrix4x4 LocalToWorld => FlipX || FlipY
        ? Matrix4x4.CreateScale(FlipX ? -1 : 1, FlipY ? -1 : 1, 1) * Transform.LocalToWorld
        : Transform.LocalToWorld;

    protected internal override void Draw(in DrawContext context)
    {
        if (Sprite is not { } sprite) return;
        context.Enter(LocalToWorld);
        if (Tiled) sprite.DrawTiled(context.Canvas, SpriteBounds, Color, Greyed);
        else sprite.Draw(context.Canvas, SpriteBounds, Color, Greyed);
        context.Canvas.Restore();
    }
}
