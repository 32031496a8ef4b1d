namespace Corvane.FerrowShared;

/// <summary>
/// A sound that <see cref="AudioGenerators"/> lets be heard. It is played on the game's thread and computed on that of
/// the sound device.
/// </summary>
public interface GeneratorI
{
    /// <summary>It has faded out, and is free to be another sound.</summary>
    bool IsStopped { get; }

    void Start();

    void Stop();

    /// <summary>Adds its samples, the channels in turn, to those that are there.</summary>
    void OnAudioFilterRead(Span<float> data, int channels);
}
