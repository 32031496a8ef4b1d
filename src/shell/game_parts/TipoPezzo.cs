/// <summary>The pieces of chess, in both games that are played with them.</summary>
public enum TipoPezzo
{
    Pedone = 0,
    Torre = 1,
    Cavallo = 2,
    Alfiere = 3,
    Regina = 4,
    Re = 5,
}
