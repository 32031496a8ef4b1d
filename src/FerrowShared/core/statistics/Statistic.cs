/*
 * Pairs a label with a value that becomes text on creation, so numbers are formatted here.
 */
using System.Globalization;

namespace Corvane.FerrowShared;

/// <summary>A labelled value, ready to be shown.</summary>
public sealed record Statistic(string key, string value)
{
    public Statistic() : this("", "")
    {
    }

    /// <summary>
    /// Ints land here as well, since C# prefers long to float for them.
    /// </summary>
    public Statistic(string key, long value) : this(key, value.ToString(CultureInfo.InvariantCulture))
    {
    }

    public Statistic(string key, float value) : this(key, value.FormatWithPrec(2))
    {
    }

    public override string ToString() => $"{key}:{value}";
}
