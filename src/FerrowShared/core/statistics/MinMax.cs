namespace Corvane.FerrowShared;

/// <summary>The smallest and the largest value that was added. Before the first one they stand the wrong way round.</summary>
public abstract class MinMax<T> where T : INumber<T>, IMinMaxValue<T>
{
    public T min = T.MaxValue;
    public T max = T.MinValue;

    public T Min => min;

    public T Max => max;

    public void Add(T v)
    {
        if (v < min) min = v;
        if (v > max) max = v;
    }

    public override string ToString() => $"[min:{min:N3}, max:{max:N3}]";
}
