/// <summary>Offers the ways in which the chosen game can be played.</summary>
public sealed class MenuGiocoSelezionato : MenuInterfaccia
{
    /// <summary>
    /// Set by Initialize and used when the star is pressed, so Initialize has to come first.
    /// </summary>
    private string gameID = "";
    /// <summary>
    /// The button pressed last on this screen. Initialize doesn't clear it, so the choice carries
    /// over to the next game shown here.
    /// </summary>
    private SceneObject? lastMode;

    /// <summary>Shows how the game is played.</summary>
    public FilmView immagineBanner { get; set; } = null!;

    /// <summary>What to do, and what wins.</summary>
    public Label Rule { get; set; } = null!;

    /// <summary>Lies behind the picture, in the game's colour.</summary>
    public Image immagineMaschera { get; set; } = null!;

    public Label scrittaTitolo { get; set; } = null!;

    public Label scrittaDescrizione { get; set; } = null!;

    public SceneObject pulsanteTutorial { get; set; } = null!;

    /// <summary>
    /// Any of the four mode buttons may be null where a screen doesn't offer that mode; Initialize
    /// and HighlightLastMode skip those.
    /// </summary>
    public SceneObject? playOnlineButton { get; set; }

    public SceneObject? playSoloModeButton { get; set; }

    public SceneObject? playVsBotButton { get; set; }

    public SceneObject? playVsHumanButton { get; set; }

    /// <summary>Only games for two have one: it brings them to the top of their list.</summary>
    public SceneObject? favoriteStar { get; set; }

    public SceneObject levelNumber { get; set; } = null!;

    public Label levelNumberText { get; set; } = null!;

    public MenuMatchmaking menuMatchmaking { get; set; } = null!;

    private static Controller controller => Controller.Instance;

    /// <summary>The screen for the kind of game that was chosen.</summary>
    public static MenuGiocoSelezionato GetInstanceByGameInfo(Gioco gioco) =>
        gioco.isSingle ? controller.controllerMenu.menuGiocoSingle : controller.controllerMenu.menuGiocoSelezionato;

    public void Initialize(Gioco gioco)
    {
        gameID = gioco.id;
        immagineMaschera.Color = gioco.coloreSfondoGioco;
        immagineMaschera.LipColor = Palette.Floors.Of(gioco.coloreSfondoGioco).Lip;
        immagineBanner.Picture = gioco.instructionPicture;
        Rule.Text = gioco.instructions.GetStringaTradotta();
        scrittaTitolo.Text = gioco.nome.GetStringaTradotta();
        scrittaDescrizione.Text = gioco.descrizione.GetStringaTradotta();
        // Whether the star is active is also the favourite state itself: PressFavoriteButton reads
        // it back from there.
        if (favoriteStar is not null) favoriteStar.Active = FavoriteGames.instance.ContainsFavoriteGameID(gameID);
        levelNumber.ShowLevel(levelNumberText, gioco);
        if (playOnlineButton is not null) playOnlineButton.Active = gioco.supportsOnlineMode;
        if (playSoloModeButton is not null) playSoloModeButton.Active = gioco.hasSoloMode;
        if (playVsBotButton is not null) playVsBotButton.Active = !gioco.disableBotMode;
        // This has to come after the buttons are switched on or off, because it only accepts a
        // last mode whose button is active.
        HighlightLastMode();
    }

    public void PremiPulsanteVSHuman()
    {
        lastMode = playVsHumanButton;
        controller.GiocoPlayerVSPlayer();
    }

    public void PremiPulsanteVSCPU()
    {
        lastMode = playVsBotButton;
        Play(isSoloMode: false);
    }

    public void PremiPulsanteSoloMode()
    {
        lastMode = playSoloModeButton;
        Play(isSoloMode: true);
    }

    /// <summary>
    /// Opens the matchmaking menu and gives it what starts the match, then asks for the connection.
    /// The answer arrives in a callback: with a connection the menu is told that an opponent was
    /// found, without one the matchmaking is stopped. Once the match starts, the connection checks
    /// for the running game are begun before the game itself.
    /// </summary>
    public void PremiPulsanteVSOnline()
    {
        lastMode = playOnlineButton;
        menuMatchmaking.SetActive(true);
        menuMatchmaking.StartMatchmaking(() =>
        {
            OnlineManager.instance!.StartCheckingConnectionDuringGame();
            controller.GiocoPlayerVSOnline();
        });
        OnlineManager.instance!.CheckConnectionBeforeGame(connected =>
        {
            if (connected) menuMatchmaking.FoundOpponent();
            else menuMatchmaking.StopMatchmaking();
        });
    }

    /// <summary>
    /// Flips the star first and then stores what it shows, so picture and list stay in step. The
    /// controller is told last, when the stored list has already changed. Only a screen that has a
    /// star may call this.
    /// </summary>
    public void PressFavoriteButton()
    {
        favoriteStar!.Active = !favoriteStar.Active;
        if (favoriteStar.Active)
        {
            TarselTween.Punch(favoriteStar, 1.5f);
            FavoriteGames.instance.AddFavoriteGameID(gameID);
        }
        else
        {
            FavoriteGames.instance.RemoveFavoriteGameID(gameID);
        }

        controller.UpdateFavoriteGames();
    }

    public override void Chiudi() => Esci();

    /// <summary>Whoever plays another round only has to confirm.</summary>
    private void HighlightLastMode()
    {
        // If the last game was played against the computer and this one disables that mode, its
        // button is inactive and the button for two players becomes the main one. Where that is
        // null too, no button is made main.
        var main = lastMode is { Active: true } ? lastMode : playVsHumanButton;
        foreach (var mode in new[] { playVsHumanButton, playVsBotButton, playSoloModeButton, playOnlineButton })
        {
            // Each existing button is told, not just the new main one, so that the former one
            // loses its emphasis.
            mode?.Get<Button>()!.MakeMain(mode == main);
        }
    }

    private static void Play(bool isSoloMode)
    {
        // Both flags are written before the difficulty menu opens, because it reads isSoloMode
        // when it is enabled and again when play is pressed. Games that skip the difficulty start
        // at once on Easy.
        controller.CPU = !isSoloMode;
        controller.isSoloMode = isSoloMode;
        if (!controller.giocoSelezionato.skipDifficulty) controller.controllerMenu.menuSelettoreDifficolta.Entra();
        else if (isSoloMode) controller.GiocoSoloMode(Difficolta.Easy);
        else controller.GiocoPlayerVSCPU(Difficolta.Easy);
    }
}
