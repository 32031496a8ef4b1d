/*
 * Extension methods that change, cut and search strings by their character codes, without asking
 * the current culture. Short forms lead into fuller ones: RemoveFirst ends in ReplaceFirst, and
 * TruncateAtFirst ends in the TruncateAfterN that takes a string separator, so a change there
 * reaches them all. Strings can't be altered, so a change comes back as a new string, and the
 * source itself comes back where a searched text isn't found. The methods that accept a null
 * source hand the null back.
 */
using System.Text;

namespace Corvane.FerrowShared;

/// <summary>Changes to texts and searches in them. They go by letter codes, whatever the person's language.</summary>
public static class StringExtensions
{
    public static string ToUpperSafe(this string value) => value.ToUpperInvariant();

    public static string ToLowerSafe(this string value) => value.ToLowerInvariant();

    public static char ToUpperSafe(this char value) => char.ToUpperInvariant(value);

    public static char ToLowerSafe(this char value) => char.ToLowerInvariant(value);

    /// <summary>
    /// Null and empty come back as they are, since s[0] would throw on them.
    /// </summary>
    public static string? ToUpperFirst(this string? s) => string.IsNullOrEmpty(s) ? s : s[0].ToUpperSafe() + s[1..];

    /// <summary>At most that many letters, and then the suffix.</summary>
    public static string Truncate(this string value, int maxLength, string suffix = "...") =>
        value.Length <= maxLength ? value : value[..maxLength] + suffix;

    /// <summary>Its bytes in UTF-8.</summary>
    public static MemoryStream AsStream(this string s) => new(Encoding.UTF8.GetBytes(s));

    public static MyStringReader AsReader(this string s) => new(s);

    public static string Shuffled(this string s)
    {
        // Works on a copy in an array, because the shuffle swaps letters in place and a string
        // can't be written to.
        var letters = s.ToCharArray();
        letters.Shuffle();
        return new string(letters);
    }

    public static string Reversed(this string s) => string.Concat(s.Reverse());

    public static string RemoveFirst(this string s, char c) => s.RemoveFirst(c.ToString());

    public static string RemoveFirst(this string s, string substring) => s.ReplaceFirst(substring, "");

    public static string ReplaceFirst(this string s, string search, string replace)
    {
        // Only the first hit is replaced: "abcb" with "b" and "x" has its hit at 1 and gives "a" +
        // "x" + "cb". An empty search text is found at 0, so the replacement then goes in front.
        var place = s.IndexOf(search, StringComparison.Ordinal);
        return place < 0 ? s : s[..place] + replace + s[(place + search.Length)..];
    }

    public static string? TruncateAtFirst(this string? source, char character, bool includeCharacter = false) =>
        source.TruncateAfterN(character, 1, includeCharacter);

    public static string? TruncateAtFirst(this string? source, string searchString, bool includeSearchString = false) =>
        source.TruncateAfterN(searchString, 1, includeSearchString);

    /// <summary>What stands before the separator of that number; everything when there are fewer.</summary>
    public static string? TruncateAfterN(this string? source, char character, int count, bool includeFinalCharacter = false) =>
        source.TruncateAfterN(character.ToString(), count, includeFinalCharacter);

    public static string? TruncateAfterN(this string? source, string separator, int count, bool includeFinalSeparator = false)
    {
        // A count below 1 means no cut at all, not an empty result.
        if (string.IsNullOrEmpty(source) || count < 1) return source;
        var place = -1;
        for (; count > 0; count--)
        {
            // Goes on one letter after the start of the last hit, not after its end, so
            // overlapping hits count: "aa" is found in "aaa" at 0 and again at 1.
            place = source.IndexOf(separator, place + 1, StringComparison.Ordinal);
            if (place < 0) return source;
        }

        // For "a.b.c" with "." and a count of 2, place ends at 3, which gives "a.b", or "a.b."
        // with the separator included.
        return source[..(includeFinalSeparator ? place + separator.Length : place)];
    }

    public static string? TruncateAtFirstOfAnyOf(this string? source, char[] separators, bool includeFinalCharacter = false)
    {
        // A null source becomes -1 here, the same as no hit, and so returns as null below.
        var place = source?.IndexOfAny(separators) ?? -1;
        return place < 0 ? source : source![..(includeFinalCharacter ? place + 1 : place)];
    }

    public static string? TruncateAtFirstOfAnyOf(this string? source, string separators, bool includeFinalCharacter = false) =>
        source.TruncateAtFirstOfAnyOf(separators.ToCharArray(), includeFinalCharacter);

    /// <summary>The first whole number in the text, with its sign; 0 when there is none.</summary>
    public static int GetFirstInteger(this string s)
    {
        // Trace for "ab-12c": a and b are skipped, the minus sets sign to -1, the digits make 1
        // and then 12, and c ends the loop, giving -12. Because started is tested before the
        // minus, "5-3" stops at the minus and gives 5. Digits beyond the range of int wrap round
        // and don't throw.
        var (sign, started, value) = (1, false, 0);
        foreach (var letter in s)
        {
            if (char.IsAsciiDigit(letter)) value = unchecked(value * 10 + (letter - '0'));
            else if (started) break;
            else if (letter == '-') sign = -1;
            else continue;
            started = true;
        }

        return value * sign;
    }

    /// <summary>Where the needle stands, in capitals or not.</summary>
    public static IEnumerable<int> AllIndexesOf(this string haystack, string? needle)
    {
        // As an iterator, this runs only when the result is enumerated. An empty needle has to end
        // here, as it would be found at the same place for ever.
        if (string.IsNullOrEmpty(needle)) yield break;
        var place = haystack.IndexOf(needle, StringComparison.OrdinalIgnoreCase);
        while (place >= 0)
        {
            yield return place;
            // Goes on behind the whole hit, so hits don't overlap: "aa" in "aaaa" gives 0 and 2.
            place = haystack.IndexOf(needle, place + needle.Length, StringComparison.OrdinalIgnoreCase);
        }
    }
}
