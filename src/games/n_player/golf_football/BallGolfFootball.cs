namespace Corvane.NPlayers.GolfFootball;

/// <summary>A kicked ball, which is heard when it hits something.</summary>
public sealed class BallGolfFootball : Component
{
    private const float LoudestSpeed = 8;

    public Body2D Body { get; set; } = null!;

    public AudioClip ballHitSound { get; set; } = null!;

    protected override void OnCollisionStarted(Contact2D contact) => ballHitSound.PlayHit(contact.RelativeVelocity.Length(), LoudestSpeed);
}
