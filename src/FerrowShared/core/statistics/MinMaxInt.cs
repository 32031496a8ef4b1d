/*
 * Tracks the range of ints; the first one becomes both ends.
 */
namespace Corvane.FerrowShared;

public sealed class MinMaxInt : MinMax<int>;
