/*
 * Reads the command line into an object that others can only look at. Parse takes words from one
 * queue, and the Read methods take an option's value from that same queue, so that each word is
 * used once. When the queue is empty, Check looks at the combination as a whole. What is wrong
 * with a word's form or with the combination comes out as a FormatException with a text for the
 * user; whether games, screens and modes exist is left to Stage.
 */
using System.Globalization;

/// <summary>What the command line asks for.</summary>
internal sealed class StageOptions
{
    /// <summary>
    /// Repeats the options of Parse, the defaults below and the exit codes of Stage, so a change to
    /// any of them belongs here too.
    /// </summary>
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

    /// <summary>
    /// All words that are neither options nor values, in the order typed. Stage looks them up in
    /// the catalogue.
    /// </summary>
    public List<string> Games { get; } = [];

    public bool List { get; private set; }

    /// <summary>Shows what the languages lack.</summary>
    public bool Texts { get; private set; }

    /// <summary>
    /// Null leaves the choice to StagedMatch, which takes the first mode of the game.
    /// </summary>
    public PlayMode? Mode { get; private set; }

    public StageDifficulty Difficulty { get; private set; } = StageDifficulty.Medium;

    /// <summary>
    /// Goes both to the match's own random numbers and to the random fingers.
    /// </summary>
    public int Seed { get; private set; } = 1;

    /// <summary>
    /// The second at which a match is cut off. For a screen with --wave it is the length of the
    /// recording, ten minutes unless given.
    /// </summary>
    public float Seconds { get; private set; } = 600;

    public string? Picture { get; private set; }

    /// <summary>When pictures are taken. Else a single one shows the end, and the others play in full swing.</summary>
    public float? At { get; private set; }

    /// <summary>
    /// The file for a row of twelve small pictures, taken from --at on.
    /// </summary>
    public string? Strip { get; private set; }

    /// <summary>Takes the picture of the game's instructions.</summary>
    public bool Card { get; private set; }

    /// <summary>
    /// One picture of many games, or of all screens when Menu is set as well.
    /// </summary>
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
        var words = new Queue<string>(arguments);
        // Options may come in any order. A repeated one replaces its earlier value, while games
        // add up.
        while (words.TryDequeue(out var word))
        {
            switch (word)
            {
                case "--list":
                    options.List = true;
                    break;
                case "--texts":
                    options.Texts = true;
                    break;
                case "--cost":
                    options.Cost = true;
                    break;
                case "--mode":
                    options.Mode = ReadChoice<PlayMode>(word, words);
                    break;
                case "--difficulty":
                    options.Difficulty = ReadChoice<StageDifficulty>(word, words);
                    break;
                case "--seed":
                    // Cuts off a fraction: 7.9 becomes 7.
                    options.Seed = (int)ReadNumber(word, words);
                    break;
                case "--seconds":
                    options.Seconds = ReadNumber(word, words);
                    break;
                case "--at":
                    options.At = ReadNumber(word, words);
                    break;
                case "--picture":
                    options.Picture = Read(word, words);
                    break;
                case "--strip":
                    options.Strip = Read(word, words);
                    break;
                case "--card":
                    options.Card = true;
                    break;
                case "--sheet":
                    options.Sheet = Read(word, words);
                    break;
                case "--films":
                    options.Films = Read(word, words);
                    break;
                case "--wave":
                    options.Wave = Read(word, words);
                    break;
                case "--sounds":
                    options.Sounds = Read(word, words);
                    break;
                case "--menu":
                    // The only option whose value may be missing: a following word is the screen
                    // unless it begins with a dash. "--menu settings 1_TRIS" gives the screen
                    // settings and one game; "--menu --sheet all.png" gives an empty name and
                    // leaves --sheet to the next round.
                    options.Menu = words.TryPeek(out var next) && !next.StartsWith('-') ? words.Dequeue() : "";
                    break;
                case "--language":
                    options.Language = CultureInfo.GetCultureInfo(Read(word, words));
                    break;
                case "--size":
                    options.Size = ReadSize(word, words);
                    break;
                case "--upright":
                    // Sets the same property as --size, so the later of the two counts.
                    options.Size = Screen.Size;
                    break;
                // Short for "--mode two", and so not available as the id of a game.
                case "two":
                    options.Mode = PlayMode.Two;
                    break;
                // Without this case a mistyped option would be taken for a game.
                case ['-', ..]:
                    throw new FormatException($"There is no option {word}.");
                default:
                    options.Games.Add(word);
                    break;
            }
        }

        // Has to wait for the last word, because an option that makes a game unnecessary may come
        // after everything else.
        options.Check();
        return options;
    }

    private void Check()
    {
        // A picture or a recording shows one screen, so it needs a name. A sheet shows them all
        // and does not.
        if (Menu is "" && (Picture ?? Wave) is not null) throw new FormatException("Name the screen after --menu.");
        // These jobs do without a game or take any number of them.
        if (List || Texts || Menu is not null || (Sheet ?? Films ?? Sounds) is not null) return;
        // What is left is a single match or its card, and Stage.Run relies on exactly one game for
        // both.
        if (Games.Count != 1) throw new FormatException("Name one game.");
    }

    /// <summary>
    /// Takes the value out of the queue, so that Parse does not meet it again as a game. Fails when
    /// the option was the last word.
    /// </summary>
    private static string Read(string option, Queue<string> words) =>
        words.TryDequeue(out var value) ? value : throw new FormatException($"{option} needs a value.");

    /// <summary>
    /// Reads with a dot whatever the computer's language is: 1.5 and 1e3 are numbers everywhere.
    /// Negative values are refused, and so is NaN, because it is not greater than or equal to zero.
    /// </summary>
    public static float ReadNumber(string option, Queue<string> words)
    {
        var text = Read(option, words);
        return float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && number >= 0
            ? number
            : throw new FormatException($"{option} needs a number, not {text}.");
    }

    private static Vector2 ReadSize(string option, Queue<string> words)
    {
        var text = Read(option, words);
        var sides = text.Split('x');
        // Needs exactly two whole numbers above zero around a small x: "1920x1080" passes, while
        // "1920", "0x600" and "1x2x3" do not.
        return sides.Length == 2 && int.TryParse(sides[0], out var width) && int.TryParse(sides[1], out var height) && width > 0 && height > 0
            ? new Vector2(width, height)
            : throw new FormatException($"{option} needs a size like 1920x1080, not {text}.");
    }

    public static T ReadChoice<T>(string option, Queue<string> words) where T : struct, Enum
    {
        var text = Read(option, words);
        // TryParse also accepts digits, even those of no member. IsDefined therefore refuses "7"
        // for a difficulty, while "1" passes as Medium.
        return Enum.TryParse<T>(text, ignoreCase: true, out var value) && Enum.IsDefined(value)
            ? value
            : throw new FormatException($"{option} is one of {string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant()}, not {text}.");
    }
}
