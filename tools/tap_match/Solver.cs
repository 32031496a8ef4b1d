namespace Corvane.Lumira.TapMatch.Making;

/// <summary>Looks for a way to clear a board, knowing every picture on it.</summary>
internal static class Solver
{
    private const int FirstWidth = 50;
    private const int MostWidth = 20_000;

    /// <summary>Tiles in an order that clears the board, or none.</summary>
    public static int[]? Solve(Board board)
    {
        for (var width = FirstWidth; width <= MostWidth; width *= 4)
        {
            if (Search(board, width) is { } way) return way;
        }

        return null;
    }

    /// <summary>A beam search: after each tile, it goes on from the emptiest trays only.</summary>
    private static int[]? Search(Board board, int width)
    {
        var steps = new List<Step> { new(board.All, new Tray(), -1, null) };
        while (steps.Count > 0)
        {
            if (steps[0].Left == 0) return Way(steps[0]);
            var next = new Dictionary<UInt128, Step>();
            foreach (var step in steps)
            {
                for (var tile = 0; tile < board.Icons.Length; tile++)
                {
                    if (!board.IsFree(tile, step.Left)) continue;
                    var tray = step.Tray.With(board.Icons[tile]);
                    var left = Board.Without(step.Left, tile);
                    if (tray.Load < LevelStack.SIZE) next.TryAdd(left, new Step(left, tray, tile, step));
                }
            }

            steps = [.. next.Values.OrderBy(step => step.Tray.Load).Take(width)];
        }

        return null;
    }

    private static int[] Way(Step last)
    {
        var way = new List<int>();
        for (var step = last; step.Before is not null; step = step.Before) way.Add(step.Tile);
        way.Reverse();
        return [.. way];
    }

    private sealed record Step(UInt128 Left, Tray Tray, int Tile, Step? Before);
}
