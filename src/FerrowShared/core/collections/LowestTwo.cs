namespace Corvane.FerrowShared;

/// <summary>Keeps the two values with the lowest scores.</summary>
public sealed class LowestTwo<T> where T : class
{
    public T? first { get; private set; }

    public T? second { get; private set; }

    public float firstScore { get; private set; }

    public float secondScore { get; private set; }

    /// <summary>An equal score takes nobody's place.</summary>
    public void Add(T value, float score)
    {
        if (first is null || score < firstScore)
        {
            second = first;
            secondScore = firstScore;
            first = value;
            firstScore = score;
        }
        else if (second is null || score < secondScore)
        {
            second = value;
            secondScore = score;
        }
    }

    public override string ToString() => $"first: {firstScore}:{first},  second: {secondScore}:{second}";
}
