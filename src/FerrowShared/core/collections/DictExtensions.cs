namespace Corvane.FerrowShared;

/// <summary>Dictionaries that count, collect and create.</summary>
public static class DictExtensions
{
    public static Dictionary<K, V> Copy<K, V>(this Dictionary<K, V> k) where K : notnull => new(k);

    public static string AsString<K, V>(this Dictionary<K, V> d) where K : notnull => Utils.DictAsString(d);

    /// <summary>Adds the counts of both.</summary>
    public static void AddAllFromDict<K>(this Dictionary<K, long> m, Dictionary<K, long> other) where K : notnull
    {
        foreach (var (key, amount) in other) m.Increment(key, amount);
    }

    public static void SetAllFromDict<K, V>(this Dictionary<K, V> m, Dictionary<K, V>? other) where K : notnull
    {
        foreach (var (key, value) in other ?? []) m[key] = value;
    }

    public static void Increment<K>(this Dictionary<K, long> dict, K key, long incAmount = 1) where K : notnull => Count(dict, key, incAmount);

    public static void Increment<K>(this Dictionary<K, int> dict, K key, int incAmount = 1) where K : notnull => Count(dict, key, incAmount);

    public static void Increment<K>(this Dictionary<K, float> dict, K key, float incAmount = 1) where K : notnull => Count(dict, key, incAmount);

    public static void Increment<K>(this Dictionary<K, double> dict, K key, double incAmount = 1) where K : notnull => Count(dict, key, incAmount);

    public static void AddToListForKey<K, V>(this Dictionary<K, List<V>> dict, K key, V value) where K : notnull =>
        dict.GetValueOrNew(key).Add(value);

    /// <summary>Creates and keeps what is missing.</summary>
    public static V GetValueOrNew<K, V>(this Dictionary<K, V> dict, K key) where K : notnull where V : new()
    {
        if (dict.TryGetValue(key, out var value)) return value;
        return dict[key] = new V();
    }

    private static void Count<K, V>(Dictionary<K, V> dict, K key, V amount) where K : notnull where V : struct, INumber<V> =>
        dict[key] = dict.GetValueOrDefault(key) + amount;
}
