namespace Engine;

/// <summary>Makes the sound of a note of that frequency, held for so many seconds. It may ring on.</summary>
public delegate Recipe Instrument(float frequency, float length);

/// <summary>
/// Music in a few lines: chords, and parts that are written in notes or in degrees of the chord. Each part
/// repeats until the chords are over, and the whole repeats without a seam.
/// </summary>
public sealed class Song(float tempo, string chords)
{
    internal const int BeatsInBar = 4;

    /// <summary>As loud as music can be. Whoever plays it turns it down under the effects.</summary>
    private const float Loudness = 0.42f;

    private readonly Score harmony = new(chords);
    private readonly List<Part> parts = [];

    /// <summary>How late the second half of each beat comes, as a part of the beat.</summary>
    public float Swing { get; init; } = 0.06f;

    public float Echo { get; init; } = 0.16f;

    private float BeatLength => 60 / tempo;

    /// <summary>
    /// Adds a part. Its signs are notes (E5), degrees of the chord (1 3 5 7 8) in the octave above
    /// <paramref name="lowest"/>, several at once (1+5), or x for percussion.
    /// </summary>
    public Song Add(Instrument instrument, string notes, string lowest = "C4", float volume = 1, float side = 0)
    {
        parts.Add(new Part(instrument, new Score(notes), Notes.Number(lowest), volume, side));
        return this;
    }

    public AudioClip ToClip() => new(harmony.Beats * BeatLength, Compute);

    private Waveform Compute()
    {
        var count = Recipe.SampleCount(harmony.Beats * BeatLength);
        var waveform = new Waveform(new float[count], new float[count]);
        foreach (var part in parts) Play(part, waveform);
        AddEcho(waveform.Left, new Room(1.5f));
        AddEcho(waveform.Right, new Room(1.57f));
        waveform.Level(Loudness);
        return waveform;
    }

    private void Play(Part part, Waveform target)
    {
        var known = new Dictionary<(int Note, float Beats), float[]>();
        for (var start = 0; start < harmony.Beats; start += part.Score.Beats)
        {
            foreach (var (beat, beats, sign) in part.Score.Events)
            {
                var now = start + beat;
                if (sign == "." || now >= harmony.Beats) continue;
                foreach (var name in sign.Split('+'))
                {
                    var note = NoteOf(name, now, part);
                    if (!known.TryGetValue((note, beats), out var sound))
                    {
                        sound = part.Instrument(Notes.Frequency(note), beats * BeatLength).Compute();
                        known.Add((note, beats), sound);
                    }

                    Add(sound, part, now, target);
                }
            }
        }
    }

    private int NoteOf(string name, float beat, Part part) =>
        name == "x" ? part.Lowest
        : char.IsDigit(name[0]) ? new Chord(harmony.SignAt(beat)).Note(name[0], part.Lowest)
        : Notes.Number(name);

    /// <summary>What rings on past the end is heard at the beginning.</summary>
    private void Add(float[] sound, Part part, float beat, Waveform target)
    {
        var (left, right) = target;
        var volume = part.Volume * Accent(beat);
        var (leftVolume, rightVolume) = (volume * MathF.Sqrt((1 - part.Side) / 2), volume * MathF.Sqrt((1 + part.Side) / 2));
        var at = Recipe.SampleCount(Swung(beat) * BeatLength) % left.Length;
        foreach (var sample in sound)
        {
            left[at] += leftVolume * sample;
            right[at] += rightVolume * sample;
            at = at + 1 == left.Length ? 0 : at + 1;
        }
    }

    private float Swung(float beat)
    {
        var whole = MathF.Floor(beat);
        var part = beat - whole;
        return whole + (part < 0.5f ? part * (1 + 2 * Swing) : 1 - (1 - part) * (1 - 2 * Swing));
    }

    private static float Accent(float beat) => beat % BeatsInBar == 0 ? 1 : beat % 1 == 0 ? 0.88f : 0.76f;

    /// <summary>The first round fills the room, so that the second one begins with the echo of the end.</summary>
    private void AddEcho(float[] samples, Room room)
    {
        foreach (var sample in samples) room.Next(sample);
        foreach (ref var sample in samples.AsSpan()) sample += Echo * room.Next(sample);
    }

    private sealed record Part(Instrument Instrument, Score Score, int Lowest, float Volume, float Side);
}
