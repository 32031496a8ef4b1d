namespace Corvane.NPlayers.GolfFootball;

/// <summary>A kicked ball. It lies about until the sand swallows it.</summary>
public sealed class BallGolfFootball : Component
{
    private const float LoudestSpeed = 8;
    private const float SinkingLength = 0.4f;

    private bool hasMissed;

    public ControllerGolfFootball game { get; set; } = null!;

    public Body2D Body { get; set; } = null!;

    public AudioClip ballHitSound { get; set; } = null!;

    /// <summary>The sound of the greenkeeper who is in the way.</summary>
    public AudioClip hitRingSound { get; set; } = null!;

    public void SinkAfter(float seconds) =>
        TarselTween.Scala(Owner, 0, SinkingLength).SetDelay(seconds - SinkingLength).SetOnComplete(Owner.Destroy);

    protected override void OnPhysicsStep()
    {
        if (hasMissed || Transform.Position.Y < game.Green.Transform.Position.Y + 1) return;
        hasMissed = true;
        game.Greenkeeper.Gloat();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var speed = contact.RelativeVelocity.Length();
        if (contact.Object.Tag == "Porta")
        {
            hitRingSound.PlayHit(speed, LoudestSpeed);
            game.Greenkeeper.Suffer();
        }

        ballHitSound.PlayHit(speed, LoudestSpeed);
    }
}
