/*
 * Averages longs through a long total and an int count; merging sums both, so larger groups weigh
 * more.
 */
namespace Corvane.FerrowShared;

/// <summary>An <see cref="AverageInt64"/> that allocates nothing.</summary>
public struct AvInt64
{
    public long total;
    public int n;

    /// <summary>
    /// Dividing as double keeps the fraction, but totals beyond 2^53 may lose their last digits.
    /// </summary>
    public readonly double Average => n == 0 ? -1 : (double)total / n;

    public static AvInt64 operator +(AvInt64 a, AvInt64 b)
    {
        a.Add(b);
        return a;
    }

    public readonly double GetAverage() => Average;

    public void Add(long v)
    {
        total += v;
        n++;
    }

    public void Add(AvInt64 other)
    {
        total += other.total;
        n += other.n;
    }

    public override readonly string ToString() => $"[av:{Average:N3}, n:{n}, total:{total:N0}]";
}
