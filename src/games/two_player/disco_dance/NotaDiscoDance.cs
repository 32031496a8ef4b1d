namespace Corvane.Lumira.DiscoDance;

/// <summary>A record on its way to a pad.</summary>
public sealed class NotaDiscoDance : Component
{
    /// <summary>Has the side's colour.</summary>
    public SpriteRenderer centro { get; set; } = null!;

    public Transizione transizione { get; set; } = null!;

    /// <summary>Whether the note is on its way.</summary>
    public bool attivo { get; private set; }

    /// <summary>The computer has judged it.</summary>
    public bool identificata { get; set; }

    /// <summary>The side that it goes to.</summary>
    public Giocatore giocatore { get; private set; }

    /// <summary>When it is at the pad, in seconds of the song.</summary>
    public float meeting { get; set; }

    public void Inizializza(Giocatore giocatore, Color colore)
    {
        this.giocatore = giocatore;
        centro.Color = colore;
    }

    public void Parti() => (attivo, identificata) = (true, false);

    public void Presa()
    {
        attivo = false;
        transizione.Scompari();
    }

    public void Disattiva()
    {
        (attivo, identificata) = (false, false);
        Owner.Active = false;
    }
}
