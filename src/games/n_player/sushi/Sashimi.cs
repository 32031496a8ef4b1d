namespace Corvane.NPlayers.Sushi;

/// <summary>A piece of sushi. It turns with the plate, but stays upright.</summary>
public sealed class Sashimi : Component
{
    /// <summary>The chance of a rice triangle, which is worth more.</summary>
    public float percentualeOnigiri { get; set; } = 0.2f;

    public SpriteRenderer spriteRenderer { get; set; } = null!;

    public Sprite spriteOnigiri { get; set; } = null!;

    /// <summary>The pictures of all other pieces.</summary>
    public Sprite[] Pictures { get; set; } = [];

    public bool isOnigiri { get; private set; }

    /// <summary>Somebody's chopsticks have it, or had it.</summary>
    public bool IsTaken { get; set; }

    protected override void OnCreated()
    {
        isOnigiri = Randomness.Value < percentualeOnigiri;
        spriteRenderer.Sprite = isOnigiri ? spriteOnigiri : TarselFramework.RandomElemento(Pictures);
        TarselTween.Scala(spriteRenderer.Owner, 1, 0.3f).SetFrom(0);
    }

    protected override void OnLateFrame() => spriteRenderer.Transform.Angle = 0;
}
