/*
 * Runs the turns of the match, one PlayTurn after another for as long as StartGameRoutine finds
 * cards on the table. A turn waits until chosenCards holds two, filled by a person's touches or by
 * PlayBot, and then goes to TakePair or PassTurn. Both empty the list, which the next turn relies
 * on. Only PassTurn calls StartTurn, so whoever finds a pair stays in turn.
 */
using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Memory;

/// <content>What happens in a turn.</content>
public sealed partial class MemoryController
{
    private static readonly StringaTradotta Toot = new("Toot!");

    /// <summary>Seconds for which the first turn's banner stays; after that the elephants themselves show whose turn it is.</summary>
    private const float BannerTime = 0.6f;

    /// <summary>How many cards lie in the row before each elephant.</summary>
    private const int InvitingCards = 3;

    /// <summary>From the middle of the blanket, where the winner's trunk ends.</summary>
    private const float TootWay = 1.5f;

    private const float PauseBetweenBotsCards = 1;
    private const float PauseAfterPair = 1;

    private void StartTurn(Side side, float colorTime)
    {
        BeginTurn(side, colorTime);
        foreach (var elephant in Elephants) elephant.Lean(elephant == InTurn);
    }

    /// <summary>The elephant in turn sniffs along the napkins before it, and they stir.</summary>
    private IEnumerator Invite()
    {
        yield return Wait.Seconds(BannerTime);
        var nearest = cards.OrderBy(card => Vector2.Distance(card.originalPosition, InTurn.Transform.Position2D)).Take(InvitingCards);
        // The row is chosen and sorted once, before the first poke, so cards that leave or a turn
        // that changes during the waits don't alter it.
        foreach (var card in nearest.OrderBy(card => card.originalPosition.X).ToList())
        {
            if (chosenCards.Count > 0) yield break;
            InTurn.Poke(card.Transform);
            TarselTween.Punch(card.Owner, cardFlipScale);
            yield return Wait.Seconds(0.25f);
        }
    }

    private IEnumerator PlayTurn()
    {
        canTap = !Turn.IsComputer;
        if (Turn.IsComputer) yield return PlayBot();
        yield return Wait.Until(() => chosenCards.Count == 2);
        canTap = false;
        // The bot sees the cards of both players. This comes before TakePair, which makes it
        // forget a pair that has left the table.
        bot?.AddAllCards(chosenCards);
        yield return chosenCards[0].Matches(chosenCards[1]) ? TakePair() : PassTurn();
    }

    private IEnumerator PlayBot()
    {
        var choice = bot!.GetBotCards();
        yield return Wait.Seconds(delayForBotToFlipCards);
        choice[0].Run(choice[0].ShowRoutine(chosenByBot: true));
        yield return Wait.Seconds(PauseBetweenBotsCards);
        choice[1].Run(choice[1].ShowRoutine(chosenByBot: true));
        // GetBotCards builds a new list for each call, so clearing it after the turn leaves the
        // bot's memory alone.
        chosenCards = choice;
    }

    private IEnumerator TakePair()
    {
        yield return Wait.Seconds(timeBetweenFlipAndFly);
        foreach (var card in chosenCards) Effects.Sparkles(card.Transform.Position, Palette.Sun.Light);
        Turn.PointSound.Play();
        AddPoints(Turn);
        cardFlyAfterScoreAudio.Play();
        var (first, second) = (chosenCards[0], chosenCards[1]);
        // The card further left flies to the left point, so the two don't cross. At equal X the
        // first goes right and the second left.
        var isFirstLeft = first.Transform.Position.X < second.Transform.Position.X;
        var end = StaysUpright.PlaceOf(turn == Player.RED ? redLeavePoint : blueLeavePoint);
        first.Run(first.LeaveTableRoutine(isFirstLeft, new Vector2(scaleAfterMatch), end));
        second.Run(second.LeaveTableRoutine(!isFirstLeft, new Vector2(scaleAfterMatch), end));
        // The same two times that LeaveTableRoutine takes, 0.35 + 0.35 = 0.7 seconds in the
        // template, so the elephant munches as the cards arrive.
        var flight = timeToGoMiddle + timeToLeaveScreen;
        InTurn.Eat(first, flight);
        Elephants[Turn.Other].Envy();
        // Both removals read chosenCards and must come before it is cleared. The points are
        // already added, so Leader counts the last pair too.
        cards.RemoveAll(chosenCards.Contains);
        if (cards.Count == 0) EndMatch(Leader, LastMoment(flight));
        bot?.RemoveAll(chosenCards);
        chosenCards.Clear();
        yield return Wait.Seconds(PauseAfterPair);
    }

    private IEnumerator PassTurn()
    {
        yield return Wait.Seconds(timeLookingFlippedCards);
        // InTurn is still the elephant that chose wrongly; after StartTurn it would be the other
        // one.
        InTurn.Wonder();
        PlayCardFlipAudio();
        // Hide skips the cards that lie face down, so just the open ones turn.
        foreach (var card in cards) card.Hide();
        chosenCards.Clear();
        StartTurn(Turn.Other, backgroundChangeColorTime);
        yield return Wait.Seconds(timeToAllowTapAfterYourTurn);
    }

    private IEnumerator LastMoment(float flight)
    {
        yield return Wait.Seconds(flight);
        // With no leader the match is a draw, and nobody toots or grieves.
        if (Leader is not { } winner) yield break;
        Elephants[winner].Win(rightPoint);
        Elephants[winner.Other].Figure.Grieve();
        Effects.Announce(new Vector3(0, TootWay * winner.Forward, 0), Toot, winner.Colors);
    }
}
