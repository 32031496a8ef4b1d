namespace Corvane.FerrowShared;

/// <content>Notes as pitches to play a sound with. The sound itself is the C in the middle.</content>
public sealed partial class SoundAscender
{
    private const int SemitonesInOctave = 12;
    private const int HighestOctave = 10;

    private static readonly float[] MajorScale = Pitches("C4 D4 E4 F4 G4 A4 B4");
    private static readonly float[] MajorChord = Pitches("C4 E4 G4");

    private static readonly float[][] Ladders =
    [
        Ladder("B3 D4 E4 G4 A4 B4 D5 E5", 0, 1, 2, 3),
        Ladder("B3 D4 E4 G4 B4 D5 E5", 0, 1, 2, 3),
        Ladder("C4 D4 E4 G4 A4 C5 D5 E5", 0, 1, 2, 3),
        Ladder("D4 E4 G4 A4 C5 D5 E5 G5", 0, 1, 2, 3),
        Ladder("C4 D4 E4 F4 G4 A4 B4 C5 D5 E5 F5", 0, 1, 2, 4),
    ];

    /// <summary>Broken chords, for a run of any length that never sounds wrong.</summary>
    public static IReadOnlyList<float> orlenPreludeInC { get; } =
    [
        .. Pitches(
            """
            C4 E4 G4 C5 E5  C4 D4 A4 D5 F5  B3 D4 G4 D5 F5  C4 E4 G4 C5 E5  C4 E4 A4 E5 A5
            C4 D4 F#4 A4 D5  B3 D4 G4 D5 G5  B3 C4 E4 G4 C5  A3 C4 E4 G4 C5  D3 A3 D4 F#4 C5
            G3 B3 D4 G4 B4  G3 A#3 E4 G4 C#5  F3 A3 D4 A4 D5  F3 G#3 D4 F4 B4  E3 G3 C4 G4 C5
            """)
            .Chunk(5)
            .SelectMany(chord => Repeat(2, [.. chord, .. chord[2..]])),
    ];

    /// <summary>Slow triplets, for something sad.</summary>
    public static IReadOnlyList<float> moonlightSonata { get; } =
    [
        .. Pitches("C#4 G#4 C#5  C4 G4 C5  B3 G#4 B4  A#3 F#4 A#4  C#4 G#4 C#5  C4 G4 C5  B3 F#4 B4  G#3 E4 G#4")
            .Chunk(3).SelectMany(triplet => Repeat(4, triplet)),
        .. Repeat(3, Pitches("C#4 F#4 A4 C#5")),
        .. Repeat(3, Pitches("D#4 F#4 A4 C5")),
        .. Pitches("E4 G#4 B4  E4 A4 C5  E4 G#4 B4  E4 A4 C5  F#4 A4 C5  F#4 G#4 B4")
            .Chunk(3).SelectMany(triplet => Repeat(4, triplet)),
    ];

    /// <summary>The note of C major, or of its chord.</summary>
    /// <param name="maxOctaves">Begins from below again after so many; -1 for never.</param>
    public static float GetPitch(int n, bool chordalAscension = false, int maxOctaves = -1)
    {
        if (!Enforce.GreaterThanOrEqual(n, 0)) return 1;
        var scale = chordalAscension ? MajorChord : MajorScale;
        if (maxOctaves > 0) n %= scale.Length * maxOctaves;
        var octave = n / scale.Length;
        if (octave <= HighestOctave) return scale[n % scale.Length] * (1 << octave);
        const float result = 2 << HighestOctave;
        Log.Warning($"GetPitch - n was way too high ..... just returning result: {result}");
        return result;
    }

    /// <summary>So many semitones higher.</summary>
    public static float GetChromaticPitch(int n) => MathF.Pow(2, (float)n / SemitonesInOctave);

    /// <summary>Three octaves up and down again, for ever.</summary>
    public static float GetPitchWithReversal(int n)
    {
        const int top = 21;
        if (!Enforce.GreaterThan(n, -1)) return 1;
        return GetPitch(top - Math.Abs(n % (2 * top) - top));
    }

    /// <summary>Climbs by three steps forward and two back.</summary>
    /// <param name="variation">From 0 to 4. The last one is no pentatonic scale.</param>
    public static float GetPentatonicPitch(int n, int variation)
    {
        if (!Enforce.GreaterThanOrEqual(n, 0)) return 1;
        var ladder = Ladders[Enforce.InRange(variation, 0, Ladders.Length) ? variation : 0];
        return ladder[n % ladder.Length] * MathF.Pow(2, n / ladder.Length);
    }

    /// <summary>The note of <see cref="orlenPreludeInC"/>, which begins anew after its end.</summary>
    public static float GetOrlenPitch(int n) => orlenPreludeInC[n % orlenPreludeInC.Count];

    private static float[] Pitches(string notes) =>
        [.. notes.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(note => Notes.Frequency(note) / Notes.Frequency("C4"))];

    /// <summary>The same steps from every note of the scale on.</summary>
    private static float[] Ladder(string notes, params int[] steps)
    {
        var scale = Pitches(notes);
        return [.. Enumerable.Range(0, scale.Length - steps[^1]).SelectMany(from => steps.Select(step => scale[from + step]))];
    }

    private static IEnumerable<float> Repeat(int times, float[] notes) => Enumerable.Repeat(notes, times).SelectMany(static notes => notes);
}
