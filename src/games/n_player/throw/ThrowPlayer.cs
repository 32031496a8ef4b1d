using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>
/// A snowman. Movement bends him until a ball hits him: then he is a heap of bodies, until he puts himself together again
/// where he fell.
/// </summary>
public sealed class ThrowPlayer : Component
{
    private const float GatherTime = 0.2f;
    private const float RestTime = 0.1f;
    private const float SettledTime = 0.1f;

    /// <summary>After so many misses in a row his belly has no snow to spare.</summary>
    private const int MostMisses = 6;

    /// <summary>By which each of them makes the next ball larger, and his belly thinner.</summary>
    private const float Growth = 0.18f;
    private const float Thinning = 0.07f;

    private const float KneadingTime = 0.25f;

    private ThrowSnowball? projectile;
    private Vector2 throwVelocity;

    /// <summary>0 when his parts lie where they fell, 1 when they sit where they belong.</summary>
    private float wholeness = 1;

    public event Action<ThrowSnowball>? OnProjectileThrown;

    public event Action<ThrowHitData>? OnProjectileHitFloor;

    public event Action<ThrowHitData>? OnProjectileHitPlayer;

    public event Action? OnPrepareThrow;

    public event Action? OnResetBodyPosition;

    public Player Player { get; set; }

    public Animator bodyAnimator { get; set; } = null!;

    public ThrowFace face { get; set; } = null!;

    /// <summary>Where a ball lies in his mitten.</summary>
    public Transform launchHand { get; set; } = null!;

    public Template projectilePrefab { get; set; } = null!;

    public ThrowTrajectory trajectory { get; set; } = null!;

    public ThrowPlayerUI playerUI { get; set; } = null!;

    public ThrowPull Pull { get; set; } = null!;

    public ThrowBodyPart[] bodyParts { get; set; } = [];

    public ThrowBodyPart torso { get; set; } = null!;

    public ThrowBodyPart head { get; set; } = null!;

    public ulong groundLayer { get; set; }

    public float minWaitTimeForRagdoll { get; set; } = 1;

    public float maxWaitTimeForRagdoll { get; set; } = 4;

    public float settleVelocityThreshold { get; set; }

    public float settleAngularVelocityThreshold { get; set; }

    /// <summary>The lowest and the highest x at which he may stand.</summary>
    public Vector2 Ground { get; set; } = new(float.NegativeInfinity, float.PositiveInfinity);

    /// <summary>How high his feet are above the ground.</summary>
    public float Hop { get; set; }

    /// <summary>Since he last hit somebody.</summary>
    public int Misses { get; set; }

    /// <summary>He throws away what he cannot do without.</summary>
    public bool IsWorn => Misses > MostMisses;

    /// <summary>1 when he looks and throws to the right, -1 to the left.</summary>
    public int throwDirection { get; private set; }

    /// <summary>He is a ragdoll.</summary>
    public bool BodyPhysicsActive { get; private set; }

    /// <summary>Follows him wherever he falls.</summary>
    public Transform BodyAnchor => torso.Transform;

    public Vector2 GetBodyPosition() => torso.Transform.Position2D;

    public Vector2 GetHeadPosition() => head.Transform.Position2D;

    public void SetBodyPosition(Vector2 bodyPosition)
    {
        Transform.Position2D = bodyPosition;
        Place();
    }

    /// <summary>Takes snow from his own belly: the more, the longer he has hit nobody.</summary>
    public ThrowSnowball CreateSnowball()
    {
        var misses = Math.Min(Misses, MostMisses);
        TarselTween.Scala(torso.Ball!.Owner, 1 - Thinning * misses, KneadingTime);
        FlipPlayerSprite(Player == Player.RED ? 1 : -1);
        projectile = projectilePrefab.Instantiate(launchHand.Position).Get<ThrowSnowball>()!;
        projectile.PrepareProjectile(Player, Owner.Layer, launchHand);
        projectile.Transform.LocalScale = Vector3.Zero;
        TarselTween.Scala(projectile.Owner, 1 + Growth * misses, KneadingTime);
        return projectile;
    }

    public void PrepareToThrow()
    {
        bodyAnimator.Trigger("Throw");
        FlipPlayerSprite(Player == Player.RED ? 1 : -1);
        OnPrepareThrow?.Invoke();
    }

    public bool IsThrowAnimationReady() => bodyAnimator.CurrentState() == ThrowMoves.Ready && bodyAnimator.NormalizedTime() >= 1;

    /// <summary>True when he looked the other way before.</summary>
    public bool FlipPlayerSprite(int direction)
    {
        if (direction == throwDirection) return false;
        throwDirection = direction;
        face.Look(direction);
        return true;
    }

    public void UpdateThrowVelocity(Vector2 velocity) => throwVelocity = velocity;

    /// <param name="throwAngle">In degrees above the horizontal.</param>
    public void UpdateThrowVelocity(float throwForce, float throwAngle, int direction)
    {
        if (FlipPlayerSprite(direction)) trajectory.HideTrajectoryAfterFlip();
        throwVelocity = throwForce * Rotations.Direction(throwAngle) * new Vector2(direction, 1);
    }

    public void ShowTrajectory(float throwForcePercentage) => trajectory.ShowTrajectory(throwVelocity, throwForcePercentage);

    /// <param name="pull">From him to the hand that pulls; length 1 is full force.</param>
    public void ShowPull(Vector2 pull)
    {
        Pull.Transform.Position2D = GetBodyPosition();
        Pull.Show(pull);
    }

    public void HidePull(bool isThrown)
    {
        Pull.Hide();
        if (isThrown) Pull.Remember();
    }

    public void HideTrajectory() => trajectory.HideTrajectory();

    public void SetThrowPanelActive(bool active)
    {
        playerUI.Owner.Active = active;
        playerUI.UpdateThrowInfo(0, 0);
    }

    public void UpdateThrowPanel(float forcePercentage, float angle) => playerUI.UpdateThrowInfo(forcePercentage, angle);

    public void ThrowProjectile()
    {
        HideTrajectory();
        var ball = projectile!;
        ball.OnHitFloor += OnProjectileHitFloor;
        ball.OnHitPlayer += OnProjectileHitPlayer;
        ball.LaunchProjectile(throwVelocity);
        bodyAnimator.Trigger("CompleteThrow");
        OnProjectileThrown?.Invoke(ball);
    }

    public void CancelThrow() => bodyAnimator.Trigger("CancelThrow");

    /// <summary>A hit on the head scatters him; any other takes his balls apart where it was.</summary>
    public void ProjectileHit(ThrowBodyPart struck)
    {
        face.Hit(isHeadshot: struck == head);
        foreach (var part in bodyParts)
        {
            var breaks = struck.BodyPart switch
            {
                ThrowBodyPartType.Head => true,
                ThrowBodyPartType.UpperLeg or ThrowBodyPartType.LowerLeg => part == torso,
                _ => part == torso || part == head,
            };
            if (breaks) part.Untie();
        }
    }

    public void AddPushbackForce(float force, float forceUpwards, Vector2 position)
    {
        foreach (var part in bodyParts) part.AddForceOnPushback(force, forceUpwards, position);
    }

    public void ChangePlayerPhysics(bool simulatePhysics)
    {
        var wasRagdoll = BodyPhysicsActive;
        BodyPhysicsActive = simulatePhysics;
        if (simulatePhysics)
        {
            bodyAnimator.Enabled = false;
            foreach (var part in bodyParts) part.ChangeRigidbodyType(BodyKind.Dynamic);
            foreach (var part in bodyParts) part.Tie(throwDirection);
        }
        else if (wasRagdoll)
        {
            OnResetBodyPosition?.Invoke();
            Run(StopPhysicsAndResetBody());
        }
    }

    public IEnumerator WaitForRagdollSettle()
    {
        for (float waited = 0, settled = 0; waited < maxWaitTimeForRagdoll && settled < SettledTime;)
        {
            waited += Clock.Delta;
            if (waited > minWaitTimeForRagdoll) Array.ForEach(bodyParts, static part => part.Calm());
            settled = waited > minWaitTimeForRagdoll && IsRagdollSettled() ? settled + Clock.Delta : 0;
            yield return null;
        }
    }

    public bool IsRagdollSettled() => Array.TrueForAll(bodyParts, part =>
        part.BodyPartRigidbody.Velocity.Length() <= settleVelocityThreshold
        && MathF.Abs(part.BodyPartRigidbody.AngularVelocity) <= settleAngularVelocityThreshold);

    public void VictoryAnimation()
    {
        bodyAnimator.Trigger("Win");
        face.Smile();
    }

    public void StartWaveAnimation()
    {
        bodyAnimator.Trigger("Start");
        face.Smile(seconds: 1);
    }

    protected override void OnLateFrame()
    {
        if (!BodyPhysicsActive) Place();
    }

    /// <summary>All his parts hurry back to where he stands up.</summary>
    private IEnumerator StopPhysicsAndResetBody()
    {
        var x = Math.Clamp(torso.BodyPartRigidbody.Position.X, Ground.X, Ground.Y);
        foreach (var part in bodyParts)
        {
            part.Untie();
            part.Gather();
            part.ChangeRigidbodyType(BodyKind.Static);
        }

        Transform.Position2D = new Vector2(x, GetFloorHeight(x));
        for (var time = 0f; time < GatherTime; time += Clock.Delta)
        {
            wholeness = time / GatherTime;
            yield return null;
        }

        wholeness = 1;
        yield return Wait.Seconds(RestTime);
        bodyAnimator.Enabled = true;
        bodyAnimator.Play(ThrowMoves.Idle);
        face.Recover();
    }

    private float GetFloorHeight(float x) =>
        Physics2D.Raycast(new Vector2(x, 100), -Vector2.UnitY, mask: groundLayer) is { } floor ? floor.Point.Y : Transform.Position2D.Y;

    private void Place()
    {
        foreach (var part in bodyParts) part.ResetLocalPosition(Transform.Position2D + new Vector2(0, Hop), throwDirection, wholeness);
    }
}
