using System.Collections;

namespace Corvane.NPlayers.Yazy;

/// <content>The computer's turn.</content>
public sealed partial class YazyController
{
    private const float BotPauseBeforeRoll = 0.5f;
    private const float BotPauseBetweenRolls = 0.2f;
    private const float BotPauseBeforeChoice = 1;

    /// <summary>From a point of the difficulty's interval to the strength of the hands that the computer goes for.</summary>
    public Curve easyCurve { get; set; } = null!;
    public Curve mediumCurve { get; set; } = null!;
    public Curve hardCurve { get; set; } = null!;

    private IEnumerator BotRoutine()
    {
        yield return Wait.Seconds(BotPauseBeforeRoll);
        var availableScores = rows.Where(row => !row.ElementOf(currentPlayer).isUsed).Select(row => row.score).ToList();
        int[][] rolls = [DrawDices(), DrawDices(), DrawDices()];
        var plan = new BotPlan(rolls, availableScores, DrawBotStrength());
        foreach (var roll in rolls)
        {
            // The dice always show the hand that it wants; it keeps those that have really come up.
            yield return RollDicesRoutine(plan.Hand);
            for (var i = 0; i < dicePlaces.Length; i++)
            {
                if (roll[i] == plan.Hand[i]) dicePlaces[i].SetSelected(true);
            }

            if (AllDicesSelected()) break;
            selectDiceSound.Play();
            yield return Wait.Seconds(BotPauseBetweenRolls);
        }

        yield return Wait.Seconds(BotPauseBeforeChoice);
        EnterHand(rows.First(row => row.score == plan.Category));
    }

    private float DrawBotStrength()
    {
        var curve = difficultySetting.Pick(easyCurve, mediumCurve, hardCurve);
        return curve.Evaluate(Randomness.Range(GetDifficultyInterval()));
    }
}
