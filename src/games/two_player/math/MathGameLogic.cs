namespace Corvane.Lumira.MathGame;

/// <summary>Makes sums of whole numbers, each with one right answer and two wrong ones that are near it.</summary>
public sealed class MathGameLogic
{
    private const int Answers = 3;

    /// <summary>Up to here the wrong answers are the right one's neighbours.</summary>
    private const int LastSmallAnswer = 10;

    /// <summary>The smallest and the largest number in a sum.</summary>
    public required Vector2Int definedRange { get; init; }

    /// <summary>The smallest and the largest number in a division, without the upper bound.</summary>
    public required Vector2Int definedDivisionRange { get; init; }

    /// <summary>How many of the products and quotients are quotients, from 0 to 1.</summary>
    public float divisionChance { get; init; }

    /// <summary>How far wrong answers may be from a large right one, as a share of it.</summary>
    public float answerRangePercentage { get; init; } = 0.1f;

    public MathOperators operators { get; private set; }

    public int firstValue { get; private set; }

    public int secondValue { get; private set; }

    public int correctAnswer { get; private set; }

    public string mathQuestion { get; private set; } = "";

    /// <summary>In the order in which blue sees them.</summary>
    public List<int> answersList { get; private set; } = [];

    /// <summary>Red sees large answers the other way round, so that nobody can follow the other one's finger.</summary>
    public IEnumerable<int> AnswersForRed => correctAnswer > LastSmallAnswer ? answersList.AsEnumerable().Reverse() : answersList;

    /// <summary>Makes a new sum. Nothing comes to less than 1.</summary>
    public void DefineNextOperation()
    {
        Action draw = Randomness.Value <= 0.5f ? SubtractionOrAdditionQuestion : MultiplicationOrDivisionQuestion;
        do draw();
        while (correctAnswer < 1);
        DefineAndShuffleAnswer();
    }

    private void SubtractionOrAdditionQuestion()
    {
        operators = Randomness.Value <= 0.5f ? MathOperators.addition : MathOperators.subtraction;
        DrawValues(definedRange.X, definedRange.Y + 1);
        if (operators == MathOperators.addition) Ask('+', firstValue + secondValue);
        else Ask('-', firstValue - secondValue);
    }

    /// <summary>The second number always divides the first one, in products, too.</summary>
    private void MultiplicationOrDivisionQuestion()
    {
        operators = Randomness.Value <= divisionChance ? MathOperators.division : MathOperators.multiplication;
        do
        {
            if (operators == MathOperators.division) DrawValues(definedDivisionRange.X, definedDivisionRange.Y);
            else DrawValues(definedRange.X, definedRange.Y + 1);
        }
        while (secondValue == 0 || firstValue % secondValue != 0);

        if (operators == MathOperators.division) Ask('/', firstValue / secondValue);
        else Ask('*', firstValue * secondValue);
    }

    private void DrawValues(int min, int maxExcluded)
    {
        firstValue = Randomness.Range(min, maxExcluded);
        secondValue = Randomness.Range(min, maxExcluded);
    }

    private void Ask(char sign, int answer)
    {
        mathQuestion = $"{firstValue} {sign} {secondValue}";
        correctAnswer = answer;
    }

    /// <summary>There is always a wrong answer below the right one, and one above it.</summary>
    private void DefineAndShuffleAnswer()
    {
        var reach = correctAnswer > LastSmallAnswer ? answerRangePercentage * correctAnswer : 0;
        var low = Math.Min((int)MathF.Ceiling(correctAnswer - reach), correctAnswer - 1);
        var high = Math.Max((int)MathF.Ceiling(correctAnswer + reach), correctAnswer + 2);
        var wrong = Enumerable.Range(low, high - low).Where(answer => answer != correctAnswer).ToList();
        TarselFramework.Mischia(wrong);
        answersList = [correctAnswer, .. wrong.Take(Answers - 1)];
        TarselFramework.Mischia(answersList);
    }
}
