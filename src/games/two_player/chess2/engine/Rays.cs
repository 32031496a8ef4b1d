namespace Corvane.Lumira.Chess2.Engine;

/// <summary>How far pieces reach over a board on which some squares are occupied.</summary>
public static class Rays
{
    /// <summary>East first, then counter-clockwise; the first four lead to higher squares.</summary>
    private static readonly (int X, int Y)[] Directions = [(1, 0), (1, 1), (0, 1), (-1, 1), (-1, 0), (-1, -1), (0, -1), (1, -1)];

    private static readonly (int X, int Y)[] KnightJumps = [(1, 2), (2, 1), (2, -1), (1, -2), (-1, -2), (-2, -1), (-2, 1), (-1, 2)];

    private static readonly ulong[] Knight = [.. Squares(square => Steps(square, KnightJumps))];
    private static readonly ulong[] King = [.. Squares(square => Steps(square, Directions))];
    private static readonly ulong[] WhitePawn = [.. Squares(square => Steps(square, [(-1, 1), (1, 1)]))];
    private static readonly ulong[] BlackPawn = [.. Squares(square => Steps(square, [(-1, -1), (1, -1)]))];

    /// <summary>By direction, then by square: all squares beyond it.</summary>
    private static readonly ulong[][] Beyond = [.. Directions.Select(way => Squares(square => Beam(square, way)).ToArray())];

    public static ulong GetKnightAttacks(int square) => Knight[square];

    public static ulong GetKingAttacks(int square) => King[square];

    public static ulong GetPawnAttacks(int square, int side) => side == Side.White ? WhitePawn[square] : BlackPawn[square];

    public static ulong GetRookAttacks(ulong occupied, int square) =>
        GetPositiveRayAttacks(occupied, 0, square) | GetPositiveRayAttacks(occupied, 2, square)
        | GetNegativeRayAttacks(occupied, 4, square) | GetNegativeRayAttacks(occupied, 6, square);

    public static ulong GetBishopAttacks(ulong occupied, int square) =>
        GetPositiveRayAttacks(occupied, 1, square) | GetPositiveRayAttacks(occupied, 3, square)
        | GetNegativeRayAttacks(occupied, 5, square) | GetNegativeRayAttacks(occupied, 7, square);

    /// <summary>Up to the first piece in the way, which is included. The guard bit stands behind the last square.</summary>
    private static ulong GetPositiveRayAttacks(ulong occupied, int direction, int square)
    {
        var ray = Beyond[direction][square];
        return ray ^ Beyond[direction][BitOperations.TrailingZeroCount((ray & occupied) | (1UL << 63))];
    }

    private static ulong GetNegativeRayAttacks(ulong occupied, int direction, int square)
    {
        var ray = Beyond[direction][square];
        return ray ^ Beyond[direction][BitOperations.Log2((ray & occupied) | 1)];
    }

    private static IEnumerable<ulong> Squares(Func<int, ulong> attacks) => Enumerable.Range(0, 64).Select(attacks);

    private static ulong Steps(int square, (int X, int Y)[] steps) =>
        steps.Aggregate(0UL, (squares, step) => squares | Neighbour(square, step, 1));

    private static ulong Beam(int square, (int X, int Y) way) =>
        Enumerable.Range(1, 7).Aggregate(0UL, (squares, distance) => squares | Neighbour(square, way, distance));

    /// <summary>Empty off the board.</summary>
    private static ulong Neighbour(int square, (int X, int Y) way, int distance)
    {
        var (x, y) = (Square.File(square) + distance * way.X, Square.Rank(square) + distance * way.Y);
        return x is >= 0 and < 8 && y is >= 0 and < 8 ? Square.Bit(x + 8 * y) : 0;
    }
}
