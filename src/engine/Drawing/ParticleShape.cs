namespace Engine;

public enum ParticleShape
{
    Dot,
    RoundedSquare,
    Sprinkle,

    /// <summary>A mix of dots, squares and sprinkles.</summary>
    Confetti,
    Star,
    Sprite,
}
