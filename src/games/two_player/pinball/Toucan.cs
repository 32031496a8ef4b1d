namespace Corvane.Lumira.Pinball;

/// <summary>What is seen of a bird. It wears the beak that the motor turns, wherever it sits.</summary>
public sealed class Toucan : Component
{
    private const float HopTime = 0.15f;

    private Vector3 home;

    public Transform Beak { get; set; } = null!;

    public Transform BeakLook { get; set; } = null!;

    /// <summary>Its mask and beak.</summary>
    public Transform Profile { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>Hops there, sits for a while with its eyes closed, and hops home.</summary>
    public void Brood(Vector3 place, float seconds)
    {
        TarselTween.Cancella(Owner);
        Figure.Eyes.Show(Mood.Asleep, HopTime + seconds);
        TarselTween.Muovi(Owner, place, HopTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnComplete(Figure.Squash);
        TarselTween.Muovi(Owner, home, HopTime).SetDelay(HopTime + seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnComplete(Figure.Squash);
    }

    protected override void OnCreated() => home = Transform.Position;

    protected override void OnLateFrame()
    {
        BeakLook.Angle = Beak.Angle;

        // In the nest two sit back to back, or their beaks would cross.
        Profile.LocalScale = Transform.Position == home ? Vector3.One : new Vector3(-1, 1, 1);
    }
}
