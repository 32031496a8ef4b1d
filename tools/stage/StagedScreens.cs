/*
 * Brings the program to any of its screens by name, so that it can be photographed or listened to.
 * Open starts the program afresh, passes the greeting, waits for the menus and then runs the
 * action that Screens holds for the name. The actions call the program's own menus and controller,
 * with shared helpers for choosing a game, launching a match and ending it. Nothing moves unless
 * frames are played, so the helpers play some seconds between steps to let each one take effect
 * before the next.
 */
using Corvane.Lumira.Loader;
using Corvane.Lumira.Views;
using Corvane.Shared;
using Corvane.Shared.NPlayers;

/// <summary>Every screen of the shell by its name, and how it comes to show what it is there for.</summary>
internal static class StagedScreens
{
    /// <summary>
    /// Played before a match is ended by hand. With the two seconds of Enter, six have then passed
    /// since the launch.
    /// </summary>
    private const float CountdownTime = 4;

    /// <summary>
    /// The actions are run by Open alone, once the menus are ready, and look up menus and
    /// controller only then. Two of them are empty: "catalogue" is where Open arrives anyway, and
    /// for "hello" it stops at the greeting. A new entry is at once listed by --menu and shown on
    /// its sheet.
    /// </summary>
    private static readonly Dictionary<string, Action<Gioco>> Screens = new()
    {
        ["hello"] = _ => { },
        ["your-ads"] = _ => AskAboutAds(),
        ["terms"] = _ => LumiraLoaderView.instance.OpenMenuWebViewTerms(),
        ["privacy"] = _ => LumiraLoaderView.instance.OpenMenuWebViewPrivacyPolicy(),
        ["catalogue"] = _ => { },
        ["catalogue-end"] = _ => Scenes.Find<GamesListScroll>()!.scrollRect.NormalizedPosition = Vector2.Zero,
        ["game"] = gioco => Controller.SelezionaScena(gioco),
        ["instructions"] = ShowInstructions,
        ["tutorial-film"] = gioco => ShowInstructions(gioco with { tutorialIsPaged = false }),
        ["difficulty"] = gioco => ShowDifficulty(gioco, 0.5f),
        ["difficulty-easy"] = gioco => ShowDifficulty(gioco, 0),
        ["difficulty-hard"] = gioco => ShowDifficulty(gioco, 1),
        ["matchmaking"] = gioco => Search(gioco, found: false),
        ["rival"] = gioco => Search(gioco, found: true),
        ["offline"] = _ => Controller.menuOffline.ConnectionStatusBeforeGame(false),
        ["connection-lost"] = _ => Controller.menuOffline.ConnectionStatusDuringGame(false),
        ["tournament"] = _ => Tournament.instance.EnableStartScreen(true),
        ["tournament-difficulty"] = _ => Tournament.instance.SetPlayerVsCPU(),
        ["tournament-lobby"] = _ => PlayTournament(games: 4),
        ["tournament-decided"] = _ => PlayTournament(games: 6, againstComputer: true),
        ["tournament-abort"] = _ => AskToLeaveTournament(),
        ["tournament-result"] = _ => PlayTournament(Tournament.instance.numberOfGames),
        ["tournament-lost"] = _ => PlayTournament(Tournament.instance.numberOfGames, againstComputer: true),
        ["settings"] = _ => Menus.ApriMenuOpzioni(),
        ["last-ads"] = _ => Menus.menuLastShownAds.Open(),
        ["country"] = _ => Menus.ApriMenuCountrySelection(),
        ["suggestion"] = _ => Menus.menuSuggerimenti.Entra(),
        ["thanks"] = _ => Menus.menuSuggerimenti.ringraziamento.Appari(),
        ["house-ad"] = _ => Controller.OpenHouseAd(5, () => { }),
        ["premium-game"] = gioco => Menus.menuPremiumGame.Open(gioco, playAgainTitleActive: false),
        ["next-level"] = ShowNextLevel,
        ["five-stars"] = _ => Menus.menuRateAppV5.Open(),
        ["stars"] = _ => Menus.menuRateAppV4.Open(),
        ["rate"] = _ => Menus.menuRateApp.Open(),
        ["rate-in-a-minute"] = _ => Menus.menuRateValutaApp.Open(),
        ["enjoy"] = _ => Menus.menuEnjoyApp.Open(),
        ["feedback"] = _ => Menus.menuDislikeFeedback.Open(),
        ["toast"] = _ => Menus.OpenMenuToast(Menus.menuDislikeFeedback.stringa_ThanksForYourFeedback),
        ["exit-toast"] = _ => Menus.CompariToastUscita(),
        ["update"] = _ => Menus.menuUpdateRequired.Open(),
        ["red-turn"] = gioco => ShowTurn(gioco, Giocatore.ROSSO, Controller.GiocoPlayerVSPlayer),
        ["blue-turn"] = gioco => ShowTurn(gioco, Giocatore.BLU, Controller.GiocoPlayerVSPlayer),
        ["computer-turn"] = gioco => ShowTurn(gioco, Giocatore.BLU, () => Controller.GiocoPlayerVSCPU(Difficolta.Easy)),
        ["rival-turn"] = gioco => ShowTurn(gioco, Giocatore.BLU, Controller.GiocoPlayerVSOnline),
        ["countdown"] = ShowCountdown,
        ["red-wins"] = gioco => End(gioco, Giocatore.ROSSO),
        ["blue-wins"] = gioco => End(gioco, Giocatore.BLU),
        ["computer-wins"] = gioco => End(gioco, Giocatore.BLU, againstComputer: true),
        ["computer-loses"] = gioco => End(gioco, Giocatore.ROSSO, againstComputer: true),
        ["tie"] = gioco => End(gioco, null),
        ["well-done"] = _ => FinishAlone(),
        ["online-victory"] = gioco => EndOnline(gioco, Giocatore.ROSSO),
        ["online-defeat"] = gioco => EndOnline(gioco, Giocatore.BLU),
        ["online-tie"] = gioco => EndOnline(gioco, null),
        ["game-over"] = ShowGameOver,
        ["extra-life"] = _ => OfferExtraLife(),
    };

    public static IEnumerable<string> Names => Screens.Keys;

    /// <summary>
    /// Looked up at each use, as are the two below, because every Open loads the scenes again and
    /// an instance kept from before would belong to the last screen.
    /// </summary>
    private static Controller Controller => Controller.Instance;

    private static ControllerMenu Menus => Controller.controllerMenu;

    private static LumiraGameView View => (LumiraGameView)GameView.instance;

    /// <summary>Starts the program as a person does for the first time, and goes to the screen.</summary>
    public static void Open(string name, Gioco gioco)
    {
        // Everything up to the loading of the scene replaces what the previous screen left behind,
        // and has to be in place before the Loader starts.
        EngineLoop.Reset();
        Container.instance = new Container();
        TrackingPrivacy.instance = new TrackingPrivacy();
        Scenes.Load("Loader");
        // Plays a second at a time until the menus exist and accept input, and presses play
        // whenever the greeting is there.
        while (!ControllerMenu.IsCreato || !ControllerMenu.Instance!.interazioneAttiva)
        {
            Play(1);
            if (Scenes.Find<MenuStart>() is not { } greeting) continue;
            // Has to come before the press, which would leave the greeting.
            if (name == "hello") return;
            greeting.PlayPressed();
        }

        // A second for the menus to settle, and after the action another one for its screen to
        // come up before the picture is taken.
        Play(1);
        Screens[name](gioco);
        Play(1);
    }

    private static void AskAboutAds()
    {
        LumiraLoaderView.instance.ShowCover(true);
        LumiraLoaderView.instance.menuTargetedAds.Open();
    }

    /// <summary>
    /// May get a changed copy of the game: for "tutorial-film" tutorialIsPaged is switched off in
    /// the copy, and the catalogue's entry stays as it is.
    /// </summary>
    private static void ShowInstructions(Gioco gioco)
    {
        Controller.SelezionaScena(gioco);
        Play(1);
        Menus.OpenMenuTutorialVideo();
    }

    /// <summary>
    /// The strength is the slider's place: 0 for easy, 0.5 for the middle and 1 for hard.
    /// </summary>
    private static void ShowDifficulty(Gioco gioco, float strength)
    {
        Controller.SelezionaScena(gioco);
        Play(1);
        Menus.menuSelettoreDifficolta.Entra();
        Menus.menuSelettoreDifficolta.slider.Place(strength);
    }

    private static void Search(Gioco gioco, bool found)
    {
        Controller.SelezionaScena(gioco);
        Play(1);
        var search = Menus.menuGiocoSelezionato.menuMatchmaking;
        // Set before the search starts and put far off, so that only the parameter found decides
        // whether a rival turns up.
        search._foundOpponentDelay = 60;
        search.SetActive(true);
        search.StartMatchmaking(() => { });
        if (!found) return;
        search.FoundOpponent();
        // Time for the meeting of the two to play out, with one more second from Open.
        Play(6);
    }

    /// <summary>Offers an extra life, whose buttons come up late.</summary>
    private static void OfferExtraLife()
    {
        View.gameOverExtraLife.Show(_ => { });
        // Together with the second that Open adds, the buttons have two to appear.
        Play(1);
    }

    private static void PlayTournament(int games, bool againstComputer = false)
    {
        var tournament = Tournament.instance;
        if (againstComputer) tournament.SetPlayerVsCPU();
        else tournament.SetPlayerVsPlayer();
        Play(1);
        for (var i = 0; i < games; i++)
        {
            // Red takes every third game, beginning with the second, and blue the others: four
            // games end 3-1 for blue, six end 4-2. Against the computer, blue is the computer's
            // side.
            tournament.Score(i % 3 == 1 ? Giocatore.ROSSO : Giocatore.BLU);
            // Each result goes through the lobby and gets its four seconds there before the next
            // one is scored.
            tournament.ReturnToLobby();
            Play(4);
        }

        // Makes it eight seconds after the last game, so that what follows the final result can
        // appear, too.
        Play(4);
    }

    private static void AskToLeaveTournament()
    {
        // The question is asked over a tournament that is already under way.
        PlayTournament(games: 4);
        Tournament.instance.OpenAbortScreen(null);
    }

    private static void ShowNextLevel(Gioco gioco)
    {
        // Raised before the menu is initialized with this game, so that the menu is filled after
        // the change.
        GameUser.FindOrInitialize(gioco.id).IncreaseLevelNumber();
        Menus.menuSingleGameNextLevel.Initialize(gioco);
        Menus.menuSingleGameNextLevel.Entra();
    }

    /// <summary>
    /// Chooses the game, launches it with the given action and lets two seconds pass. The callers
    /// add the time they need before they step in.
    /// </summary>
    private static void Enter(Gioco gioco, Action show)
    {
        Controller.SelezionaScena(gioco);
        Play(1);
        show();
        Play(2);
    }

    private static void ShowCountdown(Gioco gioco)
    {
        Controller.SelezionaScena(gioco);
        Play(1);
        // Does not go through Enter, whose two seconds after the launch might miss the start. The
        // loop stops at the first frame in which the countdown plays, and the second from Open
        // then shows it running.
        Controller.GiocoPlayerVSPlayer();
        while (!Controller.cooldown.isPlaying) EngineLoop.PlayFrame();
    }

    private static void ShowTurn(Gioco gioco, Giocatore side, Action launch)
    {
        // A game without turns is replaced by one that has them. Six seconds after the launch the
        // turn is given to the side by hand.
        Enter(OrOneOfTurns(gioco), launch);
        Play(4);
        Controller.Turno(side);
    }

    /// <summary>
    /// No winner means a tie. Against the computer the person is red, so a blue winner shows the
    /// defeat.
    /// </summary>
    private static void End(Gioco gioco, Giocatore? winner, bool againstComputer = false)
    {
        Enter(gioco, againstComputer ? () => Controller.GiocoPlayerVSCPU(Difficolta.Medium) : Controller.GiocoPlayerVSPlayer);
        Play(CountdownTime);
        Controller.Vittoria(winner);
    }

    private static void FinishAlone()
    {
        // The game asked for plays no part here: this ending belongs to games for one, so the
        // first of those is taken.
        Enter(Catalogue.ForOne.First(), () => Controller.GiocoPlayerVSCPU(Difficolta.Medium));
        Play(CountdownTime);
        Controller.GameFinishedSingle(GameFinishedState.SINGLE_WIN);
    }

    private static void EndOnline(Gioco gioco, Giocatore? winner)
    {
        Enter(OrOneOfTurns(gioco), () => Controller.GiocoPlayerVSOnline());
        Play(CountdownTime);
        Controller.Vittoria(winner);
        // The online result gets a second of its own besides the one from Open.
        Play(1);
    }

    /// <summary>Only games of turns are played with rivals from afar. In Tic-Tac-Toe, the turns begin at once.</summary>
    private static Gioco OrOneOfTurns(Gioco gioco) =>
        gioco.supportsOnlineMode ? gioco : Catalogue.ForTwo.First(other => other.id == "1_TRIS");

    private static void ShowGameOver(Gioco gioco)
    {
        // Goes straight into a solo match, past the menus that Enter uses.
        Controller.LaunchAtOnce(gioco, PlayMode.Solo, Difficolta.Medium);
        Play(1);
        // Set before the screen is shown, so that it has a score to display.
        View.scores.Set(Player.RED, 42);
        View.ShowVictoryScreenSinglePlayer(GameFinishedState.SINGLE_GAME_OVER);
    }

    /// <summary>
    /// The end is fixed once and the clock read before each frame, so the time is overshot by less
    /// than a frame, and zero seconds play none.
    /// </summary>
    private static void Play(float seconds)
    {
        for (var end = Clock.RealNowExact + seconds; Clock.RealNowExact < end;) EngineLoop.PlayFrame();
    }
}
