namespace Corvane.Lumira.Chess2.Engine;

/// <summary>What the score of a <see cref="TranspositionTableEntry"/> says.</summary>
public enum EntryType
{
    None = 0,
    ExactValue = 1,

    /// <summary>The position is worth at least that.</summary>
    LowerBound = 2,

    /// <summary>The position is worth at most that.</summary>
    UpperBound = 3,
}
