namespace Corvane.FerrowShared;

/// <summary>What a value adds to a hash.</summary>
internal static class HashBits
{
    private const int NotANumber = 0x7F80_0000;

    public static int Of(bool v) => v ? 1 : 0;

    public static int Of(Half v) => BitConverter.HalfToUInt16Bits(v);

    /// <summary>Both zeros are one value, and so is all that is no number.</summary>
    public static int Of(float v) => v == 0 ? 0 : float.IsNaN(v) ? NotANumber : BitConverter.SingleToInt32Bits(v);
}
