/*
 * Joins a running average and a range so that one Add feeds both. Subclasses choose the number
 * type by passing in the two collectors, and supply the text. Count and Total come from the
 * average, Min and Max from the range.
 */
namespace Corvane.FerrowShared;

/// <summary>Average, smallest and largest of what was added.</summary>
public abstract class MinMaxAv<T, TAverage>(RunningAverage<T, TAverage> av, MinMax<T> minMax)
    where T : struct, INumber<T>, IMinMaxValue<T>
    where TAverage : struct, IFloatingPoint<TAverage>
{
    public RunningAverage<T, TAverage> av { get; } = av;

    public MinMax<T> minMax { get; } = minMax;

    public int Count => av.n;

    public T Total => av.total;

    public T Min => minMax.min;

    public T Max => minMax.max;

    public TAverage Average => av.Average;

    public void Add(T v)
    {
        av.Add(v);
        minMax.Add(v);
    }

    public void Add(MinMaxAv<T, TAverage> other)
    {
        // An empty range holds T.MaxValue as min and T.MinValue as max; adding those would wreck
        // the range here.
        if (other.Count == 0) return;
        av.Add(other.av);
        // Both ends are needed, as either may widen this range.
        minMax.Add(other.Min);
        minMax.Add(other.Max);
    }

    public abstract string AsString();

    public override string ToString() => AsString();

    /// <summary>As "av:4.00, 1 - 7, n:3".</summary>
    public string ToStringCompact(int precision) => $"av:{Average.ToString($"F{precision}", null)}, {Write(Min, precision)} - {Write(Max, precision)}, n:{Count}";

    /// <summary>A whole number has no decimals.</summary>
    protected static string Write(T value, int precision) => value.ToString(T.IsInteger(value) ? "F0" : $"F{precision}", null);
}
