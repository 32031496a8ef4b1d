namespace Corvane.Lumira.Stercorari;

/// <summary>Strolls across the meadow, and leaves something in the middle.</summary>
public sealed class Elephant : Component
{
    /// <summary>From the middle of the meadow to where nobody sees her.</summary>
    private const float Away = 7.5f;

    public AudioClip Steps { get; set; } = null!;

    public void Stroll(float seconds)
    {
        Owner.Active = true;
        Transform.LocalPosition = new Vector3(-Away, 0, 0);
        Steps.Play();
        TarselTween.Muovi(Owner, new Vector3(Away, 0, 0), seconds).SetLocalCoordinate().SetOnComplete(() => Owner.Active = false);
    }
}
