namespace Corvane.FerrowShared;

/// <summary>Reads what a <see cref="BitWriter"/> wrote. Call <see cref="Flush"/> between bits and whole values.</summary>
public sealed class BitReader(Stream input) : IDisposable
{
    private readonly BinaryReader _reader = new(input);
    private int _currentByte;
    private int _bitPosition = 8;

    /// <summary>The next bit comes from a new byte.</summary>
    public bool AlreadyFlush => _bitPosition == 8;

    public bool ReadBit()
    {
        if (AlreadyFlush) FillCurrentByte();
        if (AlreadyFlush) throw new EndOfStreamException("No more bits to read.");
        return (_currentByte & 1 << _bitPosition++) != 0;
    }

    public int ReadBits(int bitCount)
    {
        var result = 0;
        for (var i = 0; i < bitCount; i++)
        {
            if (ReadBit()) result |= 1 << i;
        }

        return result;
    }

    /// <summary>Drops the rest of the current byte.</summary>
    public void Flush() => _bitPosition = 8;

    public char ReadChar() => _reader.ReadChar();

    public byte ReadByte() => _reader.ReadByte();

    public sbyte ReadSByte() => _reader.ReadSByte();

    public short ReadInt16() => _reader.ReadInt16();

    public ushort ReadUInt16() => _reader.ReadUInt16();

    public int ReadInt32() => _reader.ReadInt32();

    public uint ReadUInt32() => _reader.ReadUInt32();

    public long ReadInt64() => _reader.ReadInt64();

    public ulong ReadUInt64() => _reader.ReadUInt64();

    public Half ReadHalf() => _reader.ReadHalf();

    public float ReadFloat() => _reader.ReadSingle();

    public float ReadSingle() => _reader.ReadSingle();

    public double ReadDouble() => _reader.ReadDouble();

    public byte[] ReadBytes(int count) => _reader.ReadBytes(count);

    public char[] ReadChars(int count) => _reader.ReadChars(count);

    public void Dispose() => _reader.Dispose();

    /// <summary>Goes on to the next byte, whatever is left of the current one. At the end, only the next bit read fails.</summary>
    public void FillCurrentByte()
    {
        _currentByte = _reader.BaseStream.ReadByte();
        _bitPosition = _currentByte < 0 ? 8 : 0;
    }
}
