using static Instruments;

namespace Corvane.Lumira.TapMatch;

/// <summary>Every toy that there is.</summary>
internal static class Toys
{
    private const float Ring = 1.3f;

    private static readonly string[] FamilyNotes = ["C4", "D4", "E4", "G4", "A4", "C5"];

    /// <summary>Toys of one colour sing with one instrument, and each has a note of its own.</summary>
    private static readonly Dictionary<string, Toy> All = new[]
    {
        Family(Glockenspiel,
            ("duck", -9, -22, 48),
            ("star", 0, -1, 46),
            ("cheese", -2, 6, 46),
            ("bell", 0, -5, 46),
            ("bee", 0, -2, 48),
            ("crown", 0, 5, 46)),
        Family(MutedHorn,
            ("carrot", 0, -10, 46),
            ("pumpkin", 0, -2, 46),
            ("fox", 0, -8, 46),
            ("fish", 17, -6, 42),
            ("cone", 0, -2, 42),
            ("lion", 0, -6, 46)),
        Family(Ukulele,
            ("frog", 0, -17, 56),
            ("cactus", 0, -13, 38),
            ("pear", 0, 7, 46),
            ("dino", 13, -21, 44),
            ("fir", 0, 6, 44),
            ("clover", 0, -6, 46)),
        Family(Marimba,
            ("whale", -14, -3, 42),
            ("teapot", 0, 4, 46),
            ("car", 2, -9, 40),
            ("gem", 0, -3, 46),
            ("mitten", -4, -13, 42),
            ("turtle", 0, 0, 44)),
        Family(Clarinet,
            ("octopus", 0, -8, 50),
            ("grapes", 0, -3, 44),
            ("aubergine", -3, 10, 46),
            ("butterfly", 0, -6, 42),
            ("hat", 1, 4, 42),
            ("umbrella", 0, -13, 40)),
        Family(Xylophone,
            ("robot", 0, -2, 46),
            ("elephant", 0, -10, 44),
            ("mouse", 0, 4, 44),
            ("rocket", 0, -5, 40),
            ("cloud", -1, 3, 46),
            ("spoon", 0, -18, 46)),
        Family(Guitar,
            ("penguin", 0, -15, 44),
            ("cat", 0, -4, 48),
            ("tophat", 0, -12, 44),
            ("bomb", -5, 5, 46),
            ("bat", 0, -3, 46),
            ("mole", 0, -12, 38)),
        Family(Whistle,
            ("pig", 0, -9, 46),
            ("bunny", 0, 8, 46),
            ("heart", 0, -6, 48),
            ("doughnut", 0, -14, 44),
            ("icecream", 0, -16, 46),
            ("snail", 11, -5, 42)),
        Family(Horn,
            ("bear", 0, -4, 44),
            ("acorn", 0, 8, 44),
            ("owl", 0, -12, 56),
            ("hedgehog", 0, 6, 44),
            ("gingerbread", 0, -23, 40),
            ("monkey", 0, -7, 42)),
        Family(Strings,
            ("sheep", 0, -1, 42),
            ("egg", 0, -13, 44),
            ("snowman", 0, -13, 42),
            ("mushroom", 0, 14, 38),
            ("panda", 0, -1, 44),
            ("ghost", 0, -9, 50)),
    }.SelectMany(family => family).ToDictionary(toy => toy.Name);

    public static Toy Find(string name) => All[name];

    private static IEnumerable<Toy> Family(
        Func<float, float, Recipe> instrument, params (string Name, float EyesX, float EyesY, float EyeSize)[] toys) =>
        toys.Select((toy, index) => new Toy(toy.Name, toy.EyesX, toy.EyesY, toy.EyeSize, Sing(instrument, FamilyNotes[index])));

    /// <summary>It breathes in an octave below. A lone note would beep.</summary>
    private static Recipe Sing(Func<float, float, Recipe> instrument, string note)
    {
        var frequency = Notes.Frequency(note);
        return instrument(frequency / 2, 0.16f).WithVolume(0.6f)
            .With(instrument(frequency, 0.22f), 0.08f)
            .InRoom(0.2f)
            .Lasting(Ring)
            .Shape((0, 1), (0.6f, 1), (1, 0));
    }
}
