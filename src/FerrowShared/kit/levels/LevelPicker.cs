namespace Corvane.FerrowShared;

/// <summary>
/// Base of what chooses a player's next level. How it chooses is up to the game; this knows which levels the player had
/// before, also in former sessions.
/// </summary>
/// <typeparam name="T">A level.</typeparam>
/// <param name="bucketPrefix">Begins the keys of a long history; none for a short one, kept in one text.</param>
public abstract class LevelPicker<T>(string modelKey, int difficultyCurve, Difficulty difficulty, string? bucketPrefix)
{
    private readonly Model model = new(modelKey);
    private readonly Dictionary<Difficulty, LevelHistory> histories = [];

    /// <summary>For the game to interpret.</summary>
    public int DiffCurve => difficultyCurve;

    public abstract int NumLevels { get; }

    /// <summary>The levels themselves, which the game loads.</summary>
    protected IReadOnlyList<T> allLevels { get; set; } = [];

    /// <summary>Each difficulty has a history of its own.</summary>
    protected Difficulty diff { get; set; } = difficulty;

    /// <summary>How many of the levels that were chosen last have to be known at least.</summary>
    protected int prevChosenSize { get; set; } = LevelHistoryInBuckets.BucketSize;

    private LevelHistory History
    {
        get
        {
            if (!histories.TryGetValue(diff, out var history))
            {
                histories[diff] = history = bucketPrefix is null
                    ? new LevelHistoryInOneText(model, diff)
                    : new LevelHistoryInBuckets(model, bucketPrefix, diff);
                history.Load(prevChosenSize);
            }

            return history;
        }
    }

    /// <summary>The numbers of the levels that were chosen, oldest first. Whoever chooses one adds it and saves.</summary>
    public DequeAndSet<ushort> GetLastChosenListForCurDiff() => History.Chosen;

    public ushort? GetPrevLevel() => GetFromEnd(1);

    public ushort? GetPrevPrevLevel() => GetFromEnd(2);

    public void SaveState()
    {
        History.Save();
        model.Save();
    }

    public void ResetProgressForDiff()
    {
        History.Clear();
        model.Save();
    }

    /// <summary>The name of a resource, or the whole path of a file.</summary>
    protected abstract string GetRangesFilename();

    private ushort? GetFromEnd(int n) => History.Chosen is var chosen && chosen.Count >= n ? chosen[chosen.Count - n] : null;
}
