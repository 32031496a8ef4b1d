namespace Corvane.Lumira.Chess2.Engine;

/// <summary>Squares are numbers: a1 is 0, b1 is 1, h8 is 63. A bitboard is a set of them, with a bit for each.</summary>
public static class Square
{
    public const int None = -1;

    public static ulong Bit(int square) => 1UL << square;

    public static int Rank(int square) => square >> 3;

    public static int File(int square) => square & 7;

    public static string Name(int square) => $"{(char)('a' + File(square))}{Rank(square) + 1}";

    public static int FromName(ReadOnlySpan<char> name) => name is [>= 'a' and <= 'h' and var file, >= '1' and <= '8' and var rank]
        ? file - 'a' + 8 * (rank - '1')
        : throw new ArgumentException($"There is no square '{name}'.");

    /// <summary>Takes the lowest square out of a set that is not empty.</summary>
    public static int TakeLowest(ref ulong squares)
    {
        var square = BitOperations.TrailingZeroCount(squares);
        squares &= squares - 1;
        return square;
    }
}
