using System.Runtime.CompilerServices;
using Corvane.Shared.NPlayers;

/// <summary>A game of the catalogue: what it is called, how it is shown and how it can be played.</summary>
public sealed record Gioco : GameInfoBase
{
    private readonly string folder;
    private readonly Sprite? ownPicture;

    /// <param name="template">The file that says all this. The game's pictures lie beside it.</param>
    public Gioco([CallerFilePath] string template = "") => folder = Path.GetFileName(Path.GetDirectoryName(template))!;

    public bool excludeFromTournament { get; init; }

    /// <summary>Asks for a watched ad before it is played.</summary>
    public bool isPremium { get; init; }

    /// <summary>Played alone.</summary>
    public bool isSingle { get; init; }

    public bool singleGameWithTwoScores { get; init; }

    /// <summary>A two-player game that can be played alone, too.</summary>
    public bool hasSoloMode { get; init; }

    public bool disableBotMode { get; init; }

    public bool showMenuNextLevel { get; init; }

    /// <summary>Starts at once at the easy difficulty.</summary>
    public bool skipDifficulty { get; init; }

    public bool skipWinAnimation { get; init; }

    public bool supportsOnlineMode { get; init; }

    /// <summary>How it can be played. Whoever opens it without naming a mode gets the first.</summary>
    public IReadOnlyList<PlayMode> Modes
    {
        get
        {
            if (isSingle) return [PlayMode.Solo];
            var modes = new List<PlayMode>();
            if (!disableBotMode) modes.Add(PlayMode.Cpu);
            modes.Add(PlayMode.Two);
            if (hasSoloMode) modes.Add(PlayMode.Solo);
            if (supportsOnlineMode) modes.Add(PlayMode.World);
            return modes;
        }
    }

    /// <summary>
    /// Drawn lying down when one person plays, and read in the window's width; the window turns with it. A game that only
    /// scrolls sideways turns its camera instead.
    /// </summary>
    public bool isSinglePlayerLandscape { get; init; }

    public bool isMultiPlayerLandscape { get; init; }

    /// <summary>The countdown covers the screen as one, not as two halves.</summary>
    public bool noSplitTapping { get; init; }

    public required StringaTradotta nome { get; init; }

    public required StringaTradotta descrizione { get; init; }

    /// <summary>How it is played, in one or two sentences; the keys are found in the game's template.</summary>
    public StringaTradotta instructions { get => field ?? descrizione; init; }

    /// <summary>What the difficulty changes, where no computer plays.</summary>
    public StringaTradotta? difficultyNote { get; init; }

    /// <summary>The game's picture on its tile and its banners: "header", unless it has another name.</summary>
    public Sprite immagineHeader { get => field ?? Sprite.Load($"{folder}/header"); init; }

    /// <summary>The game in play, as the stage takes it: "play", unless it has another name.</summary>
    public Sprite instructionPicture { get => ownPicture ?? Sprite.Load(Card); init => ownPicture = value; }

    /// <summary>The name of <see cref="instructionPicture"/>, which may have yet to be taken.</summary>
    public string Card => ownPicture?.Name ?? $"{folder}/play";

    public required Color coloreSfondoGioco { get; init; }

    /// <summary>Shows how it is played, where that needs no pages: the film of <see cref="instructionPicture"/>, unless it is another.</summary>
    public string tutorialVideoUrl { get => field ?? $"{VideoPlayer.OwnFilms}:{Card}"; init; }

    /// <summary>Seen until the film is ready.</summary>
    public Sprite tutorialVideoPreview { get => field ?? instructionPicture; init; }
}
