using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Mancala;

/// <summary>Searches every line of play for blue.</summary>
public static class Bot
{
    /// <summary>Blue's moves, the best one last. Of equal ones those that give another move come later.</summary>
    public static List<int> RankMoves(Board board, int maxDepth, CancellationToken token) =>
        [.. board.GetMoves(Player.BLUE)
            .Select(pit => (Pit: pit, Result: board.Move(pit, Player.BLUE)))
            .Select(move => (move.Pit, Value: MiniMax(move.Result.Board, move.Result.Next, 1, maxDepth, token), move.Result.Next))
            .OrderBy(move => move.Value)
            .ThenBy(move => move.Next == Player.BLUE)
            .Select(move => move.Pit)];

    private static int MiniMax(Board board, Player player, int depth, int maxDepth, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        if (depth == maxDepth || board.IsGameOver) return board.Score;
        var values = board.GetMoves(player).Select(pit =>
        {
            var result = board.Move(pit, player);
            return MiniMax(result.Board, result.Next, depth + 1, maxDepth, token);
        });
        return player == Player.BLUE ? values.Max() : values.Min();
    }
}
