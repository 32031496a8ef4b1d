namespace Engine;

public enum ParticleShape
{
    Dot,
    RoundedSquare,
    Sprinkle,

    /// <summary>A mix of the three above.</summary>
    Confetti,
    Star,
    Sprite,
}
