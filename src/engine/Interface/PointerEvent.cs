namespace Engine;

/// <summary>A finger on the user interface.</summary>
public readonly record struct PointerEvent(int PointerId, Vector2 Position);
