namespace Engine;

public enum ParticleShape
{
    Dot,
    RoundedSquare,
    Sprinkle,
    Star,
    Sprite,
}
