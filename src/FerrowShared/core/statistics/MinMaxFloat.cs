/*
 * Tracks the range of floats; a NaN leaves it as it was.
 */
namespace Corvane.FerrowShared;

public sealed class MinMaxFloat : MinMax<float>;
