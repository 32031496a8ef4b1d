/*
 * Writes a colour as hex text, leaving out its alpha.
 */
namespace Corvane.FerrowShared;

public static class ColorExtensions
{
    /// <summary>As "#RRGGBB".</summary>
    public static string ToHexString(this Color color) => $"#{ToByte(color.R):X2}{ToByte(color.G):X2}{ToByte(color.B):X2}";

    /// <summary>
    /// Scales 0 to 1 up to 0 to 255.
    /// </summary>
    private static int ToByte(float channel) => (int)MathF.Round(channel * 255);
}
