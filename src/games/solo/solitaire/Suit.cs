namespace Corvane.Lumira.Solitaire;

/// <summary>The first two are red, the others black.</summary>
public enum Suit
{
    HEARTS = 0,
    DIAMONDS = 1,
    CLUBS = 2,
    SPADES = 3,
}
