namespace Corvane.NPlayers.Reversi;

/// <summary>Makes one number of a position. Whose turn it is doesn't count.</summary>
public sealed class ReversiBotZobristHash
{
    /// <summary>By square, then by player.</summary>
    private readonly ulong[,] _table = new ulong[Board.Size * Board.Size, 3];

    public ReversiBotZobristHash()
    {
        for (var square = 0; square < _table.GetLength(0); square++)
        {
            for (var player = 0; player < _table.GetLength(1); player++) _table[square, player] = Draw() << 32 | Draw();
        }
    }

    public ulong ComputeHash(Board board) => board.OccupiedPositions()
        .Aggregate(0UL, (hash, place) => hash ^ _table[place.Row * Board.Size + place.Col, (int)board[place]]);

    private static ulong Draw() => (ulong)Randomness.Range(0, int.MaxValue);
}
