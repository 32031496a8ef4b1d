using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>A flipper that strikes when its player presses. Its object lies on the hinge.</summary>
public sealed class WrestlePin : Component
{
    private bool isPinGoingToTargetAngle;
    private bool isLookingBotButton;
    private float limitAngle;
    private CooldownHandler cooldownHandler;

    public bool isPointingLeft { get; set; }

    /// <summary>How far it strikes out, in degrees from level.</summary>
    public float targetAngle { get; set; }

    public Player playerControlling { get; set; }

    public WrestleSettings settings { get; set; } = null!;

    public SpriteRenderer playerColorSprite { get; set; } = null!;

    public Body2D myRigidbody { get; set; } = null!;

    private int velocitySign => isPointingLeft ? 1 : -1;

    private float Rotation => Rotations.Difference(0, myRigidbody.Angle);

    protected override void OnEnabled() => WrestleController.OnButtonPress += OnButtonPress;

    protected override void OnDisabled() => WrestleController.OnButtonPress -= OnButtonPress;

    protected override void OnFirstFrame()
    {
        cooldownHandler = new CooldownHandler(settings.soundOnPinballMovement.soundCooldown);
        isLookingBotButton = playerControlling.Side.IsComputer;
        limitAngle = Rotation;
        playerColorSprite.Color = PlayerMethods.GetColor(playerControlling);
    }

    protected override void OnPhysicsStep()
    {
        if (isLookingBotButton && WrestleBot.buttonPressed) OnButtonPress(playerControlling);
        if (isPinGoingToTargetAngle && MathF.Abs(Rotation) >= targetAngle) isPinGoingToTargetAngle = false;
        var step = settings.pinAngularVelocity * Clock.Delta * velocitySign;
        if (isPinGoingToTargetAngle) myRigidbody.MoveRotation(Rotation - step);
        else if (isPointingLeft ? Rotation < limitAngle : Rotation > limitAngle) myRigidbody.MoveRotation(Rotation + step);
    }

    private void OnButtonPress(Player player)
    {
        if (player != playerControlling) return;
        isPinGoingToTargetAngle = true;
        if (cooldownHandler.IsOffCooldown()) settings.soundOnPinballMovement.Play();
    }
}
