namespace Corvane.Lumira.Pinguini;

/// <summary>How a penguin moves.</summary>
public enum Stato
{
    /// <summary>On its feet, which is hopeless.</summary>
    Camminata,

    /// <summary>On its belly.</summary>
    Scivolata,
}
