namespace Corvane.Lumira.Dama;

/// <summary>What a tap on the board can do now.</summary>
public enum StatoDelGioco
{
    /// <summary>Choose a piece.</summary>
    Scelta = 0,

    /// <summary>Move the chosen piece, or choose another.</summary>
    PedinaInMano = 1,

    /// <summary>Nothing: the move is done.</summary>
    Mosso = 2,

    /// <summary>Go on with the piece that has just captured.</summary>
    SceltaCatena = 3,
}
