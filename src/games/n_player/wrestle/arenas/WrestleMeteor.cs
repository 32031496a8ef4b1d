namespace Corvane.NPlayers.Wrestle;

/// <summary>Things that rain from above once the wrestlers move. Whoever's head they hit has lost.</summary>
public sealed class WrestleMeteor : Component
{
    /// <summary>Seconds.</summary>
    public float delayToPlayerParticlesAfterPlayersRelease { get; set; }

    protected override void OnEnabled() => WrestleController.OnPlayersRelease += OnPlayersRelease;

    protected override void OnDisabled() => WrestleController.OnPlayersRelease -= OnPlayersRelease;

    private void OnPlayersRelease() =>
        TarselTween.DelayedCall(Owner, Get<Particles>()!.Play, delayToPlayerParticlesAfterPlayersRelease);
}
