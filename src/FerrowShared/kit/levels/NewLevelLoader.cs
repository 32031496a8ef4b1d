namespace Corvane.FerrowShared;

/// <summary>A picker whose ranges of levels are read from their file all at once.</summary>
/// <param name="prevChosenSize2">How many former levels have to be known; -1 for a short history.</param>
public abstract class NewLevelLoader<T> : LevelPicker<T>
{
    private const int FewestRanges = 300;

    protected NewLevelLoader(string modelKey, int difficultyCurve, Difficulty difficulty, int prevChosenSize2 = -1)
        : base(modelKey, difficultyCurve, difficulty, prevChosenSize2 < 0 ? null : "pc")
    {
        if (prevChosenSize2 < 0) return;
        Enforce.InRange(prevChosenSize2, 25, 2000);
        prevChosenSize = prevChosenSize2;
    }

    public override int NumLevels => allRanges.Count;

    protected IReadOnlyList<LevelRange> allRanges { get; private set; } = [];

    /// <summary>False, with a log line, when the file is missing, damaged or too short. The arguments say how it was written.</summary>
    /// <param name="doingNewWay">It tells how difficult each range is, not how many candidates it has.</param>
    /// <param name="usingHalfDeltasForEndDiff">Difficulties are small steps from one to the next.</param>
    /// <param name="usingDeltasForPos">So are places, in two bytes at first and then in one.</param>
    public bool LoadRanges(
        bool usingHalfDeltasForEndDiff = false, bool usingDeltasForPos = false, int numShortsAtStart = 4, bool doingNewWay = true)
    {
        using var timer = new DisposableTimer("NewLevelLoader.LoadRanges");
        var ranges = new List<LevelRange>();
        try
        {
            using var reader = Utils.LoadFromBrotliFileToBinaryReader(GetRangesFilename());
            var count = reader.ReadInt32();
            if (!Enforce.GreaterThan(count, FewestRanges)) return false;
            var previous = default(LevelRange);
            while (ranges.Count < count) ranges.Add(previous = Read(reader, ranges.Count, previous));
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            Log.Error($"Error loading ranges from filename: {GetRangesFilename()} - msg:{exception.Message} (allRangesCount:{ranges.Count})");
            return false;
        }

        allRanges = ranges;
        return true;

        LevelRange Read(BinaryReader reader, int index, LevelRange previous)
        {
            var pos = !usingDeltasForPos ? reader.ReadUInt16()
                : (ushort)(previous.pos + (index < numShortsAtStart ? reader.ReadUInt16() : reader.ReadByte()));
            if (!doingNewWay) return new LevelRange(pos, 0, reader.ReadByte());
            return new LevelRange(pos, usingHalfDeltasForEndDiff ? previous.endDiff + (float)reader.ReadHalf() : reader.ReadSingle());
        }
    }

    /// <summary>Has fewer former levels read when the game soon begins again with the first ones. To be called before they are used.</summary>
    /// <param name="getNumLevelsTillCycle">Gets the number of all levels.</param>
    public void LoadState(Func<int, int> getNumLevelsTillCycle) =>
        prevChosenSize = Math.Max(LevelHistoryInBuckets.BucketSize, prevChosenSize - getNumLevelsTillCycle(NumLevels));
}
