internal sealed class TweenAudio(AudioSource source, float volume, float duration) : Tween(source.Owner, TweenKind.Audio, duration)
{
    private float start;

    protected override void Begin() => start = From?.X ?? source.Volume;

    protected override Vector4 Apply(float share)
    {
        source.Volume = float.Lerp(start, volume, Math.Clamp(share, 0, 1));
        return new Vector4(source.Volume);
    }
}
