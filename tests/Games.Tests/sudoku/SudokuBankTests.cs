using Corvane.Lumira.Sudoku;

public sealed class SudokuBankTests
{
    [Fact]
    public void EveryPuzzleHasItsSolutionAndNoOther()
    {
        var puzzles = SudokuList.Load().puzzles;
        Assert.Equal(1000, puzzles.Select(puzzle => string.Join(',', puzzle.solution)).Distinct().Count());
        Assert.All(puzzles, puzzle =>
        {
            var solution = SudokuList.BitsToGrid(puzzle.solution);
            var grid = (int[,])solution.Clone();
            SudokuList.ApplyGivens(ref grid, [.. puzzle.given]);
            Assert.Equal(solution, SecondSolver.Solve(grid));
        });
    }

    [Fact]
    public void NoPuzzleNeedsAGuess()
    {
        Assert.All(SudokuList.Load().puzzles, puzzle =>
        {
            var grid = SudokuList.BitsToGrid(puzzle.solution);
            SudokuList.ApplyGivens(ref grid, [.. puzzle.given]);
            Assert.True(Logic.Solves(grid));
        });
    }

    [Fact]
    public void APuzzleIsStoredAsItIsRead()
    {
        int[] solution = [unchecked((int)0x87654321), 0x9, 0, 0, 0, 0, 0, 0, 0, 0, 7];
        var grid = SudokuList.BitsToGrid(solution);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 8, 9], Enumerable.Range(0, 9).Select(y => grid[0, y]));
        Assert.Equal(7, grid[8, 8]);
        Assert.Equal(solution, SudokuList.GridToBits(ref grid));

        var shown = new int[9, 9];
        (shown[0, 0], shown[3, 4], shown[7, 1]) = (5, 5, 5);
        var puzzle = new SudokuPuzzle();
        SudokuList.BinarizeGivens(ref puzzle, ref shown);
        Assert.Equal([int.MinValue + 1, 0, 1], puzzle.given);
        var full = new int[9, 9];
        for (var k = 0; k < 81; k++) full[k / 9, k % 9] = 5;
        SudokuList.ApplyGivens(ref full, [.. puzzle.given]);
        Assert.Equal(shown, full);
    }

    [Fact]
    public void HolesLeaveOneSolutionAndTheDigitsBesideThem()
    {
        Randomness.Seed(3);
        var solved = SolvedGrid.Create();
        var grid = (int[,])solved.Clone();
        var digger = new HoleGenerator();
        digger.FastClearance(ref grid, 50);
        Assert.Equal(1, digger.CountSolutions(grid, 0, 0, 0));
        Assert.Equal(2, digger.CountSolutions(new int[9, 9], 0, 0, 0));
        Assert.InRange(grid.Cast<int>().Count(digit => digit == 0), 40, 60);
        Assert.All(grid.Cast<int>().Zip(solved.Cast<int>()), pair => Assert.True(pair.First == 0 || pair.First == pair.Second));
    }
}
