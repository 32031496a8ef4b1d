namespace Corvane.Norvik.SoccerStars;

/// <summary>What lies on the quilt and slides: the discs and the ball.</summary>
public abstract class SoccerPiece : Component
{
    private const float LoudestHit = 9;

    public float radius { get; set; }

    public SoccerController soccerController { get; set; } = null!;

    public AudioClip HitPlayerSound { get; set; } = null!;

    public AudioClip HitWallSound { get; set; } = null!;

    public Vector2 position => Transform.Position2D;

    public bool IsGliding => !myRigidbody2D.Simulated;

    public Body2D myRigidbody2D { get; private set; } = null!;

    /// <summary>Where it stands at every kick-off.</summary>
    protected Vector2 initialPosition { get; private set; }

    public void Stop() => myRigidbody2D.Velocity = Vector2.Zero;

    /// <summary>Brakes a piece that hardly moves, so that it comes to rest soon.</summary>
    public void SlowDown(float speedLimit, float reduction)
    {
        if (myRigidbody2D.Velocity.Length() < speedLimit) myRigidbody2D.Velocity *= reduction;
    }

    /// <summary>Glides back to its place.</summary>
    public virtual void Reset() => GlideTo(initialPosition, soccerController.movePlayerDuration);

    /// <summary>Moves there over everything that lies in the way.</summary>
    public void GlideTo(Vector2 place, float seconds)
    {
        Stop();
        myRigidbody2D.Simulated = false;
        TarselTween.Muovi(Owner, place.ToVector3(), seconds)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetOnComplete(() => myRigidbody2D.Simulated = true);
    }

    protected override void OnCreated() => myRigidbody2D = Get<Body2D>()!;

    protected override void OnFirstFrame() => initialPosition = position;

    protected override void OnCollisionStarted(Contact2D contact)
    {
        var other = contact.Object.Get<SoccerPiece>();
        if (other is SoccerBall) return;
        (other is null ? HitWallSound : HitPlayerSound).PlayHit(contact.RelativeVelocity.Length(), LoudestHit);
    }
}
