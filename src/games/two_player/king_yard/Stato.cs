namespace Corvane.Lumira.KingYard;

public enum Stato
{
    Chase,
    Runaway,
}
