using System.Collections.Concurrent;

namespace Engine;

/// <summary>
/// Adds up all voices into stereo samples, left and right in turn. <see cref="Mix"/> runs on the device's
/// thread; voices reach it through a queue, so that neither side ever waits for the other.
/// </summary>
internal static class Mixer
{
    public const int Rate = 48000;
    public const int BlockFrames = 240;

    private const float Knee = 0.75f;

    private static readonly ConcurrentQueue<Voice> Arrivals = new();
    private static readonly List<Voice> Voices = new(64);
    private static readonly float[] VoiceSamples = new float[2 * BlockFrames];
    private static readonly Fader Master = new();

    /// <summary>The program is minimised.</summary>
    public static volatile bool Asleep;

    public static void Add(Voice voice) => Arrivals.Enqueue(voice);

    /// <summary>Fills a block of <see cref="BlockFrames"/> or less.</summary>
    public static void Mix(Span<float> samples)
    {
        samples.Clear();
        var paused = Sound.Paused || Asleep;
        if (paused && Master.IsSilent) return;
        while (Arrivals.TryDequeue(out var voice)) Voices.Add(voice);
        for (var i = Voices.Count - 1; i >= 0; i--)
        {
            if (!Voices[i].AddTo(samples, VoiceSamples.AsSpan(0, samples.Length))) Voices.RemoveAt(i);
        }

        Master.Apply(samples, paused ? 0 : Sound.Volume);
        foreach (ref var sample in samples) sample = Soften(sample);
    }

    /// <summary>Only while no device calls <see cref="Mix"/>.</summary>
    public static void Clear()
    {
        Arrivals.Clear();
        Voices.Clear();
    }

    /// <summary>Bends what is too loud instead of cutting it off.</summary>
    private static float Soften(float sample)
    {
        var size = MathF.Abs(sample);
        if (size <= Knee) return sample;
        return MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((size - Knee) / (1 - Knee)), sample);
    }
}
