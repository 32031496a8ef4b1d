namespace Corvane.Lumira.Sudoku;

/// <summary>A puzzle as it is stored: four bits for each digit of the solution, and a bit for each square that is given.</summary>
public struct SudokuPuzzle
{
    public const int SolutionWords = 11;
    public const int GivenWords = 3;

    public int[] solution;
    public int[] given;
}
