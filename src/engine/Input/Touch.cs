namespace Engine;

/// <summary>A finger during one frame, in the playfield's pixels from its lower left corner.</summary>
public readonly record struct Touch(int FingerId, TouchPhase Phase, Vector2 Position, Vector2 Delta);
