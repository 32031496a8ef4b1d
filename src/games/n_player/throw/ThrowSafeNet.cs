namespace Corvane.NPlayers.Throw;

/// <summary>Notices snowballs that leave the arena, however high.</summary>
public sealed class ThrowSafeNet : Component
{
    public event Action<ThrowSnowball>? OnProjectileOverthrown;

    /// <summary>How high the net itself is. Farther up, balls fly out of sight.</summary>
    public float Top { get; set; }

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<ThrowSnowball>() is { } snowball) OnProjectileOverthrown?.Invoke(snowball);
    }
}
