namespace Corvane.NPlayers.Tris;

/// <summary>What a cell holds. A player's mark has the player's number.</summary>
public enum TipoTris
{
    VUOTO = 0,
    X = 1,
    O = 2,
}
