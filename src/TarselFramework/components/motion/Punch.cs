/// <summary>Lets its object swell for a moment.</summary>
public sealed class Punch : Component
{
    private Vector3? ownScale;

    /// <summary>Factor of the object's own scale.</summary>
    public float scalaDaRaggiungere { get; set; } = 1.2f;

    public float tempo { get; set; } = 0.3f;

    public Curve curva { get; set; } = CurvaAnimazione.Pulse();

    /// <summary>Starts it, anew if it is playing.</summary>
    public void Play()
    {
        ownScale ??= Transform.LocalScale;
        TarselTween.Punch(Owner, ownScale.Value * scalaDaRaggiungere, tempo, curva).SetFrom(ownScale.Value);
    }
}
