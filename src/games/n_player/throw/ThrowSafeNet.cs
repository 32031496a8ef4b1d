namespace Corvane.NPlayers.Throw;

/// <summary>Notices snowballs that leave the arena.</summary>
public sealed class ThrowSafeNet : Component
{
    public event Action<ThrowSnowball>? OnProjectileOverthrown;

    protected override void OnTriggerEntered(Collider2D other)
    {
        if (other.Owner.Get<ThrowSnowball>() is { } snowball) OnProjectileOverthrown?.Invoke(snowball);
    }
}
