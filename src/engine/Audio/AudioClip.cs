namespace Engine;

/// <summary>
/// A sound. It is computed from its recipe on a background thread, and only where there is a device to
/// hear it with.
/// </summary>
public sealed class AudioClip
{
    private readonly Func<Waveform> compute;
    private Task<Waveform>? waveform;

    public AudioClip(Recipe recipe, string name = "") : this(name, recipe.Length, () => Waveform.Of(recipe))
    {
    }

    internal AudioClip(string name, float length, Func<Waveform> compute)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(length);
        (Name, Length, this.compute) = (name, length, compute);
        if (SoundOutput.IsOpen) Prepare();
    }

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>False while a device waits for the sound to be computed.</summary>
    public bool Ready => !SoundOutput.IsOpen || Waveform is not null;

    internal Waveform? Waveform => waveform is { IsCompletedSuccessfully: true } done ? done.Result : null;

    public static implicit operator AudioClip(Recipe recipe) => new(recipe);

    internal void Prepare() => waveform ??= Task.Run(ComputeSafely);

    private Waveform ComputeSafely()
    {
        try
        {
            return compute();
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
            return Waveform.Silence;
        }
    }
}
