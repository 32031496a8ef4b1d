/*
 * Folds values into a running hash that callers read from the field; the overloads all end in the
 * one for int.
 */
namespace Corvane.FerrowShared;

/// <summary>Combines small values into one hash of 32 bits. Their order counts.</summary>
public sealed class Hash32Gen
{
    private const uint Multiplier = 16777619;

    public uint hash = 17;

    public void Add(bool v) => Add(HashBits.Of(v));

    public void Add(float v) => Add(HashBits.Of(v));

    public void Add(Half v) => Add(HashBits.Of(v));

    /// <summary>
    /// Wraps on overflow. From 17, adding 1 gives 285219524.
    /// </summary>
    public void Add(int v) => hash = unchecked(hash * Multiplier + (uint)v);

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
