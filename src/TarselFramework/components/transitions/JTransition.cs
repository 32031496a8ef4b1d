/// <summary><see cref="Transizione"/> by its other names.</summary>
public sealed class JTransition : Transizione
{
    public void Appear() => Appari();

    public void Appear(Action? callback) => Appari(callback);

    public void Disappear(bool deactivate = true, Action? callback = null) => Scompari(deactivate, callback);

    /// <summary>One of some clips, and how it is played.</summary>
    public sealed class SoundParameters
    {
        public List<AudioClip> sound { get; set; } = [];

        public float pitch { get; set; } = 1;

        public float randomPitch { get; set; }

        public float volume { get; set; } = 1;

        public AudioSource? Play() => sound.Play(pitch, randomPitch, volume);
    }
}
