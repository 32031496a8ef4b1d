namespace Corvane.NPlayers.Throw;

/// <summary>What is heard, and the snow that sprays.</summary>
public sealed class ThrowEffects : Component
{
    private const float VictoryHeight = 1.5f;

    public Particles snowballHitParticle { get; set; } = null!;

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

    /// <param name="winner">The winner's colours.</param>
    public void CreateVictoryEffect(Vector2 position, ColorRamp winner) =>
        Effects.Confetti(new Vector3(position.X, position.Y + VictoryHeight, 0), 1.4f, colors: [winner.Base, winner.Light, winner.Glint, Palette.Sun.Base]);

    /// <summary>Snow sprays off the surface.</summary>
    private void CreateSnowballHitParticle(Vector2 hitPosition, Vector2 collisionNormal)
    {
        snowballHitParticle.Transform.Position2D = hitPosition;
        snowballHitParticle.Direction = Rotations.Of(collisionNormal);
        snowballHitParticle.Play();
    }
}
