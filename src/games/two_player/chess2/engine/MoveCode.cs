namespace Corvane.Lumira.Chess2.Engine;

/// <summary>A move in 16 bits: six for the square it leaves, six for the one it goes to, four flags. 0 is no move.</summary>
public static class MoveCode
{
    public const int KingSideCastle = 2;
    public const int QueenSideCastle = 3;
    public const int Capture = 4;
    public const int EnPassant = 5;
    public const int Promotion = 8;

    private const int FlagsMask = 15;
    private const int SquareMask = 63;

    public static ushort Encode(int from, int to, int flags) => (ushort)((from << 10) | (to << 4) | flags);

    public static int GetFromSquare(this ushort move) => move >> 10;

    public static int GetToSquare(this ushort move) => (move >> 4) & SquareMask;

    public static bool IsCapture(this ushort move) => (move & Capture) != 0;

    public static bool IsEnPassant(this ushort move) => (move & EnPassant) == EnPassant;

    public static bool IsPromo(this ushort move) => (move & Promotion) != 0;

    public static bool IsCastle(this ushort move) => (move & FlagsMask) is KingSideCastle or QueenSideCastle;

    public static string ConvertToAlgebraicNotation(this ushort move) =>
        Square.Name(move.GetFromSquare()) + Square.Name(move.GetToSquare()) + (move.IsPromo() ? "q" : "");
}
