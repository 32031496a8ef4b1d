/*
 * Turns a puzzle into 81 squares and keeps their colours, the digit keys and the buttons in step
 * with play. Setup runs once, on the first frame: it lays out the full solution, adds extra givens
 * and then empties the holes. After that, actions change squares and call Refresh, which reads
 * everything anew from the board and selectedCell.
 */
using System.Diagnostics;

namespace Corvane.Lumira.Sudoku;

/// <content>Sets up the board, and keeps what is seen in step with it.</content>
public sealed partial class SudokuController
{
    /// <summary>
    /// Indexed by column, then by row from the bottom. Until LayOut has filled it, Cells yields
    /// nulls.
    /// </summary>
    public Cell[,] board { get; } = new Cell[9, 9];

    /// <summary>Column after column.</summary>
    public IEnumerable<Cell> Cells => board.Cast<Cell>();

    /// <summary>Holds the squares.</summary>
    public SceneObject frame { get; set; } = null!;

    public Template cellTemplate { get; set; } = null!;

    /// <summary>The board's lower left corner, on the frame.</summary>
    public Transform originLeft { get; set; } = null!;

    /// <summary>Its lower right corner.</summary>
    public Transform originRight { get; set; } = null!;

    /// <summary>The share of the board's width that squares take; gaps take the rest.</summary>
    public float cellsPercentage { get; set; }

    /// <summary>Where the match's puzzle comes from.</summary>
    public SudokuList sudokuList { get; set; } = null!;

    /// <summary>Fewest and most squares that are given besides those of the puzzle.</summary>
    public Vector2Int extraGivenEasy { get; set; }

    public Vector2Int extraGivenMedium { get; set; }

    public Vector2Int extraGivenHard { get; set; }

    public ColorScheme[] colorSchemes { get; set; } = [];

    public bool focusedNoteShouldBeBold { get; set; }

    public ColorScheme? GetColorScheme(CellState state) => Array.Find(colorSchemes, scheme => scheme.state == state);

    /// <summary>Shows every square as it stands to the selected one.</summary>
    public void UpdateCells()
    {
        if (selectedCell is not { } selected) return;
        foreach (var cell in Cells) cell.UpdateState(selected);
    }

    public void UpdateAvailability(bool tryAnimate)
    {
        // Counts right places, not mere occurrences: with eight right 5s and one wrong one, 5
        // remains available.
        for (var i = 0; i < 9; i++) availableNumbers[i] = Cells.Count(cell => cell.value == i + 1 && cell.HasCorrectValue) < 9;
        numbers.UpdateNumbers(isInNotesMode, selectedCell, availableNumbers, GetNoteCandidates());
        // The test for a value above 0 keeps the index from becoming -1. Refresh passes false for
        // tryAnimate, so selecting a square of a finished digit does not play the burst again.
        if (tryAnimate && selectedCell is { value: > 0 } cell && !availableNumbers[cell.value - 1]) numbers.PlayCompleteParticle(cell.value - 1);
    }

    /// <summary>Lets the notes of a digit stand out.</summary>
    public void FocusNotes(int value)
    {
        foreach (var cell in Cells)
        {
            // SetNoteFocused takes an index from 0 to 8, while value is a digit. A value of 0,
            // from an empty square, matches no note and so clears the focus.
            for (var i = 0; i < 9; i++) cell.SetNoteFocused(i, value == i + 1);
        }
    }

    /// <summary>The selected square has the digit: nothing near needs a note of it any more.</summary>
    public void RemoveNotesOfValue(int value)
    {
        // Needs a selected square. IsRelated includes that square itself, so this reaches 21: 9 in
        // the row, 8 more in the column and 4 more in the box.
        foreach (var cell in Cells.Where(selectedCell!.IsRelated)) cell.SetNote(value, false);
    }

    private void Setup()
    {
        // Starts at 2 with three biscuits showing, since biscuit i shows while i <= lives. The
        // third wrong digit brings lives to -1 and ends the game.
        lives = MostLives;
        var start = Stopwatch.GetTimestamp();
        var puzzle = sudokuList.GetRandomPuzzle();
        var grid = SudokuList.BitsToGrid(puzzle.solution);
        // Squares are laid out from the full solution so that each one learns its correctValue;
        // SetAsHole later empties the digit but leaves that value in place.
        LayOut(grid);
        SudokuList.ApplyGivens(ref grid, [.. puzzle.given]);
        AddGivens(ref grid);
        foreach (var cell in Cells)
        {
            if (grid[cell.position.X, cell.position.Y] == 0) cell.SetAsHole();
            cell.UpdateColor();
        }

        UpdateAvailability(tryAnimate: false);
        buttons.DisableAll();
        // Follows UpdateAvailability, which also updates the digit keys, so that they end up
        // disabled while no square is selected.
        numbers.DisableAll();
        ShowScore();
        LogTime(Stopwatch.GetElapsedTime(start));
    }

    private void LayOut(int[,] grid)
    {
        var (left, right) = (originLeft.LocalPosition, originRight.LocalPosition);
        var width = right.X - left.X;
        // Ten gaps: eight between the squares and one at either edge. A width of 676 with a share
        // of 0.965 gives gaps of about 2.4 and squares of about 72.5.
        var gap = width * (1 - cellsPercentage) / 10;
        var size = width * cellsPercentage / 9;
        for (var x = 0; x < 9; x++)
        {
            for (var y = 0; y < 9; y++)
            {
                var cell = cellTemplate.Instantiate(frame).Get<Cell>()!;
                cell.Transform.LocalPosition = left + new Vector3(gap * (x + 1) + size * (x + 0.5f), gap * (y + 1) + size * (y + 0.5f), 0);
                // Scaling, unlike resizing, makes the digit and the notes grow with the square.
                cell.Transform.LocalScale = new Vector3(size / cell.Rect().SizeDelta.X);
                cell.Setup(new Vector2Int(x, y), grid[x, y]);
                board[x, y] = cell;
            }
        }
    }

    private void AddGivens(ref int[,] grid)
    {
        var range = (int)difficultySetting switch { 0 => extraGivenEasy, 1 => extraGivenMedium, _ => extraGivenHard };
        // A lambda cannot capture a ref parameter, hence the local. It refers to the same array,
        // so ToList must collect the holes before the loop writes to it.
        var puzzle = grid;
        var holes = Cells.Where(cell => puzzle[cell.position.X, cell.position.Y] == 0).ToList();
        TarselFramework.Mischia(holes);
        // With fewer holes than the number drawn, Take simply ends early.
        foreach (var cell in holes.Take(Randomness.Range(range.X, range.Y + 1)))
        {
            cell.SetAsGiven(cell.correctValue);
            // This entry is what keeps the square: Setup empties each one whose grid value is
            // still 0.
            grid[cell.position.X, cell.position.Y] = cell.correctValue;
        }
    }

    private static void LogTime(TimeSpan elapsed)
    {
        Log.Info($"Sudoku generation took {(long)elapsed.TotalMilliseconds} ms");
        // The cast drops the fraction, so 2.7 seconds is reported as more than 2.
        if (elapsed.TotalSeconds > 1) Log.Error($"Sudoku generation took more than {(int)elapsed.TotalSeconds} seconds!");
    }

    private List<int> GetNoteCandidates() =>
        selectedCell is { cellState.isGiven: false } cell ? cell.GetAvailableNotesValues() : [];

    private void Refresh()
    {
        UpdateCells();
        UpdateAvailability(tryAnimate: false);
        if (selectedCell is { } cell) buttons.UpdateButtons(cell);
    }

    public sealed record ColorScheme(CellState state, Color backgroundColor, Color numberColor);
}
