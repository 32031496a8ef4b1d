/// <summary>Sounds that go on.</summary>
public static class Loops
{
    /// <summary>Heard from the start, with a volume that can change. One that waits is started with <see cref="AudioSource.Play"/>.</summary>
    public static AudioSource AddLoop(this SceneObject item, AudioClip sound, float volume = 1, bool waits = false) => item.Add<AudioSource>(source =>
    {
        source.Clip = sound;
        source.Volume = volume;
        source.Loop = true;
        source.PlaysOnEnable = !waits;
    });
}
