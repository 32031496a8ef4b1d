namespace Corvane.FerrowShared;

/// <summary>How a canvas made for one screen grows with another.</summary>
/// <param name="matchWidthOrHeight">0 goes by the width alone, 1 by the height.</param>
public readonly record struct CanvasScaler(Vector2 referenceResolution, float matchWidthOrHeight);
