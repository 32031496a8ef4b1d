using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>
/// A limb's motor: in every physics step it turns the limb towards its pose, the faster, the farther it is away. That of
/// the body also makes the flip of a leap.
/// </summary>
public sealed class WrestleRotator : Component
{
    private const float pressedRotationMultiplier = 1.2f;
    private const float maxAngleDifference = 15;
    private const float KickTime = 0.25f;
    private const float LongestFlip = 1.2f;
    private const float ShortestFlip = 0.4f;
    private const float Straight = 180;

    private WrestlerEntity wrestler = null!;
    private bool isPressed;
    private bool isDead;
    private float kickEnd;
    private bool isFlipping;
    private float flipStart;
    private float rotationOnJump;
    private float startRotation;

    public WrestleBodyType bodyType { get; set; }

    public Body2D Limb { get; set; } = null!;

    private static WrestleSettings Settings => WrestleController.instance.settings;

    /// <summary>Mirrors a wrestler that looks left.</summary>
    private int velocitySign => wrestler.isLookingLeft ? -1 : 1;

    private bool isKicking => Clock.Now < kickEnd;

    private bool IsPressing => (isPressed && !isFlipping) || isKicking;

    private WrestlerLeg Leg => wrestler.myLeg;

    protected override void OnCreated() => wrestler = Owner.GetInParents<WrestlerEntity>()!;

    protected override void OnEnabled()
    {
        WrestlerHead.OnHeadHit += OnDeath;
        WrestleController.OnButtonPress += OnButtonPress;
        WrestleController.OnButtonRelease += OnButtonRelease;
        wrestler.myLeg.OnJump += StartJumpRotation;
    }

    protected override void OnDisabled()
    {
        WrestlerHead.OnHeadHit -= OnDeath;
        WrestleController.OnButtonPress -= OnButtonPress;
        WrestleController.OnButtonRelease -= OnButtonRelease;
        wrestler.myLeg.OnJump -= StartJumpRotation;
    }

    /// <summary>Before the release only the arms row.</summary>
    protected override void OnPhysicsStep()
    {
        if (isDead || (bodyType != WrestleBodyType.ARM && !WrestleController.instance.isPlayersReleased)) return;
        if (isFlipping && Clock.Now > flipStart + LongestFlip) EndFlip();
        if (isFlipping && Leg.isJumping && !Leg.isGrounded) Flip();
        else TurnToPose();
    }

    private void TurnToPose()
    {
        var pose = WrestleController.instance.GetPose(bodyType, IsPressing);
        var force = pose.rotationForce * wrestler.rotationMultiplicator;
        var target = pose.targetRotation;
        var direction = 1;
        var current = 0f;
        switch (bodyType)
        {
            case WrestleBodyType.BODY:
                current = Rotations.Difference(0, Transform.Angle);
                if (!isPressed && !Leg.isGrounded && !Leg.isJumping) force /= 2;
                break;
            case WrestleBodyType.THIGH:
                current = Rotations.Difference(Transform.Angle, Straight);
                direction = -1;
                if (isPressed && !Leg.isGrounded) target += Swing();
                break;
            case WrestleBodyType.SHIN:
                current = Rotations.Difference(wrestler.thigh.Angle, Transform.Angle + Straight);
                if (IsPressing && Leg.isGrounded) target = Straight;
                break;
        }

        var missing = Rotations.Difference(current, target * velocitySign);
        Limb.MoveRotation(Transform.Angle + force * missing / 180 * direction * Clock.Delta);
    }

    /// <summary>In the air the thigh swings forward as the body turns away from its pose.</summary>
    private float Swing()
    {
        var upright = WrestleController.instance.GetPose(WrestleBodyType.BODY, isPressed: false).targetRotation * velocitySign;
        var away = MathF.Abs(Rotations.Difference(upright, wrestler.body.Angle));
        return Settings.thighAmplitudeOffset * (2 * away / 180 - 1);
    }

    /// <summary>One full turn, which a held button makes faster.</summary>
    private void Flip()
    {
        var isRound = MathF.Abs(Rotations.Difference(startRotation, Transform.Angle)) < maxAngleDifference;
        if (isRound && Clock.Now > flipStart + ShortestFlip) EndFlip();
        else Limb.AngularVelocity = (isPressed ? pressedRotationMultiplier : 1) * rotationOnJump * -velocitySign;
    }

    private void EndFlip()
    {
        isFlipping = false;
        Limb.AngularVelocity = 0;
    }

    private void StartJumpRotation(float jumpForce)
    {
        if (bodyType != WrestleBodyType.BODY) return;
        var strength = Math.Clamp((jumpForce - Settings.twoPlayersJumpForce) / Settings.positionalJumpForce.Y, 0, 1);
        rotationOnJump = float.Lerp(Settings.bodyRotationOnJump.X, Settings.bodyRotationOnJump.Y, strength);
        startRotation = Transform.Angle;
        flipStart = Clock.Now;
        isFlipping = true;
    }

    private void OnButtonPress(Player player)
    {
        if (player != wrestler.myPlayer) return;
        isPressed = true;
        if (bodyType is WrestleBodyType.THIGH or WrestleBodyType.SHIN && !isKicking) kickEnd = Clock.Now + KickTime;
    }

    private void OnButtonRelease(Player player)
    {
        if (player == wrestler.myPlayer) isPressed = false;
    }

    private void OnDeath(Player player) => isDead = player == wrestler.myPlayer;
}
