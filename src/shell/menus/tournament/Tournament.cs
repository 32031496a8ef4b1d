/// <summary>A series of games drawn at random, played back to back.</summary>
public sealed class Tournament : Component
{
    /// <summary>The winner of each game played, by the game's id. A tie leaves no trace: the game is played again.</summary>
    private readonly Dictionary<string, Giocatore> score = [];

    /// <summary>
    /// Index of the game started last, or null before the first. If the next index still equals it
    /// after a game, no winner was recorded, which means a tie.
    /// </summary>
    private int? startedGame;
    private Difficolta difficulty;

    public static Tournament instance { get; private set; } = null!;

    public bool isPlayingTournament { get; private set; }

    /// <summary>Blue is played by the computer.</summary>
    public bool againstCPU { get; private set; }

    /// <summary>In playing order.</summary>
    public IReadOnlyList<Gioco> chosenGames { get; private set; } = [];

    /// <summary>An odd number, so that somebody wins.</summary>
    public int numberOfGames { get; set; } = 7;

    // What the main scene sets.
    public TournamentStart startScreen { get; set; } = null!;
    public MenuSelettoreDifficolta difficultyScreen { get; set; } = null!;
    public TournamentInterval interScreen { get; set; } = null!;
    public TournamentResult resultScreen { get; set; } = null!;
    public Template abortScreenPrefab { get; set; } = null!;

    private static Controller controller => Controller.Instance;

    private static ControllerMenu Menus => controller.controllerMenu;

    /// <summary>
    /// The screens that take each other's place and that an abort hides. The abort prompt is not
    /// among them.
    /// </summary>
    private MenuInterfaccia[] Screens => [startScreen, difficultyScreen, interScreen, resultScreen];

    public void EnableStartScreen(bool show)
    {
        if (show) Show(startScreen);
        else Hide(startScreen);
    }

    public void SetPlayerVsPlayer()
    {
        ResetTournament(vsCPU: false);
        UpdateIntervalScreen();
    }

    public void SetPlayerVsCPU()
    {
        ResetTournament(vsCPU: true);
        // The game is selected before the difficulty is asked for. If there is none to play, the
        // tournament has been ended and the screen stays shut.
        if (TrySelectNextGame("SetPlayerVsCPU()")) Open(difficultyScreen);
    }

    /// <summary>The difficulty was chosen.</summary>
    public void UpdateDifficulty()
    {
        if (isPlayingTournament) difficulty = difficultyScreen.difficultySelected;
        UpdateIntervalScreen();
    }

    public void UpdateIntervalScreen()
    {
        var index = GetGameIndex();
        // The index of the next game must lie within the list. After game 2 was started, an index
        // that is still 2 tells the screen of a tie; 3 means that somebody won.
        if (index >= chosenGames.Count) ForceQuit("UpdateIntervalScreen()");
        else interScreen.UpdateDescription(chosenGames, index, GetRealScore(), isTie: index == startedGame);
    }

    public void PlayNextGame()
    {
        // Selecting comes first: it ends the tournament when no game is left, and then nothing
        // must be started.
        if (!TrySelectNextGame("PlayNextGame()")) return;
        startedGame = GetGameIndex();
        interScreen.UpdateWithoutAnimating(GetRealScore());
        Log.Info($"Playing tournament game {GetGameIndex() + 1}/{chosenGames.Count} {controller.giocoSelezionato.id} bot={againstCPU}");
        if (againstCPU) controller.GiocoPlayerVSCPU(difficulty);
        else controller.GiocoPlayerVSPlayer();
    }

    /// <summary>A game ended with a winner.</summary>
    public void Score(Giocatore winner)
    {
        if (!isPlayingTournament) return;
        var index = GetGameIndex();
        Log.Info($"Just finished game {index}, winner is {winner}");
        // The winner goes to the first game without one, so this must be called once per game won
        // and before the lobby asks for the next index.
        if (index >= chosenGames.Count) ForceQuit("Score(Giocatore)");
        else score[chosenGames[index].id] = winner;
    }

    /// <summary>A game was closed, and the menu is back.</summary>
    public void ReturnToLobby()
    {
        if (!isPlayingTournament) return;
        var index = GetGameIndex();
        if (index == 0) Log.Info($"Starting tournament with games {GetChosenGameNames()}'.");
        // With numberOfGames winners in a row the series is over and the result is shown;
        // otherwise the interval screen presents the next game, or the same one after a tie.
        if (index == numberOfGames) resultScreen.UpdateResult(GetRealScore());
        else UpdateIntervalScreen();
        TournamentAbort.instance?.Resume();
    }

    public void OpenAbortScreen(Action? listener)
    {
        // One prompt at a time: a second request is dropped, along with its listener.
        if (TournamentAbort.instance is not null) return;
        var prompt = abortScreenPrefab.Instantiate(Owner).GetInChildren<TournamentAbort>(includeInactive: true)!;
        prompt.AddListener(listener);
        prompt.Entra();
    }

    public void AbortTournament()
    {
        // From here on Score and ReturnToLobby do nothing. The games and winners stay until the
        // next ResetTournament.
        isPlayingTournament = false;
        foreach (var screen in Screens) Hide(screen);
    }

    /// <summary>The start screen was closed.</summary>
    public void ReturnToMainMenu()
    {
        isPlayingTournament = false;
        Hide(startScreen);
    }

    /// <summary>The winners so far, in playing order.</summary>
    public List<Giocatore> GetRealScore() => [.. chosenGames.TakeWhile(IsPlayed).Select(game => score[game.id])];

    /// <summary>Shows one of the tournament's screens in place of the others.</summary>
    internal void Show(MenuInterfaccia screen)
    {
        // After a game it is there already, under the loader's cover.
        if (screen.Owner.ActiveInHierarchy)
        {
            screen.OpenAtOnce();
            return;
        }

        // The others are hidden in the callback that Entra is given, not before, so that they
        // still stand behind the screen while it comes in.
        Open(screen, () =>
        {
            foreach (var other in Screens)
            {
                if (other != screen) HideAtOnce(other);
            }
        });
    }

    protected override void OnCreated() => instance = this;

    protected override void OnDestroyed() => instance = null!;

    private static void Open(MenuInterfaccia screen, Action? opened = null)
    {
        screen.Transform.SiblingIndex = int.MaxValue;
        screen.Entra(opened);
    }

    private static void Hide(MenuInterfaccia screen)
    {
        // A visible screen leaves by Esci; one that is not active in the hierarchy is switched off
        // directly.
        if (screen.Owner.ActiveInHierarchy) screen.Esci();
        else HideAtOnce(screen);
    }

    private static void HideAtOnce(MenuInterfaccia screen)
    {
        Menus.Forget(screen);
        screen.Owner.Active = false;
    }

    /// <summary>
    /// Counts the games from the start that have a winner, which is also the index of the next one.
    /// With winners for the first two games it is 2. A game that is listed twice counts as played
    /// in both places, since winners are kept by id.
    /// </summary>
    private int GetGameIndex() => chosenGames.TakeWhile(IsPlayed).Count();

    private bool IsPlayed(Gioco game) => score.ContainsKey(game.id);

    /// <summary>
    /// Hands the next game to the controller, or ends the tournament and returns false. The
    /// caller's name is just for the log.
    /// </summary>
    private bool TrySelectNextGame(string caller)
    {
        var index = GetGameIndex();
        if (index < chosenGames.Count)
        {
            controller.SelezionaScena(chosenGames[index]);
            return true;
        }

        ForceQuit(caller);
        return false;
    }

    private void ResetTournament(bool vsCPU)
    {
        isPlayingTournament = true;
        interScreen.ResetScore();
        resultScreen.ResetResult();
        // Must be set before GetGameList, which leaves out games without a bot when the computer
        // plays.
        againstCPU = vsCPU;
        score.Clear();
        startedGame = null;
        chosenGames = GetGameList();
        Log.Info($"Tournament chosenGames: {GetChosenGameNames()}");
    }

    /// <summary>When there are too few games, they come again; each counts once.</summary>
    private List<Gioco> GetGameList()
    {
        // ToList makes a list of its own, so shuffling and adding leave the container's games as
        // they are.
        var games = controller.gameButtonsContainer.games
            .Where(game => !game.excludeFromTournament && !(againstCPU && game.disableBotMode))
            .ToList();
        ListUtil.Shuffle(games);
        // The loop reads from the list it extends, so it goes round as often as needed: A and B
        // become A B A B A B A for seven games. An empty list stays empty, and the tournament is
        // then ended when its first game is sought.
        for (var i = 0; i < games.Count && games.Count < numberOfGames; i++) games.Add(games[i]);
        return games.GetRange(0, Math.Min(games.Count, numberOfGames));
    }

    private string GetChosenGameNames() => string.Join(", ", chosenGames.Select(game => game.id));

    /// <summary>Ends a tournament whose games and results do not fit together.</summary>
    private void ForceQuit(string caller)
    {
        const string NewLine = "\\n\n            ";
        Log.Error(
            $"Tournament forced to quit from {caller}{NewLine}Number of games: {chosenGames.Count}{NewLine}Game Index: {GetGameIndex()}"
            + $"{NewLine}Games: {GetChosenGameNames()}{NewLine}Current Score: {string.Concat(GetRealScore().Select(winner => winner + " "))}");
        // The tournament is marked as ended before an open prompt is told to abort.
        AbortTournament();
        TournamentAbort.instance?.Abort();
    }
}
