/// <summary>What many sounds are made of.</summary>
internal static class Parts
{
    /// <summary>A short burst of noise around a frequency: the first moment of every blow.</summary>
    public static Recipe Hiss(float length, float frequency, float volume, int decay = 3, float sharpness = 0.7f, uint seed = 1, float glideTo = 0) =>
        new Noise(length, seed) { Decay = decay }.BandPass(frequency, glideTo, sharpness).WithVolume(volume);

    /// <summary>Even noise around a frequency, without a beginning or an end of its own.</summary>
    public static Recipe Hum(float length, float frequency, float volume, float sharpness = 0.7f, uint seed = 1, float glideTo = 0) =>
        Hiss(length, frequency, volume, 0, sharpness, seed, glideTo);

    /// <summary>The air that something pushes before it hits.</summary>
    public static Recipe Air(float length, float from, float to, float volume, uint seed = 1) =>
        Hum(length, from, volume, 1, seed, to).Shape((0, 0), (0.85f, 1), (1, 0.2f));

    public static Recipe FadingInAndOut(this Recipe sound) => sound.Shape((0, 0), (0.1f, 1), (0.9f, 1), (1, 0));

    /// <summary>Eight of a kind that differ by a step each, for a <see cref="Scatter"/>.</summary>
    public static IEnumerable<Recipe> Eight(Func<int, Recipe> make) => Enumerable.Range(0, 8).Select(make);
}
