namespace Corvane.FerrowShared;

/// <summary>The colours of texts in the light and in the dark look.</summary>
public sealed record TextColorAdjustment(IReadOnlyList<Label> texts, Color lightColor, Color darkColor);
