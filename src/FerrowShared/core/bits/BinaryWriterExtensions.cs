/*
 * Writes a float as a two-byte half, the form ReadFloatUsingTwoBytes reads. The sign is set aside
 * while the magnitude is converted, then put back.
 */
namespace Corvane.FerrowShared;

public static class BinaryWriterExtensions
{
    private const int MantissaBitsDropped = 13;
    private const int ExponentsDropped = 112;
    private const uint Magnitude = 0x7FFF_F000;
    private const uint SingleInfinity = 0x7F80_0000;
    private const uint HalfInfinity = 0x7C00;
    private const uint HalfNotANumber = 0x7E00;
    private const uint HalfSign = 0x8000;

    /// <summary>As a half; what lies between two halves goes to the larger one.</summary>
    public static void WriteUsingTwoBytes(this BinaryWriter w, float v)
    {
        var bits = BitConverter.SingleToUInt32Bits(v);
        w.Write((ushort)(MagnitudeToHalf(bits & Magnitude) | bits >> 16 & HalfSign));
    }

    public static void WriteUsingTwoBytes(this BinaryWriter w, double v) => w.WriteUsingTwoBytes((float)v);

    private static uint MagnitudeToHalf(uint magnitude)
    {
        if (magnitude > SingleInfinity) return HalfNotANumber;
        // Scaling by 2 to the -112 turns the single's exponent bias of 127 into the half's 15.
        var rebased = BitConverter.SingleToUInt32Bits(MathF.ScaleB(BitConverter.UInt32BitsToSingle(magnitude), -ExponentsDropped));
        // The addition comes before the right shift and rounds. 1 is rebased to 0x07800000 and
        // gives 0x3C00; 65520 and above, infinity included, end at HalfInfinity.
        return Math.Min(rebased + (1u << MantissaBitsDropped - 1) >> MantissaBitsDropped, HalfInfinity);
    }
}
