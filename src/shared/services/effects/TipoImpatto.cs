namespace Corvane.Shared;

/// <summary>The kinds of impact bursts.</summary>
public enum TipoImpatto
{
    /// <summary>Thrown towards one side.</summary>
    Direzione = 0,

    Radiale = 1,

    RadialePiccolo = 2,
}
