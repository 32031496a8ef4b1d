using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Reversi;

/// <summary>The record of a match.</summary>
public readonly record struct LoadedGameState(
    ReversiPlayer currentPlayer, int discCountBlack, int discCountWhite, TileState[]? tileStates, Player startingPlayer, ReversiPlayer botPlayer)
{
    /// <summary>It names no side that doesn't exist.</summary>
    public bool IsValidState() =>
        Enforce.True(currentPlayer <= ReversiPlayer.White) && (tileStates ?? []).All(tile => Enforce.True(tile.player <= ReversiPlayer.White));
}
