/*
 * Holds 64 flags in a single ulong, reached one by one through the indexer or several at once
 * through masks. It is a mutable struct: assigning it copies the bits, and a later change to one
 * copy doesn't reach the other.
 */
namespace Corvane.FerrowShared;

/// <summary>64 bits in one number.</summary>
public struct BitArray64(ulong bits) : IEquatable<BitArray64>
{
    public ulong Bits = bits;

    public readonly int Length => 64;

    public readonly bool AnyTrue => Bits != 0;

    public readonly int NumSetBits => BitOperations.PopCount(Bits);

    // The shift itself takes the index modulo 64.
    public bool this[int index]
    {
        readonly get => (Bits & 1ul << index) != 0;
        set => Bits = value ? Bits | 1ul << index : Bits & ~(1ul << index);
    }

    public static int CountCommonSetBits(BitArray64 a, BitArray64 b) => CountCommonSetBits(a.Bits, b.Bits);

    /// <summary>
    /// Counts positions set in both: 0b0110 and 0b0011 share one.
    /// </summary>
    public static int CountCommonSetBits(ulong a, ulong b) => BitOperations.PopCount(a & b);

    public void SetBit(int index) => this[index] = true;

    public void UnsetBit(int index) => this[index] = false;

    /// <summary>
    /// The chosen bits stay in place and aren't shifted down: 0b1100 with mask 0b0100 gives 4.
    /// </summary>
    public readonly ulong GetBits(ulong mask) => Bits & mask;

    public void SetBits(ulong mask) => Bits |= mask;

    public void UnsetBits(ulong mask) => Bits &= ~mask;

    public readonly bool Equals(BitArray64 other) => Bits == other.Bits;

    public override readonly bool Equals(object? obj) => obj is BitArray64 other && Equals(other);

    /// <summary>
    /// Follows the bits, so changing a value after using it as a key changes its hash.
    /// </summary>
    public override readonly int GetHashCode() => Bits.GetHashCode();

    /// <summary>As "BitArray64{0…01}", the highest bit first.</summary>
    public override readonly string ToString() => $"BitArray64{{{Bits:b64}}}";
}
