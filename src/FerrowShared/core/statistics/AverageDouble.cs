/*
 * Averages doubles; the inherited text shows the total with three decimals.
 */
namespace Corvane.FerrowShared;

public sealed class AverageDouble() : RunningAverage<double, double>(decimals: 3);
