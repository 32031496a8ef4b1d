namespace Corvane.NPlayers.Collapse;

/// <summary>What a burst sends to a neighbour.</summary>
public sealed record Flight(CollapseBoardSpace From, CollapseBoardSpace To);
