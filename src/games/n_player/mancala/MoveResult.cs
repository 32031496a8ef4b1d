using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Mancala;

/// <param name="Next">Who moves now.</param>
/// <param name="Way">Where the acorns fell, one by one.</param>
/// <param name="Captures">The last one robbed the pit across.</param>
public sealed record MoveResult(Board Board, Player Next, IReadOnlyList<int> Way, bool Captures);
