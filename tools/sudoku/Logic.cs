using System.Numerics;

/// <summary>Solves puzzles as people do, as far as single candidates and places lead.</summary>
internal static class Logic
{
    private const int AllDigits = 0b111_111_111;

    /// <summary>The squares of every row, column and box.</summary>
    private static readonly (int X, int Y)[][] Groups =
    [
        .. Enumerable.Range(0, 9).Select(x => Nine(i => (x, i))),
        .. Enumerable.Range(0, 9).Select(y => Nine(i => (i, y))),
        .. Enumerable.Range(0, 9).Select(box => Nine(i => (box / 3 * 3 + i / 3, box % 3 * 3 + i % 3))),
    ];

    /// <summary>Nobody has to guess.</summary>
    public static bool Solves(int[,] puzzle)
    {
        var grid = (int[,])puzzle.Clone();
        while (grid.Cast<int>().Contains(0))
        {
            if (!FillSingleCandidates(grid) && !FillSinglePlace(grid)) return false;
        }

        return true;
    }

    private static (int X, int Y)[] Nine(Func<int, (int X, int Y)> square) => [.. Enumerable.Range(0, 9).Select(square)];

    private static bool FillSingleCandidates(int[,] grid)
    {
        var isFilled = false;
        for (var x = 0; x < 9; x++)
        {
            for (var y = 0; y < 9; y++)
            {
                if (grid[x, y] != 0) continue;
                var candidates = Candidates(grid, x, y);
                if (!BitOperations.IsPow2(candidates)) continue;
                grid[x, y] = BitOperations.TrailingZeroCount(candidates) + 1;
                isFilled = true;
            }
        }

        return isFilled;
    }

    private static bool FillSinglePlace(int[,] grid)
    {
        foreach (var group in Groups)
        {
            for (var digit = 1; digit <= 9; digit++)
            {
                var places = group.Where(square => grid[square.X, square.Y] == 0 && (Candidates(grid, square.X, square.Y) >> (digit - 1) & 1) == 1).ToArray();
                if (places is not [var (x, y)]) continue;
                grid[x, y] = digit;
                return true;
            }
        }

        return false;
    }

    /// <summary>A bit for each digit that no other square of the row, column and box has.</summary>
    private static int Candidates(int[,] grid, int x, int y)
    {
        var used = 0;
        for (var i = 0; i < 9; i++)
        {
            used |= 1 << grid[x, i] | 1 << grid[i, y] | 1 << grid[x / 3 * 3 + i / 3, y / 3 * 3 + i % 3];
        }

        return ~(used >> 1) & AllDigits;
    }
}
