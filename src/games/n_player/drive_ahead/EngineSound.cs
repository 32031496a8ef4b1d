namespace Corvane.NPlayers.DriveAhead;

/// <summary>A motor that hums while it waits, and strains while it pulls.</summary>
public sealed class EngineSound : Component
{
    private MotorSound idleSound = null!;
    private MotorSound accelerationSound = null!;

    /// <summary>Tells one motor from the other.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Once a physics step.</summary>
    /// <param name="speed">Of its wheels, as a share of what they reach.</param>
    public void Follow(float speed, bool isPulling)
    {
        idleSound.IsOff = isPulling;
        accelerationSound.IsOff = !isPulling;
        accelerationSound.Speed = speed;
    }

    protected override void OnCreated()
    {
        var settings = DriveAheadController.Instance.driveAheadSettings;
        idleSound = AddSound(settings.idleSound, (settings.maxIdleVolume, settings.maxIdleVolume), (Pitch, Pitch));
        accelerationSound = AddSound(settings.accelerationSound, (0, settings.maxAccelerationVolume), (Pitch, 2 * Pitch));

        MotorSound AddSound(AudioClip sound, (float, float) volume, (float, float) pitch) => Owner.Add<MotorSound>(motor =>
        {
            motor.Sound = sound;
            motor.Volume = volume;
            motor.Pitch = pitch;
            motor.Quickness = settings.engineVolumeTransitionSpeed;
        });
    }
}
