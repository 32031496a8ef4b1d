/*
 * Collects longs with a double average; the text omits the total.
 */
namespace Corvane.FerrowShared;

public sealed class MinMaxAvInt64() : MinMaxAv<long, double>(new AverageInt64(), new MinMaxInt64())
{
    public override string AsString() => $"[av:{Average}, min:{Min}, max:{Max}, n:{Count}]";
}
