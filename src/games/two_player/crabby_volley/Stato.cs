namespace Corvane.Lumira.CrabbyVolley;

public enum Stato
{
    Idle = 0,
    Corri = 1,
}
