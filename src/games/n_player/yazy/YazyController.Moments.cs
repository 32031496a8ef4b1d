using System.Collections;

namespace Corvane.NPlayers.Yazy;

/// <content>What there is to look forward to, and to laugh about.</content>
public sealed partial class YazyController
{
    private const float InvitingPause = 1.4f;
    private const float PartyTime = 1.3f;

    private static readonly StringaTradotta FiveAlike = new("Five\nalike!");

    /// <summary>The button stirs now and then, until the dice are on the table.</summary>
    private IEnumerator InviteRoutine()
    {
        while (!gameWon)
        {
            yield return Wait.Seconds(InvitingPause);
            if (canTap && turns == RollsPerTurn) TarselTween.Punch(RollButton.Owner, 1.05f);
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
        // The computer's dice have shown its hand since the first roll.
        if (Turn.IsComputer) return null;
        var held = dicePlaces.Where(place => place.isSelected).ToList();
        var isWanted = rows.Any(row => row.score == Score.YAZY && !row.ElementOf(currentPlayer).isUsed);
        return isWanted && held.Count == 4 && held.TrueForAll(place => place.currentDiceValue == held[0].currentDiceValue)
            ? dicePlaces.First(place => !place.isSelected)
            : null;
    }

    private void CelebrateFiveAlike()
    {
        foreach (var place in dicePlaces) place.PlayYazyParticle();
        Party.Triumph(Turn, PartyTime);
        Effects.Announce(board.Transform.Position, FiveAlike, Turn.Colors, 0.85f);
        Effects.Confetti(Tray.Transform.Position, 1.6f);
        mainCamera.Shake();
        yazySound.Play();
    }

    /// <summary>The three hands that nobody gets every day.</summary>
    private void Applaud(Row row)
    {
        Effects.Confetti(row.ElementOf(currentPlayer).Transform.Position, 0.8f);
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
