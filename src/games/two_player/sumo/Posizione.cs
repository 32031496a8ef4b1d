namespace Corvane.Lumira.Sumo;

/// <summary>Which paw is in front.</summary>
public enum Posizione
{
    Neutro = 0,
    DestroAvanti = 1,
    SinistroAvanti = 2,
}
