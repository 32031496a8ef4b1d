/*
 * Takes the game from the end of one round to the start of the next. HandleWinOrDraw, called
 * drawInterval seconds after the first runner is lost, settles the result from alivePlayers,
 * raises OnRoundEnd and then either ends the match or runs NewRoundRoutine. That routine darkens
 * the panel, calls StartOver behind it and goes on to NextRound.
 */
using System.Collections;

namespace Corvane.NPlayers.GravityRun;

/// <content>How a round ends, and the next one begins.</content>
public sealed partial class GravityRunController
{
    /// <summary>Begins the first round, once both have tapped.</summary>
    private IEnumerator BeginFirstRound()
    {
        yield return Fade(from: countdownOverlayAlpha, to: 0, settings.fadeOutDuration);
        canTap = true;
        OnRoundStart?.Invoke();
    }

    /// <summary>Whoever was behind is in front now.</summary>
    private void AssignOffsets()
    {
        foreach (var offset in playersXOffset)
        {
            playersXOffsetDictionary[playerInFront] = offset;
            playerInFront = gameView.GetNextPlayerInTurnCycle(playerInFront);
        }

        // With two offsets the loop ends back at the player it began with, so this extra step
        // gives the other one the first offset next time.
        playerInFront = gameView.GetNextPlayerInTurnCycle(playerInFront);
    }

    private void StartOver()
    {
        AssignOffsets();
        alivePlayers.Clear();
        // Runners read their offset in this event, so AssignOffsets must come first; alivePlayers
        // fills again at OnRoundStart.
        OnRoundReset?.Invoke();
        Track.GenerateTrack();
    }

    private void HandleWinOrDraw()
    {
        canTap = false;
        // If the second runner is lost within drawInterval too, the set is empty: winner is null,
        // no points are added and the match goes on.
        Side? winner = alivePlayers.Count == 1 ? alivePlayers.Single().Side : null;
        var isLast = winner is { } side && AddPoints(side);
        OnRoundEnd?.Invoke();
        GuestsSound.Play(volume: 0.5f);
        if (winner is { } survivor) Camera.Announce(Plop, survivor.Other.Colors);
        else Camera.Announce(Draw, Palette.Grape);
        if (isLast) EndMatch(winner, EndRoundRoutine(winner));
        else Run(NewRoundRoutine(winner));
    }

    private IEnumerator EndRoundRoutine(Side? winner)
    {
        if (winner is not null) Celebrate(winner);
        yield return Wait.Seconds(settings.movementBrakeDuration);
        if (winner is not null) winParticleSound.Play();
        yield return Wait.Seconds(settings.roundResetDelay);
    }

    private IEnumerator NewRoundRoutine(Side? winner)
    {
        yield return EndRoundRoutine(winner);
        yield return Fade(from: 0, to: 1, settings.roundFadeOutDuration);
        StartOver();
        yield return Wait.Seconds(fadeInStartDelay);
        yield return Fade(from: 1, to: countdownOverlayAlpha, settings.roundFadeInDuration);
        yield return Wait.Seconds(settings.roundStartDelay);
        NextRound();

        // The countdown brings a shade of its own.
        yield return Fade(from: countdownOverlayAlpha, to: 0, settings.fadeOutDuration);
    }

    private IEnumerator Fade(float from, float to, float seconds)
    {
        for (var share = 0f; share < 1; share += Clock.Delta / seconds)
        {
            blackPanel.Color = blackPanel.Color.WithAlpha(float.Lerp(from, to, share));
            yield return null;
        }

        // The loop ends without drawing a share of 1, so the exact end value is set here.
        blackPanel.Color = blackPanel.Color.WithAlpha(to);
    }
}
