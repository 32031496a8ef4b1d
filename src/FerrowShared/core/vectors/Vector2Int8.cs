/*
 * A pair of signed bytes with the arithmetic of a vector. Sums, differences, scaling and
 * FromVector are worked out in int and then go through Wrap, which keeps the lowest eight bits;
 * Clamp needs no wrapping, as its result is one of its inputs. Set, Scale and Clamp change the
 * value they are called on, while the operators return a new one. Equality, the operators for it
 * and the hash rest on x and y alone.
 */
using System.Globalization;

namespace Corvane.FerrowShared;

/// <summary>A place on a small grid, from -128 to 127 each way. What goes beyond comes in again at the other end.</summary>
public struct Vector2Int8(sbyte x, sbyte y) : IEquatable<Vector2Int8>, IFormattable
{
    public static Vector2Int8 zero { get; } = new(0, 0);

    public static Vector2Int8 one { get; } = new(1, 1);

    public static Vector2Int8 up { get; } = new(0, 1);

    public static Vector2Int8 down { get; } = new(0, -1);

    public static Vector2Int8 left { get; } = new(-1, 0);

    public static Vector2Int8 right { get; } = new(1, 0);

    public sbyte x { get; set; } = x;

    public sbyte y { get; set; } = y;

    /// <summary>
    /// The bytes are multiplied as int, so this doesn't wrap: (-128, -128) gives 32768.
    /// </summary>
    public readonly int sqrMagnitude => x * x + y * y;

    /// <summary>
    /// 100 + 100 is 200, which wraps to -56.
    /// </summary>
    public static Vector2Int8 operator +(Vector2Int8 a, Vector2Int8 b) => Wrap(a.x + b.x, a.y + b.y);

    public static Vector2Int8 operator -(Vector2Int8 a, Vector2Int8 b) => Wrap(a.x - b.x, a.y - b.y);

    public static bool operator ==(Vector2Int8 a, Vector2Int8 b) => a.Equals(b);

    public static bool operator !=(Vector2Int8 a, Vector2Int8 b) => !a.Equals(b);

    /// <summary>
    /// Goes through wider vectors, so the difference doesn't wrap: x of -128 and 127 are 255 apart,
    /// whereas the minus operator would give 1.
    /// </summary>
    public static float Distance(Vector2Int8 a, Vector2Int8 b) => Vector2.Distance(ToVector(a), ToVector(b));

    public static Vector2Int ToVector(Vector2Int8 v) => new(v.x, v.y);

    public static Vector2Int8 FromVector(Vector2Int v) => Wrap(v.X, v.Y);

    public void Set(sbyte x, sbyte y)
    {
        this.x = x;
        this.y = y;
    }

    public void Scale(Vector2Int8 scale) => this = Wrap(x * scale.x, y * scale.y);

    /// <summary>
    /// The upper limit is applied last, so max wins if min is larger.
    /// </summary>
    public void Clamp(Vector2Int8 min, Vector2Int8 max) =>
        this = new Vector2Int8(Math.Min(max.x, Math.Max(min.x, x)), Math.Min(max.y, Math.Max(min.y, y)));

    public readonly bool Equals(Vector2Int8 other) => x == other.x && y == other.y;

    public override readonly bool Equals(object? obj) => obj is Vector2Int8 other && Equals(other);

    /// <summary>
    /// Equal pairs share a hash, but different ones may too: (4, 0) and (0, 1) both give 4.
    /// Changing a pair while it is a key in a hash table makes it impossible to find.
    /// </summary>
    public override readonly int GetHashCode() => x ^ (y << 2);

    public override readonly string ToString() => ToString(null, null);

    public readonly string ToString(string? format) => ToString(format, null);

    public readonly string ToString(string? format, IFormatProvider? formatProvider)
    {
        // Without a provider the text doesn't depend on the machine's language.
        formatProvider ??= CultureInfo.InvariantCulture;
        return $"({x.ToString(format, formatProvider)}, {y.ToString(format, formatProvider)})";
    }

    private static Vector2Int8 Wrap(int x, int y) => new(unchecked((sbyte)x), unchecked((sbyte)y));
}
