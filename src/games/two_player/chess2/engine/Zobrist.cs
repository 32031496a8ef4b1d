namespace Corvane.Lumira.Chess2.Engine;

/// <summary>
/// The numbers that a position's hash is made of. They are the same in every process, so that a match can be repeated.
/// </summary>
public static class Zobrist
{
    public const int BlackToMove = 768;
    public const int Castling = 769;
    public const int EnPassant = 773;

    private static readonly ulong[] Keys = CreateKeys(count: 781);

    /// <summary>By the rights that are left.</summary>
    private static readonly ulong[] CastlingKeys = [.. Enumerable.Range(0, 16).Select(CombineCastlingKeys)];

    public static ulong Of(Piece piece, int square) => Keys[piece.ZobristStartingIndex + square];

    public static ulong OfSide(int side) => side == Side.Black ? Keys[BlackToMove] : 0;

    public static ulong OfCastling(int rights) => CastlingKeys[rights];

    public static ulong OfEnPassant(int square) => square == Square.None ? 0 : Keys[EnPassant + Square.File(square)];

    private static ulong CombineCastlingKeys(int rights) => Enumerable.Range(0, 4)
        .Where(right => (rights & (1 << right)) != 0)
        .Aggregate(0UL, (hash, right) => hash ^ Keys[Castling + right]);

    private static ulong[] CreateKeys(int count)
    {
        var random = new Random(64);
        return [.. Enumerable.Range(0, count).Select(_ => (ulong)random.NextInt64(long.MinValue, long.MaxValue))];
    }
}
