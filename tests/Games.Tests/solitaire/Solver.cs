using Corvane.Lumira.Solitaire;

/// <summary>Finds a way to the end of a deal, knowing all cards.</summary>
internal static class Solver
{
    private const int Patience = 60_000;

    /// <summary>None when there is none, or none was found in time.</summary>
    public static List<Move>? Solve(Deal start)
    {
        var came = new Dictionary<string, (string From, Move Move)?> { [start.Key] = null };
        var open = new PriorityQueue<Deal, int>([(start, 0)]);
        while (open.TryDequeue(out var deal, out _) && came.Count < Patience)
        {
            if (deal.IsOpen) return WayTo(deal.Key);
            foreach (var move in deal.Moves())
            {
                var next = deal.After(move);
                if (came.TryAdd(next.Key, (deal.Key, move))) open.Enqueue(next, CostOf(next));
            }
        }

        return null;

        List<Move> WayTo(string key)
        {
            var way = new List<Move>();
            for (; came[key] is var (from, move); key = from) way.Insert(0, move);
            return way;
        }
    }

    private static int CostOf(Deal deal) => 5 * deal.Hidden.Sum() + 2 * deal.Stock.Length - 3 * deal.Suits.Sum() - 4 * deal.Suits.Min();
}
