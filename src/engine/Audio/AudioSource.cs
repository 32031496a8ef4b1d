namespace Engine;

/// <summary>Plays one clip at a time. It keeps time by the clock, so that it also ends without a sound device.</summary>
public sealed class AudioSource : Component
{
    public AudioClip? Clip { get; set; }

    public float Volume { get; set; } = 1;

    public float Pitch { get; set; } = 1;

    public bool Loop { get; set; }

    public bool Muted { get; set; }

    public bool PlaysOnEnable { get; set; }

    public bool IsPlaying => throw new NotImplementedException();

    /// <summary>Seconds into the clip.</summary>
    public float Time { get; set; }

    public void Play() => throw new NotImplementedException();

    public void Pause() => throw new NotImplementedException();

    public void Resume() => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();
}
