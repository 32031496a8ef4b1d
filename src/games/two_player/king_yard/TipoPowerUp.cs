namespace Corvane.Lumira.KingYard;

public enum TipoPowerUp
{
    Fango,
    EnergyDrink,
    Corona,
    Tagliaerba,
}
