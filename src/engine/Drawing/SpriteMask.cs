namespace Engine;

/// <summary>Its picture's opaque part cuts the renderers that take part in masking.</summary>
public sealed class SpriteMask : Component
{
    private static readonly List<SpriteMask> Masks = [];

    public Sprite? Sprite { get; set => Display.Set(ref field, value); }

    internal static void DrawAll(in DrawContext context)
    {
        foreach (var mask in Masks)
        {
            if (mask.Sprite is not { } sprite || !Layers.Contains(context.Camera.LayerMask, mask.Owner.Layer)) continue;
            var saved = context.Canvas.Save();
            Standing.Enter(context, mask);
            context.Enter(mask.Transform.LocalToWorld);
            sprite.Draw(context.Canvas, sprite.Area(sprite.Size), Color.White);
            context.Canvas.RestoreToCount(saved);
        }
    }

    internal override void OnRunningChanged()
    {
        if (Running) Masks.Add(this);
        else Masks.Remove(this);
        Display.Invalidate();
    }
}
