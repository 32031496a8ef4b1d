/*
 * Holds four ints as plain fields that can be changed, compared by value. The operators and the
 * object overload of Equals lead to the typed Equals, and the ToString overloads lead to the last
 * one.
 */
using System.Globalization;

namespace Corvane.FerrowShared;

/// <summary>Four whole numbers.</summary>
public struct Vector4Int : IEquatable<Vector4Int>, IFormattable
{
    public int x;
    public int y;
    public int z;
    public int w;

    public static bool operator ==(Vector4Int a, Vector4Int b) => a.Equals(b);

    public static bool operator !=(Vector4Int a, Vector4Int b) => !a.Equals(b);

    public readonly bool Equals(Vector4Int other) => (x, y, z, w) == (other.x, other.y, other.z, other.w);

    public override readonly bool Equals(object? obj) => obj is Vector4Int other && Equals(other);

    /// <summary>The same number in every run, so that it can be stored.</summary>
    public override readonly int GetHashCode()
    {
        const int factor = 16777619;
        // Each step multiplies before it adds, so the order of the parts matters, and overflow
        // wraps. HashCode.Combine won't do instead, as it is seeded anew in each process; another
        // factor or order would no longer match stored numbers.
        return unchecked((((17 * factor + x) * factor + y) * factor + z) * factor + w);
    }

    public override readonly string ToString() => ToString(null, null);

    public readonly string ToString(string? format) => ToString(format, null);

    public readonly string ToString(string? format, IFormatProvider? formatProvider)
    {
        formatProvider ??= CultureInfo.InvariantCulture;
        // The same format goes to each part: 1, 2, 3 and 4 become "(1, 2, 3, 4)".
        return $"({string.Join(", ", new[] { x, y, z, w }.Select(part => part.ToString(format, formatProvider)))})";
    }
}
