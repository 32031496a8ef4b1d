/*
 * Turns six-bit values into characters and back, one at a time for Base64Writer and Base64Reader,
 * or five together for a whole number. Both directions rest on Alphabet, so changing its order
 * makes text written earlier read as other values.
 */
namespace Corvane.FerrowShared;

/// <summary>Six bits a character, and numbers up to 30 bits in five of them, highest first.</summary>
public static class Base64
{
    internal const int BitsPerCharacter = 6;

    private const string Alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";
    private const int NumberLength = 5;

    /// <summary>
    /// The inverse of Alphabet, indexed by character code; -1 marks a character that is not in it.
    /// </summary>
    private static readonly sbyte[] Values = [.. Enumerable.Range(0, 128).Select(code => (sbyte)Alphabet.IndexOf((char)code))];

    public static string UIntToBase64String(uint value)
    {
        // Multiplication comes before the shift, so the limit is 2 to the 30th.
        ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual(value, 1u << NumberLength * BitsPerCharacter);
        return string.Create(NumberLength, value, (text, number) =>
        {
            // Filled from the end, lowest six bits last: 65 gives "AAABB".
            for (var i = NumberLength - 1; i >= 0; i--, number >>= BitsPerCharacter) text[i] = ToCharacter(number & 63);
        });
    }

    /// <summary>Reads the first five characters.</summary>
    public static uint Base64ToUInt32(string base64)
    {
        var result = 0u;
        for (var i = 0; i < NumberLength; i++) result = result << BitsPerCharacter | ToValue(base64[i]);
        return result;
    }

    internal static char ToCharacter(ulong value) => Alphabet[(int)value];

    /// <summary>
    /// Codes from 128 up and characters marked -1 both throw, "=" among them.
    /// </summary>
    internal static uint ToValue(char character) =>
        character < Values.Length && Values[character] is >= 0 and var value
            ? (uint)value
            : throw new ArgumentException($"Invalid base-64 character:{character} ({(int)character})");
}
