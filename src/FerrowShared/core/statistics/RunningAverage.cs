/*
 * Keeps a total and a count, from which the average is worked out on demand. Values may be added
 * singly, with a weight, or from another average.
 */
namespace Corvane.FerrowShared;

/// <summary>The average of all that was added; -1 before that.</summary>
/// <param name="decimals">Of the total, in the text.</param>
public abstract class RunningAverage<T, TAverage>(int decimals)
    where T : struct, INumber<T>
    where TAverage : struct, IFloatingPoint<TAverage>
{
    public T total;
    public int n;

    /// <summary>
    /// Converts both before dividing, so whole numbers keep their fraction.
    /// </summary>
    public TAverage Average => n == 0 ? -TAverage.One : TAverage.CreateChecked(total) / TAverage.CreateChecked(n);

    public TAverage GetAverage() => Average;

    public void Add(T v) => Add(v, 1);

    public void Add(T v, int numTimes)
    {
        // Add(5, 3) raises the total by 15 and n by 3.
        total += v * T.CreateTruncating(numTimes);
        n += numTimes;
    }

    public void Add(RunningAverage<T, TAverage> other)
    {
        total += other.total;
        n += other.n;
    }

    public override string ToString() => $"[av:{Average:N3}, n:{n}, total:{total.ToString($"N{decimals}", null)}]";
}
