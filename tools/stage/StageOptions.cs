using System.Globalization;

/// <summary>What the command line asks for.</summary>
internal sealed class StageOptions
{
    public const string Usage = """
        ./stage --list                          every game: id, name, folder, modes
        ./stage GAME [two] [--mode cpu|two|solo|world] [--difficulty easy|medium|hard] [--seed N] [--seconds N]
                     [--picture FILE.png] [--strip FILE.png] [--at S] [--cost] [--wave FILE.wav]
        ./stage GAME --card [--at S]            takes the game's picture of itself in play that its catalogue entry names
        ./stage --menu                          every screen around the games
        ./stage --menu SCREEN [GAME] --picture FILE.png
        ./stage --menu SCREEN [GAME] --wave FILE.wav [--seconds N]
        ./stage --menu --sheet FILE.png         one picture with every screen
        ./stage --sheet FILE.png [GAME…]        one picture with every game in play
        ./stage --films FILE.png [GAME…]        three moments of every game's film
        ./stage --sounds FOLDER [GAME…]         every sound as a wave file
        ./stage --texts                         what each language's file lacks, as lines to fill in
        --language xx                           shows the texts of that language
        --size WxH, --upright                   the window that is drawn: 1920x1080 unless given, or 720x1280

        Plays without a window, with random fingers in the person's place. Exit status: 0 when the match came
        to its end without an error, 1 after an error, 2 for a wrong command, 3 when --seconds cut it off.
        """;

    /// <summary>What each word of the command sets.</summary>
    private static readonly Dictionary<string, Action<StageOptions, CommandLine>> Words = new()
    {
        ["--list"] = (options, _) => options.List = true,
        ["--texts"] = (options, _) => options.Texts = true,
        ["--cost"] = (options, _) => options.Cost = true,
        ["--mode"] = (options, line) => options.Mode = line.ReadChoice<PlayMode>(),
        ["two"] = (options, _) => options.Mode = PlayMode.Two,
        ["--difficulty"] = (options, line) => options.Difficulty = line.ReadChoice<StageDifficulty>(),
        ["--seed"] = (options, line) => options.Seed = (int)line.ReadNumber(),
        ["--seconds"] = (options, line) => options.Seconds = line.ReadNumber(),
        ["--at"] = (options, line) => options.At = line.ReadNumber(),
        ["--picture"] = (options, line) => options.Picture = line.Read(),
        ["--strip"] = (options, line) => options.Strip = line.Read(),
        ["--card"] = (options, _) => options.Card = true,
        ["--sheet"] = (options, line) => options.Sheet = line.Read(),
        ["--films"] = (options, line) => options.Films = line.Read(),
        ["--wave"] = (options, line) => options.Wave = line.Read(),
        ["--sounds"] = (options, line) => options.Sounds = line.Read(),
        ["--menu"] = (options, line) => options.Menu = line.ReadUnlessOption(),
        ["--language"] = (options, line) => options.Language = CultureInfo.GetCultureInfo(line.Read()),
        ["--size"] = (options, line) => options.Size = line.ReadSize(),
        ["--upright"] = (options, _) => options.Size = Screen.Size,
    };

    public List<string> Games { get; } = [];

    public bool List { get; private set; }

    /// <summary>Shows what the languages lack.</summary>
    public bool Texts { get; private set; }

    public PlayMode? Mode { get; private set; }

    public StageDifficulty Difficulty { get; private set; } = StageDifficulty.Medium;

    public int Seed { get; private set; } = 1;

    public float Seconds { get; private set; } = 600;

    public string? Picture { get; private set; }

    /// <summary>When pictures are taken. Else a single one shows the end, and the others play in full swing.</summary>
    public float? At { get; private set; }

    public string? Strip { get; private set; }

    /// <summary>Takes the picture of the game's instructions.</summary>
    public bool Card { get; private set; }

    public string? Sheet { get; private set; }

    /// <summary>Where the films' moments go.</summary>
    public string? Films { get; private set; }

    /// <summary>A folder for all sounds.</summary>
    public string? Sounds { get; private set; }

    /// <summary>A screen's name; empty for all.</summary>
    public string? Menu { get; private set; }

    /// <summary>Width and height of the window to be shown.</summary>
    public Vector2 Size { get; private set; } = new(1920, 1080);

    public CultureInfo Language { get; private set; } = CultureInfo.InvariantCulture;

    public bool Cost { get; private set; }

    /// <summary>Takes up what is heard.</summary>
    public string? Wave { get; private set; }

    /// <summary>Throws a <see cref="FormatException"/> that says what is wrong.</summary>
    public static StageOptions Parse(IEnumerable<string> arguments)
    {
        var options = new StageOptions();
        new CommandLine(arguments).Read(options, Words, options.Games.Add);
        options.Check();
        return options;
    }

    private void Check()
    {
        if (Menu is "" && (Picture ?? Wave) is not null) throw new FormatException("Name the screen after --menu.");
        if (List || Texts || Menu is not null || (Sheet ?? Films ?? Sounds) is not null) return;
        if (Games.Count != 1) throw new FormatException("Name one game.");
    }
}
