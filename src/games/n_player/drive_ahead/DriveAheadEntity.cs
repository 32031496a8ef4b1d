using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>
/// A car: a body on two sprung wheels. Its driver holds a direction, which turns the wheels, and which tips the body in
/// the air.
/// </summary>
public abstract class DriveAheadEntity : Component
{
    /// <summary>Share of a spin against which the driver steers, in the air.</summary>
    protected const float decelerationFactor = 0.1f;

    private const float checkGroundOffset = 0.05f;
    private const float SlopeRay = 3;

    public DriveAheadController driveAheadController { get; private set; } = null!;

    public Player myPlayer { get; set; }

    /// <summary>Turns the wheels.</summary>
    public float wheelSpeed { get; protected set; }

    /// <summary>Tips the body.</summary>
    public float vehicleTorque { get; protected set; }

    /// <summary>Degrees a second.</summary>
    public float vehicleMaxAngularVelocity { get; protected set; }

    public float wheelsMaxAngularVelocity { get; protected set; }

    public DriveAheadWheels[] wheelCollisions { get; set; } = [];

    public Body2D vehicleBodyRigidbody { get; set; } = null!;

    public Body2D frontWheelRigidbody { get; set; } = null!;

    public Body2D backWheelRigidbody { get; set; } = null!;

    /// <summary>The layers of what cars stand on.</summary>
    public ulong groundMask { get; set; }

    public EngineSound engineSound { get; set; } = null!;

    public DriveAheadSurface? CurrentSurface { get; protected set; }

    /// <summary>Until the round starts, and after it is decided, the car does not obey.</summary>
    public bool canMove { get; protected set; }

    /// <summary>1 to the right, -1 to the left.</summary>
    public int movementInput { get; protected set; }

    public bool isVehicleOnAir { get; private set; }

    protected Body2D myFastestWheel =>
        MathF.Abs(frontWheelRigidbody.AngularVelocity) > MathF.Abs(backWheelRigidbody.AngularVelocity) ? frontWheelRigidbody : backWheelRigidbody;

    /// <summary>Steers to the right with 1, to the left with -1, and rolls with 0.</summary>
    public void SetDirection(int direction) => movementInput = direction;

    /// <summary>Finds the storey on which it stands.</summary>
    public virtual void UpdateSurfaceStatus() =>
        CurrentSurface = Array.Find(wheelCollisions, static wheel => wheel.isColliding)?.currentSurface;

    /// <summary>The normal of the ground below, and by how many degrees the body leans on it; none without ground.</summary>
    public (Vector2 Normal, float Lean) GetSurfaceInfo()
    {
        if (Physics2D.Raycast(vehicleBodyRigidbody.Position, -Vector2.UnitY, SlopeRay, groundMask) is not { } ground) return default;
        return (ground.Normal, Rotations.Difference(Rotations.Of(ground.Normal) - 90, vehicleBodyRigidbody.Angle));
    }

    protected override void OnCreated()
    {
        driveAheadController = DriveAheadController.Instance;
        vehicleBodyRigidbody.Kind = BodyKind.Kinematic;
    }

    protected override void OnEnabled()
    {
        DriveAheadController.OnGameInited += HandleMovementDisable;
        DriveAheadHead.OnHeadCollided += StopMovement;
    }

    protected override void OnDisabled()
    {
        DriveAheadController.OnGameInited -= HandleMovementDisable;
        DriveAheadHead.OnHeadCollided -= StopMovement;
    }

    protected override void OnFirstFrame() => driveAheadController.playersEntity.Add(this);

    protected override void OnPhysicsStep()
    {
        engineSound.Follow(MathF.Abs(myFastestWheel.AngularVelocity) / wheelsMaxAngularVelocity, movementInput != 0);
        if (!canMove) return;
        CheckVehicleOnGround();
        ApplyVehicleTorque();
        UpdateSurfaceStatus();
    }

    protected virtual void StopMovement(Player hit)
    {
        canMove = false;
        movementInput = 0;
    }

    /// <summary>Turns the wheels, and tips the body the way it already turns.</summary>
    protected virtual void ApplyVehicleTorque()
    {
        ApplyWheelTorque(frontWheelRigidbody);
        ApplyWheelTorque(backWheelRigidbody);
        if (movementInput == 0) return;
        var spin = vehicleBodyRigidbody.AngularVelocity;
        if (spin * movementInput > 0)
        {
            if (isVehicleOnAir || MathF.Abs(spin) < vehicleMaxAngularVelocity) Tip(vehicleTorque * movementInput);
        }
        else if (isVehicleOnAir)
        {
            Tip(-decelerationFactor * vehicleTorque * spin);
        }
    }

    protected virtual void ApplyWheelTorque(Body2D wheel)
    {
        HandleDeceleration(wheel);
        var isFastEnough = MathF.Abs(myFastestWheel.AngularVelocity) >= wheelsMaxAngularVelocity;
        if (movementInput != 0 && !(isFastEnough && wheel.AngularVelocity * movementInput <= 0)) Turn(wheel);
    }

    /// <summary>On the ground a car without a foot on its pedals rolls out.</summary>
    protected virtual void HandleDeceleration(Body2D wheel)
    {
        if (isVehicleOnAir) return;
        wheel.AngularDrag = vehicleBodyRigidbody.AngularDrag = movementInput == 0 ? 1 : 0;
        Turn(wheel);
    }

    protected void Tip(float torque) => vehicleBodyRigidbody.AddTorque(torque * Clock.Delta);

    protected void Turn(Body2D wheel)
    {
        wheel.AddTorque(-wheelSpeed * movementInput * Clock.Delta);
        wheel.AngularVelocity = Math.Clamp(wheel.AngularVelocity, -wheelsMaxAngularVelocity, wheelsMaxAngularVelocity);
    }

    protected static float RadiusOf(Body2D wheel) => wheel.Get<CircleCollider2D>()!.Radius;

    private void HandleMovementDisable()
    {
        vehicleBodyRigidbody.Kind = BodyKind.Dynamic;
        canMove = true;
    }

    private void CheckVehicleOnGround() => isVehicleOnAir = !IsGrounded(frontWheelRigidbody) && !IsGrounded(backWheelRigidbody);

    private bool IsGrounded(Body2D wheel) =>
        Physics2D.OverlapCircle(wheel.Position, RadiusOf(wheel) + checkGroundOffset, groundMask) is not null;
}
