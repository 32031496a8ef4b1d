namespace Engine;

/// <summary>A point of a <see cref="Curve"/>; tangents are rises per unit of time.</summary>
public readonly record struct CurveKey(float Time, float Value, float InTangent = 0, float OutTangent = 0);
