using Corvane.Lumira.Views;
using Corvane.Shared;
using Corvane.Shared.NPlayers;

/// <summary>The collection itself, on its own main scene. Matches open at once, without the way through the menus.</summary>
internal sealed class ShellCatalogue : IStageCatalogue
{
    /// <summary>The button's lip can be pressed, too.</summary>
    private const float ExitMargin = 12;

    private GameFinishedState? finished;
    private int redWinsBefore;
    private int blueWinsBefore;

    public IReadOnlyList<StageGame> Games { get; } = [.. Catalogue.All.Select(gioco => new StageGame(gioco.id, gioco.nome.GetStringaTradotta()!, ModesOf(gioco)))];

    public string? Ending
    {
        get
        {
            var controller = Controller.Instance;
            var score = $"{controller.scrittaPuntiROSSO.Text}-{controller.scrittaPuntiBLU.Text}";
            if (((LumiraGameView)GameView.instance).gameOverScreen.Owner.Active) return $"over with {controller.scrittaPuntiSingle.Text} points";
            if (finished is not { } state) return controller.gameScene is null ? "not opened" : null;
            if (controller.redWinsCount > redWinsBefore) return $"RED wins {score}";
            if (controller.blueWinsCount > blueWinsBefore) return $"BLUE wins {score}";
            return $"{state} {score}";
        }
    }

    public void StartMatch(StageGame game, StageMode mode, StageDifficulty difficulty)
    {
        EngineLoop.Reset();
        Container.instance = new Container();
        Container.instance.RegisterSingleton<User, LumiraUser>();
        Scenes.Load("Gioco");
        finished = null;
        var controller = Controller.Instance;
        controller.MatchFinished += state => finished = state;
        (redWinsBefore, blueWinsBefore) = (controller.redWinsCount, controller.blueWinsCount);
        var gioco = Catalogue.All.First(entry => entry.id == game.Id);
        var strength = mode == StageMode.Two ? Difficolta.Medium : (Difficolta)difficulty;
        // The menu of games for one starts them like those against the computer.
        controller.LaunchAtOnce(gioco, strength, cpu: mode == StageMode.Cpu || gioco.isSingle, solo: mode == StageMode.Solo && !gioco.isSingle);
        if (controller.gameScene is { } scene) ReportGaps(gioco, scene);
    }

    public bool OpenMenu(string screen, StageGame game)
    {
        StartProgram();
        if (screen == "catalogue") return true;
        var gioco = Catalogue.All.First(entry => entry.id == game.Id);
        if (screen == "instructions")
        {
            Controller.Instance.SelezionaScena(gioco);
            Play(1);
            ControllerMenu.Instance!.OpenMenuTutorialVideo();
            Play(1);
            return true;
        }

        var menu = Scenes.FindAll<MenuInterfaccia>(includeInactive: true)
            .Find(menu => menu.Owner.Name.Replace(' ', '-').Equals(screen, StringComparison.OrdinalIgnoreCase));
        if (menu is null) return false;
        Open(menu, gioco);
        Play(1);
        return true;
    }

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
        foreach (var side in gioco.isSingle ? [Side.Red] : Enum.GetValues<Side>())
        {
            if (!hands.Any(hand => hand.Side == side)) EngineLog.Error($"{gioco.id} has no keys for {side}: add a hand with that Side, such as a TapKey.");
        }
    }

    /// <summary>Goes the way of a person who opens the program for the first time.</summary>
    private static void StartProgram()
    {
        EngineLoop.Reset();
        Scenes.Load("Loader");
        while (!ControllerMenu.IsCreato || !ControllerMenu.Instance!.interazioneAttiva)
        {
            Play(1);
            Scenes.Find<MenuStart>()?.PlayPressed();
        }

        Play(1);
    }

    private static void Open(MenuInterfaccia menu, Gioco gioco)
    {
        switch (menu)
        {
            case MenuPremiumGame premium:
                premium.Open(gioco, playAgainTitleActive: false);
                return;
            case MenuHouseAd ad:
                ad.Open(5, () => { });
                return;
            case MenuGiocoSelezionato modes:
                modes.Initialize(gioco);
                break;
            case MenuSingleGameNextLevel next:
                next.Initialize(gioco);
                break;
        }

        menu.Entra();
    }

    private static void Play(float seconds)
    {
        for (var end = Clock.RealNowExact + seconds; Clock.RealNowExact < end;) EngineLoop.PlayFrame();
    }

    private static StageMode[] ModesOf(Gioco gioco)
    {
        if (gioco.isSingle) return [StageMode.Solo];
        var modes = new List<StageMode>();
        if (!gioco.disableBotMode) modes.Add(StageMode.Cpu);
        modes.Add(StageMode.Two);
        if (gioco.hasSoloMode) modes.Add(StageMode.Solo);
        return [.. modes];
    }
}
