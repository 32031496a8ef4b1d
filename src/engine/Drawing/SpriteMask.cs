namespace Engine;

/// <summary>Its picture's opaque part cuts the renderers that take part in masking.</summary>
public sealed class SpriteMask : Component
{
    public Sprite? Sprite { get; set; }
}
