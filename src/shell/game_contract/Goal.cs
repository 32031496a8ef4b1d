namespace Corvane.Shared.NPlayers;

/// <summary>What wins a match. Everybody sees it beside the scores.</summary>
/// <param name="Number">Points to get, to get rid of or to keep; 0 when nothing but the scores is shown.</param>
public readonly record struct Goal(GoalKind Kind, int Number = 0)
{
    /// <summary>What a game means that only says at which score it ends.</summary>
    public static Goal Of(int scoreToWin) => scoreToWin switch
    {
        int.MaxValue => new Goal(GoalKind.Most),
        <= 1 => new Goal(GoalKind.NoPoints),
        _ => new Goal(GoalKind.Points, scoreToWin),
    };

    /// <summary>How much of the way to the cup a side has behind it, in points.</summary>
    public long Reached(long score) => Kind == GoalKind.GetRid ? Number - score : score;

    /// <summary>Positive when the first score is the better one.</summary>
    public int Compare(long score, long other) => Kind == GoalKind.GetRid ? other.CompareTo(score) : score.CompareTo(other);

    /// <summary>One point more, and the side with the first score has won.</summary>
    public bool IsNear(long score, long other) => Number > 1 && Kind switch
    {
        GoalKind.Points or GoalKind.GetRid => Reached(score) == Number - 1,
        GoalKind.Keep => other == 1,
        _ => false,
    };
}
