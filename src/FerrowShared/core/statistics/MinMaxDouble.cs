/*
 * Tracks the range of doubles; NaN fails both comparisons and changes nothing.
 */
namespace Corvane.FerrowShared;

public sealed class MinMaxDouble : MinMax<double>;
