/*
 * Averages longs as a double; the total shows no decimals.
 */
namespace Corvane.FerrowShared;

public sealed class AverageInt64() : RunningAverage<long, double>(decimals: 0);
