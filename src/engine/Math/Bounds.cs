namespace Engine;

/// <summary>Box along the world's axes.</summary>
internal readonly record struct Bounds(Vector3 Min, Vector3 Max);
