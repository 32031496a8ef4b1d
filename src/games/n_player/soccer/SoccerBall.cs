namespace Corvane.Norvik.SoccerStars;

/// <summary>The ball rolls, and stays where it has entered a goal.</summary>
public sealed class SoccerBall : SoccerPiece
{
    private const float NetCatch = 0.3f;
    private const float GoalBrake = 0.85f;
    private const float HardHit = 3;

    private bool isInsideGoal;
    private bool canSpawnHitParticle;

    /// <summary>The body that is seen rolling.</summary>
    public Transform ball3D { get; set; } = null!;

    public TrailRenderer trailRenderer { get; set; } = null!;

    /// <summary>The net catches it, so that it rests behind the goal line.</summary>
    public void EnterGoal(float edge)
    {
        isInsideGoal = true;
        var depth = edge + MathF.Sign(edge) * radius - position.Y;
        myRigidbody2D.Velocity = new Vector2(NetCatch * myRigidbody2D.Velocity.X, depth * (1 - GoalBrake) / Clock.PhysicsStep);
    }

    /// <summary>Only the first hit after this one bursts.</summary>
    public void AwaitHit() => canSpawnHitParticle = true;

    public override void Reset()
    {
        base.Reset();
        isInsideGoal = false;
        trailRenderer.Clear();
    }

    protected override void OnPhysicsStep()
    {
        if (isInsideGoal) myRigidbody2D.Velocity *= GoalBrake;
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        base.OnCollisionStarted(contact);
        var isKick = contact.Object.Get<SoccerPlayer>() is not null && contact.RelativeVelocity.Length() > HardHit;
        if (!isKick || !canSpawnHitParticle) return;
        canSpawnHitParticle = false;
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.RadialePiccolo, contact.Point.ToVector3(), Color.Black, 0.7f, 90);
    }
}
