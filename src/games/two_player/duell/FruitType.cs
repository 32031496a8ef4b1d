namespace Corvane.Lumira.Duell;

public enum FruitType
{
    Orange = 0,
    Watermelon = 1,
    Pomegrenate = 2,
}
