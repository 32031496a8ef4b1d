namespace Corvane.Lumira.Calcio;

public enum Ruolo
{
    Attaccante = 0,
    Difensore = 1,
    Portiere = 2,
}
