using System.Diagnostics;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Mancala;

/// <summary>Searches every line of play for blue, and is good for one search.</summary>
public sealed class Bot(int maxDepth, CancellationToken token)
{
    private int recursiveCalls;

    /// <summary>Blue's moves, the best one last. Of equal ones those that give another move come later.</summary>
    public List<int> RankMoves(Board board)
    {
        var watch = Stopwatch.StartNew();
        List<int> moves =
        [
            .. board.GetMoves(Player.BLUE)
                .Select(pit => (Pit: pit, Result: board.Move(pit, Player.BLUE)))
                .Select(move => (move.Pit, Value: MiniMax(move.Result.Board, move.Result.Next, 1), move.Result.Next))
                .OrderBy(move => move.Value)
                .ThenBy(move => move.Next == Player.BLUE)
                .Select(move => move.Pit),
        ];
        Log.Info($"Number of recursive calls: {recursiveCalls}");
        Log.Info($"Mancala generation took {watch.ElapsedMilliseconds} ms");
        if (watch.ElapsedMilliseconds > 1000) Log.Error($"Mancala generation took more than {watch.ElapsedMilliseconds / 1000} seconds!");
        return moves;
    }

    private int MiniMax(Board board, Player player, int depth)
    {
        token.ThrowIfCancellationRequested();
        recursiveCalls++;
        if (depth == maxDepth || board.IsGameOver) return board.Score;
        var values = board.GetMoves(player).Select(pit =>
        {
            var result = board.Move(pit, player);
            return MiniMax(result.Board, result.Next, depth + 1);
        });
        return player == Player.BLUE ? values.Max() : values.Min();
    }
}
