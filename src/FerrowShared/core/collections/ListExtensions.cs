namespace Corvane.FerrowShared;

/// <summary>What lists and sequences lack. Without a generator, chance comes from the one random source.</summary>
public static class ListExtensions
{
    /// <summary>Place of the first match, or -1.</summary>
    public static int IndexOf<T>(this IList<T> list, Func<T, bool> predicate)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (predicate(list[i])) return i;
        }

        return -1;
    }

    /// <summary>Groups of that size, in order; the last one may be shorter.</summary>
    public static IEnumerable<IEnumerable<T>> GroupSelect<T>(this IEnumerable<T> items, int groupSize) => items.Chunk(groupSize);

    public static List<T> Copy<T>(this List<T> list) => [.. list];

    public static void ForEach<T>(this IEnumerable<T> items, Action<T> action)
    {
        foreach (var item in items) action(item);
    }

    public static string AsString<T>(this IEnumerable<T>? items) => Utils.AsString(items);

    /// <summary>As "[1, 2, 3]", or "null".</summary>
    public static string AsString2<T>(this IEnumerable<T>? items, string separator = ", ") =>
        items is null ? "null" : $"[{string.Join(separator, items)}]";

    public static string Join<T>(this IEnumerable<T> items, string separator = ", ") => string.Join(separator, items);

    public static string Join<T>(this IEnumerable<T> items, Func<T, string> mapping, string separator = ", ") =>
        string.Join(separator, items.Select(mapping));

    public static void Shuffle<T>(this IList<T> list) => ListUtil.Shuffle(list);

    public static void Shuffle<T>(this IList<T> list, Random rand)
    {
        for (var n = list.Count; n > 1;)
        {
            var k = rand.Next(n--);
            (list[k], list[n]) = (list[n], list[k]);
        }
    }

    public static List<T> Shuffled<T>(this IEnumerable<T> items)
    {
        var list = items.ToList();
        list.Shuffle();
        return list;
    }

    public static List<T> Shuffled<T>(this IEnumerable<T> items, Random rand)
    {
        var list = items.ToList();
        list.Shuffle(rand);
        return list;
    }

    /// <summary>Sorts by key, lowest first.</summary>
    public static void Sort<T, TKey>(this List<T> list, Func<T, TKey> keySelector) =>
        list.Sort((a, b) => Comparer<TKey>.Default.Compare(keySelector(a), keySelector(b)));

    /// <summary>0 when there is nothing to choose from.</summary>
    public static int GetRandomIndex<T>(this IEnumerable<T> items) => Randomness.Range(0, items.Count());

    public static int GetRandomIndex<T>(this IEnumerable<T> items, Random rand) => rand.Next(items.Count());

    public static int GetRandomIndex<T>(this FastList<T> list) => Randomness.Range(0, list.Count);

    public static int GetRandomIndex<T>(this FastList<T> list, Random rand) => rand.Next(list.Count);

    public static T GetRandomElement<T>(this IEnumerable<T> items) => items.ElementAt(items.GetRandomIndex());

    public static T GetRandomElement<T>(this IEnumerable<T> items, Random rand) => items.ElementAt(items.GetRandomIndex(rand));

    public static T GetRandomElement<T>(this FastList<T> list) => list[list.GetRandomIndex()];

    public static T GetRandomElement<T>(this FastList<T> list, Random rand) => list[list.GetRandomIndex(rand)];

    public static T RemoveLast<T>(this IList<T> list) => Take(list, list.Count - 1);

    public static T PopLast<T>(this IList<T> list) => list.RemoveLast();

    public static T RemoveFirst<T>(this IList<T> list) => Take(list, 0);

    public static void RemoveFirst<T>(this List<T> list, int n) => list.RemoveRange(0, n);

    /// <summary>Drops what goes beyond that size; never adds.</summary>
    public static void Resize<T>(this List<T> list, int newSize)
    {
        if (list.Count > newSize) list.RemoveRange(newSize, list.Count - newSize);
    }

    public static IEnumerable<T> WithoutLast<T>(this IEnumerable<T>? items) => items?.SkipLast(1) ?? [];

    public static IEnumerable<TResult> Map<T, TResult>(this IEnumerable<T> items, Func<T, int, TResult> selector) => items.Select(selector);

    /// <summary>The first one with the largest key.</summary>
    public static T MaxElement<T, TKey>(this IEnumerable<T> items, Func<T, TKey> selector) where TKey : struct, IEquatable<TKey>
    {
        var largest = items.Max(selector);
        return items.First(item => selector(item).Equals(largest));
    }

    /// <summary>The first one with the smallest key.</summary>
    public static T MinElement<T, TKey>(this IEnumerable<T> items, Func<T, TKey> selector) where TKey : struct, IEquatable<TKey>
    {
        var smallest = items.Min(selector);
        return items.First(item => selector(item).Equals(smallest));
    }

    public static void AddAll<T>(this ICollection<T> collection, IEnumerable<T> other)
    {
        foreach (var item in other) collection.Add(item);
    }

    private static T Take<T>(IList<T> list, int index)
    {
        var item = list[index];
        list.RemoveAt(index);
        return item;
    }
}
