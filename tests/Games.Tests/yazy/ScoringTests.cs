/*
 * Pins the points of each category for whole hands, and the choice of one category among those
 * still available.
 */
using Corvane.NPlayers.Yazy;
using static Corvane.NPlayers.Yazy.Score;

public class ScoringTests
{
    /// <summary>
    /// Points stand in the order of the Score keys. Five sixes are no full house, and 1, 2, 3, 4, 6
    /// brings no 40, unlike 2 to 6.
    /// </summary>
    [Theory]
    [InlineData(new[] { 6, 6, 6, 6, 6 }, new[] { 0, 0, 0, 0, 0, 30, 30, 30, 0, 0, 50 })]
    [InlineData(new[] { 5, 3, 3, 5, 3 }, new[] { 0, 0, 9, 0, 10, 0, 19, 0, 25, 0, 0 })]
    [InlineData(new[] { 2, 2, 4, 2, 2 }, new[] { 0, 8, 0, 4, 0, 0, 12, 12, 0, 0, 0 })]
    [InlineData(new[] { 6, 4, 5, 2, 3 }, new[] { 0, 2, 3, 4, 5, 6, 0, 0, 0, 40, 0 })]
    [InlineData(new[] { 1, 2, 3, 4, 6 }, new[] { 1, 2, 3, 4, 0, 6, 0, 0, 0, 0, 0 })]
    public void EachCategoryCountsItsOwn(int[] dices, int[] points) =>
        Assert.Equal(points, Scoring.GetScores(dices).OrderBy(score => score.Key).Select(score => score.Value));

    /// <summary>
    /// On equal points the later entry of the list wins, not the higher key: YAZY, FULLHOUSE and
    /// ONES all bring 0, so ONES is chosen.
    /// </summary>
    [Theory]
    [InlineData(new[] { SIXES, EQUAL3, EQUAL4 }, new[] { 6, 6, 6, 6, 6 }, EQUAL4, 30)]
    [InlineData(new[] { YAZY, FULLHOUSE, ONES }, new[] { 2, 3, 4, 5, 6 }, ONES, 0)]
    [InlineData(new[] { FULLHOUSE, TWOS }, new[] { 2, 2, 2, 3, 3 }, FULLHOUSE, 25)]
    public void TheBestCategoryIsTheLastOfEqualOnes(Score[] available, int[] dices, Score category, int points) =>
        Assert.Equal((category, points), Scoring.GetBiggestScore(available, dices));
}
