namespace Corvane.Lumira.Snake;

/// <summary>What becomes of whoever loses the match: a ball with a hat, which rolls onto the blanket.</summary>
public sealed class WoundScarf : Component
{
    private const float RollTime = 0.5f;
    private const float Turns = 2;

    /// <summary>Its size when it comes out from behind the ball of wool.</summary>
    private const float SizeAtFirst = 0.5f;

    /// <summary>Where it comes from.</summary>
    public Transform Wool { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    public AudioClip Landing { get; set; } = null!;

    public void RollTo(Vector2 place)
    {
        Owner.Active = true;
        Transform.Position = Wool.Position;
        TarselTween.Scala(Owner, 1, RollTime).SetFrom(SizeAtFirst);
        TarselTween.RuotaZ(Figure.Owner, -360 * Turns, RollTime).SetAdditivo();
        TarselTween.Muovi(Owner, place.ToVector3(), RollTime).SetOnComplete(Land);
    }

    private void Land()
    {
        Figure.Squash();
        Landing.Play();
        Effects.Confetti(Transform.Position);
    }
}
