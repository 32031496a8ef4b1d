namespace Corvane.FerrowShared;

/// <summary>An average that can be added to another one.</summary>
public sealed class AvDouble() : RunningAverage<double, double>(decimals: 3)
{
    public static AvDouble operator +(AvDouble a, AvDouble b) => new() { total = a.total + b.total, n = a.n + b.n };
}
