namespace Corvane.FerrowShared;

/// <summary>Numbers with a fixed count of decimals, as the person's language writes them.</summary>
public static class NumberFormatExtensions
{
    public static string FormatWithPrec(this float value, int precision) => value.ToString($"F{precision}");

    public static string FormatWithPrec(this double value, int precision) => value.ToString($"F{precision}");

    /// <summary>A whole number has no decimals.</summary>
    public static string FormatWithMaxPrec(this float value, int precision) => value.FormatWithPrec(float.IsInteger(value) ? 0 : precision);

    public static string FormatWithMaxPrec(this double value, int precision) => value.FormatWithPrec(double.IsInteger(value) ? 0 : precision);
}
