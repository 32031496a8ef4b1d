namespace Engine;

/// <summary>Where a renderer is seen, with regard to the <see cref="SpriteMask"/>s.</summary>
public enum MaskInteraction
{
    None,
    VisibleInside,
    VisibleOutside,
}
