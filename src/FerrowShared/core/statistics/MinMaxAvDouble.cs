/*
 * Collects doubles and writes them with three decimals by default; a whole min, max or total shows
 * none.
 */
namespace Corvane.FerrowShared;

public sealed class MinMaxAvDouble() : MinMaxAv<double, double>(new AverageDouble(), new MinMaxDouble())
{
    public override string AsString() => ToString(3);

    public string ToString(int precision) =>
        $"[av:{Average.FormatWithPrec(precision)}, min:{Write(Min, precision)}, max:{Write(Max, precision)}, tot:{Write(Total, precision)}, n:{Count}]";
}
