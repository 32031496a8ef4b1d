/// <summary>Somebody holds a key for a while, or a finger goes down and slides a little. Times are in frames.</summary>
/// <param name="Finger">Where it goes down, in the playfield's pixels; then there is no key.</param>
internal readonly record struct Stroke(HandKey Key, int Start, int Length, Vector2? Finger = null)
{
    public int End => Start + Length;
}
