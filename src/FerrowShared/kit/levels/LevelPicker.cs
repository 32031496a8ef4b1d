namespace Corvane.FerrowShared;

/// <summary>
/// Base of what chooses a player's next level. How it chooses is up to the game; this knows which levels the player had
/// before, also in former sessions.
/// </summary>
/// <typeparam name="T">A level.</typeparam>
public abstract class LevelPicker<T>
{
    private readonly Model? model;
    private readonly string bucketPrefix;
    private readonly bool hasLongHistory;
    private readonly Dictionary<Difficulty, LevelHistory> histories = [];
    private int prevChosenSize = LevelHistoryInBuckets.BucketSize;

    /// <param name="useModel">Off, the levels are forgotten with the picker.</param>
    /// <param name="bucketPrefix">Begins the keys of a long history.</param>
    /// <param name="hasLongHistory">Off, it is short and kept in one text.</param>
    private protected LevelPicker(
        string modelKey, int difficultyCurve, Difficulty difficulty, bool doingNewWay, bool useModel, string bucketPrefix, bool hasLongHistory)
    {
        if (Enforce.True(useModel)) model = new Model(modelKey);
        DiffCurve = difficultyCurve;
        diff = difficulty;
        this.doingNewWay = doingNewWay;
        this.bucketPrefix = bucketPrefix;
        this.hasLongHistory = hasLongHistory;
    }

    /// <summary>For the game to interpret.</summary>
    public int DiffCurve { get; }

    /// <summary>The file of ranges tells how difficult each one is, not how many candidates it has.</summary>
    protected bool doingNewWay { get; }

    /// <summary>The levels themselves, which the game loads.</summary>
    protected IReadOnlyList<T> allLevels { get; set; } = [];

    /// <summary>Each difficulty has a history of its own.</summary>
    protected Difficulty diff { get; set; }

    /// <summary>The levels that were chosen, oldest first, for each difficulty that was needed so far.</summary>
    protected IReadOnlyDictionary<Difficulty, DequeAndSet<ushort>> prevChosen =>
        histories.ToDictionary(static entry => entry.Key, static entry => entry.Value.Chosen);

    private LevelHistory History => HistoryOf(diff);

    /// <summary>The numbers of the levels that were chosen, oldest first. Whoever chooses one adds it and saves.</summary>
    public DequeAndSet<ushort> GetLastChosenListForCurDiff() => History.Chosen;

    public ushort? GetPrevLevel() => GetFromEnd(1);

    public ushort? GetPrevPrevLevel() => GetFromEnd(2);

    /// <param name="enforceHaveSomething">A history without a level is saved, too, but with a log line.</param>
    public void SaveState(bool enforceHaveSomething = true)
    {
        if (enforceHaveSomething) Enforce.GreaterThan(History.Chosen.Count, 0);
        History.Save();
        model?.Save();
    }

    public void ResetProgressForDiff()
    {
        History.Clear();
        model?.Save();
    }

    /// <summary>The name of a resource, or the whole path of a file.</summary>
    protected abstract string GetRangesFilename();

    /// <summary>Where a long history keeps how many buckets it has.</summary>
    protected string GetNumBucketsKey(Difficulty diff) => LevelHistoryInBuckets.GetNumBucketsKey(bucketPrefix, diff);

    /// <summary>Where it keeps the bucket of that number.</summary>
    protected string GetBucketKey(Difficulty diff, int i) => LevelHistoryInBuckets.GetBucketKey(bucketPrefix, diff, i);

    /// <summary>Reads the histories of these difficulties anew, and any other one when it is needed.</summary>
    /// <param name="newest">How many of the levels that were chosen last have to be known at least.</param>
    private protected void ReadHistories(int newest, params ReadOnlySpan<Difficulty> difficulties)
    {
        prevChosenSize = newest;
        histories.Clear();
        foreach (var difficulty in difficulties) HistoryOf(difficulty);
    }

    private LevelHistory HistoryOf(Difficulty difficulty)
    {
        if (histories.TryGetValue(difficulty, out var known)) return known;
        var history = model is null ? new LevelHistory()
            : hasLongHistory ? new LevelHistoryInBuckets(model, bucketPrefix, difficulty)
            : new LevelHistoryInOneText(model, difficulty);
        history.Load(prevChosenSize);
        return histories[difficulty] = history;
    }

    private ushort? GetFromEnd(int n) => History.Chosen is var chosen && chosen.Count >= n ? chosen[chosen.Count - n] : null;
}
