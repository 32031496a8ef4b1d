namespace Corvane.NPlayers.Ludo;

/// <summary>The tune that the music box plays. Each tile of the ring is a pin of its drum: whoever hops along it plays the tune.</summary>
internal static class Waltz
{
    private const string Lowest = "C5";
    private const float Beat = 0.17f;

    private static readonly string[] Tune =
        "C5 E5 G5 A5 G5 E5 D5 E5 G5 E5 D5 C5 A4 C5 E5 D5 C5 A4 G4 C5 E5 G5 A5 C6 A5 G5 E5 D5 E5 D5".Split(' ');

    private static readonly string[] Chords = ["C3 G3 E4", "A3 E4 C4", "G3 D4 B3", "C3 G3 E4", "A3 E4 C4", "G3 D4 B3", "C3"];

    private static readonly string[] Home = ["C5", "E5", "G5"];

    public static float PitchOf(int tile) => PitchOf(Tune[tile]);

    /// <summary>Each step in the lane is one note higher.</summary>
    public static float PitchAtHome(int tile) => PitchOf(Home[tile]);

    /// <summary>A spring, and a tongue of the music box.</summary>
    public static Recipe Step() => Things.Boing().Shape((0, 1), (0.5f, 0.6f), (1, 0)).With(Tongue(Lowest).Lasting(0.3f).WithVolume(0.15f));

    /// <summary>Six bars and a last note.</summary>
    public static Recipe Play()
    {
        var melody = Recipe.Run(Beat, [.. Tune.Take(18).Append("C6").Select(Tongue)]);
        var bars = Chords.Select((chord, bar) => (Sound: Accompany(chord.Split(' ')), At: 3 * Beat * bar));
        return bars.Aggregate(melody, (sum, bar) => sum.With(bar.Sound, bar.At)).InRoom(0.2f);
    }

    /// <summary>Low, high, high.</summary>
    private static Recipe Accompany(string[] chord) => Recipe.Run(Beat, [.. chord.Select(note => Instruments.Marimba(Notes.Frequency(note), 0).WithVolume(0.6f))]);

    private static Recipe Tongue(string name) => Instruments.Glockenspiel(Notes.Frequency(name), 0);

    private static float PitchOf(string name) => Notes.Frequency(name) / Notes.Frequency(Lowest);
}
