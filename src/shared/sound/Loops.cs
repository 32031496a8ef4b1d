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

    /// <summary>The sound of something that drives, rolls or flies: heard as soon as it moves, and the louder the faster.</summary>
    /// <param name="topSpeed">Units a second.</param>
    /// <param name="volume">At top speed.</param>
    public static MotorSound AddMotor(this SceneObject item, AudioClip sound, float topSpeed, float volume) => item.Add<MotorSound>(motor =>
    {
        motor.Sound = sound;
        motor.TopSpeed = topSpeed;
        motor.Volume = (0, volume);
    });
}
