namespace Corvane.NPlayers.DriveAhead;

/// <summary>A motor that hums while it waits, and strains while it pulls.</summary>
public sealed class EngineSound : Component
{
    private DriveAheadSettings settings = null!;

    public AudioSource idleSound { get; set; } = null!;

    public AudioSource accelerationSound { get; set; } = null!;

    /// <summary>Tells one motor from the other.</summary>
    public float Pitch { get; set; } = 1;

    /// <summary>Once a physics step.</summary>
    /// <param name="speed">Of its wheels, as a share of what they reach.</param>
    public void Follow(float speed, bool isPulling)
    {
        var step = Math.Clamp(Clock.Delta * settings.engineVolumeTransitionSpeed, 0, 1);
        speed = Math.Clamp(speed, 0, 1);
        idleSound.Volume = float.Lerp(idleSound.Volume, isPulling ? 0 : settings.maxIdleVolume, step);
        accelerationSound.Volume = float.Lerp(accelerationSound.Volume, isPulling ? speed * settings.maxAccelerationVolume : 0, step);
        accelerationSound.Pitch = float.Lerp(accelerationSound.Pitch, Pitch * (1 + speed), step);
    }

    protected override void OnCreated()
    {
        settings = DriveAheadController.Instance.driveAheadSettings;
        Begin(idleSound, settings.idleSound, settings.maxIdleVolume);
        Begin(accelerationSound, settings.accelerationSound, 0);
    }

    private void Begin(AudioSource source, AudioClip sound, float volume)
    {
        source.Clip = sound;
        source.Loop = true;
        source.Volume = volume;
        source.Pitch = Pitch;
        source.Play();
    }
}
