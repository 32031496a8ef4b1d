namespace Corvane.FerrowShared;

/// <summary>The colours behind everything in the light and in the dark look.</summary>
public sealed record CameraColorAdjustment(Camera camera, Color lightColor, Color darkColor);
