/// <summary>How a side comes nearer to what wins: in single points, or several at a time.</summary>
internal sealed class WayToGoal
{
    /// <summary>Real seconds. Points that follow each other faster come at a time.</summary>
    private const float AtATime = 0.15f;

    /// <summary>The points that win, divided by this: a larger gain at a time is luck, and nobody counts on it again.</summary>
    private const int LuckyPart = 4;

    private long stride = 1;
    private long gain;
    private float gainedAt;
    private bool isNear;

    /// <summary>True when one gain like those before would win now, and wouldn't have until now.</summary>
    /// <param name="gained">Points; below 0 when some were lost again.</param>
    /// <param name="missing">Points that are left to get.</param>
    /// <param name="number">Points that win.</param>
    public bool ComesNear(long gained, long missing, int number)
    {
        gain = Clock.PlayNow - gainedAt < AtATime ? gain + gained : gained;
        gainedAt = Clock.PlayNow;
        if (gain <= number / LuckyPart) stride = Math.Max(stride, gain);
        var wasNear = isNear;
        isNear = missing <= stride;
        return isNear && !wasNear;
    }
}
