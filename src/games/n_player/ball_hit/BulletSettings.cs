using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.BallHit;

/// <summary>A mouthful of water. It bounces off the pool and bursts on the ball, which it pushes.</summary>
public sealed class BulletSettings : Component
{
    private const float FadeTime = 0.15f;

    private Body2D body = null!;

    /// <summary>Who spat.</summary>
    public Player bulletColor { get; set; }

    /// <summary>Seconds.</summary>
    public float bulletLifeTime { get; set; }

    /// <summary>Its picture, which points where it flies.</summary>
    public Transform Look { get; set; } = null!;

    public Splashes Splashes { get; set; } = null!;

    public void Burst(Vector2 place)
    {
        Splashes.OnBall(place, bulletColor.Side);
        Owner.Destroy();
    }

    protected override void OnCreated()
    {
        body = Get<Body2D>()!;
        TarselTween.Scala(Owner, 0, FadeTime).SetDelay(bulletLifeTime - FadeTime).SetOnComplete(Owner.Destroy);
    }

    protected override void OnLateFrame() => Look.Angle = Rotations.Of(body.Velocity) - 90;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (contact.Object.Get<BeachBallHandler>() is { } ball)
        {
            ball.Touch(bulletColor);
            Burst(contact.Point);
        }
        else
        {
            Splashes.OnWall(contact.Point, contact.RelativeVelocity.Length());
        }
    }
}
