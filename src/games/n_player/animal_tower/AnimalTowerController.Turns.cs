/*
 * Runs a match as one routine that follows gameState rather than a call stack. GameRoutine picks
 * the player, then waits while other components finish the states up to the drop, and
 * TrackTurnProgressRoutine, started beside it, decides whether the tower held. A success goes on
 * to ChangingTurn; a fall goes through HandleAnimalDeath and DecideStateAfterLoss. Restart must
 * set its own state before it starts the routine, since the loop ends at GameOver.
 */
using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.AnimalTower;

/// <content>The turns of a match, and how each of them ends.</content>
public sealed partial class AnimalTowerController
{
    private const float PauseBeforeFirstTurn = 1;
    private const float LeastFall = 0.5f;
    /// <summary>
    /// The tower must be still for longer than this after a fall, and any movement starts the count
    /// again.
    /// </summary>
    private const float RestAfterFall = 0.4f;

    /// <summary>Time to see that it holds.</summary>
    private const float Relief = 0.3f;

    private IEnumerator GameRoutine()
    {
        yield return Wait.Seconds(PauseBeforeFirstTurn);
        while (gameState != AnimalTowerGameState.GameOver)
        {
            SetCurrentPlayer();
            yield return Wait.Until(() => gameState == AnimalTowerGameState.ControllingAnimal);
            yield return Wait.Until(() => gameState == AnimalTowerGameState.WaitingForStabilization);
            yield return Wait.Seconds(LeastFall);
            // Not waited for directly: the loop goes on when the state changes, whichever way the
            // turn ends.
            Run(TrackTurnProgressRoutine());
            yield return WaitWhile(AnimalTowerGameState.WaitingForStabilization);
            if (gameState == AnimalTowerGameState.AfterSuccessfulMove)
            {
                yield return HandleStackStabilized();
                ChangeStateAndNotify(AnimalTowerGameState.ChangingTurn);
            }
            else if (isSoloMode)
            {
                // The popup may come only after the high score's state is finished, which moves
                // the state on to WaitingForExtraLife.
                yield return WaitWhile(AnimalTowerGameState.UpdatingHighScore);
                gameView.ShowGameOverExtraLifePopup(HandleExtraLife);
                yield return WaitWhile(AnimalTowerGameState.WaitingForExtraLife);
            }

            // A fallen animal that still counted in the next turn would end its tracking at once
            // as a loss.
            AnimalTowerUtils.FreezeAllAnimals();
            AnimalTowerUtils.DestroyDeadAnimals();
        }

        if (isSoloMode) GameFinishedSingle(GameFinishedState.SINGLE_GAME_OVER);
    }

    private Wait WaitWhile(AnimalTowerGameState state) => Wait.While(() => gameState == state);

    private void SetCurrentPlayer()
    {
        // A player who has just lost is already gone from alivePlayers here, though still passed
        // as the current one.
        if (selector.currentTurn != 0) HandlePlayerChosen(AnimalTowerUtils.GetNextPlayer(currentPlayer, alivePlayers));
        else if (isSoloMode) HandlePlayerChosen(Player.RED);
        else gameView.ShowPlayerStartSelection(HandlePlayerChosen);
    }

    private void HandlePlayerChosen(Player chosenPlayer)
    {
        if (!isSoloMode) BeginTurn(chosenPlayer.Side, settings.cameraRotationDuration);
        ChangeStateAndNotify(AnimalTowerGameState.PreparingCamera);
    }

    /// <summary>Waits until the tower stands still, or something has fallen from it.</summary>
    private IEnumerator TrackTurnProgressRoutine()
    {
        var (stableTime, elapsed) = (0f, 0f);
        while (elapsed <= settings.maxWaitTimeToAnimalStabilize && AnimalTowerUtils.GetDeadAnimalsCount() == 0)
        {
            stableTime = AnimalTowerUtils.IsStackStable() ? stableTime + Clock.Delta : 0;
            if (stableTime > settings.stableDurationToConsiderStackStable)
            {
                ChangeStateAndNotify(AnimalTowerGameState.AfterSuccessfulMove);
                yield break;
            }

            elapsed += Clock.Delta;
            if (helpStabilizeStack) AnimalTowerUtils.HelpStabilize(elapsed);
            yield return null;
        }

        // Running out of time without a fall is a success too, and the tower is then frozen as it
        // stands.
        if (AnimalTowerUtils.GetDeadAnimalsCount() > 0)
        {
            // Must come before HandleAnimalDeath, whose outcome depends on the count. Of three
            // players two remain and the turn changes; of two, one remains and the match ends.
            if (!isSoloMode) alivePlayers.Remove(currentPlayer);
            if (!isSoloMode && alivePlayers.Count == 1) EndMatch(alivePlayers[0].Side, HandleAnimalDeath());
            else yield return HandleAnimalDeath();
        }
        else
        {
            AnimalTowerUtils.FreezeAllAnimals();
            ChangeStateAndNotify(AnimalTowerGameState.AfterSuccessfulMove);
        }
    }

    /// <summary>Lets everything fall that wants to, before the turn counts.</summary>
    private IEnumerator HandleAnimalDeath()
    {
        if (!isSoloMode) Uproar.Begin(Turn);
        var (stableTime, elapsed, deaths) = (0f, 0f, AnimalTowerUtils.GetDeadAnimalsCount());
        while (elapsed <= settings.maxWaitTimeToAnimalStabilize && stableTime <= RestAfterFall)
        {
            yield return null;
            stableTime = AnimalTowerUtils.IsStackStable() ? stableTime + Clock.Delta : 0;
            // Each further fall starts the time limit again: with a limit of 10 seconds, one after
            // 3 seconds allows another 10.
            elapsed = deaths == AnimalTowerUtils.GetDeadAnimalsCount() ? elapsed + Clock.Delta : 0;
            deaths = AnimalTowerUtils.GetDeadAnimalsCount();
        }

        AnimalTowerUtils.FreezeAllAnimals();
        DecideStateAfterLoss();
    }

    private void DecideStateAfterLoss()
    {
        onPlayerLoss?.Invoke(currentPlayer);
        ChangeStateAndNotify(
            isSoloMode ? AnimalTowerGameState.UpdatingHighScore
            : alivePlayers.Count == 1 ? AnimalTowerGameState.GameOver
            : AnimalTowerGameState.ChangingTurn);
    }

    private IEnumerator HandleStackStabilized()
    {
        settings.stabilizedSound.Play();
        Haptic.LightFeedback();
        Effects.Sparkles(currentAnimal!.Transform.Position, Palette.Sun.Glint);
        yield return Wait.Seconds(Relief);
    }

    private void HandleExtraLife(bool granted)
    {
        // Kept until the next animal is spawned, which is then a small one, and cleared there.
        isFirstTurnAfterExtraLife = granted;
        ChangeStateAndNotify(granted ? AnimalTowerGameState.ChangingTurn : AnimalTowerGameState.GameOver);
    }
}
