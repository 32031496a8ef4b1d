using Corvane.Lumira.Loader;
using Corvane.Lumira.Views;
using Corvane.Shared;
using Corvane.Shared.NPlayers;

/// <summary>The collection itself, on its own main scene. Matches open at once, without the way through the menus.</summary>
internal sealed class ShellCatalogue
{
    /// <summary>The button's lip can be pressed, too.</summary>
    private const float ExitMargin = 12;

    private GameFinishedState? finished;
    private int redWinsBefore;
    private int blueWinsBefore;

    public IReadOnlyList<StageGame> Games { get; } =
        [.. Catalogue.All.Select(gioco => new StageGame(gioco.id, gioco.nome, gioco.Modes, gioco.immagineHeader.Name, gioco.Card))];

    /// <summary>The names of all screens but the games' own.</summary>
    public IReadOnlyList<string> Screens => [.. StagedScreens.Names];

    /// <summary>How the running match ended, as in "BLUE wins 3-1"; none until then.</summary>
    public string? Ending
    {
        get
        {
            var controller = Controller.Instance;
            var score = $"{controller.scrittaPuntiROSSO.Text}-{controller.scrittaPuntiBLU.Text}";
            if (((LumiraGameView)GameView.instance).gameOverScreen.Owner.Active) return $"over with {controller.scrittaPuntiSingle.Text} points";
            if (finished is not { } state) return controller.gameScene is null ? "left" : null;
            if (controller.redWinsCount > redWinsBefore) return $"RED wins {score}";
            if (controller.blueWinsCount > blueWinsBefore) return $"BLUE wins {score}";
            return $"{state} {score}";
        }
    }

    public void StartMatch(StageGame game, PlayMode mode, StageDifficulty difficulty, int seed = 1)
    {
        EngineLoop.Reset();
        Container.instance = new Container();
        LumiraLoaderView.RegisterModels(Container.instance);
        Scenes.Load("Gioco");
        finished = null;
        var controller = Controller.Instance;
        controller.MatchFinished += state => finished = state;
        (redWinsBefore, blueWinsBefore) = (controller.redWinsCount, controller.blueWinsCount);
        var gioco = Catalogue.All.First(entry => entry.id == game.Id);

        // The menus draw numbers, too: the more games they show, the more.
        Randomness.Seed(seed);
        controller.LaunchAtOnce(gioco, mode, (Difficolta)difficulty);
        if (controller.gameScene is { } scene) ReportGaps(gioco, scene);
    }

    /// <summary>Starts the program and shows a screen, filled with what belongs to that game.</summary>
    public void OpenScreen(string name, StageGame game) => StagedScreens.Open(name, Catalogue.All.First(entry => entry.id == game.Id));

    /// <summary>The sounds of the running match's game, or those of the menus and of all matches.</summary>
    public IEnumerable<(string Name, AudioClip Clip)> FindSounds(bool ofGame)
    {
        var game = Controller.Instance.gameScene!.GetAllInChildren<Component>(includeInactive: true);
        if (ofGame) return PlacedSounds.In(game);
        var shell = Scenes.FindAll<Component>(includeInactive: true).Except(game);
        return PlacedSounds.In(typeof(Controller).Assembly).Concat(PlacedSounds.In(shell));
    }

    /// <summary>A finger there would leave the match.</summary>
    public bool IsExit(Vector2 point)
    {
        var exit = Controller.Instance.UI_gruppoUscita.Rect();
        return exit.TryScreenToLocal(point, out var local) && exit.Rect.Grown(ExitMargin).Contains(local);
    }

    /// <summary>What a template easily forgets without any other error.</summary>
    private static void ReportGaps(Gioco gioco, SceneObject scene)
    {
        if (scene.GetInChildren<Camera>(includeInactive: true) is null) EngineLog.Error($"{gioco.id} has no Camera: nothing of its scene is seen.");
        var hands = scene.GetAllInChildren<HandBinding>(includeInactive: true);
        foreach (var side in gioco.isSingle || Controller.Instance.isSoloMode ? [Side.Red] : Enum.GetValues<Side>())
        {
            if (!hands.Any(hand => hand.Side == side)) EngineLog.Error($"{gioco.id} has no keys for {side}: add a hand with that Side, such as a TapKey.");
        }
    }
}
