namespace Corvane.NPlayers.Throw;

/// <summary>What is heard, and the snow that sprays.</summary>
public sealed class ThrowEffects : Component
{
    private const float VictoryHeight = 1.5f;

    public Particles snowballHitParticle { get; set; } = null!;

    public Particles victoryParticle { get; set; } = null!;

    public AudioClip startTurnAudio { get; set; } = null!;

    public AudioClip prepareThrowAudio { get; set; } = null!;

    public AudioClip throwSnowballAudio { get; set; } = null!;

    public AudioClip playerHitAudio { get; set; } = null!;

    public AudioClip snowballHitAudio { get; set; } = null!;

    public AudioClip headshotHitAudio { get; set; } = null!;

    public AudioClip bodyFallAudio { get; set; } = null!;

    public AudioClip playerResetAudio { get; set; } = null!;

    public AudioClip gameFinishedAudio { get; set; } = null!;

    public void CreatePlayerHitEffect(Vector2 hitPosition, Vector2 collisionNormal, bool headshot)
    {
        if (headshot) headshotHitAudio.Play();
        playerHitAudio.Play(randomPitch: 0.04f);
        CreateSnowballHitParticle(hitPosition, collisionNormal);
    }

    public void CreateSnowballHitEffect(Vector2 hitPosition, Vector2 collisionNormal)
    {
        snowballHitAudio.Play(randomPitch: 0.04f);
        CreateSnowballHitParticle(hitPosition, collisionNormal);
    }

    /// <param name="colors">Those of the winner.</param>
    public void CreateVictoryEffect(Vector2 position, ColorRamp colors)
    {
        victoryParticle.Transform.Position2D = position + new Vector2(0, VictoryHeight);
        victoryParticle.Colors = [colors.Base, colors.Light, colors.Glint, Palette.Sun.Base];
        victoryParticle.Play();
    }

    /// <summary>Snow sprays off the surface.</summary>
    private void CreateSnowballHitParticle(Vector2 hitPosition, Vector2 collisionNormal)
    {
        snowballHitParticle.Transform.Position2D = hitPosition;
        snowballHitParticle.Direction = Rotations.Of(collisionNormal);
        snowballHitParticle.Play();
    }
}
