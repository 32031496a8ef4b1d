/// <summary>Somebody holds a key, or a finger that slides a little. Times are in frames.</summary>
/// <param name="Finger">Where it goes down, in the playfield's pixels; without one it is a key.</param>
internal readonly record struct Stroke(HandKey Key, int Start, int Length, Vector2? Finger = null)
{
    public int End => Start + Length;
}
