namespace Corvane.Lumira.Chess2.Engine;

/// <summary>One of the four ways to castle.</summary>
/// <param name="Right">Its bit among the rights.</param>
/// <param name="Free">Squares between king and rook.</param>
/// <param name="Safe">Squares from the king to its goal, none of which may be attacked.</param>
public sealed record Castling(byte Right, int Flag, int KingFrom, int KingTo, int RookFrom, int RookTo, ulong Free, ulong Safe)
{
    public static readonly Castling[] All =
    [
        KingSide(right: 1, king: 60), QueenSide(right: 2, king: 60), KingSide(right: 4, king: 4), QueenSide(right: 8, king: 4),
    ];

    /// <summary>By square: the rights that are gone once a piece has left it or has been taken there.</summary>
    private static readonly byte[] RightsLost =
        [.. Enumerable.Range(0, 64).Select(square => (byte)All.Where(way => square == way.KingFrom || square == way.RookFrom).Sum(way => way.Right))];

    public int Side => KingFrom == 4 ? Engine.Side.White : Engine.Side.Black;

    public static int GetRightsLost(ushort move) => RightsLost[move.GetFromSquare()] | RightsLost[move.GetToSquare()];

    /// <summary>The way of a king's move of two squares.</summary>
    public static Castling Of(ushort move) => Array.Find(All, way => way.KingTo == move.GetToSquare())!;

    private static Castling KingSide(byte right, int king) =>
        new(right, MoveCode.KingSideCastle, king, king + 2, king + 3, king + 1, Free: 3UL << (king + 1), Safe: 7UL << king);

    private static Castling QueenSide(byte right, int king) =>
        new(right, MoveCode.QueenSideCastle, king, king - 2, king - 4, king - 1, Free: 7UL << (king - 3), Safe: 7UL << (king - 2));
}
