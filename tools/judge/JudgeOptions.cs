/// <summary>What the command line asks for.</summary>
internal sealed class JudgeOptions
{
    public const string Usage = """
        ./judge GAME [--matches N] [--kind blind|beginner|average|good|tricks] [--difficulty easy|medium|hard]
                     [--red finger|keys] [--blue finger|keys] [--upright]

        Plays a game with a red person of each kind against each strength of the computer, against rivals "around the
        world" and against a blue person of the same kind. Says how often red wins, in all and where red or blue was to
        begin, how long the matches are from GO to their decision, and in which share of that time a person can act.
        They play with keys in a wide window, and puzzles for one with the mouse, unless told otherwise.

        The last line names the dull trick that wins most against each strength: somebody holds a key for the whole match,
        hammers it, or does nothing. --kind tricks plays only those, and lists all. Tricks that mostly lose are given up early:
        the more --matches, the later.

        ./judge [GAME] --film

        Films a few seconds of average people playing it, or every game, for those who don't know it yet.

        ./judge --all [GAME...]

        Plays every duel, or those that are named, and writes who wins into docs/balance.txt, one line a game. The same code always
        gives the same lines, so that git diff says what a change did to which game. All of them take about a quarter of an hour.
        """;

    /// <summary>What each word of the command sets.</summary>
    private static readonly Dictionary<string, Action<JudgeOptions, CommandLine>> Words = new()
    {
        ["--matches"] = (options, line) => options.Matches = (int)line.ReadNumber(),
        ["--kind"] = (options, line) => options.Kinds = [line.ReadChoice<Kind>()],
        ["--difficulty"] = (options, line) => options.Difficulties = [line.ReadChoice<StageDifficulty>()],
        ["--red"] = (options, line) => options.RedHand = line.ReadChoice<HandKind>(),
        ["--blue"] = (options, line) => options.BlueHand = line.ReadChoice<HandKind>(),
        ["--upright"] = (options, _) => options.Window = Screen.Size,
        ["--film"] = (options, _) =>
        {
            options.IsFilmed = true;
            options.Window = Photo.CardWindow;
            options.RedHand = options.BlueHand = HandKind.Finger;
        },
        ["--all"] = (options, _) =>
        {
            options.IsAll = true;
            options.Kinds = [Kind.Beginner, Kind.Average, Kind.Good, Kind.Tricks];
        },
        ["--works"] = (options, _) => options.Works = true,
    };

    /// <summary>None for all.</summary>
    public List<string> Games { get; } = [];

    /// <summary>The table of all duels is renewed.</summary>
    public bool IsAll { get; private set; }

    /// <summary>It is filmed, not judged.</summary>
    public bool IsFilmed { get; private set; }

    /// <summary>In each line of the table.</summary>
    public int Matches { get; private set; } = 24;

    public IReadOnlyList<Kind> Kinds { get; private set; } = Enum.GetValues<Kind>();

    public IReadOnlyList<StageDifficulty> Difficulties { get; private set; } = Enum.GetValues<StageDifficulty>();

    /// <summary>None for what people would use.</summary>
    public HandKind? RedHand { get; private set; }

    public HandKind? BlueHand { get; private set; }

    /// <summary>In which it is played.</summary>
    public Vector2 Window { get; private set; } = new(1920, 1080);

    /// <summary>This process plays matches for the one that prints the table.</summary>
    public bool Works { get; private set; }

    /// <summary>Throws a <see cref="FormatException"/> that says what is wrong.</summary>
    public static JudgeOptions Parse(IReadOnlyList<string> arguments)
    {
        var options = new JudgeOptions();
        new CommandLine(arguments).Read(options, Words, options.Games.Add);
        if (options.IsAll && arguments.Any(word => word.StartsWith('-') && word != "--all")) throw new FormatException("--all always plays the same matches.");
        if (options.Games.Count != 1 && !options.IsFilmed && !options.IsAll && !options.Works) throw new FormatException("Name a game.");
        return options;
    }
}
