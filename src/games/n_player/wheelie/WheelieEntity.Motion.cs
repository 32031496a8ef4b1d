/*
 * Moves the moped by one time step: Ride changes the speed from the input, lets Rotate turn the
 * body and choose the state, and only then scores. Rotate works on rotationVelocity first and
 * rotationAngle second, and Lean carries the angle over to the body, the camera, the cake and the
 * head. The angle bounds and the curves come from settings.
 */
namespace Corvane.NPlayers.Wheelie;

/// <content>How it gains speed, and how it balances. Angles are in degrees, and 0 with both wheels on the ground.</content>
public abstract partial class WheelieEntity
{
    private Vector3 startPosition;
    /// <summary>
    /// Seconds of gas at sufficient speed, which must exceed the setting of the same name before
    /// the wheel is pushed up.
    /// </summary>
    private float accelerationTimeToWheelie;

    /// <summary>All that rises with the front wheel, around the middle of the rear one.</summary>
    public Transform Body { get; set; } = null!;

    public Cake floppyObject { get; set; } = null!;

    public Figure headTransform { get; set; } = null!;

    /// <summary>None where a camera watches both.</summary>
    public Transform? cameraTransform { get; set; }

    public Particles wheelieVfx { get; set; } = null!;

    public Particles brakeSmokeVfx { get; set; } = null!;

    /// <summary>Speed of the ground, in units a second.</summary>
    public float speed { get; private set; }

    public float rotationAngle { get; private set; }

    /// <summary>Degrees a second.</summary>
    public float rotationVelocity { get; private set; }

    public float SpeedRatio => Math.Clamp(speed / settings.maxSpeed, 0, 1);

    /// <summary>From 0 where the band that counts most begins to 1 where the cake falls.</summary>
    public float Danger
    {
        get
        {
            var (low, high) = settings.angleIntervalToWheelie;
            // With a band from 40 to 60 degrees, 50 gives 0.5, and everything up to 40 gives 0.
            return Math.Clamp((rotationAngle - low) / (high - low), 0, 1);
        }
    }

    private bool canWheelie => speed >= settings.minimumSpeedToWheelie;

    private void Ride(float dt)
    {
        // The switch gives the change of speed per second, and the clamp keeps the moped from
        // rolling backwards.
        speed = Math.Clamp(speed + dt * inputState switch
        {
            InputState.Accelerating => settings.acceleration,
            InputState.Braking => -settings.brake,
            _ => -settings.drag,
        }, 0, settings.maxSpeed);
        Rotate(dt);
        // Rotate may have ended the ride in this very step, and then it earns nothing more.
        if (state == State.Dead) return;
        Score(dt);
        HandleHaptics();
        // Braking in the air keeps the time, so gas can push the wheel up again at once; braking
        // on the ground or getting too slow starts it over. Coasting neither adds to it nor clears
        // it.
        if (!canWheelie || (isPressingBrake && state == State.Grounded)) accelerationTimeToWheelie = 0;
        else if (isPressingAcceleration) accelerationTimeToWheelie += dt;
    }

    private void Rotate(float dt)
    {
        // The brake comes first, so it wins when both are pressed. With gas but too little speed
        // or time no branch applies, and the wheel keeps its velocity.
        if (isPressingBrake) Lower(settings.brakeTorqueAtAngle);
        else if (inputState == InputState.Neutral) Lower(settings.dragTorqueAtAngle);
        else if (canWheelie && accelerationTimeToWheelie > settings.accelerationTimeToWheelie)
            rotationVelocity += settings.accelerationTorqueAtAngle.Evaluate(rotationAngle) * dt;

        // Stops at the ground: 1 degree at -30 a second, over 0.1 seconds, would give -2 and
        // becomes 0.
        rotationAngle = MathF.Max(rotationAngle + rotationVelocity * dt, 0);
        // Otherwise the speed of the landing would count against the next lift.
        if (rotationAngle == 0) rotationVelocity = 0;
        Lean();

        var (low, high) = settings.angleIntervalToWheelie;
        // The fall is tested first, so an angle at or past high never counts as wheeling. Below
        // groundedThreshold the moped is grounded even if its angle isn't 0 yet, and in the band
        // it still needs the minimum speed.
        if (rotationAngle >= high) overturnRoutine = Run(OverturnRoutine());
        else if (rotationAngle < settings.groundedThreshold) ChangeState(State.Grounded);
        else ChangeState(rotationAngle >= low && canWheelie ? State.Wheeling : State.Flying);
        wheelieVfx.Emitting = state == State.Wheeling;

        void Lower(Curve torque) => rotationVelocity = rotationAngle == 0 ? 0 : rotationVelocity - torque.Evaluate(rotationAngle) * dt;
    }

    private void Lean()
    {
        Body.LocalAngle = rotationAngle;
        // Measured from the start and not from the last frame, so the shift depends on the angle
        // alone.
        Transform.LocalPosition = startPosition + Vector3.UnitX * settings.angleAndXPosition.Evaluate(rotationAngle);
        cameraTransform?.LocalPosition = Vector3.UnitY * settings.angleAndCameraYPosition.Evaluate(rotationAngle);
        floppyObject.Lean = settings.floppyObjectAngleAtBikeAngle.Evaluate(rotationAngle);
        headTransform.Transform.LocalAngle = settings.headAngleAtBikeAngle.Evaluate(rotationAngle);
    }

    /// <summary>From now on its front wheel only comes down.</summary>
    private void Settle() => rotationVelocity = MathF.Min(0, rotationVelocity);

    private void UpdateBrakeSmoke()
    {
        brakeSmokeVfx.Emitting = canMove && inputState == InputState.Braking && speed > 0;
        // At a quarter of the top speed, the rate is a quarter of the way from X to Y.
        brakeSmokeVfx.Rate = float.Lerp(settings.brakeSmokeEmissionRateRange.X, settings.brakeSmokeEmissionRateRange.Y, SpeedRatio);
    }

    private void StopEmitters() => wheelieVfx.Emitting = brakeSmokeVfx.Emitting = false;
}
