using System.Collections;
using Corvane.Lumira.Views;
using Corvane.Shared.Loader;
using Corvane.Shared.NPlayers;

/// <content>From a match back to the catalogue.</content>
public sealed partial class Controller
{
    /// <summary>A match that still opens goes on, and a decided one closes by itself.</summary>
    internal bool CanBeLeft => !isLoadingGameScene && (!vinto || isSoloMode);

    /// <summary>The player asks to leave.</summary>
    public void ChiudiScena()
    {
        Log.Info("Close button pressed");
        if (!CanBeLeft) return;
        turnAnimations.DisableTurnBotInfo();
        if (Tournament.instance.isPlayingTournament) Tournament.instance.OpenAbortScreen(CloseGameScene);
        else CloseGameScene();
    }

    private void CloseGameScene()
    {
        if (victoryAchieved || closingGameScene) return;
        Tracking.instance.TrackLevelQuit(
            giocoSelezionato.id, PlayType, DifficultyName, LevelNumber, (float)(ActiveSeconds - playStartedAt));
        Run(CloseGameSceneCo(showLoading: true, showAds: true));
    }

    private IEnumerator CloseVictoryScreenCo(GameFinishedState state)
    {
        controllerMenu.Rest();

        // Without a store there is nowhere to rate the program, so nobody is asked.
        var asksForRating = ServiceAddresses.Store.Length > 0
            && state is GameFinishedState.PLAYER_WIN or GameFinishedState.TIE
            && RateApp.instance.Trigger();
        if (asksForRating)
        {
            yield return controllerMenu.menuRateAppV5.ShowRoutine();
            yield return Wait.RealSeconds(0.2f);
        }

        yield return CoverCo();
        yield return Wait.RealSeconds(0.2f);
        foreach (var item in matchScene?.Roots.ToList() ?? []) item.Active = false;
        if (!asksForRating) yield return ShowAdsAfterGameCo(loaderCoverAlreadyVisible: true);

        vinto = victoryAchieved = false;
        victoryScreen.Deactivate();
        ResetSlowdownEffect();
        yield return CloseGameSceneCo(showLoading: false, showAds: false);
    }

    private IEnumerator CloseGameSceneCo(bool showLoading, bool showAds)
    {
        if (closingGameScene)
        {
            Log.Error("Already closing game scene!");
            yield break;
        }

        closingGameScene = true;
        EndConnection();
        ((LumiraGameView)GameView.instance).LeaveMatch();
        Log.Info("Closing game scene");
        if (showLoading)
        {
            yield return CoverCo();
            yield return Wait.RealSeconds(0.2f);
        }

        if (matchScene is not null) Scenes.Unload(matchScene);
        matchScene = null;
        gameScene = null;
        ResetGameScene();
        yield return Wait.Seconds(0.2f);
        if (showAds) yield return ShowAdsAfterGameCo(loaderCoverAlreadyVisible: true);

        UI.Active = false;
        ShowCatalogue();
        callbackScenaChiusa?.Invoke();
        controllerMenu.isInGioco = false;
        Log.Info("Closed game scene");
        yield return ShowMenuAfterGameCo();
    }

    private void ShowCatalogue()
    {
        menu.Active = true;
        controllerMenu.ImpostaMenuAperto(null);
        controllerMenu.menuSelettoreDifficolta.Owner.Active = false;
        controllerMenu.menuGiocoSelezionato.Owner.Active = false;
        controllerMenu.menuGiocoSingle.Owner.Active = false;
        controllerMenu.SetSfondoAttivo(true);
    }

    private IEnumerator ShowMenuAfterGameCo()
    {
        enteredMenuAt = (float)ActiveSeconds;
        controllerMenu.Rest();
        Run(DeactivateLoaderCo());
        gameButtonsContainer.Focus(giocoSelezionato);
        singleGameButtonsContainer.Focus(giocoSelezionato);
        Tournament.instance.ReturnToLobby();
        MusicManager.Instance.Play(MenuMusic, 1);
        yield return Wait.Seconds(0.25f);
        if (updateWinsForPlayerRed) AssegnaPuntoVittoria(Giocatore.ROSSO);
        if (updateWinsForPlayerBlue) AssegnaPuntoVittoria(Giocatore.BLU);
        if (!showPlayNextLevelButton) yield break;
        showPlayNextLevelButton = false;
        controllerMenu.menuSingleGameNextLevel.Initialize(giocoSelezionato);
        controllerMenu.menuSingleGameNextLevel.Entra();
    }

    /// <summary>Makes the scene clean for the next game, whatever the last one changed.</summary>
    private void ResetGameScene()
    {
        EngineLoop.RestoreDefaults();
        Hands.InTurn = null;
        TarselTween.CancellaTutti();
        VFXManager.Instance!.ResettaEsplosioni();
        AudioManager.Instance!.StopAll();
        EndTurn();
        cooldown.StopCooldown();
        turnTimer.StopTurnTimer();
        turnTimer.PrepareTurnTimer();
        ShowUIPunteggio(false);
        vinto = false;
        foreach (var text in new[] { scrittaPuntiROSSO, scrittaPuntiBLU, scrittaPuntiSingle }) text.Transform.LocalScale = new Vector3(ScoreScale);
    }
}
