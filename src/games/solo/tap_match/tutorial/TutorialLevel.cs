namespace Corvane.Lumira.TapMatch;

/// <summary>The levels that teach something, named after what they teach.</summary>
public enum TutorialLevel
{
    SolveTriple = 1,
    BackPower = 5,
    CompletePower = 9,
    ReshufflePower = 12,
}
