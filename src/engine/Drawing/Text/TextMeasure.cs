/*
 * Reads a tag's length and applies it to a whole: "50%" is kept as 0.5 and makes 12 of 24, while
 * "12" stays 12 whatever the whole.
 */
using System.Globalization;

namespace Engine;

/// <summary>A length in a tag: "50%" of something, or "12" units.</summary>
internal readonly record struct TextMeasure(float Value, bool IsShare)
{
    public float Of(float whole) => IsShare ? Value * whole : Value;

    public static bool TryParse(string text, out TextMeasure measure)
    {
        var isShare = text.EndsWith('%');
        measure = default;
        // The invariant culture reads 1.5 alike in all system languages.
        if (!float.TryParse(text.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out var value)) return false;
        measure = new TextMeasure(isShare ? value / 100 : value, isShare);
        return true;
    }
}
