namespace Corvane.NPlayers.DriveAhead;

/// <summary>A motor that hums while it waits, and strains while it pulls.</summary>
public sealed class EngineSound : Component
{
    public AudioSource idleSound { get; set; } = null!;

    public AudioSource accelerationSound { get; set; } = null!;

    public float maxIdleVolume { get; set; }

    public float maxAccelerationVolume { get; set; }

    public float engineVolumeTransitionSpeed { get; set; }

    /// <summary>Once a physics step.</summary>
    /// <param name="speed">Of its wheels, as a share of what they reach.</param>
    public void Follow(float speed, bool isPulling)
    {
        var step = Math.Clamp(Clock.Delta * engineVolumeTransitionSpeed, 0, 1);
        speed = Math.Clamp(speed, 0, 1);
        idleSound.Volume = float.Lerp(idleSound.Volume, isPulling ? 0 : maxIdleVolume, step);
        accelerationSound.Volume = float.Lerp(accelerationSound.Volume, isPulling ? speed * maxAccelerationVolume : 0, step);
        accelerationSound.Pitch = float.Lerp(accelerationSound.Pitch, 1 + speed, step);
    }
}
