namespace Corvane.FerrowShared;

/// <summary>The average of the last n values; -1 before the first one.</summary>
public sealed class LastNAverage(int n)
{
    private readonly RollingAverage recentValues = new(n);

    public void Add(double value) => recentValues.Add(value);

    public double GetAverage() => recentValues.Count == 0 ? -1 : recentValues.Average;
}
