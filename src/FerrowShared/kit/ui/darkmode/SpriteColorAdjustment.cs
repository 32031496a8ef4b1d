namespace Corvane.FerrowShared;

/// <summary>The colours of pictures in the world in the light and in the dark look.</summary>
public sealed record SpriteColorAdjustment(IReadOnlyList<SpriteRenderer> sprites, Color lightColor, Color darkColor);
