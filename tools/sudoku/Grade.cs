/// <summary>What somebody must be able to see to solve a puzzle without guessing.</summary>
internal enum Grade
{
    /// <summary>Squares for which a single digit is left.</summary>
    SingleCandidates,

    /// <summary>Digits for which a single square of a row, column or box is left, too.</summary>
    SinglePlaces,

    More,
}
