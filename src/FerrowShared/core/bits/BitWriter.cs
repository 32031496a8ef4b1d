using System.Text;

namespace Corvane.FerrowShared;

/// <summary>
/// Writes single bits, lowest first, and whole values. Whole values do not wait for a byte's other bits: call
/// <see cref="Flush"/> before them.
/// </summary>
public sealed class BitWriter(Stream output, Encoding encoding) : IDisposable
{
    private readonly BinaryWriter _writer = new(output, encoding);
    private byte _currentByte;
    private int _bitPosition;

    public BitWriter(Stream output) : this(output, Encoding.UTF8)
    {
    }

    /// <summary>No bit waits for its byte to be full.</summary>
    public bool AlreadyFlush => _bitPosition == 0;

    public void WriteBit(bool bit)
    {
        if (bit) _currentByte |= (byte)(1 << _bitPosition);
        if (++_bitPosition == 8) FlushCurrentByte();
    }

    public void WriteBits(int value, int bitCount)
    {
        Enforce.InRange(value, 0, 1 << bitCount);
        WriteLowBits((uint)value, bitCount);
    }

    public void WriteBits(uint value, int bitCount)
    {
        Enforce.LessThan(value, 1u << bitCount);
        WriteLowBits(value, bitCount);
    }

    /// <summary>Writes the byte as it is, even an empty one.</summary>
    public void FlushCurrentByte()
    {
        _writer.Write(_currentByte);
        _currentByte = 0;
        _bitPosition = 0;
    }

    public void Flush()
    {
        if (!AlreadyFlush) FlushCurrentByte();
    }

    public void Write(byte value) => _writer.Write(value);

    public void Write(sbyte value) => _writer.Write(value);

    public void Write(char value) => _writer.Write(value);

    public void Write(short value) => _writer.Write(value);

    public void Write(ushort value) => _writer.Write(value);

    public void Write(int value) => _writer.Write(value);

    public void Write(uint value) => _writer.Write(value);

    public void Write(long value) => _writer.Write(value);

    public void Write(ulong value) => _writer.Write(value);

    public void Write(float value) => _writer.Write(value);

    public void Write(double value) => _writer.Write(value);

    public void Dispose()
    {
        Flush();
        _writer.Dispose();
    }

    private void WriteLowBits(uint value, int bitCount)
    {
        for (var i = 0; i < bitCount; i++) WriteBit((value & 1u << i) != 0);
    }
}
