using System.Runtime.InteropServices;
using Corvane.Lumira.Sudoku;

// Makes the bank of puzzles anew, always the same ones.
const int Seed = 81;

var file = args is [var given] ? given : "src/games/solo/sudoku/puzzles.bank";
Randomness.Seed(Seed);
var bank = new SudokuList { numberOfPuzzles = 1000 };
var puzzles = new List<SudokuPuzzle>();
while (puzzles.Count < bank.numberOfPuzzles)
{
    if (Dig(bank) is { } puzzle) puzzles.Add(puzzle);
}

var words = puzzles.SelectMany(puzzle => puzzle.solution.Concat(puzzle.given)).ToArray();
File.WriteAllBytes(file, MemoryMarshal.AsBytes<int>(words).ToArray());
Console.WriteLine($"{puzzles.Count} puzzles");

static SudokuPuzzle? Dig(SudokuList bank)
{
    var solved = SolvedGrid.Create();
    for (var attempt = 0; attempt < bank.triesPerPuzzle; attempt++)
    {
        var grid = (int[,])solved.Clone();
        new HoleGenerator().FastClearance(ref grid, bank.holes);
        if (grid.Cast<int>().Count(digit => digit == 0) < bank.holes || !Logic.Solves(grid)) continue;
        var puzzle = new SudokuPuzzle { solution = SudokuList.GridToBits(ref solved) };
        SudokuList.BinarizeGivens(ref puzzle, ref grid);
        return puzzle;
    }

    return null;
}
