namespace Corvane.Lumira.KingYard;

public enum Stato
{
    Chase,
    Runaway,

    /// <summary>On as before, but for its errors.</summary>
    Wander,
}
