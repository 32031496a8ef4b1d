/*
 * Averages ints as a double, so 1 and 2 give 1.5.
 */
namespace Corvane.FerrowShared;

public sealed class AverageInt() : RunningAverage<int, double>(decimals: 0);
