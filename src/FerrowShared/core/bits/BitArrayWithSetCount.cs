using System.Collections;

namespace Corvane.FerrowShared;

/// <summary>Bits that know how many of them are set, and go through those quickly, lowest first.</summary>
public sealed class BitArrayWithSetCount(int initialCapacity) : IEnumerable<int>
{
    private readonly uint[] bits = new uint[initialCapacity / 32 + 1];

    public BitArrayWithSetCount() : this(0)
    {
    }

    public int NumSet { get; private set; }

    public int Count => NumSet;

    public int Capacity => bits.Length * 32;

    public bool IsSet(int index) => (bits[index / 32] & 1u << index) != 0;

    /// <summary>False when it was set already.</summary>
    public bool TrySet(int index)
    {
        if (IsSet(index)) return false;
        bits[index / 32] |= 1u << index;
        NumSet++;
        return true;
    }

    public void Add(int index) => TrySet(index);

    public void Set(int index) => TrySet(index);

    public void Clear()
    {
        Array.Clear(bits);
        NumSet = 0;
    }

    public BitArrayWithSetCount CreateCopy()
    {
        var copy = new BitArrayWithSetCount(Capacity - 1);
        CopyTo(copy);
        return copy;
    }

    /// <summary>The other one must be no smaller; whatever it has beyond this one's capacity stays.</summary>
    public void CopyTo(BitArrayWithSetCount other)
    {
        if (other.bits.Length < bits.Length) throw new ArgumentException("The target is too small", nameof(other));
        bits.CopyTo(other.bits, 0);
        other.NumSet = other.bits.Sum(BitOperations.PopCount);
    }

    public IEnumerator<int> GetEnumerator()
    {
        for (var word = 0; word < bits.Length; word++)
        {
            for (var left = bits[word]; left != 0; left &= left - 1) yield return word * 32 + BitOperations.TrailingZeroCount(left);
        }
    }

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
