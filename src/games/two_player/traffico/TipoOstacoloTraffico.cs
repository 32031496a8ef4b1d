namespace Corvane.Lumira.Traffico;

/// <summary>What is on its way to the concert.</summary>
public enum TipoOstacoloTraffico
{
    /// <summary>A choir.</summary>
    Autobus = 0,

    /// <summary>A tuba.</summary>
    Macchina = 1,

    /// <summary>A grand piano.</summary>
    Camion = 2,
}
