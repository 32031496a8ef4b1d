namespace Corvane.Lumira.GuardieLadri;

/// <summary>What the computer's thief is doing.</summary>
public enum Stato
{
    FugaDallaGuardia,

    /// <summary>It leaves the beam.</summary>
    FugaDalFascio,

    RaccoltaMonete,
}
