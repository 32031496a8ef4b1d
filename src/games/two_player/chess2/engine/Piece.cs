namespace Corvane.Lumira.Chess2.Engine;

/// <summary>A kind of piece, of one side.</summary>
/// <param name="Number">From 1 for a king to 6 for a pawn, negative for black; 0 for none.</param>
public readonly record struct Piece(sbyte Number)
{
    public static readonly Piece None = new(0);
    public static readonly Piece WhiteKing = new(1);
    public static readonly Piece WhiteQueen = new(2);
    public static readonly Piece WhiteRook = new(3);
    public static readonly Piece WhiteBishop = new(4);
    public static readonly Piece WhiteKnight = new(5);
    public static readonly Piece WhitePawn = new(6);
    public static readonly Piece BlackKing = new(-1);
    public static readonly Piece BlackQueen = new(-2);
    public static readonly Piece BlackRook = new(-3);
    public static readonly Piece BlackBishop = new(-4);
    public static readonly Piece BlackKnight = new(-5);
    public static readonly Piece BlackPawn = new(-6);

    /// <summary>Letters as in FEN, by <see cref="Index"/>.</summary>
    private const string Letters = "pnbrqk.KQRBNP";

    /// <summary>From 0 to 12; 6 is none.</summary>
    public int Index => Number + 6;

    /// <summary>The first of its 64 hash keys.</summary>
    public int ZobristStartingIndex => 64 * (Number < 0 ? 6 + Number : 12 - Number);

    public bool IsKing => Number is 1 or -1;

    public bool IsPawn => Number is 6 or -6;

    /// <summary>As in a FEN; a dot for none.</summary>
    public char Letter => Letters[Index];

    /// <summary>The piece of this kind that is white's or black's.</summary>
    public Piece Of(int side) => new((sbyte)(Math.Abs(Number) * side));

    public bool IsSameSide(int side) => Number * side > 0;

    /// <summary>The piece that a letter of a FEN stands for.</summary>
    public static Piece FromLetter(char letter) => Letters.IndexOf(letter) is >= 0 and var index && letter != '.'
        ? new((sbyte)(index - 6))
        : throw new FormatException($"'{letter}' is no piece.");
}
