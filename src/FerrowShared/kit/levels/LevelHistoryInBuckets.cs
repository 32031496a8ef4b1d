namespace Corvane.FerrowShared;

/// <summary>Any length: a save writes only what is new, and the oldest buckets need not be read.</summary>
internal sealed class LevelHistoryInBuckets(Model model, string prefix, Difficulty difficulty) : LevelHistory
{
    public const int BucketSize = 100;

    private const int CountBits = 12;

    private readonly string countKey = GetNumBucketsKey(prefix, difficulty);
    private int firstLoaded;
    private int saved;

    public static string GetNumBucketsKey(string prefix, Difficulty difficulty) => $"{prefix}_numBuckets_{difficulty}";

    public static string GetBucketKey(string prefix, Difficulty difficulty, int bucket) => $"{prefix}_bucket_{difficulty}_{bucket}";

    public override void Save()
    {
        var last = Math.Max(0, Chosen.Count - 1) / BucketSize;
        for (var bucket = Math.Min(saved / BucketSize, last); bucket <= last; bucket++)
        {
            var from = bucket * BucketSize;
            model.SetString(KeyOf(firstLoaded + bucket), Pack(from, Math.Min(from + BucketSize, Chosen.Count), CountBits));
        }

        saved = Chosen.Count;
        model.SetInt(countKey, firstLoaded + last + 1);
    }

    protected override DequeAndSet<ushort> Read(int newest)
    {
        var chosen = new DequeAndSet<ushort>();
        var count = model.GetInt(countKey);
        firstLoaded = Math.Max(0, count - 1 - (newest + BucketSize - 1) / BucketSize);
        for (var bucket = firstLoaded; bucket < count; bucket++)
        {
            var reader = new Base64Reader(model.GetString(KeyOf(bucket)));
            var length = reader.ReadInt(CountBits);
            if (length > BucketSize || (length < BucketSize && bucket < count - 1))
            {
                throw new InvalidDataException($"{KeyOf(bucket)} holds {length} levels");
            }

            for (var i = 0; i < length; i++) chosen.Add(reader.ReadUShort(NumberBits));
        }

        saved = chosen.Count;
        return chosen;
    }

    protected override void Forget()
    {
        for (var bucket = 0; model.HasKey(KeyOf(bucket)); bucket++) model.Remove(KeyOf(bucket));
        model.Remove(countKey);
        firstLoaded = saved = 0;
    }

    private string KeyOf(int bucket) => GetBucketKey(prefix, difficulty, bucket);
}
