namespace Corvane.FerrowShared;

/// <content>Scales and melodies made of its notes.</content>
public sealed partial class SoundAscender
{
    private const int SemitonesInOctave = 12;
    private const int HighestOctave = 10;

    public static IReadOnlyList<float> diatonicBaseScale { get; } = [c4, d4, e4, f4, g4, a4, b4];

    public static IReadOnlyList<float> diatonicPitches { get; } = [.. diatonicBaseScale, c5, d5, e5, f5];

    public static IReadOnlyList<float> chromaticBaseScale { get; } = [c4, cs4, d4, ds4, e4, f4, fs4, g4, gs4, a4, as4, b4];

    public static IReadOnlyList<float> chordalPitches { get; } = [c4, e4, g4, c5];

    public static IReadOnlyList<float> pentatonic { get; } = Ladder([b3, d4, e4, g4, a4, b4, d5, e5], 0, 1, 2, 3);

    public static IReadOnlyList<float> pentatonic2 { get; } = Ladder([b3, d4, e4, g4, b4, d5, e5], 0, 1, 2, 3);

    public static IReadOnlyList<float> pentatonic3 { get; } = Ladder([c4, d4, e4, g4, a4, c5, d5, e5], 0, 1, 2, 3);

    public static IReadOnlyList<float> pentatonic4 { get; } = Ladder([d4, e4, g4, a4, c5, d5, e5, g5], 0, 1, 2, 3);

    public static IReadOnlyList<float> nonPentatonic { get; } = Ladder([c4, d4, e4, f4, g4, a4, b4, c5, d5, e5, f5], 0, 1, 2, 4);

    /// <summary>Broken chords, for a run of any length that never sounds wrong.</summary>
    public static IReadOnlyList<float> orlenPreludeInC { get; } =
    [
        .. Broken(c4, e4, g4, c5, e5), .. Broken(c4, d4, a4, d5, f5), .. Broken(b3, d4, g4, d5, f5), .. Broken(c4, e4, g4, c5, e5),
        .. Broken(c4, e4, a4, e5, a5), .. Broken(c4, d4, fs4, a4, d5), .. Broken(b3, d4, g4, d5, g5), .. Broken(b3, c4, e4, g4, c5),
        .. Broken(a3, c4, e4, g4, c5), .. Broken(d3, a3, d4, fs4, c5), .. Broken(g3, b3, d4, g4, b4), .. Broken(g3, as3, e4, g4, cs5),
        .. Broken(f3, a3, d4, a4, d5), .. Broken(f3, gs3, d4, f4, b4), .. Broken(e3, g3, c4, g4, c5),
    ];

    /// <summary>Slow triplets, for something sad.</summary>
    public static IReadOnlyList<float> moonlightSonata { get; } =
    [
        .. Repeat(4, cs4, gs4, cs5), .. Repeat(4, c4, g4, c5), .. Repeat(4, b3, gs4, b4), .. Repeat(4, as3, fs4, as4),
        .. Repeat(4, cs4, gs4, cs5), .. Repeat(4, c4, g4, c5), .. Repeat(4, b3, fs4, b4), .. Repeat(4, gs3, e4, gs4),
        .. Repeat(3, cs4, fs4, a4, cs5), .. Repeat(3, ds4, fs4, a4, c5),
        .. Repeat(4, e4, gs4, b4), .. Repeat(4, e4, a4, c5), .. Repeat(4, e4, gs4, b4), .. Repeat(4, e4, a4, c5),
        .. Repeat(4, fs4, a4, c5), .. Repeat(4, fs4, gs4, b4),
    ];

    /// <summary>The note of C major, or of its chord.</summary>
    /// <param name="maxOctaves">Begins from below again after so many; -1 for never.</param>
    public static float GetPitch(int n, bool chordalAscension = false, int maxOctaves = -1)
    {
        if (!Enforce.GreaterThanOrEqual(n, 0)) return 1;
        var (scale, notes) = chordalAscension ? (chordalPitches, 3) : (diatonicBaseScale, 7);
        if (maxOctaves > 0) n %= notes * maxOctaves;
        var octave = n / notes;
        if (octave <= HighestOctave) return scale[n % notes] * (1 << octave);
        const float result = 2 << HighestOctave;
        Log.Warning($"GetPitch - n was way too high ..... just returning result: {result}");
        return result;
    }

    /// <summary>The pitch that many semitones higher.</summary>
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
        Enforce.InRange(variation, 0, 5);
        var ladder = variation switch
        {
            1 => pentatonic2,
            2 => pentatonic3,
            3 => pentatonic4,
            4 => nonPentatonic,
            _ => pentatonic,
        };
        return ladder[n % ladder.Count] * MathF.Pow(2, n / ladder.Count);
    }

    /// <summary>The note of <see cref="orlenPreludeInC"/>, which begins anew after its end.</summary>
    public static float GetOrlenPitch(int n) => orlenPreludeInC[n % orlenPreludeInC.Count];

    /// <summary>A ladder that takes the same steps from every note of the scale on.</summary>
    private static float[] Ladder(float[] scale, params int[] steps) =>
        [.. Enumerable.Range(0, scale.Length - steps[^1]).SelectMany(from => steps.Select(step => scale[from + step]))];

    /// <summary>Each chord twice, up and half way up again.</summary>
    private static IEnumerable<float> Broken(params float[] chord) => Repeat(2, [.. chord, .. chord[2..]]);

    private static IEnumerable<float> Repeat(int times, params float[] notes) => Enumerable.Repeat(notes, times).SelectMany(static notes => notes);
}
