namespace Corvane.NPlayers.Reversi;

/// <summary>Turns as many discs as it can, and looks no further.</summary>
public static class ReversiGreedy
{
    private const int FlippedPieceWeight = 100;

    public static Position GetBestMove(Board board, ReversiPlayer player) => board.GetValidMoves(player).MaxBy(move =>
        BoardPositionScore.Quick[move.Row, move.Col] + FlippedPieceWeight * board.Outflanked(move, player).Count);
}
