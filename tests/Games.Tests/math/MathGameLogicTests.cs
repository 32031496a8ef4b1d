using Corvane.Lumira.MathGame;

public class MathGameLogicTests
{
    [Theory]
    [InlineData(2, 12, 37, 0.1f)]
    [InlineData(0, 3, 5, 0.1f)]
    [InlineData(2, 15, 61, 0)]
    [InlineData(1, 40, 90, 0.5f)]
    public void EachSumHasExactlyOneRightAnswer(int from, int to, int dividendsEnd, float reach)
    {
        Randomness.Seed(1);
        var logic = new MathGameLogic
        {
            definedRange = new Vector2Int(from, to),
            definedDivisionRange = new Vector2Int(from, dividendsEnd),
            divisionChance = 0.5f,
            answerRangePercentage = reach,
        };
        for (var i = 0; i < 3000; i++)
        {
            logic.DefineNextOperation();
            var result = Solve(logic.mathQuestion);
            Assert.True(result >= 1, logic.mathQuestion);
            Assert.Equal(3, logic.answersList.Distinct().Count());
            Assert.Single(logic.answersList, answer => answer == result);
            Assert.All(logic.answersList, answer => Assert.InRange(MathF.Abs(answer - result), 0, MathF.Max(1, reach * result + 1)));
            Assert.Equal(result > 10 ? logic.answersList.AsEnumerable().Reverse() : logic.answersList, logic.AnswersForRed);
        }
    }

    private static int Solve(string sum)
    {
        var parts = sum.Split(' ');
        var (first, second) = (int.Parse(parts[0]), int.Parse(parts[2]));
        if (parts[1] is "*" or "/") Assert.Equal(0, first % second);
        return parts[1] switch
        {
            "+" => first + second,
            "-" => first - second,
            "*" => first * second,
            _ => first / second,
        };
    }
}
