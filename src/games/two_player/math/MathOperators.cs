namespace Corvane.Lumira.MathGame;

public enum MathOperators
{
    subtraction = 0,
    addition = 1,
    division = 2,
    multiplication = 3,
}
