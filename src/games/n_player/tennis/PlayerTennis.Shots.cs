namespace Corvane.NPlayers.Tennis;

/// <content>What the racket does to a ball.</content>
public sealed partial class PlayerTennis
{
    /// <summary>From the middle of the strings to where a ball leaves them.</summary>
    private const float HitDistance = 0.15f;

    /// <summary>Its scale sets the racket's size.</summary>
    public Transform racket { get; set; } = null!;

    /// <summary>The middle of the strings.</summary>
    public Transform racketNet { get; set; } = null!;

    /// <summary>Height of the part of the strings that smashes.</summary>
    public float middlePowerShotSize { get; set; }

    /// <summary>Speed of a ball after a usual stroke.</summary>
    public float hitPower { get; set; }

    /// <summary>Speed of a ball that the middle of the racket has met.</summary>
    public float criticalPower { get; set; }

    public float pauseDurationOnCritShot { get; set; }

    public AudioClip hitSound { get; set; } = null!;

    /// <summary>Everybody holds their breath.</summary>
    public AudioClip critHitSound { get; set; } = null!;

    /// <summary>When the ball shoots off at last.</summary>
    public AudioClip SmashSound { get; set; } = null!;

    public AudioClip Grunt { get; set; } = null!;

    /// <summary>Strikes the ball away. Dead centre, both freeze first, and then it leaves flat and fast.</summary>
    /// <param name="y">Unless it is 0, how steep the shot is, wherever the racket meets the ball.</param>
    public void HitBall(BallTennis ball, float power, float y)
    {
        var way = ball.Position - racketNet.Position2D;
        var isCritical = MathF.Abs(way.Y) <= middlePowerShotSize * racket.LocalScale.Y / 2;
        way.Y = (y, isCritical) switch
        {
            (not 0, _) => y,
            (_, true) => 0,
            _ => way.Y * game.hitAngleMultiplier,
        };
        var velocity = Vector2.Normalize(way) * (isCritical ? criticalPower : power);
        if (isCritical)
        {
            Smash(ball, velocity);
            return;
        }

        hitSound.Play(randomPitch: 0.04f);
        VFXManager.Instance!.EsplosioneFrontView(
            TipoImpatto.RadialePiccolo, (racketNet.Position + ball.Transform.Position) / 2, Color.Black, 0.7f, TennisTemplate.HitOrder);
        Strike(ball, velocity);
    }

    private void Smash(BallTennis ball, Vector2 velocity)
    {
        critHitSound.Play();
        ball.Freeze();
        ball.Shaker.OneShot(0.15f, 0.15f);
        game.AnnounceSmash(velocity, pauseDurationOnCritShot);
        Look.Glare(pauseDurationOnCritShot);

        isFrozen = true;
        speedBeforeFreeze = rb.Velocity;
        rb.Kind = BodyKind.Kinematic;
        rb.Velocity = Vector2.Zero;
        TarselTween.DelayedCall(Owner, () =>
        {
            isFrozen = false;
            rb.Kind = BodyKind.Dynamic;
            rb.Velocity = speedBeforeFreeze;
            SmashSound.Play();
            Strike(ball, velocity, isSmash: true);
        }, pauseDurationOnCritShot);
    }

    private void Strike(BallTennis ball, Vector2 velocity, bool isSmash = false)
    {
        Look.Swing();
        Grunt.Play(randomPitch: 0.04f, volume: 0.6f);
        ball.Fly(velocity, this, isSmash);
    }
}
