namespace Corvane.Lumira.Solitaire;

/// <param name="number">From 1, the ace, to 13, the king.</param>
public readonly record struct CardInfo(int number, Suit suit)
{
    public const int Jack = 11;
    public const int Queen = 12;
    public const int King = 13;

    public bool IsRed => suit < Suit.CLUBS;

    public static bool OppositeSuit(CardInfo a, CardInfo b) => a.IsRed != b.IsRed;

    /// <summary>It may lie on the last card of a column, or on an empty one.</summary>
    public bool FitsColumn(CardInfo? last) => last is { } card ? card.number == number + 1 && OppositeSuit(card, this) : number == King;

    /// <summary>It is the next of its suit, of which so many lie together.</summary>
    public bool FitsSuit(int count) => number == count + 1;

    public override string ToString() => $"{number} {suit}";
}
