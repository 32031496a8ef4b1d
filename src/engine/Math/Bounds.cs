namespace Engine;

/// <summary>Box along the world's axes.</summary>
public readonly record struct Bounds(Vector3 Min, Vector3 Max);
