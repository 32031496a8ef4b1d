namespace Corvane.Lumira.Rubasoldi;

/// <summary>A dustbin for a safe: the money that touches it belongs to the raccoon inside.</summary>
public sealed class Cassaforte : Component
{
    private const float FlightTime = 0.5f;
    private const int CoinValue = 1;
    private const int NoteValue = 3;

    private static readonly Vector3 BesideTheBin = new(-3.3f, 0.2f, 0);

    public Giocatore giocatore { get; set; }

    public Collider2D Opening { get; set; } = null!;

    public Raccoon Raccoon { get; set; } = null!;

    public ControllerRubasoldi controllerLivello { get; set; } = null!;

    public AudioClip suonoSoldi { get; set; } = null!;

    /// <summary>Nothing gets in any more.</summary>
    public void Chiudi() => Opening.Enabled = false;

    public void PrendiSoldo(Trascinabile money)
    {
        var valore = money.isBanconota ? NoteValue : CoinValue;
        TarselTween.Cancella(Owner);
        TarselTween.Cancella(money.Owner);
        money.EnterBin();
        TarselTween.Scala(Owner, 1, 0.3f).SetFrom(1.2f);
        TarselTween.Muovi(money.Owner, Transform.Position, FlightTime).SetOnComplete(() => money.Owner.Active = false);
        TarselTween.Scala(money.Owner, 0, FlightTime);
        TarselTween.Alpha(money.Owner, 0, FlightTime);
        suonoSoldi.Play(volume: 0.6f);
        Raccoon.Rejoice();
        Effects.FloatingText(Transform.Position + BesideTheBin, $"+{valore}", Palette.Sun, 1.8f);
        controllerLivello.Punto(giocatore, valore);
    }
}
