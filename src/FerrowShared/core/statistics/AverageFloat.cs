/*
 * Averages floats, with the sum and the average both in float.
 */
namespace Corvane.FerrowShared;

public sealed class AverageFloat() : RunningAverage<float, float>(decimals: 3);
