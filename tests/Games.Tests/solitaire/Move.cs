namespace Corvane.Lumira.Solitaire;

/// <summary>Brings some cards from one pile to another. See <see cref="Deal"/> for the numbers of the piles.</summary>
/// <param name="Draws">How often the stock is pressed before.</param>
internal readonly record struct Move(int From, int Count, int To, int Draws = 0);
