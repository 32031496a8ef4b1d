using System.Collections;
using Corvane.Shared.NPlayers;

/// <content>The end of a match. The game comes to rest meanwhile, so everything here counts real time.</content>
public sealed partial class Controller
{
    private const float TimeToVictory = 0.2f;
    private const float VICTORY_SCREEN_DURATION = 1;
    private const float VICTORY_SCREEN_DURATION_FOR_ONLINE = 3;

    private const float SoundFade = 0.25f;

    /// <summary>Until the victory is covered: everybody should see what decided the match.</summary>
    private const float SlowdownDuration = TimeToVictory + VICTORY_SCREEN_DURATION;

    /// <summary>A match has been decided.</summary>
    internal event Action<GameFinishedState>? MatchFinished;

    /// <summary>
    /// Nobody can change any more who has won; without a side it is a tie. The match ends with <see cref="Vittoria"/>, for which
    /// its game may wait until everybody has seen the last move.
    /// </summary>
    internal void Decide(Giocatore? winner)
    {
        if (vinto) return;
        vinto = true;
        UI_gruppoUscita.Active = false;
        Winner = winner;
        Hands.InTurn = null;

        // Whoever plays alone beats nobody, and may play again in place.
        if (!isSoloMode) hud.Celebrate();
        EndConnection();
    }

    /// <summary>Ends a two-sided match; without a side it is a tie.</summary>
    public void Vittoria(Giocatore? giocatore)
    {
        if (closingGameScene) return;
        if (victoryAchieved)
        {
            Log.Error($"Duplicate Vittoria({giocatore}) from game {giocoSelezionato.id}");
            return;
        }

        victoryAchieved = true;
        var botWins = giocatore == Giocatore.BLU && CPU;
        Log.Info("Victory for: " + (giocatore is null ? "NOBODY (TIE)" : botWins ? "BOT (BLUE)" : giocatore.Value.ToPlayer()));
        if (giocatore is { } winner) CountWin(winner);
        Decide(giocatore);

        var state = giocatore is null ? GameFinishedState.TIE : botWins ? GameFinishedState.BOT_WIN : GameFinishedState.PLAYER_WIN;
        if (giocoSelezionato.skipWinAnimation) Run(SkipVictoryReturnToMenu(state));
        else if (Tournament.instance.isPlayingTournament) Run(ShowVictoryScreenAfterTournament(giocatore, state));
        else Run(ShowVictoryScreenAfterGame(giocatore, state));
    }

    public void GameFinishedSingle(GameFinishedState gameFinishedState)
    {
        if (closingGameScene) return;
        if (victoryAchieved)
        {
            Log.Error($"Duplicate GameFinishedSingle({gameFinishedState}) from game {giocoSelezionato.id}");
            return;
        }

        victoryAchieved = true;
        Decide(null);
        if (giocoSelezionato.skipWinAnimation)
        {
            Log.Info("Victory Single: SKIP VICTORY");
            Run(SkipVictoryReturnToMenu(gameFinishedState));
        }
        else if (gameFinishedState is GameFinishedState.SINGLE_LOSE or GameFinishedState.SINGLE_GAME_OVER)
        {
            Log.Info("Victory Single: SKIP VICTORY (Player Lost)");
            Run(SkipVictoryReturnToMenu(gameFinishedState));
        }
        else
        {
            Log.Info("Victory Single: RED");
            Run(ShowVictoryScreenAfterGame(Giocatore.ROSSO, gameFinishedState));
        }
    }

    private void CountWin(Giocatore winner)
    {
        if (winner.IsRosso())
        {
            redWinsCount++;
            updateWinsForPlayerRed = true;
        }
        else
        {
            blueWinsCount++;
            if (CPU) computerWins++;
            else updateWinsForPlayerBlue = true;
        }

        Tournament.instance.Score(winner);
    }

    private IEnumerator ShowVictoryScreenAfterGame(Giocatore? giocatore, GameFinishedState state)
    {
        if (giocoSelezionato.isSingle && state == GameFinishedState.SINGLE_WIN)
        {
            showPlayNextLevelButton = giocoSelezionato.showMenuNextLevel;
            return ShowVictoryScreenCo(giocatore, state, victoryScreen.ActivateForSingleMode);
        }

        if (giocoSelezionato.supportsOnlineMode && playingOnlineMode)
        {
            return ShowVictoryScreenCo(
                giocatore, state, () => victoryScreen.ActivateForOnlineMode(giocatore), VICTORY_SCREEN_DURATION_FOR_ONLINE);
        }

        return ShowVictoryScreenCo(giocatore, state, () => victoryScreen.Activate(giocatore));
    }

    private IEnumerator ShowVictoryScreenAfterTournament(Giocatore? giocatore, GameFinishedState state) =>
        ShowVictoryScreenCo(giocatore, state, () => victoryScreen.Activate(giocatore));

    private IEnumerator ShowVictoryScreenCo(
        Giocatore? giocatore, GameFinishedState state, Action activate, float duration = VICTORY_SCREEN_DURATION)
    {
        yield return GameCompletedCo(state);
        PlayEnding(state, giocatore);
        activate();
        yield return Wait.RealSeconds(duration);
        yield return CloseVictoryScreenCo(state);
    }

    private void PlayEnding(GameFinishedState state, Giocatore? winner)
    {
        suonoVittoria.Clip = MatchSounds.EndingOf(state, winner);
        suonoVittoria.Play();
    }

    private IEnumerator SkipVictoryReturnToMenu(GameFinishedState state)
    {
        Log.Info("Skipping Victory Screen!");
        TrackLevelFinished(state);
        yield return Wait.RealSeconds(0.5f);
        yield return CloseVictoryScreenCo(state);
    }

    private IEnumerator GameCompletedCo(GameFinishedState state)
    {
        EndTurn();
        TrackLevelFinished(state);
        SlowdownEffectAfterGame();
        yield return Wait.RealSeconds(TimeToVictory);
    }

    private void TrackLevelFinished(GameFinishedState state)
    {
        Tracking.instance.TrackLevelFinished(
            giocoSelezionato.id,
            PlayType,
            DifficultyName,
            LevelNumber,
            (float)(ActiveSeconds - playStartedAt),
            state.ToString().ToLowerInvariant());
        MatchFinished?.Invoke(state);
    }

    /// <summary>Nobody is told any more that it is lost.</summary>
    private void EndConnection()
    {
        if (!playingOnlineMode) return;
        OnlineManager.instance!.StopCheckingConnectionDuringGame();
        menuOffline.Withdraw();
    }

    private void EndTurn()
    {
        turnAnimations.DisableTurnRed();
        turnAnimations.DisableTurnBlue();
        turnAnimations.DisableTurnBotInfo();
        timerWarning.Active = false;
    }

    /// <summary>The game comes to rest, slowly at first. Its sounds leave at once, for the fanfare, and no others begin.</summary>
    private void SlowdownEffectAfterGame()
    {
        foreach (var source in gameScene!.GetAllInChildren<AudioSource>(includeInactive: true))
        {
            if (source.IsPlaying) FadeOut(source);
            else source.Enabled = false;
        }

        TarselTween.Valore(Owner, Clock.TimeScale, 0, SlowdownDuration)
            .SetIgnoreTimeScale(true)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale)
            .SetOnUpdate((float speed) => Clock.TimeScale = Math.Clamp(speed, 0, 1));
    }

    private static void FadeOut(AudioSource source)
    {
        TarselTween.Audio(source, 0, SoundFade).SetIgnoreTimeScale(true).SetOnComplete(() => source.Enabled = false);
        TarselTween.Valore(source.Owner, 1f, 0.5f, SoundFade)
            .SetIgnoreTimeScale(true)
            .SetOnUpdate((float pitch) => source.Pitch = pitch);
    }

    private void ResetSlowdownEffect()
    {
        TarselTween.Cancella(Owner);
        Clock.TimeScale = 1;
    }
}
