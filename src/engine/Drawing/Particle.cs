namespace Engine;

/// <summary>One of the little pictures of a <see cref="Particles"/> emitter.</summary>
internal struct Particle
{
    public ParticleShape Shape;
    public Vector3 Position;
    public Vector3 Velocity;
    public Color Color;
    public float Size;
    public float Age;
    public float Lifetime;

    public float Angle;
    public float Spin;

    /// <summary>Turn about its own axis, like falling paper.</summary>
    public float Fold;
    public float Tumble;
}
