/*
 * Collects ints with a double average; the total stays an int.
 */
namespace Corvane.FerrowShared;

public sealed class MinMaxAvInt() : MinMaxAv<int, double>(new AverageInt(), new MinMaxInt())
{
    public override string AsString() => $"[av:{Average}, min:{Min}, max:{Max}, n:{Count}, tot:{Total}]";
}
