/// <summary>A key that somebody holds for a while. Times are in frames.</summary>
internal readonly record struct Stroke(HandKey Key, int Start, int Length);
