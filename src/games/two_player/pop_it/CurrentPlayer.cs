namespace Corvane.Lumira.PopIt;

/// <summary>The side to move, numbered like <see cref="Giocatore"/>.</summary>
public enum CurrentPlayer
{
    red = 0,
    blue = 1,
}
