using System.Buffers.Binary;
using System.Text;

namespace Corvane.FerrowShared;

/// <summary>
/// A quick hash that is the same on every machine and at every start. It mixes the rest of a text like a whole word
/// and leaves out the length; stored hashes rely on both.
/// </summary>
public sealed class MurmurHash2(uint init = 0)
{
    private const uint m = 0x5BD1E995;
    private const uint seed = 0x9747B28C;
    private const int r = 24;

    private uint h = init ^ seed;

    public static uint ComputeHash(string input)
    {
        var hash = new MurmurHash2();
        ReadOnlySpan<byte> bytes = Encoding.UTF8.GetBytes(input);
        for (; bytes.Length >= 4; bytes = bytes[4..]) hash.Add(BinaryPrimitives.ReadUInt32LittleEndian(bytes));

        Span<byte> rest = stackalloc byte[4];
        bytes.CopyTo(rest);
        var tail = BinaryPrimitives.ReadUInt32LittleEndian(rest);
        if (tail != 0) hash.Add(tail);
        return hash.Get();
    }

    public void Add(uint k)
    {
        k *= m;
        k ^= k >> r;
        k *= m;
        h = h * m ^ k;
    }

    /// <summary>The hash of all words so far; more may follow.</summary>
    public uint Get()
    {
        var hash = h ^ h >> 13;
        hash *= m;
        return hash ^ hash >> 15;
    }

    public uint ToHashCode() => Get();
}
