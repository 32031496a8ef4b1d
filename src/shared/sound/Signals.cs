using static Instruments;

/// <summary>
/// How things stand, alike in every game. All signals share one key, C D E G A, and so fit each other and the music. What
/// is one side's is a fourth lower for blue.
/// </summary>
public static class Signals
{
    private static readonly string[] ComboNotes = ["C4", "D4", "E4", "G4", "A4", "C5", "D5", "E5", "G5"];
    private static readonly string[] SliderNotes = ["C4", "D4", "E4", "G4", "A4"];

    public static Recipe Point(Side side = Side.Red)
    {
        var (first, second) = side == Side.Red ? ("G4", "C5") : ("D4", "G4");
        return Note(first, 0.8f).With(Note(second), 0.09f).Ending(1.6f);
    }

    public static Recipe PointLost() => Note("C4", 0.9f).With(Note("G3"), 0.16f).With(Block(0.55f, 0.3f), 0.16f).Ending(1.8f);

    /// <summary>One more point, and it is won: the cup leans over, and somebody rolls two sticks.</summary>
    public static Recipe LastPoint(Side side = Side.Red)
    {
        var (left, right) = side == Side.Red ? ("G4", "D5") : ("D4", "A4");
        return Things.Glass().Pitched(0.7f).WithVolume(0.3f)
            .With(Recipe.Run(0.07f, [.. Enumerable.Range(0, 8).Select(i => Note(i % 2 == 0 ? left : right, 0.35f + 0.093f * i))]), 0.08f)
            .Ending(1.7f);
    }

    /// <summary>A point lost, and one more would be the match.</summary>
    public static Recipe LastPointLost() => PointLost().With(LastPoint(Side.Blue).WithVolume(0.8f), 0.34f);

    /// <summary>A step forward.</summary>
    public static Recipe ChimeUp() => Note("C4", 0.8f).With(Note("E4", 0.85f), 0.095f).With(Note("G4"), 0.19f).Ending(1.7f);

    /// <summary>Three, two, one.</summary>
    public static Recipe CountdownTick() => Note("G3", 0.8f).With(Note("G4", 0.8f), 0.006f).With(Block(1, 0.4f)).Ending(1.5f);

    /// <summary>Go!</summary>
    public static Recipe Go() => Chord(0.012f, 0.85f, "G3", "C4", "G4").With(Block(1.2f, 0.5f)).Ending(1.8f);

    /// <summary>Not now, not there.</summary>
    public static Recipe Error()
    {
        var bump = Chord(0, 0.8f, "D4", "E4").With(Block(0.7f, 0.4f));
        return bump.With(bump, 0.13f).Ending(1.6f);
    }

    public static Recipe YourTurn()
    {
        var knock = Note("C4", 0.8f).With(Block(1, 0.3f));
        return knock.With(knock, 0.11f).With(Note("G4"), 0.3f).With(Note("C4", 0.7f), 0.3f).Ending(1.8f);
    }

    /// <summary>Little time is left.</summary>
    public static Recipe TimeShort() => Recipe.Run(0.18f, Block(1.08f), Block(0.85f, 0.9f), Block(1.08f), Block(0.85f, 0.9f)).InRoom(0.2f);

    /// <summary>One tick of the last seconds, which come faster and faster.</summary>
    public static Recipe Tick() => Block(1.08f).InRoom(0.2f);

    public static Recipe RoundWon() =>
        Recipe.Run(0.12f, Note("G3", 0.85f), Note("G3", 0.85f), Note("G3", 0.85f))
            .With(Chord(0.012f, 0.85f, "G3", "C4", "E4"), 0.36f)
            .With(Drum(1, 0.5f), 0.36f)
            .With(Bell("C6", 0.1f), 0.396f)
            .Ending(2.1f);

    /// <summary>The match is won.</summary>
    public static Recipe Fanfare(Side side = Side.Red)
    {
        var fanfare = Blow("C4").With(Blow("C4"), 0.18f).With(Blow("C4"), 0.36f).With(Blow("G4", 0.3f, 0.85f), 0.54f)
            .With(Blow("E4"), 0.9f).With(Blow("D4"), 1.08f).With(Blow("C4", 0.9f, 0.85f), 1.26f)
            .With(Note("G3", 0.3f)).With(Chord(0, 0.3f, "C4", "G3"), 0.54f).With(Note("G3", 0.3f), 0.9f).With(Note("C4", 0.3f), 1.08f)
            .With(Chord(0.02f, 0.3f, "C4", "E4", "G4"), 1.26f)
            .Ending(2.9f);
        return side == Side.Red ? fanfare : fanfare.Pitched(0.75f);
    }

    /// <summary>The match is lost, and nobody minds much.</summary>
    public static Recipe Loss() =>
        Recipe.Run(0.3f, Sigh("C4", 0.2f, 0.8f), Sigh("A3", 0.2f, 0.8f), Sigh("G3", 0.2f, 0.8f), Sigh("E3", 0.7f, 1))
            .With(Drum(0.9f, 0.8f), 1.72f)
            .With(Note("E3", 0.5f), 1.72f)
            .Ending(2.5f);

    /// <summary>Nobody has won: to and fro, and both at once.</summary>
    public static Recipe Tie() =>
        Recipe.Run(0.16f, Note("C4", 0.8f), Note("G4", 0.8f), Note("C4", 0.8f), Note("G4", 0.8f))
            .With(Chord(0.012f, 0.85f, "C4", "D4", "G4"), 0.72f)
            .With(Drum(1, 0.5f), 0.72f)
            .Ending(2.2f);

    /// <summary>Each hit in a row leaps higher.</summary>
    /// <param name="count">1 for the first; from the ninth on they are alike.</param>
    public static Recipe Combo(int count = 1)
    {
        var step = Math.Clamp(count, 1, ComboNotes.Length);
        return Note("G3", 0.7f).With(Note(ComboNotes[step - 1]), 0.08f).With(Block(0.84f + 0.06f * step, 0.25f), 0.08f).Ending(1.6f);
    }

    /// <summary>Nobody was ever better.</summary>
    public static Recipe Record() =>
        Recipe.Run(0.07f, Note("G3", 0.6f), Note("C4", 0.65f), Note("D4", 0.7f), Note("E4", 0.75f), Note("G4", 0.8f))
            .With(Note("C5"), 0.42f).With(Chord(0, 0.7f, "E4", "C4"), 0.42f)
            .With(Recipe.Run(0.08f, Bell("C6", 0.3f), Bell("E6", 0.3f), Bell("G6", 0.3f)), 0.42f)
            .Ending(2.1f);

    public static Recipe Button() => Note("C4", 0.3f).With(Block(0.85f, 0.8f)).Ending(1.4f, 0.12f);

    /// <param name="value">From 0 to 1.</param>
    public static Recipe Slider(float value = 0.5f) =>
        Note(SliderNotes[(int)MathF.Round(Math.Clamp(value, 0, 1) * (SliderNotes.Length - 1))], 0.5f).With(Block(1, 0.6f)).Ending(1.2f, 0.12f);

    /// <summary>Another page or another screen comes.</summary>
    public static Recipe Page() => Recipe.Run(0.055f, Note("A3", 0.7f), Note("C4", 0.8f), Note("D4")).Ending(1.7f);

    private static Recipe Note(string name, float volume = 1) => Marimba(Notes.Frequency(name), 0).WithVolume(volume);

    private static Recipe Chord(float gap, float volume, params string[] names) => Recipe.Run(gap, [.. names.Select(name => Note(name, volume))]);

    private static Recipe Bell(string name, float volume) => Glockenspiel(Notes.Frequency(name), 0).WithVolume(volume);

    private static Recipe Block(float pitch, float volume = 1) => WoodBlock(0, 0).Pitched(pitch).WithVolume(volume);

    private static Recipe Drum(float pitch, float volume) => Tomtom(0, 0).Pitched(pitch).WithVolume(volume);

    /// <summary>A horn, and a drum for each of its notes.</summary>
    private static Recipe Blow(string name, float length = 0.12f, float drum = 1) =>
        Horn(Notes.Frequency(name), length).WithVolume(0.8f).With(Drum(drum, drum == 1 ? 0.5f : 0.8f));

    private static Recipe Sigh(string name, float length, float volume) => MutedHorn(Notes.Frequency(name), length).WithVolume(volume);

    /// <summary>Lets it ring in a room and fade in time.</summary>
    private static Recipe Ending(this Recipe signal, float length, float room = 0.2f) =>
        signal.InRoom(room).Lasting(length).Shape((0, 1), (0.6f, 1), (1, 0));
}
