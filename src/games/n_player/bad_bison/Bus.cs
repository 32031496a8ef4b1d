namespace Corvane.NPlayers.BadBison;

/// <summary>Comes as soon as only one of them still waits for it.</summary>
public sealed class Bus : Component
{
    private const float DrivingTime = 1;

    public Figure Figure { get; set; } = null!;

    public AudioClip Horn { get; set; } = null!;

    /// <summary>Drives up to its stop, which is in the middle.</summary>
    public void Arrive()
    {
        Owner.Active = true;
        Horn.Play();
        TarselTween.MuoviX(Owner, 0, DrivingTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica).SetOnComplete(() => Figure.Squash());
    }
}
