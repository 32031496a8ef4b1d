namespace Corvane.Lumira.Sudoku;

/// <summary>
/// Empties squares of a solved grid for as long as it has one solution: first groups that mirror each other, then
/// single ones. 0 is an empty square.
/// </summary>
internal sealed class HoleGenerator
{
    private const int MostGroups = 5;

    public void FastClearance(ref int[,] grid, int desiredHoles)
    {
        var places = new Vector2Int[81];
        for (var k = 0; k < places.Length; k++) places[k] = new Vector2Int(k / 9, k % 9);
        TarselFramework.Mischia(places);

        var holes = 0;
        for (var (i, quads) = (0, 0); i < places.Length && quads < MostGroups; i++)
        {
            if (IsEmpty(grid, places[i]) || !TryClearQuad(ref grid, places[i])) continue;
            quads++;
            holes += 4;
        }

        for (var (i, pairs) = (places.Length - 1, 0); i >= 0 && pairs < MostGroups; i--)
        {
            if (IsEmpty(grid, places[i]) || !TryClearPair(ref grid, places[i])) continue;
            pairs++;
            holes += 2;
        }

        foreach (var place in places)
        {
            if (IsEmpty(grid, place)) continue;
            if (TryClearSingle(ref grid, place)) holes++;
            if (holes >= desiredHoles) return;
        }
    }

    /// <summary>The square and its mirror images across both middle lines.</summary>
    public bool TryClearQuad(ref int[,] grid, Vector2Int position)
    {
        var (r, c) = (position.X, position.Y);
        return TryClear(grid, [(r, c), (r, 8 - c), (8 - r, c), (8 - r, 8 - c)]);
    }

    /// <summary>The square and the one opposite.</summary>
    public bool TryClearPair(ref int[,] grid, Vector2Int position) =>
        TryClear(grid, [(position.X, position.Y), (8 - position.X, 8 - position.Y)]);

    public bool TryClearSingle(ref int[,] grid, Vector2Int position) => TryClear(grid, [(position.X, position.Y)]);

    /// <summary>Counts solutions by backtracking, from a square on. It stops at 2, which stands for more, too.</summary>
    public int CountSolutions(int[,] grid, int i, int j, int count)
    {
        while (true)
        {
            if (i == 9) (i, j) = (0, j + 1);
            if (j == 9) return count + 1;
            if (grid[i, j] == 0) break;
            i++;
        }

        for (var value = 1; value <= 9 && count < 2; value++)
        {
            if (!IsSafe(grid, i, j, value)) continue;
            grid[i, j] = value;
            count = CountSolutions(grid, i + 1, j, count);
        }

        grid[i, j] = 0;
        return count;
    }

    public bool IsSafe(int[,] grid, int row, int col, int value) =>
        !UsedInRow(grid, row, value) && !UsedInCol(grid, col, value) && !UsedInBox(grid, row / 3 * 3, col / 3 * 3, value);

    private static bool IsEmpty(int[,] grid, Vector2Int place) => grid[place.X, place.Y] == 0;

    private static bool UsedInRow(int[,] grid, int row, int value)
    {
        for (var col = 0; col < 9; col++)
        {
            if (grid[row, col] == value) return true;
        }

        return false;
    }

    private static bool UsedInCol(int[,] grid, int col, int value)
    {
        for (var row = 0; row < 9; row++)
        {
            if (grid[row, col] == value) return true;
        }

        return false;
    }

    private static bool UsedInBox(int[,] grid, int boxStartRow, int boxStartCol, int value)
    {
        for (var k = 0; k < 9; k++)
        {
            if (grid[boxStartRow + k / 3, boxStartCol + k % 3] == value) return true;
        }

        return false;
    }

    private bool TryClear(int[,] grid, (int Row, int Col)[] group)
    {
        var digits = Array.ConvertAll(group, square => grid[square.Row, square.Col]);
        foreach (var (row, col) in group) grid[row, col] = 0;
        if (CountSolutions(grid, 0, 0, 0) == 1) return true;
        for (var i = 0; i < group.Length; i++) grid[group[i].Row, group[i].Col] = digits[i];
        return false;
    }
}
