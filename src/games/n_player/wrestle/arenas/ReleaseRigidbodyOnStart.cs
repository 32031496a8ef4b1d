/*
 * Freezes its body when created and, once the wrestlers are released, frees it after a fixed or a
 * random delay.
 */
namespace Corvane.NPlayers.Wrestle;

/// <summary>Hangs still until some time after the wrestlers were released.</summary>
public sealed class ReleaseRigidbodyOnStart : Component
{
    /// <summary>Seconds.</summary>
    public float releaseDelay { get; set; } = 1;

    /// <summary>
    /// Counts only if useRandomRange is set; releaseDelay is ignored then.
    /// </summary>
    public Vector2 releaseDelayRange { get; set; } = new(1, 4);

    public bool useRandomRange { get; set; }

    /// <summary>
    /// The Body2D must be on the object by now.
    /// </summary>
    protected override void OnCreated() => Get<Body2D>()!.Freeze();

    protected override void OnEnabled() => WrestleController.OnPlayersRelease += OnPlayersRelease;

    protected override void OnDisabled() => WrestleController.OnPlayersRelease -= OnPlayersRelease;

    /// <summary>
    /// The delay is drawn when the event comes, so each release draws its own.
    /// </summary>
    private void OnPlayersRelease() => TarselTween.DelayedCall(
        Owner, Get<Body2D>()!.Unfreeze, useRandomRange ? Randomness.Range(releaseDelayRange) : releaseDelay);
}
