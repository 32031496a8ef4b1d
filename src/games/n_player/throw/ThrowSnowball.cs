using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>
/// A ball in a hand, in flight or spent. It looks ahead, so that whoever it is about to hit gives way like a heap of snow
/// and not like a wall.
/// </summary>
public sealed class ThrowSnowball : Component
{
    private const float LeastSpeed = 0.1f;

    private readonly List<Hit2D> preHitCastResults = [];
    private Transform? hand;
    private ThrowPlayer? playerOnPreHit;
    private ThrowBodyPart? bodyPartOnPreHit;
    private bool preHitCheckActive;
    private bool snowballHit;
    private bool snowballHitSafeNet;

    public event Action<ThrowHitData>? OnHitPlayer;

    public event Action<ThrowHitData>? OnHitFloor;

    public Body2D snowballRigidbody { get; set; } = null!;

    public CircleCollider2D snowballCollider { get; set; } = null!;

    public TrailRenderer snowballTrail { get; set; } = null!;

    public float preHitCastDistance { get; set; } = 7;

    public ulong preHitCheckLayer { get; set; }

    public Player snowballOwner { get; private set; }

    private float Radius => snowballCollider.Radius * Transform.LocalScale.Y;

    /// <summary>It passes through its owner, who has those layers.</summary>
    public void PrepareProjectile(Player owner, ulong layers, Transform launchHand)
    {
        snowballOwner = owner;
        hand = launchHand;
        snowballCollider.Enabled = false;
        snowballTrail.Owner.Active = false;
        snowballRigidbody.Kind = BodyKind.Kinematic;
        snowballRigidbody.ExcludedLayers |= layers;
        preHitCheckLayer &= ~layers;
        Follow();
    }

    public void LaunchProjectile(Vector2 velocity)
    {
        hand = null;
        snowballCollider.Enabled = true;
        snowballTrail.Owner.Active = true;
        snowballRigidbody.Kind = BodyKind.Dynamic;
        snowballRigidbody.Velocity = velocity;
        preHitCheckActive = true;
    }

    /// <summary>A net has caught it.</summary>
    public void ProjectileOverthrown()
    {
        playerOnPreHit = null;
        preHitCheckActive = false;
        snowballHitSafeNet = true;
        snowballCollider.Enabled = false;
    }

    protected override void OnLateFrame() => Follow();

    protected override void OnPhysicsStep()
    {
        if (preHitCheckActive && snowballRigidbody.Velocity.Length() > LeastSpeed) RaycastForPreHitCheck();
    }

    protected override void OnCollisionStarted(Contact2D contact)
    {
        if (snowballHit || snowballHitSafeNet) return;
        snowballHit = true;
        var part = bodyPartOnPreHit ?? contact.Object.Get<ThrowBodyPart>();
        var player = playerOnPreHit ?? contact.Object.GetInParents<ThrowPlayer>();
        var isOpponent = player is not null && player.Player != snowballOwner;
        var way = -contact.RelativeVelocity;
        var hit = new ThrowHitData(
            this,
            isOpponent ? player : null,
            isOpponent ? part : null,
            way == Vector2.Zero ? way : Vector2.Normalize(way),
            contact.Point,
            contact.Normal);
        if (isOpponent && !player!.BodyPhysicsActive) player.ChangePlayerPhysics(true);
        (isOpponent ? OnHitPlayer : OnHitFloor)?.Invoke(hit);
    }

    private void Follow()
    {
        if (hand is not null) Transform.Position2D = hand.Position2D + new Vector2(0, Radius);
    }

    /// <summary>One detection a flight, whatever it is.</summary>
    private void RaycastForPreHitCheck()
    {
        Physics2D.CastCollider(snowballCollider, snowballRigidbody.Velocity, preHitCastDistance, preHitCheckLayer, triggers: false, preHitCastResults);
        if (preHitCastResults is not [var nearest, ..]) return;
        preHitCheckActive = false;
        playerOnPreHit = nearest.Collider.Owner.GetInParents<ThrowPlayer>();
        if (playerOnPreHit is null) return;
        playerOnPreHit.ChangePlayerPhysics(true);
        bodyPartOnPreHit = nearest.Collider.Owner.Get<ThrowBodyPart>();
    }
}
