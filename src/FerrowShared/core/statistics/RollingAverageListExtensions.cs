namespace Corvane.FerrowShared;

public static class RollingAverageListExtensions
{
    /// <summary>For each value, the average of it and those right before it.</summary>
    public static List<double> RollingAverage(this IEnumerable<double> values, int rollingAverageWindowSize)
    {
        var average = new RollingAverage(rollingAverageWindowSize);
        return values.Select(value =>
        {
            average.Add(value);
            return average.Average;
        }).ToList();
    }
}
