namespace Corvane.Lumira.Rubasoldi;

/// <summary>A dustbin for a safe: the money that touches it belongs to the raccoon inside.</summary>
public sealed class Cassaforte : Component
{
    private const float TempoVolo = 0.5f;
    private const int ValoreMoneta = 1;
    private const int ValoreBanconota = 3;

    private static readonly Vector3 AccantoAlBidone = new(3.3f, 0.2f, 0);

    public Giocatore giocatore { get; set; }

    public Collider2D colliderCassaforte { get; set; } = null!;

    public Procione procione { get; set; } = null!;

    public ControllerRubasoldi controllerLivello { get; set; } = null!;

    public AudioClip suonoSoldi { get; set; } = null!;

    /// <summary>Nothing gets in any more.</summary>
    public void Chiudi() => colliderCassaforte.Enabled = false;

    public void PrendiSoldo(Trascinabile soldo)
    {
        var valore = soldo.isBanconota ? ValoreBanconota : ValoreMoneta;
        TarselTween.Cancella(Owner);
        TarselTween.Cancella(soldo.Owner);
        soldo.EntraInCassaforte();
        TarselTween.Scala(Owner, 1, 0.3f).SetFrom(1.2f);
        TarselTween.Muovi(soldo.Owner, Transform.Position, TempoVolo).SetOnComplete(() => soldo.Owner.Active = false);
        TarselTween.Scala(soldo.Owner, 0, TempoVolo);
        TarselTween.Alpha(soldo.Owner, 0, TempoVolo);
        suonoSoldi.Play(volume: 0.6f);
        procione.Gioisci();
        Effects.FloatingText(Transform.Position + AccantoAlBidone, $"+{valore}", Palette.Sun, 1.8f);
        controllerLivello.Punto(giocatore, valore);
    }
}
