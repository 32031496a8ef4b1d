namespace Corvane.Lumira.WhackAMole;

public enum PosizioneTalpa
{
    Nascosta = 0,

    /// <summary>Out, to be hit.</summary>
    Uscita = 1,

    /// <summary>Hit.</summary>
    Stordita = 2,

    /// <summary>On its way in or out.</summary>
    Transizione = 3,
}
