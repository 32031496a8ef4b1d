namespace Corvane.Lumira.Sudoku;

/// <summary>A square of the board: its digit, or the notes for it.</summary>
public sealed partial class Cell : Component
{
    private static SudokuController Game => SudokuController.instance!;

    /// <summary>0 while it is empty.</summary>
    public int value { get; private set; }

    public int correctValue { get; private set; }

    /// <summary>Column and row, from the lower left.</summary>
    public Vector2Int position { get; private set; }

    /// <summary>The lower left square of its box.</summary>
    public Vector2Int origin3x3 { get; private set; }

    public Label valueText { get; set; } = null!;

    public Image background { get; set; } = null!;

    public int id => position.X + 9 * position.Y;

    public bool HasCorrectValue => value == correctValue;

    /// <summary>Begins as a given square.</summary>
    public void Setup(Vector2Int position, int value)
    {
        this.position = position;
        origin3x3 = new Vector2Int(position.X / 3 * 3, position.Y / 3 * 3);
        SetAsGiven(value);
    }

    public void SetAsGiven(int value)
    {
        correctValue = value;
        cellState = cellState with { isGiven = true };
        SetValue(value, disableNotes: true);
    }

    public void SetAsHole()
    {
        cellState = cellState with { isGiven = false };
        Erase();
    }

    /// <summary>True when it is the right digit.</summary>
    public bool SetValue(int value, bool disableNotes)
    {
        if (disableNotes) HideNotes();
        this.value = value;
        valueText.Text = value == 0 ? "" : $"{value}";
        return HasCorrectValue;
    }

    /// <summary>Given squares stay.</summary>
    public void Erase()
    {
        if (!cellState.isGiven) SetValue(0, disableNotes: true);
    }

    public void Click() => Game.SelectCell(this, doEvenIfCantTap: false);

    public List<Cell> GetRow(bool includeSelf) => Find(includeSelf, cell => cell.position.Y == position.Y);

    public List<Cell> GetColumn(bool includeSelf) => Find(includeSelf, cell => cell.position.X == position.X);

    public List<Cell> Get3x3(bool includeSelf) => Find(includeSelf, cell => cell.origin3x3 == origin3x3);

    /// <summary>In the same row, column or box.</summary>
    public bool IsRelated(Cell cell) =>
        cell.position.X == position.X || cell.position.Y == position.Y || cell.origin3x3 == origin3x3;

    private List<Cell> Find(bool includeSelf, Func<Cell, bool> belongs) =>
        [.. Game.Cells.Where(cell => belongs(cell) && (includeSelf || cell != this))];
}
