using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Yazy;

/// <content>The computer's turn.</content>
public sealed partial class YazyController
{
    private const float HurriedRoll = 0.25f;

    private bool isHurried;

    /// <summary>From a point of the difficulty's interval to the strength of the hands that the computer goes for.</summary>
    public Curve easyCurve { get; set; } = null!;
    public Curve mediumCurve { get; set; } = null!;
    public Curve hardCurve { get; set; } = null!;

    /// <summary>A tap during the computer's turn hurries it.</summary>
    protected override void OnFrame()
    {
        if (IsBotTurn && InputUtil.touches.Any(touch => touch.Phase == TouchPhase.Began)) Bang(currentPlayer.Side.Other);
    }

    private IEnumerator BotRoutine()
    {
        yield return Pause(0.3f);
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

        yield return Pause(0.7f);
        EnterHand(rows.First(row => row.score == plan.Category));
    }

    /// <summary>Holds the dice that have come up as wanted.</summary>
    private IEnumerator HoldRoutine(IReadOnlyList<int> hand)
    {
        yield return Pause(0.1f);
        for (var i = 0; i < dicePlaces.Length; i++)
        {
            if (dicePlaces[i].isSelected || dicePlaces[i].currentDiceValue != hand[i]) continue;
            dicePlaces[i].SetSelected(true);
            selectDiceSound.Play();
            yield return Wait.Seconds(isHurried ? 0.03f : 0.08f);
        }
    }

    /// <summary>Time for people to follow, which a hurried computer leaves out.</summary>
    private Wait Pause(float seconds)
    {
        var end = Clock.Now + seconds;
        return Wait.Until(() => isHurried || Clock.Now >= end);
    }

    private float DrawBotStrength()
    {
        var curve = difficultySetting.Pick(easyCurve, mediumCurve, hardCurve);
        return curve.Evaluate(TarselFramework.Random(GetDifficultyInterval()));
    }
}
