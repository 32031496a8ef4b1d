/*
 * Averages ints through a total and a count, and merges two averages by summing both.
 */
namespace Corvane.FerrowShared;

/// <summary>An <see cref="AverageInt"/> that allocates nothing.</summary>
public struct AvInt
{
    public int total;
    public int n;

    /// <summary>
    /// The cast comes before the division and keeps the fraction: 7 over 2 gives 3.5.
    /// </summary>
    public readonly double Average => n == 0 ? -1 : (double)total / n;

    public static AvInt operator +(AvInt a, AvInt b)
    {
        a.Add(b);
        return a;
    }

    public readonly double GetAverage() => Average;

    public void Add(int v)
    {
        total += v;
        n++;
    }

    public void Add(AvInt other)
    {
        total += other.total;
        n += other.n;
    }

    public override readonly string ToString() => $"[av:{Average:N3}, n:{n}, total:{total:N0}]";
}
