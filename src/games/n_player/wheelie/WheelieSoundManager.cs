namespace Corvane.NPlayers.Wheelie;

/// <summary>What is heard of one moped: its motor, and the cake.</summary>
public sealed class WheelieSoundManager : Component
{
    private bool isSoundDisabled;

    /// <summary>0 while it drives, 1 when it only idles.</summary>
    private float idleShare = 1;

    public WheelieSettings settings { get; set; } = null!;

    public AudioSource Idle { get; set; } = null!;

    public AudioSource Accelerating { get; set; } = null!;

    /// <summary>The cake trembles.</summary>
    public AudioSource Wheelie { get; set; } = null!;

    public AudioClip[] capsizeSounds { get; set; } = [];

    public AudioClip pointSound { get; set; } = null!;

    public AudioClip landingSound { get; set; } = null!;

    public float IdleVolume { get; set; } = 0.14f;

    /// <summary>In the middle of the band, and just before the fall.</summary>
    public Vector2 TremblePitch { get; set; } = new(0.8f, 1.7f);

    /// <summary>Once a frame.</summary>
    public void Tick(WheelieEntity bike, float deltaTime)
    {
        if (isSoundDisabled || bike.state == WheelieEntity.State.Dead) return;
        var drives = bike.canMove && (bike.state != WheelieEntity.State.Grounded || bike.inputState != WheelieEntity.InputState.Neutral);
        idleShare = Math.Clamp(idleShare + (drives ? -1 : 1) * deltaTime / settings.idleSoundLerpSeconds, 0, 1);
        var ratio = bike.SpeedRatio;
        Shape(Idle, IdleVolume * idleShare, 1);
        Shape(
            Accelerating,
            TarselFramework.Lerpa(settings.acceleratingSoundVolumeRange, ratio) * (drives ? 1 : 1 - idleShare),
            float.Lerp(settings.acceleratingSoundMinPitch, settings.acceleratingSoundMaxPitch, ratio));
        Wheelie.Pitch = TarselFramework.Lerpa(TremblePitch, bike.Danger);
    }

    public void OnStateChanged(WheelieEntity.State newState)
    {
        if (newState == WheelieEntity.State.Dead) StopAllLoops();
        else if (newState != WheelieEntity.State.Wheeling) Wheelie.Stop();
        else if (!isSoundDisabled) Wheelie.Play();
    }

    public void OnPoint()
    {
        if (!isSoundDisabled) pointSound.Play(volume: 0.4f);
    }

    public void OnLanding(float landingForce)
    {
        if (!isSoundDisabled) landingSound.Play(volume: settings.landingSoundVolumeAtForce.Evaluate(landingForce));
    }

    public void OnCapsize()
    {
        if (isSoundDisabled) return;
        foreach (var sound in capsizeSounds) sound.Play();
    }

    public void StopAllSounds(bool disableSounds)
    {
        StopAllLoops();
        isSoundDisabled = disableSounds;
    }

    private void StopAllLoops()
    {
        Idle.Stop();
        Accelerating.Stop();
        Wheelie.Stop();
    }

    private static void Shape(AudioSource loop, float volume, float pitch)
    {
        (loop.Volume, loop.Pitch) = (volume, pitch);
        if (volume == 0) loop.Stop();
        else if (!loop.IsPlaying) loop.Play();
    }
}
