using System.Buffers.Binary;

namespace Corvane.FerrowShared;

/// <summary>A picker for many levels: it unpacks six hundred ranges of its file at a time, when the first of them is needed.</summary>
/// <param name="prevChosenSize2AbValue">From 0 to 4 for ever more former levels that are known; -1 for a short history.</param>
public abstract class NewLevelLoader2<T>(
    string modelKey, int difficultyCurve, Difficulty difficulty, bool doingNewWay, bool useModel, int prevChosenSize2AbValue = -1)
    : LevelPicker<T>(modelKey, difficultyCurve, difficulty, doingNewWay, useModel, "pc2", hasLongHistory: prevChosenSize2AbValue >= 0)
{
    private const int NumPerRangeBucket = 600;

    private bool stateLoaded;
    private byte[] rawRangesData = [];
    private int[] rangesBucketStartIndexes = [];
    private BucketedList<LevelRange> allRanges = new(0, NumPerRangeBucket, 0);

    /// <summary>How many levels there are: as many as the ranges say, unless the game uses fewer.</summary>
    public int NumLevels
    {
        get => allRanges.Count;
        set => allRanges.Count = value;
    }

    /// <summary>False, with a log line, when the file is missing or its table leads outside it.</summary>
    public bool LoadRangesNew()
    {
        try
        {
            var data = Utils.LoadBytes(GetRangesFilename());
            var count = ReadUInt16(data, 0);
            var numBuckets = (count + NumPerRangeBucket - 1) / NumPerRangeBucket;
            int[] starts = [2 + 2 * numBuckets, .. Enumerable.Range(1, numBuckets).Select(bucket => ReadUInt16(data, 2 * bucket))];
            if (starts[^1] > data.Length || !starts.SequenceEqual(starts.Order())) throw new InvalidDataException("The file is damaged");
            rawRangesData = data;
            rangesBucketStartIndexes = starts;
            allRanges = new BucketedList<LevelRange>(numBuckets, NumPerRangeBucket, count);
            return true;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            Log.Error($"Error loading ranges from filename: {GetRangesFilename()} - msg:{exception.Message} (allRangesCount:{allRanges.Count})");
            Log.Exception(exception);
            return false;
        }
    }

    /// <summary>An empty range, with a log line, when there is none or its part of the file is damaged.</summary>
    /// <param name="numShortsAtStart">So many places at the start of the file take two bytes.</param>
    public LevelRange GetRange(int index, int numShortsAtStart = 16)
    {
        if (!Enforce.InRange(index, 0, NumLevels)) return default;
        if (!allRanges.Have(index)) allRanges.SetListForBucket(index / NumPerRangeBucket, ReadBucket(index / NumPerRangeBucket, numShortsAtStart));
        return allRanges[index];
    }

    /// <summary>Reads as many former levels as matter before the levels begin again. Only the first call does.</summary>
    public void LoadState(int currentUncycledLevelN, int cycleAmount)
    {
        if (stateLoaded) return;
        stateLoaded = true;
        var beforeCycle = currentUncycledLevelN + cycleAmount - NumLevels;
        var most = prevChosenSize2AbValue is >= 0 and <= 4 ? 500 + 100 * prevChosenSize2AbValue : LevelHistoryInBuckets.BucketSize;
        var size = Math.Min(most, LevelHistoryInBuckets.BucketSize + Math.Max(0, beforeCycle));
        ReadHistories(size, Difficulty.Easy, Difficulty.Medium, Difficulty.Hard, Difficulty.ExtraHard);
    }

    private static int ReadUInt16(byte[] data, int start) =>
        start + 2 <= data.Length ? BinaryPrimitives.ReadUInt16LittleEndian(data.AsSpan(start)) : throw new EndOfStreamException();

    private List<LevelRange> ReadBucket(int bucket, int numShortsAtStart)
    {
        var first = bucket * NumPerRangeBucket;
        var count = Math.Min(NumLevels - first, NumPerRangeBucket);
        try
        {
            var (start, end) = (rangesBucketStartIndexes[bucket], rangesBucketStartIndexes[bucket + 1]);
            using var reader = Utils.LoadFromBrotliCompressedBytesToBinaryReader(rawRangesData, start, end - start);
            return Read(reader);
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            Log.Exception(exception);
            return [.. new LevelRange[count]];
        }

        List<LevelRange> Read(BinaryReader reader)
        {
            var ranges = new List<LevelRange>(count);
            var (pos, endDiff, hasEndDiffs) = ((ushort)0, 0f, true);
            for (var index = first; index < first + count; index++)
            {
                // Each bucket begins with a whole place, so that it can be read without the ones before it.
                var isShort = index < numShortsAtStart || (index == first && bucket > 0);
                pos += isShort ? reader.ReadUInt16() : reader.ReadByte();
                if (!hasEndDiffs)
                {
                    ranges.Add(new LevelRange(pos, 0));
                    continue;
                }

                // A negative step is the last one.
                var step = (float)reader.ReadHalf();
                hasEndDiffs = step >= 0;
                ranges.Add(new LevelRange(pos, endDiff += step));
            }

            return ranges;
        }
    }
}
