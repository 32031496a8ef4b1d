/// <summary>
/// Names the difficulties to type; StartMatch casts them to Difficolta by number, so their order
/// matters.
/// </summary>
internal enum StageDifficulty
{
    Easy,
    Medium,
    Hard,
}
