namespace Corvane.Shared;

/// <summary>An entry of the remote list of featured games.</summary>
internal sealed record FeaturedGame(string GameId, int Position, bool Active = true);
