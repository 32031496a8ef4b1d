/// <summary>Offers the ways in which the chosen game can be played.</summary>
public sealed class MenuGiocoSelezionato : MenuInterfaccia
{
    private string gameID = "";
    private MatchMode lastMode;

    /// <summary>Shows how the game is played.</summary>
    public FilmView immagineBanner { get; set; } = null!;

    /// <summary>What to do, and what wins.</summary>
    public Label Rule { get; set; } = null!;

    /// <summary>Lies behind the picture, in the game's colour.</summary>
    public Image immagineMaschera { get; set; } = null!;

    public Label scrittaTitolo { get; set; } = null!;

    public Label scrittaDescrizione { get; set; } = null!;

    /// <summary>After a match for two it takes the description's place.</summary>
    public EveningSign? Evening { get; set; }

    public SceneObject pulsanteTutorial { get; set; } = null!;

    public SceneObject? playOnlineButton { get; set; }

    public SceneObject? playSoloModeButton { get; set; }

    public SceneObject? playVsBotButton { get; set; }

    /// <summary>What the page is there for when the game is chosen for the first time.</summary>
    public Button firstModeButton { get; set; } = null!;

    /// <summary>What that button says, at first and after a match.</summary>
    public (string First, string Later) firstModeTexts { get; set; }

    /// <summary>After a match, it plays the next one in the same way.</summary>
    public Button playAgainButton { get; set; } = null!;

    public SceneObject favoriteStar { get; set; } = null!;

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
        if (Evening is not null) Evening.Owner.Active = false;
        ChooseWords();
        favoriteStar.Active = FavoriteGames.instance.ContainsFavoriteGameID(gameID);
        levelNumber.ShowLevel(levelNumberText, gioco);
        if (playOnlineButton is not null) playOnlineButton.Active = gioco.supportsOnlineMode;
        if (playSoloModeButton is not null) playSoloModeButton.Active = gioco.hasSoloMode;
        if (playVsBotButton is not null) playVsBotButton.Active = !gioco.disableBotMode;
        firstModeButton.Owner.Active = true;
        SetMain(firstModeButton);
    }

    /// <summary>The game was just played like that: one more press plays it again. Without a winner it was a tie.</summary>
    public void OfferAgain(MatchMode mode, Giocatore? winner)
    {
        lastMode = mode;
        Evening?.Show(winner, mode);
        ChooseWords();
        SetMain(playAgainButton);

        // Another button that does the same would only raise questions.
        if (mode.Online) playOnlineButton!.Active = false;
        else if (!mode.HasDifficulty) firstModeButton.Owner.Active = false;
        string text = mode.Difficulty switch
        {
            _ when !mode.HasDifficulty => Texts.PlayAgain,
            Difficolta.Easy => Texts.PlayAgainEasy,
            Difficolta.Hard => Texts.PlayAgainHard,
            _ => Texts.PlayAgainMedium,
        };
        playAgainButton.GetInChildren<Label>(includeInactive: true)!.Text = text;
    }

    /// <summary>Below the name there is room for one thing: what a match has brought, or else a joke. Only a wide window has room for the rule elsewhere.</summary>
    public void ChooseWords()
    {
        var hasPlayed = Evening is { Owner.Active: true };
        scrittaDescrizione.Owner.Active = Screen.IsWide && !hasPlayed;
        Rule.Owner.Active = Screen.IsWide || !hasPlayed;
    }

    public void PlayAgainPressed()
    {
        if (lastMode.Online) PremiPulsanteVSOnline();
        else controller.Launch(lastMode);
    }

    public void PremiPulsanteVSHuman() => controller.GiocoPlayerVSPlayer();

    public void PremiPulsanteVSCPU() => Play(isSoloMode: false);

    public void PremiPulsanteSoloMode() => Play(isSoloMode: true);

    public void PremiPulsanteVSOnline()
    {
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

    public void PressFavoriteButton()
    {
        favoriteStar.Active = !favoriteStar.Active;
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

    private void SetMain(Button main)
    {
        var isFirst = main == firstModeButton;
        firstModeButton.SetMain(isFirst);
        firstModeButton.GetInChildren<Label>(includeInactive: true)!.Text = isFirst ? firstModeTexts.First : firstModeTexts.Later;
        playAgainButton.Owner.Active = !isFirst;
    }

    private static void Play(bool isSoloMode)
    {
        controller.CPU = !isSoloMode;
        controller.isSoloMode = isSoloMode;
        if (!controller.giocoSelezionato.skipDifficulty) controller.controllerMenu.menuSelettoreDifficolta.Entra();
        else if (isSoloMode) controller.GiocoSoloMode(Difficolta.Easy);
        else controller.GiocoPlayerVSCPU(Difficolta.Easy);
    }
}
