using System.Runtime.InteropServices;
using Corvane.Lumira.Sudoku;

// Makes the banks of puzzles anew, always the same ones.
const int Seed = 81;
const int PuzzlesOfBank = 1000;

var folder = args is [var given] ? given : "src/games/solo/sudoku";
Write("easy", Grade.SingleCandidates, holes: 46);
Write("medium", Grade.SinglePlaces, holes: 55);
Write("hard", Grade.More, holes: 55);

void Write(string name, Grade grade, int holes)
{
    Randomness.Seed(Seed);
    var bank = new SudokuList { holes = holes, numberOfPuzzles = PuzzlesOfBank };
    var puzzles = new List<SudokuPuzzle>();
    while (puzzles.Count < bank.numberOfPuzzles)
    {
        if (Dig(bank, grade) is { } puzzle) puzzles.Add(puzzle);
    }

    var words = puzzles.SelectMany(puzzle => puzzle.solution.Concat(puzzle.given)).ToArray();
    File.WriteAllBytes(Path.Combine(folder, name + ".bank"), MemoryMarshal.AsBytes<int>(words).ToArray());
    Console.WriteLine($"{name}: {puzzles.Count} puzzles");
}

static SudokuPuzzle? Dig(SudokuList bank, Grade grade)
{
    var solved = SolvedGrid.Create();
    for (var attempt = 0; attempt < bank.triesPerPuzzle; attempt++)
    {
        var grid = (int[,])solved.Clone();
        new HoleGenerator().FastClearance(ref grid, bank.holes);
        if (grid.Cast<int>().Count(digit => digit == 0) < bank.holes || Grader.Of(grid) != grade) continue;
        var puzzle = new SudokuPuzzle { solution = SudokuList.GridToBits(ref solved) };
        SudokuList.BinarizeGivens(ref puzzle, ref grid);
        return puzzle;
    }

    return null;
}
