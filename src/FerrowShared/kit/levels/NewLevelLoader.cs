namespace Corvane.FerrowShared;

/// <summary>A picker whose ranges of levels are read from their file all at once.</summary>
public abstract class NewLevelLoader<T> : LevelPicker<T>
{
    private const int FewestRanges = 300;

    private readonly int prevChosenSizeAbValue;
    private readonly int prevChosenSize2;

    /// <param name="prevChosenSizeAbValue">From 4 on, a short history is read for all difficulties at once.</param>
    /// <param name="prevChosenSize2">How many former levels have to be known; -1 for a short history.</param>
    /// <param name="loadState">Off, the former levels are read when they are needed.</param>
    protected NewLevelLoader(
        string modelKey, int difficultyCurve, Difficulty difficulty, bool doingNewWay, bool useModel, int prevChosenSizeAbValue = -1,
        int prevChosenSize2 = -1, bool loadState = true)
        : base(modelKey, difficultyCurve, difficulty, doingNewWay, useModel, "pc", hasLongHistory: prevChosenSize2 >= 0)
    {
        if (prevChosenSize2 >= 0) Enforce.InRange(prevChosenSize2, 25, 2000);
        this.prevChosenSizeAbValue = prevChosenSizeAbValue;
        this.prevChosenSize2 = prevChosenSize2;
        if (loadState) LoadState();
    }

    public int NumLevels => allRanges.Count;

    protected IReadOnlyList<LevelRange> allRanges { get; private set; } = [];

    /// <summary>False, with a log line, when the file is missing, damaged or too short. The arguments say how it was written.</summary>
    /// <param name="usingHalfDeltasForEndDiff">Difficulties are small steps from one to the next.</param>
    /// <param name="usingDeltasForPos">So are places, in two bytes at first and then in one.</param>
    public bool LoadRanges(bool usingHalfDeltasForEndDiff = false, bool usingDeltasForPos = false, int numShortsAtStart = 4)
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
            Log.Exception(exception);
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

    /// <summary>Reads the former levels: fewer when the game soon begins again with the first ones. What was not saved is lost.</summary>
    /// <param name="getNumLevelsTillCycle">Gets the number of all levels.</param>
    public void LoadState(Func<int, int>? getNumLevelsTillCycle = null)
    {
        var size = prevChosenSize2 - (getNumLevelsTillCycle?.Invoke(NumLevels) ?? 0);
        if (getNumLevelsTillCycle is not null) size = Math.Max(LevelHistoryInBuckets.BucketSize, size);
        if (prevChosenSize2 < 0 && prevChosenSizeAbValue >= 4) ReadHistories(size, Difficulty.Easy, Difficulty.Medium, Difficulty.Hard, Difficulty.ExtraHard);
        else ReadHistories(size, diff);
    }
}
