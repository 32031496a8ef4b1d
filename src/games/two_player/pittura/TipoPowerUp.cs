namespace Corvane.Lumira.Pittura;

/// <summary>What a tin does for the roller that finds it.</summary>
public enum TipoPowerUp
{
    /// <summary>It drives faster for a while.</summary>
    Velocita = 0,

    /// <summary>It is larger for a while, and so is its trail.</summary>
    Ingrandimento = 1,

    /// <summary>It covers everything around it at once.</summary>
    Bomba = 2,
}
