using System.Text;

public sealed class PackingTests
{
    [Fact]
    public void EveryWidthComesBackFromEveryPlaceInACharacter()
    {
        var writer = new Base64Writer();
        var random = new Random(1);
        var written = new List<(ulong Value, int Bits)>();
        for (var offset = 0; offset < 6; offset++)
        {
            for (var bits = 1; bits <= 64; bits++) written.Add(((ulong)random.NextInt64() & ulong.MaxValue >> 64 - bits, bits));
            written.Add((1, 1));
        }

        foreach (var (value, bits) in written) writer.Add(value, bits);
        var reader = new Base64Reader(writer.OutputToString());
        Assert.All(written, item => Assert.Equal(item.Value, reader.ReadULong(item.Bits)));
    }

    [Fact]
    public void StoredTextsKeepTheirForm()
    {
        Assert.Equal("TJ", Pack(w => { w.Add(3u, 4); w.Add(5u, 4); w.Add(2u, 2); }));
        Assert.Equal("LA", Pack(w => w.AddSigned(5, 8)));
        Assert.Equal("KA", Pack(w => w.AddSigned(-5, 8)));
        Assert.Equal("AAAg/A", Pack(w => w.AddSignedFloat(1f)));
        Assert.Equal(-5, new Base64Reader("KA").ReadSignedInt(8));
        Assert.Equal("/////", Base64.UIntToBase64String((1u << 30) - 1));
        Assert.Equal((1u << 30) - 1, Base64.Base64ToUInt32("/////"));

        static string Pack(Action<Base64Writer> write)
        {
            var writer = new Base64Writer();
            write(writer);
            return writer.OutputToString();
        }
    }

    [Fact]
    public void DamagedTextsAreRefused()
    {
        Assert.Throws<ArgumentException>(() => new Base64Reader("A*").ReadULong(12));
        Assert.Throws<IndexOutOfRangeException>(() => new Base64Reader("A").ReadULong(7));
        Assert.Throws<ArgumentOutOfRangeException>(() => Base64.UIntToBase64String(1u << 30));
    }

    [Fact]
    public void BitsAndWholeValuesShareAStream()
    {
        var stream = new MemoryStream();
        using (var writer = new BitWriter(stream))
        {
            writer.WriteBits(5, 3);
            writer.Flush();
            writer.Write(1.5f);
            writer.WriteBits(0x3FFu, 10);
        }

        using var reader = new BitReader(new MemoryStream(stream.ToArray()));
        Assert.Equal(5, reader.ReadBits(3));
        reader.Flush();
        Assert.Equal(1.5f, reader.ReadFloat());
        Assert.Equal(0x3FF, reader.ReadBits(10));
        reader.Flush();
        Assert.Throws<EndOfStreamException>(() => reader.ReadBit());
    }

    [Theory]
    [InlineData(1, 0x3C00)]
    [InlineData(65504, 0x7BFF)]
    [InlineData(65520, 0x7C00)]
    [InlineData(-0f, 0x8000)]
    [InlineData(float.NaN, 0xFE00)]
    [InlineData(5.9604645E-08f, 1)]
    public void NumbersFitTwoBytes(float value, int expected)
    {
        var stream = new MemoryStream();
        new BinaryWriter(stream).WriteUsingTwoBytes(value);
        Assert.Equal(expected, BitConverter.ToUInt16(stream.ToArray()));
    }

    [Fact]
    public void SetBitsAreCountedOnceAndWalkedInOrder()
    {
        var bits = new BitArrayWithSetCount(70) { 70, 3, 31, 3 };
        bits.Set(3);
        Assert.Equal(3, bits.NumSet);
        Assert.Equal(new[] { 3, 31, 70 }, bits);
        Assert.False(bits.TrySet(70));

        var copy = bits.CreateCopy();
        copy.Add(1);
        Assert.Equal((3, 4), (bits.NumSet, copy.NumSet));
        Assert.Equal($"BitArray64{{{new string('0', 63)}1}}", new BitArray64(1).ToString());
    }

    [Fact]
    public void AStoredHashStaysTheSame()
    {
        Assert.Equal(MurmurHash2.ComputeHash("word"), MurmurHash2.ComputeHash("word\0"));
        Assert.NotEqual(MurmurHash2.ComputeHash("word"), MurmurHash2.ComputeHash("sword"));
        var words = new MurmurHash2();
        words.Add(BitConverter.ToUInt32(Encoding.UTF8.GetBytes("tile")));
        words.Add('s');
        Assert.Equal(words.Get(), MurmurHash2.ComputeHash("tiles"));

        var hash = new Hash32Gen();
        hash.Add(true);
        Assert.Equal(285219524u, hash.hash);
        Assert.Equal(Hash(0f), Hash(-0f));

        static long Hash(float value)
        {
            var hash = new Hash64Gen();
            hash.Add(value);
            return hash.hash;
        }
    }
}
