/*
 * Keeps a sum beside a window of values, so an average needs no walk through the window.
 */
namespace Corvane.FerrowShared;

/// <summary>The average of the last few values.</summary>
public sealed class RollingAverage
{
    private readonly RollingWindow<double> rollingWindow;
    private double total;

    public RollingAverage(int windowSize, double[] initialArr)
    {
        rollingWindow = new RollingWindow<double>(windowSize, initialArr);
        total = initialArr.Sum();
    }

    public RollingAverage(int windowSize) : this(windowSize, [])
    {
    }

    public int WindowSize => rollingWindow.WindowSize;

    public int Count => rollingWindow.Count;

    /// <summary>
    /// An empty window fails the check and gives -1; LastNAverage tests Count beforehand.
    /// </summary>
    public double Average => Enforce.GreaterThan(Count, 0) ? total / Math.Min(Count, WindowSize) : -1;

    /// <summary>Gives the value that dropped out, or 0.</summary>
    public double Add(double item)
    {
        var dropped = rollingWindow.Add(item);
        // With 1, 2, 3 in a full window, adding 7 drops 1: the total goes from 6 to 12.
        total += item - dropped;
        return dropped;
    }
}
