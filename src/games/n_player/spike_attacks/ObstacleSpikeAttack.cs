namespace Corvane.NPlayers.SpikeAttacks;

/// <summary>A present, which no quill gets through.</summary>
public sealed class ObstacleSpikeAttack : Component
{
    /// <summary>No strike takes longer.</summary>
    private const float StrikeTime = 0.5f;

    private float lastHit = float.NegativeInfinity;

    public ControllerSpikeAttacks gameController { get; set; } = null!;

    public Particles hitObstacleEffect { get; set; } = null!;

    public SquashStretch Look { get; set; } = null!;

    /// <summary>A quill pushes against it. All those of one strike feel like one.</summary>
    public void Hit(Vector2 place)
    {
        if (Clock.Now < lastHit + StrikeTime) return;
        lastHit = Clock.Now;
        hitObstacleEffect.Transform.Position2D = place;
        hitObstacleEffect.Play();
        Look.PlayOneShot();
        gameController.PlayCameraEffects();
    }
}
