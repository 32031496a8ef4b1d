using Corvane.Lumira.Sudoku;

/// <summary>Fills a grid at random by the rules of the game.</summary>
internal static class SolvedGrid
{
    private static readonly HoleGenerator Rules = new();

    public static int[,] Create()
    {
        var grid = new int[9, 9];
        Fill(grid, 0);
        return grid;
    }

    private static bool Fill(int[,] grid, int square)
    {
        if (square == 81) return true;
        var (x, y) = (square / 9, square % 9);
        int[] digits = [1, 2, 3, 4, 5, 6, 7, 8, 9];
        TarselFramework.Mischia(digits);
        foreach (var digit in digits)
        {
            if (!Rules.IsSafe(grid, x, y, digit)) continue;
            grid[x, y] = digit;
            if (Fill(grid, square + 1)) return true;
        }

        grid[x, y] = 0;
        return false;
    }
}
