/// <summary>Solves puzzles by always trying the square with the fewest candidates. It shares nothing with the generator.</summary>
internal sealed class SecondSolver
{
    private const int AllDigits = 0b1_111_111_110;

    private readonly int[,] grid;
    private readonly int[] usedInColumn = new int[9];
    private readonly int[] usedInRow = new int[9];
    private readonly int[] usedInBox = new int[9];
    private readonly List<int[,]> found = [];

    private SecondSolver(int[,] puzzle)
    {
        grid = (int[,])puzzle.Clone();
        for (var k = 0; k < 81; k++) Toggle(k, grid[k / 9, k % 9]);
    }

    /// <summary>None unless there is exactly one solution.</summary>
    public static int[,]? Solve(int[,] puzzle)
    {
        var solver = new SecondSolver(puzzle);
        solver.Search();
        return solver.found is [var only] ? only : null;
    }

    private void Search()
    {
        var (best, fewest, candidates) = (-1, 10, 0);
        for (var k = 0; k < 81 && fewest > 1; k++)
        {
            if (grid[k / 9, k % 9] != 0) continue;
            var free = AllDigits & ~(usedInColumn[k / 9] | usedInRow[k % 9] | usedInBox[BoxOf(k)]);
            if (BitOperations.PopCount((uint)free) is var count && count < fewest) (best, fewest, candidates) = (k, count, free);
        }

        if (best < 0)
        {
            found.Add((int[,])grid.Clone());
            return;
        }

        for (; candidates != 0 && found.Count < 2; candidates &= candidates - 1)
        {
            var digit = BitOperations.TrailingZeroCount(candidates);
            Toggle(best, digit);
            Search();
            Toggle(best, digit);
        }

        grid[best / 9, best % 9] = 0;
    }

    private void Toggle(int k, int digit)
    {
        if (digit == 0) return;
        grid[k / 9, k % 9] = digit;
        usedInColumn[k / 9] ^= 1 << digit;
        usedInRow[k % 9] ^= 1 << digit;
        usedInBox[BoxOf(k)] ^= 1 << digit;
    }

    private static int BoxOf(int k) => k / 27 * 3 + k % 9 / 3;
}
