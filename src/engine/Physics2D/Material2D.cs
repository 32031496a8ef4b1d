namespace Engine;

/// <summary>How a surface rubs and bounces. Changes count at once for every collider that has it.</summary>
public sealed class Material2D(float friction = 0.4f, float bounce = 0)
{
    public float Friction { get; set; } = friction;

    /// <summary>Share of the speed that a hit gives back, 0 to 1.</summary>
    public float Bounce { get; set; } = bounce;
}
