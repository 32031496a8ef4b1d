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

    private const float Highest = 0.75f;

    private static readonly ConcurrentQueue<Voice> Arrivals = new();
    private static readonly List<Voice> Voices = new(64);
    private static readonly float[] VoiceSamples = new float[2 * BlockFrames];

    private static Fader master = new() { Volume = 1 };
    private static Limiter limiter = new(Highest);

    /// <summary>The program is minimised.</summary>
    public static volatile bool Asleep;

    private static long frame;

    /// <summary>Number of the next frame. It stands still while the sound is paused.</summary>
    public static long Frame => Volatile.Read(ref frame);

    public static void Add(Voice voice) => Arrivals.Enqueue(voice);

    /// <summary>Fills a block of <see cref="BlockFrames"/> or less.</summary>
    public static void Mix(Span<float> samples)
    {
        samples.Clear();
        var paused = Sound.Paused || Asleep;
        if (paused && master.Volume == 0) return;
        while (Arrivals.TryDequeue(out var voice)) Voices.Add(voice);
        for (var i = Voices.Count - 1; i >= 0; i--)
        {
            if (!Voices[i].AddTo(samples, VoiceSamples.AsSpan(0, samples.Length))) Voices.RemoveAt(i);
        }

        Volatile.Write(ref frame, frame + samples.Length / 2);
        limiter.Apply(samples);
        master.Apply(samples, paused ? 0 : Sound.Volume);
    }

    /// <summary>Silences everything at once. To be called only while no device calls <see cref="Mix"/>.</summary>
    public static void Clear()
    {
        master = new Fader { Volume = 1 };
        limiter = new Limiter(Highest);
        Arrivals.Clear();
        Voices.Clear();
    }
}
