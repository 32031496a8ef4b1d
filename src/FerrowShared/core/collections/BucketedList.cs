namespace Corvane.FerrowShared;

/// <summary>A long list that its owner loads in pieces, as they are needed.</summary>
public sealed class BucketedList<T>(int nBuckets, int numPerBucket, int count)
{
    private readonly List<T>?[] buckets = new List<T>?[nBuckets];

    public int NumPerBucket => numPerBucket;

    /// <summary>All items, loaded or not.</summary>
    public int Count { get; set; } = count;

    public int Length => Count;

    /// <summary>The item, or the type's default, with a log line, when it isn't there.</summary>
    public T? this[int index]
    {
        get
        {
            if (!Enforce.LessThan(index, Count) || !Enforce.NotNull(buckets[index / numPerBucket])) return default;
            return buckets[index / numPerBucket]![index % numPerBucket];
        }
    }

    public void SetListForBucket(int bucket, List<T> list) => buckets[bucket] = list;

    public bool LoadedBucket(int bucket) => buckets[bucket] is not null;

    /// <summary>The item's bucket is loaded.</summary>
    public bool Have(int index) => LoadedBucket(index / numPerBucket);

    public bool TryGet(int index, out T? result)
    {
        result = default;
        if (!Enforce.LessThan(index, Count) || buckets[index / numPerBucket] is not { } bucket) return false;
        result = bucket[index % numPerBucket];
        return true;
    }
}
