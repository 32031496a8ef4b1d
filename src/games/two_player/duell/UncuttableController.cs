namespace Corvane.Lumira.Duell;

/// <summary>Looks like a fruit, and is none.</summary>
public sealed class UncuttableController : Component, IUncuttableItem
{
    private const float Turn = 35;
    private const float TurnTime = 0.15f;

    /// <summary>What it really is, to be heard too late.</summary>
    public AudioClip Sound { get; set; } = null!;

    public void HitByBlade()
    {
        Sound.Play();
        TarselTween.RuotaZ(Owner, Turn, TurnTime).SetAdditivo();
    }
}
