using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <content>What there is to look forward to, and to laugh about.</content>
public sealed partial class YazyController
{
    private const float InvitingPause = 1.4f;
    private const float PartyTime = 1.3f;
    private const float BangPause = 0.5f;

    /// <summary>By how much a category must bring more than usual to be worth the rolls that are left.</summary>
    private const int EarlyGain = 5;

    private static readonly StringaTradotta FiveAlike = new("Five\nalike!");

    private float nextBang;

    /// <summary>Somebody who waits bangs on the table. Nothing changes, but everybody jumps, and the computer hurries.</summary>
    public void Bang(Side side)
    {
        isHurried |= IsBotTurn;
        if (gameWon || Clock.Now < nextBang) return;
        nextBang = Clock.Now + BangPause;
        BangSound.Play();
        mainCamera.Push(new Vector2(0, -0.4f));
        Party.Jump(side);
    }

    /// <summary>What a person might touch next stirs now and then.</summary>
    private IEnumerator InviteRoutine()
    {
        while (!gameWon)
        {
            yield return Wait.Seconds(InvitingPause);
            if (!canTap) continue;
            if (turns == RollsPerTurn) Party.Wave();
            else offered?.ElementOf(currentPlayer).Offer();
        }
    }

    /// <summary>A wave runs over the rows that are to be filled.</summary>
    private IEnumerator PresentSheet()
    {
        foreach (var row in rows)
        {
            TarselTween.Punch(row.Owner, 1.06f, tempo: 0.25f);
            yield return Wait.Seconds(0.05f);
        }
    }

    /// <summary>The only die that rolls, if it can make five equal ones that still count.</summary>
    private DicePlace? FindLastHope()
    {
        var held = dicePlaces.Where(place => place.isSelected).ToList();
        var isWanted = rows.Any(row => row.score == Score.YAZY && !row.ElementOf(currentPlayer).isUsed);
        return isWanted && held.Count == 4 && held.TrueForAll(place => place.currentDiceValue == held[0].currentDiceValue)
            ? dicePlaces.First(place => !place.isSelected)
            : null;
    }

    private void CelebrateFiveAlike()
    {
        foreach (var place in dicePlaces) place.PlayYazyParticle();
        Party.Triumph(currentPlayer.Side, PartyTime);
        Effects.Announce(board.Transform.Position, FiveAlike, currentPlayer.Side.Colors, 0.85f);
        Effects.Confetti(Tray.Transform.Position, 1.6f);
        mainCamera.Shake();
        nextBang = Clock.Now + PartyTime;
        yazySound.Play();
    }

    /// <summary>Points at the best row; while there are rolls left, only at a very good one.</summary>
    private void OfferBest()
    {
        var best = rows.Where(row => row.Button.interactable).MaxBy(row => Scoring.GetGain(row.score, row.previewScore))!;
        if (turns > 0 && Scoring.GetGain(best.score, best.previewScore) < EarlyGain)
        {
            Party.Watch(RollButton.Transform);
            return;
        }

        offered = best;
        best.ElementOf(currentPlayer).Offer();
        Party.Watch(CellOf(best).Transform);
        if (best.score >= Score.EQUAL4 && best.previewScore > 0) Party.Cheer(currentPlayer.Side, dicePlaces);
    }

    /// <summary>The three hands that nobody gets every day.</summary>
    private void Applaud(Row row)
    {
        Effects.Confetti(CellOf(row).Transform.Position, 0.8f);
        ApplauseSound.Play();
    }

    private IEnumerator ColumnRoutine(List<RowElement> column)
    {
        yield return Wait.Seconds(0.4f);
        foreach (var element in column)
        {
            element.Celebrate();
            yield return Wait.Seconds(columnAnimationDelay);
        }

        yield return Wait.Seconds(0.4f);
    }
}
