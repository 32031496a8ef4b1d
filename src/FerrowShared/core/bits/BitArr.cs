namespace Corvane.FerrowShared;

/// <summary>As many bits as asked for when it is made, and a few more.</summary>
public sealed class BitArr(int initialCapacity)
{
    private readonly uint[] bits = new uint[initialCapacity / 32 + 1];

    public int Capacity => bits.Length * 32;

    public bool this[int index]
    {
        get => (bits[index / 32] & Bit(index)) != 0;
        set
        {
            if (value) bits[index / 32] |= Bit(index);
            else bits[index / 32] &= ~Bit(index);
        }
    }

    public bool GetBit(int index) => this[index];

    public bool IsSet(int index) => this[index];

    public void SetBit(int index, bool value) => this[index] = value;

    public void Set(int index) => this[index] = true;

    public void Add(int index) => this[index] = true;

    public void Unset(int index) => this[index] = false;

    /// <summary>False when it was set already.</summary>
    public bool TrySet(int index)
    {
        if (this[index]) return false;
        this[index] = true;
        return true;
    }

    public void Clear() => Array.Clear(bits);

    // The shift itself takes the index modulo 32.
    private static uint Bit(int index) => 1u << index;
}
