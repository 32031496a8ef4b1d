namespace Corvane.FerrowShared;

/// <summary>The colours of a picture in the light and in the dark look.</summary>
public sealed record ImageColorAdjustment(Image image, Color lightColor, Color darkColor);
