namespace Corvane.NPlayers.RudeRace;

/// <summary>A trolley after its last crash: it flies up, turns over and over, and lands on its head.</summary>
public sealed class WreckRudeRace : Component
{
    private const float Flight = 0.9f;
    private const float Turn = 575;

    /// <summary>Where it lands.</summary>
    public Vector3 Goal { get; set; }

    public Particles Dust { get; set; } = null!;

    /// <summary>Everybody sees it fly.</summary>
    public AudioClip Gasp { get; set; } = null!;

    public AudioClip Landing { get; set; } = null!;

    public void Fly(Transform trolley)
    {
        Transform.Position = trolley.Position;
        Transform.LocalScale = trolley.LocalScale;
        Owner.Active = true;
        Gasp.Play();
        Owner.FlyTo(Goal, Flight, Turn, height: 2.1f, Flights.Thrown);
        TarselTween.DelayedCall(Owner, Land, Flight);
    }

    private void Land()
    {
        Landing.Play();
        Dust.Play();
    }
}
