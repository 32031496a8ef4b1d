/*
 * Walks a sequence once and gathers count, total, range and average; an empty one gives a result
 * with count 0.
 */
namespace Corvane.FerrowShared;

public static class AverageListExtensions
{
    public static MinMaxAvDouble MinMaxAvDouble<T>(this IEnumerable<T> values) where T : struct, INumber<T> =>
        values.MinMaxAvDouble(double.CreateChecked);

    /// <summary>
    /// The cast to double picks the overload below; without it this method would call itself.
    /// </summary>
    public static MinMaxAvDouble MinMaxAvDouble<T>(this IEnumerable<T> values, Func<T, int> selector) =>
        values.MinMaxAvDouble(value => (double)selector(value));

    public static MinMaxAvDouble MinMaxAvDouble<T>(this IEnumerable<T> values, Func<T, double> selector)
    {
        var result = new MinMaxAvDouble();
        foreach (var value in values) result.Add(selector(value));
        return result;
    }
}
