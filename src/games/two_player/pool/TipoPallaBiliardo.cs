namespace Corvane.Lumira.Pool;

public enum TipoPallaBiliardo
{
    ROSSA = 0,
    BLU = 1,
    BIANCA = 2,
    NERA = 3,
    NESSUNA = 4,
}
