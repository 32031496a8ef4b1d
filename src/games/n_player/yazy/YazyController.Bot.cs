using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <content>The computer's turn.</content>
public sealed partial class YazyController
{
    /// <summary>From a point of the difficulty's interval to the strength of the hands that the computer goes for.</summary>
    public Curve easyCurve { get; set; } = null!;
    public Curve mediumCurve { get; set; } = null!;
    public Curve hardCurve { get; set; } = null!;

    private IEnumerator BotRoutine()
    {
        yield return Wait.Seconds(0.5f);
        var availableScores = rows.Where(row => !row.ElementOf(currentPlayer).isUsed).Select(row => row.score).ToList();
        int[][] rolls = [DrawDices(), DrawDices(), DrawDices()];
        var plan = new BotPlan(rolls, availableScores, DrawBotStrength());
        foreach (var roll in rolls)
        {
            yield return RollDicesRoutine(roll);
            yield return HoldRoutine(plan.Hand);
            UpdateButton();
            if (AllDicesSelected()) break;
        }

        yield return Wait.Seconds(1);
        EnterHand(rows.First(row => row.score == plan.Category));
    }

    /// <summary>Holds the dice that have come up as wanted.</summary>
    private IEnumerator HoldRoutine(IReadOnlyList<int> hand)
    {
        yield return Wait.Seconds(0.2f);
        for (var i = 0; i < dicePlaces.Length; i++)
        {
            if (dicePlaces[i].isSelected || dicePlaces[i].currentDiceValue != hand[i]) continue;
            dicePlaces[i].SetSelected(true);
            selectDiceSound.Play();
            yield return Wait.Seconds(0.12f);
        }
    }

    private float DrawBotStrength()
    {
        var curve = difficultySetting switch
        {
            Difficulty.Easy => easyCurve,
            Difficulty.Medium => mediumCurve,
            _ => hardCurve,
        };
        return curve.Evaluate(TarselFramework.Random(GetDifficultyInterval()));
    }
}
