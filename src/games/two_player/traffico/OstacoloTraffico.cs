namespace Corvane.Lumira.Traffico;

/// <summary>A vehicle of the traffic. It keeps its lane, and comes back as another one.</summary>
public sealed class OstacoloTraffico : Component
{
    public Body2D myRigid { get; set; } = null!;

    /// <summary>How much slower than the players it drives, as a share of their speed.</summary>
    public float velocita { get; private set; }

    /// <summary>Seconds until it first enters.</summary>
    public float delay { get; set; }

    public float velocitaAutobus { get; set; }

    public float velocitaMacchina { get; set; }

    public float velocitaCamion { get; set; }

    public VeicoloTraffico oggettoAutobus { get; set; } = null!;

    public VeicoloTraffico oggettoMacchina { get; set; } = null!;

    public VeicoloTraffico oggettoCamion { get; set; } = null!;

    /// <summary>It is on the road.</summary>
    public bool attivo { get; private set; }

    /// <summary>What it is at the moment.</summary>
    public VeicoloTraffico Veicolo { get; private set; } = null!;

    public void GeneraOstacolo() => Inizializza(Randomness.Value switch
    {
        < 0.33f => TipoOstacoloTraffico.Macchina,
        > 0.66f => TipoOstacoloTraffico.Camion,
        _ => TipoOstacoloTraffico.Autobus,
    });

    public void Inizializza(TipoOstacoloTraffico tipo)
    {
        (Veicolo, velocita) = tipo switch
        {
            TipoOstacoloTraffico.Autobus => (oggettoAutobus, velocitaAutobus),
            TipoOstacoloTraffico.Macchina => (oggettoMacchina, velocitaMacchina),
            _ => (oggettoCamion, velocitaCamion),
        };
        foreach (var oggetto in new[] { oggettoAutobus, oggettoMacchina, oggettoCamion }) oggetto.Owner.Active = oggetto == Veicolo;
    }

    protected override void OnCreated()
    {
        GeneraOstacolo();
        TarselTween.DelayedCall(Owner, () => attivo = true, delay);
    }
}
