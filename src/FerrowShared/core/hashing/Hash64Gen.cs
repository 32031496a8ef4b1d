/*
 * Keeps a running hash in a struct, so a copy goes on separately and a helper must take it by
 * reference to add to the same hash.
 */
namespace Corvane.FerrowShared;

/// <summary>Combines small values into one hash of 64 bits. Their order counts.</summary>
public struct Hash64Gen(int hashInitialValue)
{
    private const long Multiplier = 486187739;

    public long hash = hashInitialValue;

    /// <summary>
    /// A default value skips this constructor and starts at 0.
    /// </summary>
    public Hash64Gen() : this(17)
    {
    }

    public void Add(bool v) => Add(HashBits.Of(v));

    public void Add(float v) => Add(HashBits.Of(v));

    public void Add(Half v) => Add(HashBits.Of(v));

    /// <summary>
    /// Wraps on overflow. From 17, adding 1 gives 8265191564.
    /// </summary>
    public void Add(int v) => hash = unchecked(hash * Multiplier + v);

    public void Add(sbyte v) => Add((int)v);

    public void Add(Vector2Int v)
    {
        Add(v.X);
        Add(v.Y);
    }

    public void Add(Vector2Int8 v)
    {
        Add(v.x);
        Add(v.y);
    }
}
