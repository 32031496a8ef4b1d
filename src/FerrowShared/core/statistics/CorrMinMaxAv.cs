/*
 * Passes each pair to the correlation and each half to its own statistics; adding to one of them
 * directly would put them out of step.
 */
namespace Corvane.FerrowShared;

/// <summary>Two variables, each by itself and together.</summary>
public sealed class CorrMinMaxAv
{
    public Correlation corr { get; } = new();

    public MinMaxAvDouble av1 { get; } = new();

    public MinMaxAvDouble av2 { get; } = new();

    public void Add(double x, double y)
    {
        corr.Add(x, y);
        av1.Add(x);
        av2.Add(y);
    }

    public double Calculate() => corr.Calculate();
}
