namespace Corvane.Shared.NPlayers;

/// <summary>How a match is won, and so what its numbers mean.</summary>
public enum GoalKind
{
    /// <summary>There are no points. The figures show how often each side has won.</summary>
    NoPoints,

    /// <summary>Whoever has that many points first.</summary>
    Points,

    /// <summary>Whoever has the most in the end.</summary>
    Most,

    /// <summary>Whoever has none left first.</summary>
    GetRid,

    /// <summary>Whoever has none left loses.</summary>
    Keep,
}
