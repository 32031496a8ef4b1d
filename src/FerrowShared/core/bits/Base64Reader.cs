/*
 * Reads bit fields from base-64 text. The typed methods come down to ReadULong, which gathers
 * pieces from ReadChunk, and that takes a new character only when the current one is used up. The
 * position is shared by all reads, so one wrong width or skipped field shifts everything after it.
 */
namespace Corvane.FerrowShared;

/// <summary>Reads what a <see cref="Base64Writer"/> wrote, with the same widths in the same order.</summary>
public sealed class Base64Reader(string s)
{
    private readonly MyStringReader sr = new(s);
    /// <summary>
    /// The unread bits of the current character, moved down so that the next one is lowest;
    /// bitsLeft counts them.
    /// </summary>
    private uint group;
    private int bitsLeft;

    public bool ReadBit() => ReadULong(1) != 0;

    public bool ReadBool() => ReadBit();

    public ulong ReadULong(int bits)
    {
        var result = 0ul;
        for (var done = 0; done < bits;)
        {
            // Earlier pieces are the lower bits. Reading 8 bits from a fresh character takes 6,
            // then 2 of the next, shifted up by 6.
            result |= (ulong)ReadChunk(bits - done, out var read) << done;
            done += read;
        }

        return result;
    }

    public uint ReadUInt(int bits) => (uint)ReadULong(bits);

    public ushort ReadUShort(int bits) => (ushort)ReadULong(bits);

    public byte ReadByte(int bits) => (byte)ReadULong(bits);

    public int ReadInt(int bits) => (int)ReadULong(bits);

    public long ReadLong(int bits) => (long)ReadULong(bits);

    /// <summary>
    /// The width includes the sign bit. With 4 bits, -5 is a 0 and then 5 in three bits. Zero also
    /// has sign 0, and negating it changes nothing.
    /// </summary>
    public long ReadSignedLong(int bits)
    {
        var isPositive = ReadBit();
        var amount = ReadLong(bits - 1);
        return isPositive ? amount : -amount;
    }

    public int ReadSignedInt(int bits) => (int)ReadSignedLong(bits);

    /// <summary>
    /// Gives back the rounded value: 1.26 with multiplier 10 was stored as 13 and returns as 1.3.
    /// </summary>
    public float ReadSignedFloat(int multiplier, int bits) => (float)ReadSignedInt(bits) / multiplier;

    public float ReadSignedFloat() => BitConverter.UInt32BitsToSingle(ReadUInt(32));

    public double ReadSignedDouble() => BitConverter.UInt64BitsToDouble(ReadULong(64));

    /// <summary>
    /// Arguments are evaluated left to right, which matches the order X, Y in which the writer adds
    /// them.
    /// </summary>
    public Vector2 ReadVector2() => new(ReadSignedFloat(), ReadSignedFloat());

    public Vector3 ReadVector3() => new(ReadSignedFloat(), ReadSignedFloat(), ReadSignedFloat());

    public Quaternion ReadQuaternion() => new(ReadSignedFloat(), ReadSignedFloat(), ReadSignedFloat(), ReadSignedFloat());

    public Vector2? ReadNullableVector2() => ReadBool() ? ReadVector2() : null;

    public Vector3? ReadNullableVector3() => ReadBool() ? ReadVector3() : null;

    public TimerExcludingAppPauses? ReadTimerExcludingAppPauses() =>
        ReadBool() ? new TimerExcludingAppPauses { TimePassedInSeconds = ReadSignedFloat() } : null;

    public NullableTimerExAppPauses ReadNullableTimerExAppPauses()
    {
        var timer = new NullableTimerExAppPauses();
        ReadNullableTimerExAppPauses(ref timer);
        return timer;
    }

    public void ReadNullableTimerExAppPauses(ref NullableTimerExAppPauses timer)
    {
        // Cleared first, so that a timer passed in with an older value doesn't keep it when the
        // flag says null.
        timer.SetNull();
        if (!ReadBool()) return;
        timer.Reset();
        timer.TimePassedInSeconds = ReadSignedFloat();
    }

    /// <summary>As many bits as the current character still has, at most that many.</summary>
    public uint ReadChunk(int max, out int nRead)
    {
        if (bitsLeft == 0)
        {
            group = Base64.ToValue(sr.Read());
            bitsLeft = Base64.BitsPerCharacter;
        }

        nRead = Math.Min(max, bitsLeft);
        var chunk = group & (1u << nRead) - 1;
        group >>= nRead;
        bitsLeft -= nRead;
        return chunk;
    }
}
