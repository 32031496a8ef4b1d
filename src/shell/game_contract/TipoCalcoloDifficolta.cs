/// <summary>How a change of the score moves the computer's strength.</summary>
public enum TipoCalcoloDifficolta
{
    Nessuno = 0,
    Elastico = 1,
    Casuale = 2,
}
