/*
 * Checks which of several rolled hands a BotPlan settles on, and for which category, when its last
 * argument is 1 or 0.
 */
using Corvane.NPlayers.Yazy;

public class BotPlanTests
{
    private static readonly int[][] Rolls = [[6, 6, 5, 5, 4], [1, 1, 1, 2, 2], [6, 6, 5, 5, 4]];

    [Fact]
    public void TheStrongestHandIsTheBestOfTheHighestCategory()
    {
        var plan = new BotPlan(Rolls, [Score.SIXES, Score.EQUAL3, Score.FULLHOUSE], 1);
        Assert.Equal([1, 1, 1, 2, 2], plan.Hand);
        Assert.Equal(Score.FULLHOUSE, plan.Category);
    }

    [Fact]
    public void ACategoryCountsForMoreThanItsPoints()
    {
        // Ones and twos bring only 7 points as EQUAL3, the sixes 12 as SIXES, yet EQUAL3 wins at 1
        // and loses at 0.
        Assert.Equal(Score.EQUAL3, new BotPlan(Rolls, [Score.SIXES, Score.EQUAL3], 1).Category);
        Assert.Equal(Score.SIXES, new BotPlan(Rolls, [Score.SIXES, Score.EQUAL3], 0).Category);
    }

    [Fact]
    public void WithOneCategoryLeftItsPointsDecide()
    {
        Assert.Equal(0, new BotPlan(Rolls, [Score.SIXES], 0).Hand.Count(value => value == 6));
        Assert.Equal(2, new BotPlan(Rolls, [Score.SIXES], 1).Hand.Count(value => value == 6));
    }
}
