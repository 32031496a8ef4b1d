/*
 * Checks after a placed move whether the game is decided, and if so plays it out without the
 * player. EndDrag calls TryEndAnimation, which shuts off input and starts a coroutine. That moves
 * one card at a time through the usual Grab and Insert, so score and sounds follow as for a move
 * by hand, until FindRunner finds none.
 */
using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Solitaire;

/// <content>Once all cards lie open, the last ones run home by themselves.</content>
public sealed partial class SolitaireController
{
    private const float RunningPause = 0.1f;
    private const float EndPause = 0.3f;
    private const float HopHeight = 0.35f;

    /// <summary>From the moment when all lies open to the run.</summary>
    public float winAnimationDelay { get; set; }

    private void TryEndAnimation()
    {
        // The stock's list also holds the cards already drawn, so one of those still waiting holds
        // this back.
        if (bigPile.SceneCards.Count > 0 || Array.Exists(gamePiles, pile => pile.HiddenCount > 0)) return;
        canTap = false;
        Run(EndAnimationRoutine());
    }

    private IEnumerator EndAnimationRoutine()
    {
        Effects.Confetti(Transform.Position);
        winGameSound.Play();
        yield return Wait.Seconds(winAnimationDelay);
        while (FindRunner() is var (column, target))
        {
            target.Insert(column.Grab(column.GetPileEnd()!));
            yield return Wait.Seconds(RunningPause);
        }

        yield return Wait.Seconds(EndPause);
        foreach (var eyes in Court) eyes.Mood = Mood.Hooray;
        // The suit's number staggers the hops: hearts start at once, spades after 0.24 seconds.
        foreach (var pile in targetPiles) TarselTween.Salta(pile.GetPileEnd()!.Owner, new Vector3(0, HopHeight, 0)).SetDelay(0.08f * (int)pile.suit);
        GameFinishedSingle(GameFinishedState.SINGLE_WIN);
    }

    private (GamePile Column, TargetPile Target)? FindRunner()
    {
        foreach (var column in gamePiles)
        {
            if (column.GetPileEnd() is { } card && Array.Find(targetPiles, pile => pile.CanPlaceHere(card.Card)) is { } target) return (column, target);
        }

        return null;
    }
}
