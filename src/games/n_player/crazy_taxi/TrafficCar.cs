namespace Corvane.NPlayers.CrazyTaxi;

/// <summary>A car of the traffic as a side sees it, from behind. Its driver looks for the taxi.</summary>
public sealed class TrafficCar : Component
{
    /// <summary>What is left of a horn's pitch when the taxi has passed it.</summary>
    private const float HornDip = 0.9f;

    private bool hasComplained;

    public StandsOnRoad Standing { get; set; } = null!;

    public SpriteRenderer Picture { get; set; } = null!;

    public Eyes Eyes { get; set; } = null!;

    public AudioClip Horn { get; set; } = null!;

    public void Paint(TrafficLook look, Transform taxi)
    {
        Picture.Sprite = look.Body;
        Eyes.Transform.LocalPosition = look.Face.ToVector3();
        Eyes.Target = taxi;
    }

    /// <summary>The taxi jumps over its row, which all of them think is dangerous.</summary>
    public void Complain(bool isBelowTaxi)
    {
        if (hasComplained) return;
        hasComplained = true;
        if (isBelowTaxi) Eyes.Show(Mood.Ouch);
        var pitch = Randomness.Range(0.85f, 1.15f);
        if (Horn.Play(pitch, volume: isBelowTaxi ? 0.5f : 0.3f) is { } horn) TarselTween.Valore(Owner, pitch, HornDip * pitch, Horn.Length).SetOnUpdate((float now) => horn.Pitch = now);
    }
}
