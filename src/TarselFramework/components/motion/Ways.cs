/// <summary>A* search: the shortest way through places of any kind that lead to each other, such as the squares of a grid.</summary>
public static class Ways
{
    /// <summary>The places after the start, up to the goal; none at all when no way leads there.</summary>
    /// <param name="steps">Where one gets from a place, and what each step costs.</param>
    /// <param name="rest">What the way from a place to the goal costs at least. The search is quicker if it knows.</param>
    public static List<T>? Find<T>(T start, T goal, Func<T, IEnumerable<(T Place, float Cost)>> steps, Func<T, float>? rest = null)
        where T : notnull
    {
        var best = new Dictionary<T, (T From, float Cost)> { [start] = (start, 0) };
        var done = new HashSet<T>();

        // Of those that look equally good, the first found goes first, so that a match repeats itself.
        var open = new PriorityQueue<T, (float Cost, int Number)>();
        open.Enqueue(start, default);
        while (open.TryDequeue(out var place, out _))
        {
            if (place.Equals(goal)) return Trace(best, start, goal);
            if (!done.Add(place)) continue;
            foreach (var (next, cost) in steps(place))
            {
                var total = best[place].Cost + cost;
                if (best.TryGetValue(next, out var known) && known.Cost <= total) continue;
                best[next] = (place, total);
                open.Enqueue(next, (total + (rest?.Invoke(next) ?? 0), best.Count));
            }
        }

        return null;
    }

    private static List<T> Trace<T>(Dictionary<T, (T From, float Cost)> best, T start, T goal)
        where T : notnull
    {
        var way = new List<T>();
        for (var place = goal; !place.Equals(start); place = best[place].From) way.Add(place);
        way.Reverse();
        return way;
    }
}
