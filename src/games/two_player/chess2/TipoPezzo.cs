namespace Corvane.Lumira.Chess2;

public enum TipoPezzo
{
    Pedone = 0,
    Torre = 1,
    Cavallo = 2,
    Alfiere = 3,
    Regina = 4,
    Re = 5,
}
