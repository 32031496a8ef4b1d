namespace Engine;

/// <param name="Letter">Index of its letter in the text that was shaped.</param>
/// <param name="Advance">Distance to the next one.</param>
/// <param name="Offset">Where it is drawn, from its place in the line, y down.</param>
internal readonly record struct Glyph(ushort Id, int Letter, float Advance, Vector2 Offset);
