using System.Runtime.InteropServices;

namespace Corvane.Lumira.Sudoku;

/// <summary>
/// A bank of puzzles, each with one solution. tools/sudoku makes it. Squares are counted column after column, each from
/// its lowest square up.
/// </summary>
public sealed class SudokuList
{
    private const int WordsOfPuzzle = SudokuPuzzle.SolutionWords + SudokuPuzzle.GivenWords;
    private const int SquaresOfWord = 8;

    /// <summary>Empty squares wanted in each puzzle.</summary>
    public int holes { get; set; } = 55;

    /// <summary>How often a solved grid is dug up before another takes its place.</summary>
    public int triesPerPuzzle { get; set; } = 3;

    public int numberOfPuzzles { get; set; }

    public SudokuPuzzle[] puzzles { get; set; } = [];

    /// <summary>Reads the bank that the game brings along.</summary>
    public static SudokuList Load()
    {
        using var stream = typeof(SudokuList).Assembly.GetManifestResourceStream("sudoku/puzzles.bank")!;
        var content = new byte[stream.Length];
        stream.ReadExactly(content);
        var puzzles = MemoryMarshal.Cast<byte, int>(content).ToArray().Chunk(WordsOfPuzzle).Select(words => new SudokuPuzzle
        {
            solution = words[..SudokuPuzzle.SolutionWords],
            given = words[SudokuPuzzle.SolutionWords..],
        });
        return new SudokuList { puzzles = [.. puzzles] };
    }

    public SudokuPuzzle GetRandomPuzzle() => TarselFramework.RandomElemento(puzzles);

    public static int[,] BitsToGrid(int[] puzzleBits)
    {
        var grid = new int[9, 9];
        for (var k = 0; k < grid.Length; k++) grid[k / 9, k % 9] = puzzleBits[k / SquaresOfWord] >>> 4 * (k % SquaresOfWord) & 0xF;
        return grid;
    }

    public static int[] GridToBits(ref int[,] grid)
    {
        var bits = new int[SudokuPuzzle.SolutionWords];
        for (var k = 0; k < grid.Length; k++) bits[k / SquaresOfWord] |= (grid[k / 9, k % 9] & 0xF) << 4 * (k % SquaresOfWord);
        return bits;
    }

    /// <summary>Empties the squares that are not given. It uses up the mask: hand it a copy.</summary>
    public static void ApplyGivens(ref int[,] grid, int[] givens)
    {
        for (var k = 0; k < grid.Length; k++)
        {
            grid[k / 9, k % 9] *= givens[k / 32] & 1;
            givens[k / 32] >>= 1;
        }
    }

    /// <summary>Gives what the grid still shows.</summary>
    public static void BinarizeGivens(ref SudokuPuzzle puzzle, ref int[,] grid)
    {
        puzzle.given = new int[SudokuPuzzle.GivenWords];
        for (var k = 0; k < grid.Length; k++)
        {
            if (grid[k / 9, k % 9] != 0) puzzle.given[k / 32] |= 1 << k;
        }
    }

    public static void LogGrid(int[,] grid)
    {
        const string Rule = "-----------------------\t|------------------------------\t|-------------------------\n";
        var lines = Enumerable.Range(0, 9).Select(r =>
            $"{grid[r, 0]}\t{grid[r, 1]}\t{grid[r, 2]}\t|\t{grid[r, 3]}\t{grid[r, 4]}\t{grid[r, 5]}\t|\t{grid[r, 6]}\t{grid[r, 7]}\t{grid[r, 8]}");
        Log.Info(string.Concat(lines.Select((line, r) => line + (r < 8 ? "\n" : "") + (r is 2 or 5 ? Rule : ""))));
    }
}
