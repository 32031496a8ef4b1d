/*
 * Tracks the range of longs; before the first, min exceeds max.
 */
namespace Corvane.FerrowShared;

public sealed class MinMaxInt64 : MinMax<long>;
