using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Throw;

/// <summary>
/// A snowman. Movement bends him until a ball hits him: then he is a heap of bodies, until he puts himself together again
/// where he fell.
/// </summary>
public sealed partial class ThrowPlayer : Component
{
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

    /// <summary>The layers of all body parts.</summary>
    public ulong BodyLayers { get; set; }

    public ThrowBodyPart torso { get; set; } = null!;

    public ThrowBodyPart head { get; set; } = null!;

    /// <summary>How high his feet are above the ground.</summary>
    public float Hop { get; set; }

    /// <summary>1 when he looks and throws to the right, -1 to the left.</summary>
    public int throwDirection { get; private set; }

    /// <summary>Follows him wherever he falls.</summary>
    public Transform BodyAnchor => torso.Transform;

    public Vector2 GetBodyPosition() => torso.Transform.Position2D;

    public Vector2 GetHeadPosition() => head.Transform.Position2D;

    public void SetBodyPosition(Vector2 bodyPosition)
    {
        Transform.Position2D = bodyPosition;
        Place();
    }

    public ThrowSnowball CreateSnowball()
    {
        FlipPlayerSprite(Player.Side.Forward);
        projectile = projectilePrefab.Instantiate(launchHand.Position).Get<ThrowSnowball>()!;
        projectile.PrepareProjectile(Player, BodyLayers, launchHand);
        projectile.Transform.LocalScale = Vector3.Zero;
        TarselTween.Scala(projectile.Owner, 1, KneadingTime);
        return projectile;
    }

    public void PrepareToThrow()
    {
        // Another finger may have given him up in this very frame.
        bodyAnimator.Set("CancelThrow", false);
        bodyAnimator.Trigger("Throw");
        FlipPlayerSprite(Player.Side.Forward);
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

    public void HidePull() => Pull.Hide();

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

    public void CancelThrow()
    {
        // He may not even have begun to raise his arm.
        bodyAnimator.Set("Throw", false);
        if (bodyAnimator.CurrentState() == ThrowMoves.Ready) bodyAnimator.Trigger("CancelThrow");
    }

    public void VictoryAnimation()
    {
        bodyAnimator.Trigger("Win");
        face.Smile();
    }

    /// <summary>He has hit, or was missed. A ball that grazes him makes him faint all the same.</summary>
    public void Cheer()
    {
        if (BodyPhysicsActive) return;
        bodyAnimator.Trigger("Cheer");
        face.Smile(seconds: 1);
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

    private void Place()
    {
        foreach (var part in bodyParts) part.ResetLocalPosition(Transform.Position2D + new Vector2(0, Hop), throwDirection, wholeness);
    }
}
