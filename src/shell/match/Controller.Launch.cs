using System.Collections;
using System.Diagnostics;
using System.Globalization;
using Corvane.Shared.Loader;
using Corvane.Shared.NPlayers;

public sealed partial class Controller
{
    /// <summary>Start-up of the main scene, run once by the loader.</summary>
    public IEnumerator InitializeCo()
    {
        var accensioni = Preferences.GetInt(Launches);
        OnEnterGame();
        controllerMenu.SetInterazioneAttiva(false);
        CountriesManager.instance!.Initialize();
        while (!AdManager.IsCreato) yield return null;
        while (!MusicManager.IsCreato) yield return null;
        MusicManager.Instance.ImpostaVolumeMassimo(volumeMusica);
        if (menu.ActiveInHierarchy) MusicManager.Instance.Play(MenuMusic, 1);
        Preferences.SetInt(Launches, ++accensioni);
        Preferences.Flush();

        if (RemoteConfigModel.instance.isAppVersionExpired)
        {
            Log.Error($"App version expired: {ApplicationUtil.versionWithBuildNumber}");
            Run(DeactivateLoaderCo());
            controllerMenu.menuUpdateRequired.Open();
            yield break;
        }

        SetUpPremiumGames();
        gameButtonsContainer.UpdateFeaturedGames();
        UpdateFavoriteGames();
        controllerMenu.SetInterazioneAttiva(true);
        controllerMenu.Rest();
        enteredMenuAt = (float)ActiveSeconds;
        crossPromotion?.MostraAppCrossPromotion(accensioni);
        Run(AdManager.Instance!.InitializeCo());
    }

    /// <summary>Only the games for two are put in order by it.</summary>
    public void UpdateFavoriteGames() => gameButtonsContainer.UpdateFavoriteGames(FavoriteGames.instance.favoriteGameIDs);

    /// <summary>A game was chosen: opens its play-mode menu, after a watched ad if it is a premium game.</summary>
    public void SelezionaScena(Gioco gioco)
    {
        giocoSelezionato = gioco;
        if (IsPremium(gioco)) Run(UnlockPremiumGameCo());
        else OpenMenuPlayMode();
    }

    /// <summary>Opens the list of our games outside this collection.</summary>
    public void MostraMoreGames()
    {
        controllerMenu.HideExitToast();
        MoreGames.Istanzia();
    }

    public void GiocoPlayerVSPlayer() => Launch(Difficolta.Medium);

    public void GiocoPlayerVSCPU(Difficolta difficolta) => Launch(difficolta, cpu: true);

    public void GiocoPlayerVSOnline() => Launch(Difficolta.Online, cpu: true);

    public void GiocoSoloMode(Difficolta difficolta) => Launch(difficolta, solo: true);

    /// <summary>Opens a match without the catalogue, the cover and the music, for those who only want to see it played.</summary>
    internal void LaunchAtOnce(Gioco gioco, PlayMode mode, Difficolta difficolta)
    {
        // The menu of games for one starts them like those against the computer.
        var isSolo = mode == PlayMode.Solo && !gioco.isSingle;
        var strength = mode switch
        {
            PlayMode.Two => Difficolta.Medium,
            PlayMode.World => Difficolta.Online,
            _ => difficolta,
        };
        giocoSelezionato = gioco;
        SetMode(strength, cpu: mode != PlayMode.Two && !isSolo, isSolo);
        PrepareMatch();
        Run(LoadGameAsset());
    }

    public IEnumerator ActivateLoaderCo()
    {
        controllerMenu.SetInterazioneAttiva(false);
        yield return CoverCo();
    }

    public IEnumerator DeactivateLoaderCo()
    {
        controllerMenu.SetInterazioneAttiva(true);
        if (LoaderView.instance is { } loader) yield return loader.FadeOutCoverCo();
    }

    /// <summary>Whoever only wants to see a match played has no cover.</summary>
    private static IEnumerator CoverCo()
    {
        if (LoaderView.instance is { } loader) yield return loader.FadeInCoverCo();
    }

    /// <summary>Starts the chosen game.</summary>
    private void Launch(Difficolta difficolta, bool cpu = false, bool solo = false)
    {
        if (isLoadingGameScene) return;
        SetMode(difficolta, cpu, solo);
        Run(ActivateGameSceneCo());
    }

    private void SetMode(Difficolta difficolta, bool cpu, bool solo)
    {
        impostazioneDifficolta = difficolta;
        CPU = cpu;
        isSoloMode = solo;
    }

    private void SetUpPremiumGames()
    {
        var free = RemoteConfigModel.instance.premiumForFree;
        RemoteConfigModel.instance.SetUserProperty("premium_for_free", free ? "true" : "false");
        if (free)
        {
            gameButtonsContainer.HidePremiumBadges();
            singleGameButtonsContainer.HidePremiumBadges();
        }

        controllerMenu.menuPremiumGame.SetButtonActions(WatchPremiumGameAd);
    }

    private IEnumerator UnlockPremiumGameCo()
    {
        var popup = controllerMenu.menuPremiumGame;
        popup.Open(giocoSelezionato, playAgainTitleActive: false);
        while (!popup.finishedOperation) yield return null;
        if (popup.successOperation) OpenMenuPlayMode();
    }

    private void OpenMenuPlayMode()
    {
        if (Tournament.instance.isPlayingTournament) return;
        var playModes = MenuGiocoSelezionato.GetInstanceByGameInfo(giocoSelezionato);
        playModes.Initialize(giocoSelezionato);
        playModes.Entra(() => controllerMenu.SetSfondoAttivo(false));
    }

    private IEnumerator ActivateGameSceneCo()
    {
        Log.Info($"Starting game {giocoSelezionato.id}, bot={CPU}, solo={isSoloMode}, world={playingOnlineMode}");
        isLoadingGameScene = true;
        PrepareMatch();
        MusicManager.Instance.Stop(2);
        yield return ActivateLoaderCo();

        Tracking.instance.TrackLevelBegin(
            giocoSelezionato.id, PlayType, DifficultyName, LevelNumber, (float)(ActiveSeconds - enteredMenuAt));
        yield return Wait.Seconds(0.2f);

        // Whoever leaves the menu at once leaves it no time for this.
        MusicManager.Instance.TidyUp();
        yield return LoadGameAsset();
        if (gameScene is null) yield break;

        yield return Wait.Seconds(0.2f);
        isLoadingGameScene = false;
        yield return DeactivateLoaderCo();
    }

    /// <summary>Nothing of the last match is left in the next one, whoever opens it.</summary>
    private void PrepareMatch()
    {
        Winner = null;
        closingGameScene = vinto = victoryAchieved = updateWinsForPlayerRed = updateWinsForPlayerBlue = false;
        controllerMenu.isInGioco = true;
        Hands.BeginMatch(onePlayer: CPU || isSoloMode);
        playStartedAt = ActiveSeconds;
        cooldown.StopCooldown();
        scrittaPuntiSingle.Text = "0";
        GameView.instance.ShowCloseButton(true);
        if (playingOnlineMode) menuOffline.onCloseGameAction = CloseGameScene;
    }

    private IEnumerator LoadGameAsset()
    {
        menu.Active = false;
        UI.Appari();
        var start = Stopwatch.GetTimestamp();
        var template = giocoSelezionato.FindTemplate();
        LogTime("Loading");
        if (template is null)
        {
            Log.Error($"Game cannot be loaded: {giocoSelezionato.id} (there is no template {giocoSelezionato.templateName})");
            isLoadingGameScene = false;
            yield return CloseGameSceneCo(showLoading: false, showAds: false);
            yield break;
        }

        Screen.IsLandscape = CPU || isSoloMode ? giocoSelezionato.isSinglePlayerLandscape : giocoSelezionato.isMultiPlayerLandscape;
        Screen.HasInterface = true;
        Screen.IsForOne = giocoSelezionato.isSingle;
        hud.Begin();
        sounds.Begin();
        start = Stopwatch.GetTimestamp();
        matchScene = Scenes.Open("Match", stopsWithTime: true);
        gameScene = template.Instantiate();
        LogTime("Instantiating");
        start = Stopwatch.GetTimestamp();
        controllerMenu.SetInterazioneAttiva(true);
        ShowUIPunteggio(true);
        LogTime("Cleaning");

        void LogTime(string step) => Log.Info(string.Create(
            CultureInfo.InvariantCulture, $"{step} {giocoSelezionato.id} took {Stopwatch.GetElapsedTime(start).TotalSeconds:0.000} s"));
    }

    private string PlayType =>
        isSoloMode ? "SoloMode" : playingOnlineMode ? "OnlineMode" : CPU ? "SinglePlayer" : "MultiPlayer";

    private string DifficultyName => CPU ? impostazioneDifficolta.ToString() : "";

    private int LevelNumber => GameUser.FindOrInitialize(giocoSelezionato.id).levelNumber;
}
