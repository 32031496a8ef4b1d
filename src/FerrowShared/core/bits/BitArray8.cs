/*
 * Holds eight flags in a byte, reached through the indexer.
 */
namespace Corvane.FerrowShared;

/// <summary>8 bits in one number.</summary>
public struct BitArray8(byte bits)
{
    public byte Bits = bits;

    public bool this[int index]
    {
        // The shift is done as an int, so indexes 8 to 31 miss the byte and read false.
        readonly get => (Bits & 1 << index) != 0;
        set => Bits = (byte)(value ? Bits | 1 << index : Bits & ~(1 << index));
    }

    public readonly bool IsSet(int index) => this[index];

    public void Set(int index, bool value = true) => this[index] = value;

    public void Unset(int index) => this[index] = false;
}
